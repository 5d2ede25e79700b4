namespace Laneway;

/// <summary>What is still to be built; a line goes when its screen comes.</summary>
static partial class Screens
{
    static readonly (string Name, string Promise)[] missingScreens = [];

    static readonly (string Name, string Promise)[] missingPopups = [];
}
