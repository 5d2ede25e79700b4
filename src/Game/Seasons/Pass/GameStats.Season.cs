namespace Laneway;

public sealed partial class GameStats
{
    /// <summary>The screen of the season is open.</summary>
    public bool inBattlePassPop;

    /// <summary>Tokens found in this season.</summary>
    public int BattlePassCollectNum
    {
        get => Prefs.Get("BattlePassCollectNum", 0);
        set
        {
            if (value >= 0)
                Prefs.Set("BattlePassCollectNum", value);
        }
    }

    /// <summary>The last tier whose reward is taken; -1 when there is none.</summary>
    public int BattlePassRewardIdx
    {
        get => Prefs.Get("BattlePassRewardIdx", -1);
        set
        {
            if (value >= -1)
                Prefs.Set("BattlePassRewardIdx", value);
        }
    }

    /// <summary>The player has not been told of this season yet.</summary>
    public bool BattlePassNewSeaon
    {
        get => Prefs.Get("BattlePassNewSeaon", 0) == 0;
        set => Prefs.Set("BattlePassNewSeaon", value ? 0 : 1);
    }
}
