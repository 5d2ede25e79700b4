namespace Laneway;

/// <summary>All that figures can do; every clip fits every body.</summary>
static class FigureClips
{
    public static void AddTo(Catalog catalog)
    {
        catalog.Add("Clips/run", RunClips.Run);
        catalog.Add("Clips/chase", RunClips.Chase);
    }
}
