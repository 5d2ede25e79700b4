namespace Laneway;

public sealed partial class GameStats
{
    /// <summary>Tokens found in this season.</summary>
    public int BattlePassCollectNum { get => Prefs.Get("BattlePassCollectNum", 0); set => Prefs.Set("BattlePassCollectNum", Math.Max(value, 0)); }
}
