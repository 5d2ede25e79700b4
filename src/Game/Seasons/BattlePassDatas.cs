namespace Laneway;

/// <summary>The steps of the season and how many tokens they take.</summary>
public sealed class BattlePassDatas : IService
{
    /// <summary>So far apart tokens lie on the track, in units; each one lies farther off than the one before.</summary>
    public float[] updateMetersForBattlePassPickup = [1600, 2400, 3200, 4000, 5600, 8000];

    /// <summary>The first step that the calendar keeps shut; 999 when there is none.</summary>
    public int GetLockRewardLevel() => 999;

    /// <summary>The step that the player is at, tokens that he has for it and tokens that it takes.</summary>
    public Vector3 GetRewardLevelByCollectNum() => default;
}
