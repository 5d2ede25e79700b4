namespace Laneway;

/// <summary>Faces of players.</summary>
public static class NameTools
{
    public const int Heads = 24;

    /// <summary>Drawn by lot at first, then kept.</summary>
    public static int GetHeadID()
    {
        if (!Prefs.Has("HeadSpriteID"))
            Prefs.Set("HeadSpriteID", World.Current.Random.Range(1, Heads));
        return Prefs.Get("HeadSpriteID", 1);
    }

    /// <param name="id">From 1 to 24.</param>
    public static string GetHeadSprite(int id) => $"tx_icon{id:00}";
}
