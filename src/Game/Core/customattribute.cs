namespace Laneway;

/// <summary>Marks that a player earns by how he uses the game.</summary>
public enum customattribute
{
    checkdaily_showinter2,
    checkdaily_showinter3,
    checkdaily_clickvideo2,
    checkdailyclickvideo3,
    checkdailystart3,
    checkdailystart4,
    interstitial_shown_5_in_3_days,
    interstitial_shown_8_in_3_days,
    level_up_6_in_3_days,
    level_up_10_in_5_days,
}
