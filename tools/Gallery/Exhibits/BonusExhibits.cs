namespace Gallery;

/// <summary>The games of chance at work.</summary>
static class BonusExhibits
{
    static readonly Exhibit[] all =
    [
        Slots("new", isNew: true),
        Slots("draw", "Go"),
        // the place in the bag, then that among the fields so rare; in the same way what a prop leads to
        Slots("times-seven", "Go", [33, 2, 9, 2]),
        Slots("two-more", "Go", [28, 2, 0, 4, 9, 1]),
        Slots("board", "Go", [33, 0], stars: 5),
        Slots("keys", "Go", [18, 0], stars: 199, round: 0),
        Slots("tickets", "More"),
        Slots("rules", "Help"),
        Slots("bet", "Bet"),
        Wheel("spin", static () => Tap("Free", "LotteryPopup")),
        Wheel("again", null, static () => PlayerInfo.Instance.UseLotteryFree()),
        Wheel("pay", null, static () =>
        {
            PlayerInfo.Instance.UseLotteryFree();
            PlayerInfo.Instance.UseLotteryWatchView();
            PlayerInfo.Instance.UseLotteryWatchView();
        }),
        Wheel("run", null, static () => WheelSurfPopup.screenUI = ScreenUI.GameOverUI),
        Gifts("second", "FreeVideoItemWatchTimes", "CoinVideoItemWatchTimes", "KeyVideoItemWatchTimes"),
        Gifts("more", "FreeVideoItemWatchTimes", "CoinVideoItemWatchTimes", "KeyVideoItemWatchTimes", "UpgradeVideoItemWatchTimes",
            "SymbolVideoItemWatchTimes"),
        .. ((string[])["007", "008", "009"]).Select(static title => new Exhibit(
            "popup-ActiviteCollectionPopup-" + title,
            world => ScreenExhibits.Stage(world, "ActiviteCollectionPopup", name =>
            {
                var campaigns = CollectUpgradeManager.Instance;
                var now = world.Clock.UtcNow;
                campaigns.packs.Add(new() { title = title, startPackTime = now.AddDays(-1), endPackTime = now.AddDays(4) });
                campaigns[title] = 742;
                if (title == "008")
                    PlayerInfo.Instance.UnlockHelmet(Helmets.HelmType.guitar);
                UIScreenController.Instance.PushPopup(name);
            }), Seconds: .8f, Scale: 1)),
        new("screen-FrontUI-campaigns", static world => ScreenExhibits.Stage(world, "FrontUI", name =>
        {
            // nothing shall come by itself
            PlayerInfo.Instance.EntanglementIsAlreadyTeached = true;
            PlayerInfo.Instance.watchFreeVideoTime = 0;
            UIScreenController.Instance.SwitchScreen(name);
            // after those of the calendar
            world.Run(1.5f);
            var now = world.Clock.UtcNow;
            foreach (var title in (string[])["007", "003", "005"])
                CollectUpgradeManager.Instance.packs.Add(
                    new() { title = title, startPackTime = now.AddDays(-1), endPackTime = now.AddDays(4) });
        }), Seconds: 1.5f, Scale: 1),
        .. Enumerable.Range(1, 4)
            .Select(static bond => new Exhibit("bond-" + bond, world => ScreenExhibits.Stage(world, "BondSystemPopup", name =>
        {
            foreach (var who in CharactersEntanglementController.charactersEntanglements[bond - 1].characterType.Skip(1))
                PlayerInfo.Instance.CollectSymbol(who, Characters.characterData[who].Price);
            BondSystemPopup.a = bond;
            UIScreenController.Instance.PushPopup(name);
        }), Seconds: .8f, Scale: 1)),
        new("popup-BondSystemPopup-new", static world => ScreenExhibits.Stage(world, "BondSystemPopup", name =>
        {
            foreach (var who in CharactersEntanglementController.charactersEntanglements[2].characterType)
                PlayerInfo.Instance.CollectSymbol(who, Characters.characterData[who].Price);
            BondSystemPopup.a = 3;
            UIScreenController.Instance.PushPopup(name);
        }), Seconds: .1f, Scale: 1),
        new("popup-BondSystemPopup-tip", static world => ScreenExhibits.Stage(world, "BondSystemPopup", name =>
        {
            UIScreenController.Instance.PushPopup(name);
            world.Run(.5f);
            Tap("Help", name);
        }), Seconds: .4f, Scale: 1),
        new("popup-SlotsTicketPopup-open", static world => ScreenExhibits.Stage(world, "SlotsTicketPopup", name =>
        {
            UIScreenController.Instance.PushPopup(name);
            world.Run(.5f);
            Tap("Open", name);
        }), Seconds: 1, Scale: 1),
    ];

    static Exhibit Slots(string name, string button = "", int[]? throws = null, int stars = 3, int round = 1, bool isNew = false) =>
        new("popup-SlotsPopup-" + name, world => ScreenExhibits.Stage(world, "SlotsPopup", shown =>
        {
            Prefs.Set("__SlotStarCount__", stars);
            Prefs.Set("__SlotBigRewardIndex__", round);
            Prefs.Set(SlotDataManager.IsTaught, isNew ? 0 : 1);
            Prefs.Set("__IsShowTutorialBetClick__", 1);
            SlotDataManager.Instance.SetTicketCount(isNew ? 0 : 18);
            PlayerInfo.Instance.amountOfCoins = 48250;
            UIScreenController.Instance.PushPopup(shown);
            world.Run(.6f);
            world.Random = new Dice(throws ?? []);
            if (button != "")
                Tap(button);
        }), Seconds: .1f, Scale: 1);

    static Exhibit Wheel(string name, Action? then, Action? before = null) =>
        new("popup-LotteryPopup-" + name, world => ScreenExhibits.Stage(world, "LotteryPopup", shown =>
        {
            before?.Invoke();
            UIScreenController.Instance.PushPopup(shown);
            world.Run(.6f);
            then?.Invoke();
        }), Seconds: .1f, Scale: 1);

    /// <param name="watched">The last one is on its way, unless all are there.</param>
    static Exhibit Gifts(string name, params string[] watched) =>
        new("popup-VideoShopPopup-" + name, world => ScreenExhibits.Stage(world, "VideoShopPopup", shown =>
        {
            PlayerInfo.Instance.newDayVideoShop = false;
            foreach (var counter in watched)
                Prefs.Set(counter, watched.Length < 5 && counter == watched[^1] ? 1 : 3);
            UIScreenController.Instance.PushPopup(shown);
        }), Seconds: .8f, Scale: 1);

    /// <summary>Falls as it is told, and then as it likes.</summary>
    sealed class Dice(int[] throws) : Random(1)
    {
        int next;

        public override int Next(int end) => next < throws.Length ? throws[next++] : base.Next(end);
    }

    static void Tap(string button, string popup = "SlotsPopup") =>
        World.Current.Pointer.Tap(
            UIScreenController.Instance.GetScreenFromCache(popup)!.Node.AllBelow<HitBox>().First(box => box.Node.Name == button).Node);
}
