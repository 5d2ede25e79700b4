/*
 * Swaps what the player has found for a collection against its runner, its board or one of a few
 * wares. Show settles on a pack and keeps its collection in collect, which decides whose finds are
 * counted and spent. The click handlers check that the thing is not yet owned and go through
 * Exchange, which tests the count, spends, gives, saves and refreshes. A hold on keys or coins
 * runs from OnPressWare through Step, which raises times, to OnGetWareClick, which uses it up.
 */
namespace Laneway;

/// <summary>What was found on the street for a collection is swapped for its runner, its board and other goods.</summary>
public sealed partial class CollectionPopup : UIBaseScreen
{
    /// <summary>
    /// Prices are counted in finds, not in coins.
    /// </summary>
    const int characterPrice = 800;
    const int helmetPrice = 650;

    /// <summary>
    /// With 300 coins for 10 finds, CoinsOfFind comes to 30. The last ware uses the same two
    /// numbers, so the shop and the stated worth of a find change together.
    /// </summary>
    const int CoinsOfSwap = 300;
    const int FindsForCoins = 10;

    /// <summary>What a find is worth.</summary>
    public const int CoinsOfFind = CoinsOfSwap / FindsForCoins;

    /// <summary>
    /// Price is in finds and Amount is what one swap brings. The index of a row also picks its
    /// button in goods and its label in amounts, so those must keep the same order and length.
    /// </summary>
    static readonly (RewardType Type, LanguageKey Name, int Amount, int Price)[] wares =
    [
        (RewardType.SliverChest, LanguageKey.UPGRADES_MYSTERY_BOX, 1, 300),
        (RewardType.leeSymbol, LanguageKey.UI_MYSTERY_BOX_LEE_S, 1, 120),
        (RewardType.turtlefokSymbol, LanguageKey.UI_MYSTERY_BOX_TURTLEFOK_S, 1, 120),
        (RewardType.keys, LanguageKey.UPGRADES_KEY, 1, 35),
        (RewardType.coins, LanguageKey.ListTitle_label_03, CoinsOfSwap, FindsForCoins),
    ];

    /// <summary>So long a press is no more than a tap.</summary>
    const double Tap = .4;
    /// <summary>
    /// Zero is a valid place in wares, so the mark for no button has to lie outside its range.
    /// </summary>
    const int None = -1;

    /// <summary>Keys or coins whose button is held: the longer, the more of them are swapped at once.</summary>
    int held = None;
    /// <summary>
    /// Real time at which the press began; Step measures the length of the hold from it.
    /// </summary>
    double heldSince;
    /// <summary>
    /// How many swaps the next click makes at once. It outlives the release of the button, because
    /// OnGetWareClick reads it and only then sets it back to 1.
    /// </summary>
    int times = 1;

    /// <summary>Kept also when it ends: what was found can still be swapped.</summary>
    CollectUpgradeManager.Pack? pack;
    CollectUpgradeManager.Collect? collect;

    static CollectUpgradeManager Campaigns => CollectUpgradeManager.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>
    /// Read anew at each use, so the count is right straight after a Spend. Without a collection it
    /// is 0 and no price can be met.
    /// </summary>
    int Finds => collect is null ? 0 : Campaigns[collect.title];

    public override void Show()
    {
        base.Show();
        Player.collectPopupShow = true;
        // A running pack comes first, then the one shown before, then whatever GetRolePack yields.
        // The result may still be null, and the lines below allow for that.
        pack = Campaigns.GetActiveRolePack() ?? pack ?? Campaigns.GetRolePack();
        timeLbl.End = pack?.endPackTime ?? default;
        // The models are put on stage again only when the collection has changed. On the first
        // Show collect is null, so any titled pack counts as a change.
        if (pack is not null && pack.title != collect?.title)
            ShowCollect(CollectUpgradeManager.GetCollect(pack.title)!);
        if (collect is not null)
        {
            roleName.Text = For(Characters.characterData[collect.characterType].name);
            helmetName.Text = For(Helmets.helmData[collect.helmetType].name);
        }
        Refresh();

        static string For(LanguageKey name) =>
            Strings.Fill(LanguageKey.UI_POPUP_ACTIVITE_COLLECTION_EXCHANGE_FOR, Strings.Get(name));
    }

    public override void OnGainFocus()
    {
        // Finds and ownership may have changed while another popup lay on top, such as an opened
        // chest. The pack itself is chosen only in Show.
        base.OnGainFocus();
        Refresh();
    }

    void ShowCollect(CollectUpgradeManager.Collect one)
    {
        collect = one;
        foreach (var icon in collectIcons)
            icon.Name = "icon/" + one.icon;
        model.Put(Kit.Runner(Characters.characterData[one.characterType].modelName!, new(0, -84, 0), 17.5f, "proud", room: 230));
        helmetmodel.Put(Kit.Board(Helmets.helmData[one.helmetType].helmModelName!, new(0, 18, 0), 20, -14));
    }

    void Refresh()
    {
        // Without a collection both main buttons show as not owned with 0 finds, and the wares
        // fall back to the price of a single swap.
        collectAmountLabel.Text = Finds.Grouped();
        buyCharacter.Show(characterPrice, Finds, collect is not null && Player.IsCollectionComplete(collect.characterType));
        buyHelmet.Show(helmetPrice, Finds, collect is not null && HelmetManager.Instance.isHelmetUnlocked(collect.helmetType));
        for (var place = 0; place < wares.Length; place++)
            ShowWare(place, 1);
    }

    /// <summary>There is nobody left whom these tokens would win.</summary>
    static bool IsOwned(RewardType type) =>
        type switch
        {
            RewardType.leeSymbol => Player.IsCollectionComplete(Characters.CharacterType.lee),
            RewardType.turtlefokSymbol => Player.IsCollectionComplete(Characters.CharacterType.turtlefok),
            _ => false,
        };

    void OnGetCharacterClick()
    {
        // Ownership is asked again at the click, so finds are not spent on a runner the player
        // already has.
        if (collect is not null && !Player.IsCollectionComplete(collect.characterType))
            Exchange(characterPrice, () => Player.Grant(collect.characterType, 0));
    }

    void OnGetHelmetClick()
    {
        if (collect is not null && !HelmetManager.Instance.isHelmetUnlocked(collect.helmetType))
            Exchange(helmetPrice, () => Player.Grant(collect.helmetType));
    }

    void OnPressWare(int place, bool down)
    {
        // The pattern covers both types, so this reads as down and (keys or coins). Other wares
        // never become held, and a release clears it in any case.
        held = down && wares[place].Type is RewardType.keys or RewardType.coins ? place : None;
        if (down)
        {
            heldSince = Clock.RealNow;
            times = 1;
        }
        // the tap that may follow still knows how many
        ShowWare(place, 1);
    }

    protected override void Step()
    {
        if (held == None)
            return;
        // The first .4 seconds count as zero, so a plain tap stays at one swap.
        var seconds = Math.Max(0, Clock.RealNow - heldSince - Tap);
        // The number grows with the square of the time and stops at what the finds can pay. Held
        // for 1 second, .6 remain, 8 × .36 gives 2 and the number is 3; with 80 finds and keys at
        // 35, it is cut to 2. The inner Max keeps the upper bound at 1 when not even one can be
        // paid, since Clamp throws if its bounds cross.
        var now = Math.Clamp(1 + (int)(8 * seconds * seconds), 1, Math.Max(1, Finds / wares[held].Price));
        if (now == times)
            return;
        times = now;
        ShowWare(held, times);
    }

    void ShowWare(int place, int times)
    {
        var (type, _, amount, price) = wares[place];
        // Price and amount grow by the same factor: three swaps of coins show 900 coins for 30
        // finds.
        goods[place].Show(price * times, Finds, IsOwned(type));
        amounts[place].Text = (amount * times).Grouped();
    }

    void OnGetWareClick(int place)
    {
        var (type, _, amount, price) = wares[place];
        // Copied before times is set back, because Give runs later, inside Exchange, and must hand
        // out as many as were paid for.
        var number = times;
        times = 1;
        if (!IsOwned(type))
            Exchange(price * number, Give);

        void Give()
        {
            // A chest is opened through its own popup, with its type left in ShopManager, while
            // other wares are handed to FreeRewardManager.
            if (type != RewardType.SliverChest)
            {
                FreeRewardManager.SetRewardType(type, amount * number, "collect", null);
                return;
            }
            ShopManager.Instance.chestType = ChestType.Sliver;
            UIScreenController.Instance.PushPopup("Box_Open");
        }
    }

    void Exchange(int price, Action give)
    {
        if (collect is null)
            return;
        // Too few finds end in a sound and a message naming the collection; nothing is spent or
        // given.
        if (Finds < price)
        {
            AudioPlayer.Found?.PlaySound("ui_error", restart: true);
            var text = Strings.Fill(LanguageKey.NOT_ENOUGH_UNLOCK_TIP, Strings.Get(collect.key));
            UISliderInController.Instance.QueueSlideIn(new(UISliderInController.SlideInType.ErrorMessage, text));
            return;
        }
        // The finds go first, then the goods are given. Saving comes after the grant and the date,
        // so that both are covered, and Refresh comes last to show the new count and ticks.
        CollectUpgradeManager.Spend(collect.title, price);
        give();
        Player.collectPopupClick = Clock.LocalNow.Date;
        Player.SaveIfDirty();
        Refresh();
    }
}
