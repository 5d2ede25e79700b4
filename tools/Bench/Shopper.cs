namespace Bench;

/// <summary>Buys what a sensible player wants next: the most pleasure for the price.</summary>
static class Shopper
{
    /// <summary>Some are kept, to go on after a crash.</summary>
    const int KeysKept = 10;

    public static readonly PropType[] PowerUps =
        [PropType.coinmagnet, PropType.supershoes, PropType.doubleMultiplier, PropType.flypack,
            PropType.headstart2000, PropType.scorebooster];

    static PlayerInfo Player => PlayerInfo.Instance;
    static PurchaseHandler Shop => PurchaseHandler.Instance;

    public static void Buy()
    {
        while (Wishes().Where(IsInReach).OrderBy(static wish => wish.Price.Amount / wish.Pleasure)
            .FirstOrDefault() is { Buy: { } buy } && buy())
            ;
    }

    static bool IsInReach((Price Price, float Pleasure, Func<bool> Buy) wish) =>
        wish.Price.Amount > 0 && wish.Price.Currency switch
        {
            InAppData.DataType.Coin => Player.amountOfCoins >= wish.Price.Amount,
            InAppData.DataType.charge => Player.amountOfDaibi >= wish.Price.Amount,
            _ => Player.amountOfKeys >= wish.Price.Amount + KeysKept,
        };

    static IEnumerable<(Price Price, float Pleasure, Func<bool> Buy)> Wishes()
    {
        foreach (var (who, model) in Characters.characterData)
            if (!Player.IsCollectionComplete(who))
            {
                if (Currency(model.unlockType) is { } currency && Player.amountOfLevel >= model.Level)
                    yield return (new(currency, model.Price), 1, () => Shop.PurchaseCharacter(who, 0, false));
            }
            else
                foreach (var (i, outfit) in (CharacterThemes.TryGetCustomThemesForChar(who) ?? []).Index())
                    if (Currency(outfit.unlockType) is { } money && !Player.IsThemeUnlockedForCharacter(who, i + 1))
                        yield return (new(money, outfit.price), .5f, () => Shop.PurchaseCharacter(who, i + 1, false));
        foreach (var (board, record) in Helmets.helmData)
            if (!HelmetManager.Instance.isHelmetUnlocked(board) && Player.amountOfLevel >= record.level
                && record.unlockType is Helmets.UnlockType.coins or Helmets.UnlockType.keys)
                yield return (
                    new(record.unlockType == Helmets.UnlockType.coins ? InAppData.DataType.Coin : InAppData.DataType.Key, record.price),
                    .8f,
                    () => Shop.PurchaseHelmetTheme(board));
        foreach (var pack in Pack.All.Where(static pack => pack.IsInCampaign))
            yield return (
                pack.Price,
                (pack.Who == Characters.CharacterType.none ? 0 : 1) + (pack.Board == Helmets.HelmType.notset ? 0 : .8f)
                    + .5f * pack.Rewards.Length,
                pack.Buy);
        foreach (var power in PowerUps)
            yield return (
                new(InAppData.DataType.Coin, Upgrades.upgrades[power].getPrice(Player.GetCurrentTier(power) + 1)), .9f,
                () => Shop.PurchaseUpgradeTiers(power, false));
    }

    static InAppData.DataType? Currency(Characters.UnlockType way) =>
        way switch
        {
            Characters.UnlockType.coins => InAppData.DataType.Coin,
            Characters.UnlockType.keys => InAppData.DataType.Key,
            Characters.UnlockType.charge => InAppData.DataType.charge,
            _ => null,
        };
}
