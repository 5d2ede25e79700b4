/*
 * Holds the packs with fixed content in one table, which is built once when the type is
 * initialised. Of reads it from the top and returns the first entry of a campaign that is on sale,
 * so order decides between entries that share a campaign. PromotionManager picks by position, 0 to
 * 2, so the three packs that take turns have to stay in front.
 */
using static Laneway.Characters.CharacterType;
using static Laneway.CollectUpgradeManager;
using static Laneway.Helmets.HelmType;
using static Laneway.LanguageKey;
using static Laneway.RewardType;

namespace Laneway;

public sealed partial record Pack
{
    /// <summary>All packs; the first three take turns in the shop.</summary>
    public static readonly IReadOnlyList<Pack> All =
    [
        new("NoviePackPopup", INAPP_DATA_BUNDLE_TIER_ONE, "day", Keys(40), (coins, 10_000), (keys, 10), (helmet, 10))
        {
            // The billId keeps the pack on sale without a running campaign, and its purchase is
            // marked as OnePaymentResult_38. The next entry has the same campaign, so
            // Of(giftTitle) gives this one until it is bought, then that one.
            billId = 38, Campaign = giftTitle, WithCricket = true,
        },
        new("MasterPackPopup", INAPP_DATA_BUNDLE_TIER_TWO, "dusk", Keys(550), (coins, 80_000), (keys, 40), (helmet, 60))
        {
            billId = 39, Campaign = giftTitle, WithCricket = true, Host = explorer,
        },
        new("SuperGisellePeacockPopup", UI_POPUP_SAMBA_COMBO_GIFT_TITLE, "candy", Keys(80), (keys, 20))
        {
            billId = 40, Campaign = sambaComboGiftTitle, Runner = brazil, Board = peacock, WithCricket = true,
        },
        new("PackPopup", INAPP_DATA_BUNDLE_TIER_THREE, "day", Coins(4500), (scorebooster, 4), (headstart2000, 4), (helmet, 3))
        {
            Campaign = packageTitle, Host = frank,
        },
        new("ValueRolePopup", UI_POPUP_VALUE_ROLE_TITLE, "dusk", Keys(60)) { Campaign = ValueRole.Campaign },
        new("SuperComboPopup", UI_POPUP_SUPER_COMBO_GIFT_TITLE, "candy", Keys(60), (coins, 20_000))
        {
            Campaign = comboGiftTitle, Runner = mexico, Board = skeleton,
        },
        new("SuperDiamondPopup", UI_POPUP_SUPER_DIAMOND_GIFT_TITLE, "night", Coins(7800), (keys, 30))
        {
            Campaign = diamondGiftTitle, Host = captain,
        },
        new(
            "HallpweentPackPopup", HALLPWEENPACK_NAME, "night", Coins(50_000), (coins, 20_000), (keys, 100), (helmet, 10),
            (headstart2000, 2))
        {
            Campaign = HallpweentPackTitle, Host = pumpkinKnight,
        },
        new("LimitArabianPrinceGiftPopup", UI_POPUP_VALUE_ROLE_TITLE, "dusk", Keys(70), (helmet, 10), (scorebooster, 6), (keys, 10))
        {
            Campaign = arabianLimitedTitle, Runner = arabianPrince,
        },
        new("LimitGlobeGiftPopup", UI_POPUP_VALUE_ROLE_TITLE, "dawn", Coins(100_000), (helmet, 5), (headstart2000, 3), (keys, 10))
        {
            Campaign = globeLimitedTitle, Runner = indiaGlobe,
        },
    ];

    /// <summary>
    /// What is paid, while the lower-case keys is a reward: Keys(80), (keys, 20) takes 80 and gives
    /// 20 back.
    /// </summary>
    static Price Keys(int amount) => new(InAppData.DataType.Key, amount);

    /// <summary>
    /// The same for coins: Coins(50_000), (coins, 20_000) takes 50,000 and gives 20,000 back.
    /// </summary>
    static Price Coins(int amount) => new(InAppData.DataType.Coin, amount);
}
