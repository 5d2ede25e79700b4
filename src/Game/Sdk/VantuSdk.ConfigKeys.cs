/*
 * Numbers the questions GetConfig puts to the platform, which receives only the int. One run is 1
 * to 11, the next starts at 21, so an inserted member shifts those behind it in its run.
 */
namespace Laneway;

public sealed partial class VantuSdk
{
    /// <summary>What <see cref="GetConfig"/> knows about the game and its device.</summary>
    public enum ConfigKeys
    {
        CONFIG_KEY_APP_ID = 1,
        CONFIG_KEY_LEADER_BOARD_URL,
        CONFIG_KEY_API_VERSION,
        CONFIG_KEY_SCREEN_WIDTH,
        CONFIG_KEY_SCREEN_HEIGHT,
        CONFIG_KEY_LANGUAGE,
        CONFIG_KEY_COUNTRY,
        CONFIG_KEY_VERSION_CODE,
        CONFIG_KEY_VERSION_NAME,
        CONFIG_KEY_PACKAGE_NAME,
        CONFIG_KEY_UUID,
        SDK_CONFIG_KEY_JSON_VERSION = 21,
        SDK_KEY_NETWORK_TYPE,
    }
}
