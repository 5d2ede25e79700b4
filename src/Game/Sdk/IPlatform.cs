namespace Laneway;

/// <summary>The services behind <see cref="VantuSdk"/>; what comes of a call later is told to <see cref="VantuSdkListener"/>.</summary>
public interface IPlatform
{
    /// <summary>Null for what it does not offer.</summary>
    object? Call(string method, ReadOnlySpan<object?> arguments);
}
