namespace Laneway;

/// <summary>What a completed bond between characters gives.</summary>
public enum EntanglementAbility
{
    BoardBoost = 1,
    GemReviveBoost,
    CoinBoost,
    ScoreBoost,
}
