namespace Laneway;

/// <summary>The season: its name and its dates.</summary>
public sealed class BattlePassManager : IService
{
    /// <summary>The season that this version of the game was made for.</summary>
    public static string CurSeasonName => "Season51";

    /// <summary>The server has confirmed the season.</summary>
    public bool campaignInfoFromServer { get; set; }

    /// <summary>Local times.</summary>
    public DateTime startPackTime { get; set; }
    public DateTime endPackTime { get; set; }
}
