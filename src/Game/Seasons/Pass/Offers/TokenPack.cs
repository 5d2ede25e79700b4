namespace Laneway;

/// <summary>Ten tokens for the season, once in three days: for keys, or for two cheers.</summary>
public sealed class TokenPack : IService
{
    public const int Tokens = 10;
    public const int Cheers = 2;
    const string Paid = "BattlePassTokensPack";
    const string Watched = "BattlePassTokensVideoTimes";
    const int Seconds = 3 * 24 * 60 * 60;
    readonly TimeCoolDown period = new("BattlePassTokensPopup", Seconds);

    /// <summary>What keys pay it with.</summary>
    public static Price Price => new(InAppData.DataType.Key, 15);

    public int CheersSeen { get => Prefs.Get(Watched, 0); private set => Prefs.Set(Watched, value); }

    /// <summary>When the next one comes, in UTC.</summary>
    public DateTime End
    {
        get
        {
            if (period.IsCoolingDownOver())
            {
                period.SetFreeTime();
                Prefs.Set(Paid, 0);
                CheersSeen = 0;
            }
            return period.NextFreeDTime;
        }
    }

    public bool IsThere =>
        World.Current.Clock.UtcNow <= End
        && Prefs.Get(Paid, 0) == 0
        && BattlePassBtn.btstate is not (BattlePassBtn.btnState.Finish or BattlePassBtn.btnState.No_online);

    public void Take()
    {
        Prefs.Set(Paid, 1);
        GameStats.Instance.BattlePassCollectNum += Tokens;
    }

    /// <summary>Somebody has cheered; true when it was the last time and the pack is taken.</summary>
    public bool Cheer()
    {
        if (!IsThere || ++CheersSeen < Cheers)
            return false;
        Take();
        return true;
    }
}
