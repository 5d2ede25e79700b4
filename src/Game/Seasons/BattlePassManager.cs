namespace Laneway;

/// <summary>The season: its name and its dates.</summary>
public sealed class BattlePassManager : IService
{
    static readonly PerWorld<string> curSeasonName = new(static () => "Season51");

    /// <summary>The season of the game.</summary>
    public static string CurSeasonName
    {
        get => curSeasonName.Value;
        set => curSeasonName.Value = value;
    }

    /// <summary>The server has confirmed the season.</summary>
    public bool campaignInfoFromServer { get; set; }

    /// <summary>Local times.</summary>
    public DateTime startPackTime { get; set; }
    public DateTime endPackTime { get; set; }

    public void RequestBattlePassInfo() { }

    /// <summary>The season is running.</summary>
    public bool IsInBattlePass() =>
        campaignInfoFromServer && World.Current.Clock.LocalNow is var now && startPackTime < now && now < endPackTime;

    /// <summary>A known season has come to its end.</summary>
    public bool isOver =>
        campaignInfoFromServer
        && (BattlePassBtn.btstate == BattlePassBtn.btnState.Finish || endPackTime < World.Current.Clock.LocalNow);
}
