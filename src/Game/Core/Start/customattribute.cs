namespace Laneway;

#pragma warning disable CS8981 // reports know it by this name

/// <summary>Marks of a player's habits, each reached once for all time.</summary>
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
