/*
 * Buys characters, outfits and boards for coins, keys, event coins or the finds of a collection.
 * PurchaseCharacter and PurchaseHelmetTheme keep the same order: turn away what the player already
 * has, take the price, and only then unlock. Pay and PayFinds answer whether the price was taken;
 * on false the purchase ends with nothing unlocked.
 */
using static Laneway.InAppData;

namespace Laneway;

public sealed partial class PurchaseHandler
{
    /// <summary>A character, or one of its outfits.</summary>
    /// <param name="paying">Called when he can pay, before he does.</param>
    public bool PurchaseCharacter(Characters.CharacterType type, int theme, bool isPopup, Action? paying = null)
    {
        var model = Characters.characterData[type];
        // Null means that the theme is no separate outfit, and the character himself is bought at
        // his own price.
        var outfit = CharacterThemes.GetThemeForCharacter(type, theme);
        var unlockType = outfit is null ? model.unlockType : outfit.unlockType;
        var price = outfit is null ? model.Price : outfit.price;
        var isOutfit = outfit is not null;
        var label = outfit is null ? "role" : "role_outfit";
        // Checked before paying, so a repeated click is not charged again.
        if (isOutfit ? Player.IsThemeUnlockedForCharacter(type, theme) : Player.IsCollectionComplete(type))
            return false;
        var isPaid = unlockType switch
        {
            Characters.UnlockType.coins => Pay(DataType.Coin, price, isPopup, label, "buy_roles", paying: paying),
            Characters.UnlockType.keys => Pay(DataType.Key, price, isPopup, label, "buy_roles", paying: paying),
            Characters.UnlockType.charge => Pay(DataType.charge, price, isPopup, label, paying: paying),
            Characters.UnlockType.collect => PayFinds(CollectUpgradeManager.GetRoleCollect(type), price, paying),
            _ => Refuse("character", unlockType),
        };
        if (!isPaid)
            return false;
        // The unlock type may be the outfit's, so an outfit bought for coins counts for the
        // character's task, too.
        if (unlockType == Characters.UnlockType.coins && model.taskTargetKey != TaskTarget.none)
            TasksManager.Instance.PlayerDidThis(model.taskTargetKey, 1);
        if (isOutfit)
            Player.UnlockTheme(type, theme);
        else
        {
            // For a character the price doubles as his full number of tokens, and all of them are
            // credited at once.
            Player.CollectSymbol(type, model.Price);
            TasksManager.Instance.PlayerDidThis(TaskTarget.HaveCharacters, 1);
        }
        NotificationsObserver.Instance.NotifyNotificationDataChange(NotificationType.CharacterCanUnlock);
        return true;
    }

    public bool PurchaseHelmetTheme(Helmets.HelmType type)
    {
        var board = Helmets.helmData[type];
        // A board without an entry counts as not owned.
        if (Player.helmetUnlockStatus.GetValueOrDefault(type))
            return false;
        var isPaid = board.unlockType switch
        {
            Helmets.UnlockType.coins => Pay(DataType.Coin, board.price, false, "hoverboard", "buy_hoverboards"),
            Helmets.UnlockType.keys => Pay(DataType.Key, board.price, false, "hoverboard", "buy_hoverboards"),
            Helmets.UnlockType.collect => PayFinds(CollectUpgradeManager.GetHelmCollect(type), board.price),
            _ => Refuse("helmet", board.unlockType),
        };
        if (!isPaid)
            return false;
        Player.UnlockHelmet(type);
        UIScreenController.Found?.ShowUnlockAnimationForHelmet(type, queueChest: false);
        return true;
    }

    /// <summary>Only the finds of its own collection count, and only while that is on.</summary>
    static bool PayFinds(CollectUpgradeManager.Collect? collect, int price, Action? paying = null)
    {
        // Covers both an item without a collection and a collection that is not on; neither opens
        // a popup.
        if (collect?.Running is null)
            return false;
        // Having exactly the price is enough: 20 finds pay a price of 20.
        if (CollectUpgradeManager.Instance[collect.title] < price)
        {
            UIScreenController.Found?.PushPopup("ActiviteCollectionPopup");
            return false;
        }
        // Runs once payment is certain but before the finds are spent, so the callback still sees
        // the old count.
        paying?.Invoke();
        CollectUpgradeManager.Spend(collect.title, price);
        return true;
    }

    /// <summary>
    /// Returns false so that it can stand as the last arm of the switches: an unlock type that
    /// cannot be paid for here leaves a warning and ends the purchase.
    /// </summary>
    static bool Refuse(string what, Enum unlockType)
    {
        World.Current.Log.Warn($"Cannot buy {what} with unlocktype: {unlockType}");
        return false;
    }
}
