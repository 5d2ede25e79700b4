namespace Engine.Desktop;

/// <summary>How the meshes of a <see cref="Pass"/> are put on the picture.</summary>
/// <param name="Colors">0 lit, 1 as they are, 2 as they are but lost in the fog.</param>
/// <param name="Hides">They keep what lies behind them from being drawn.</param>
readonly record struct PassRules(int Colors, bool Hides, bool Blends = true, bool Adds = false, bool Bends = true)
{
    public static PassRules Of(Pass pass) =>
        pass switch
        {
            Pass.Backdrop => new(1, Hides: true, Bends: false),
            Pass.Shadow => new(1, Hides: false),
            Pass.Pale => new(0, Hides: false),
            Pass.Glow => new(2, Hides: false, Adds: true),
            _ => new(0, Hides: true, Blends: false),
        };
}
