/*
 * Carries the ad limits from the remote JSON to the getters of GetRemoteConfig, which parse the
 * two period texts only when asked. A fresh instance, with enabled false and zeros, answers there
 * while nothing was read.
 */
namespace Laneway;

/// <summary>How many ads a player may see.</summary>
public sealed record Limits
{
    public bool enabled { get; set; }
    public int min_session_start { get; set; }
    public int noInterstitialAfterRvSec { get; set; }
    public int cooldownSec { get; set; }
    public int daily { get; set; }
    public int session { get; set; }
    public int globalAd_min_playerLevel { get; set; }
    public int globalAd_min_session { get; set; }
    public int globalAd_min_stageLevel { get; set; }

    /// <summary>2026.01.01 - 2099.01.01</summary>
    public string date_period { get; set; } = "";

    /// <summary>00:00 - 12:00,12:00 - 24:00</summary>
    public string time_period { get; set; } = "";
}
