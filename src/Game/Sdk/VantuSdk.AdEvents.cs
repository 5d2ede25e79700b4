/*
 * Names the stages that HearAd hands to ad handlers, numbered 1 to 7, so the enum's default of 0
 * matches none.
 */
namespace Laneway;

public sealed partial class VantuSdk
{
    /// <summary>What happens to an ad.</summary>
    public enum AdEvents
    {
        AD_LOADED = 1,
        AD_LOAD_FAILED,
        AD_SHOW_SUCCEED,
        AD_SHOW_FAILED,
        AD_CLICKED,
        AD_CLOSED,
        AD_REWARD_USER,
    }
}
