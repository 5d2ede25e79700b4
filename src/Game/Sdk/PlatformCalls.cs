namespace Laneway;

/// <summary>How the game speaks to services that may be missing: then nothing happens, and every question has a plain answer.</summary>
static class PlatformCalls
{
    public static void Do(this IPlatform? platform, string method, params ReadOnlySpan<object?> arguments) =>
        platform?.Call(method, arguments);

    public static T Ask<T>(this IPlatform? platform, T otherwise, string method, params ReadOnlySpan<object?> arguments) =>
        platform?.Call(method, arguments) is T answer ? answer : otherwise;
}
