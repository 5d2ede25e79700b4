using static Laneway.Characters;

namespace Laneway;

public sealed partial class PurchaseHandler
{
    /// <summary>
    /// The one way to buy a pack, or time: takes its price, grants once, celebrates and saves all of it as one. False when the player has
    /// too little.
    /// </summary>
    /// <param name="label">What is bought, for the statistics.</param>
    public bool PurchasePack(Price price, string label, Action grant, Action? celebrate = null)
    {
        if (!Pay(price.Currency, price.Amount, true, label))
            return false;
        grant();
        // missions may count what is celebrated
        celebrate?.Invoke();
        Player.SaveIfDirty();
        return true;
    }

    /// <summary>Coins for keys, or keys for coins; the first pack brings a runner as well.</summary>
    /// <param name="number">Of a pack with a price.</param>
    public bool PurchasePack(int number)
    {
        var pack = InAppData.inAppData[number];
        (RewardType, int)[] content = [];
        var bringsCricket = false;
        return PurchasePack(pack.Price!.Value, "pack" + number, Grant, Celebrate);

        void Grant()
        {
            content = pack.CheckPay("shop_buy");
            if (pack.type == InAppData.DataType.Coin)
                Player.hadBuyCoin = true;
            else
                Player.hadBuyKeys = true;
            bringsCricket = Game.Found?.UnlockCricket() == true;
        }

        void Celebrate()
        {
            UIScreenController.Found?.ClosePopup();
            FreeRewardManager.SetAwardsOnlyShow(bringsCricket ? WelcomeCricket : null, content);
        }
    }

    /// <summary>A board with which a runner comes along, unless the player has him.</summary>
    public bool PurchaseHelmetPack(Helmets.HelmType board)
    {
        if (Player.helmetUnlockStatus.GetValueOrDefault(board))
            return false;
        var bringsCricket = false;
        return PurchasePack(new(InAppData.DataType.Key, Helmets.helmData[board].price), "hoverboard_pack", Grant, Celebrate);

        void Grant()
        {
            Player.UnlockHelmet(board);
            bringsCricket = Game.Found?.UnlockCricket() == true;
        }

        void Celebrate()
        {
            var screens = UIScreenController.Instance;
            RewardManager.canShowMultipleQueuedCelebrations = true;
            if (bringsCricket)
            {
                screens.ShowUnlockAnimationForCharacter(CharacterType.cricket, 0, popup: false, queueChest: false);
                PlayCricket();
            }
            screens.ShowUnlockAnimationForHelmet(board, queueChest: true);
        }
    }

    /// <summary>In a run he is celebrated afterwards.</summary>
    static void WelcomeCricket()
    {
        const CharacterType cricket = CharacterType.cricket;
        if (Game.Instance.IsInGame.Value)
        {
            Game.Instance.IngameUnlockChar = true;
            return;
        }
        UIScreenController.Instance.ShowUnlockAnimationForCharacter(cricket, 0, popup: true, queueChest: true);
        PlayCricket();
    }

    static void PlayCricket() =>
        TutorialController.DoActionIfNotInTheseSetp(
            TutorialStep.BeforeFirstTask,
            static () => UIModelController.Instance.SelectCharacterForPlay(CharacterType.cricket, 0, isInRunning: false));
}
