namespace Laneway;

/// <summary>The menu around the runner who waits for the next run.</summary>
public sealed class MainScreen : Component
{
    public required CharacterSpecialsHelper characterSpecialsHelper;
}
