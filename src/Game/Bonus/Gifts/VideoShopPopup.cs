/*
 * Leads the player through the gifts of a day: first the free chest, then the rows of limitedItems
 * in order, then a prize for each further cheer. The state lives in Prefs counters, from which
 * IsChestTaken, Next and NextMore are worked out on each use. OnFreeClick and reward change the
 * counters, pass the prize to Give and then call Refresh. Refresh and reward both begin with
 * StartDay, so that yesterday's counters are cleared before they are read.
 */
namespace Laneway;

/// <summary>Gifts of the day: a chest for nothing, four that take cheers, one after another, and then one for every cheer.</summary>
public sealed partial class VideoShopPopup : UIBaseScreen
{
    const string Free = "FreeVideoItemWatchTimes";
    /// <summary>
    /// Counts the endless prizes taken today. It is not wrapped when stored, only when read.
    /// </summary>
    const string More = "UnLimitedVideoItemIndex";

    /// <summary>
    /// The order is the order of turns, since Next takes the first that is not done. Each entry
    /// needs a counter of its own, or two gifts would share their progress.
    /// </summary>
    static readonly VideoGift[] limitedItems =
    [
        new(RewardType.coins, 400, 1, "CoinVideoItemWatchTimes"),
        new(RewardType.keys, 4, 2, "KeyVideoItemWatchTimes"),
        new(RewardType.SliverChest, 1, 3, "UpgradeVideoItemWatchTimes"),
        new(RewardType.leeSymbol, 2, 3, "SymbolVideoItemWatchTimes"),
    ];

    /// <summary>What the gift without an end brings, one after the other.</summary>
    static readonly (RewardType Type, int Amount)[] unLimitedItems =
        [(RewardType.coins, 300), (RewardType.keys, 1), (RewardType.helmet, 1)];

    static PlayerInfo Player => PlayerInfo.Instance;
    static bool IsChestTaken => Prefs.Get(Free, 0) > 0;
    /// <summary>
    /// The remainder walks round the list: after 4 prizes, 4 % 3 is 1, so the next is a key.
    /// </summary>
    static (RewardType Type, int Amount) NextMore => unLimitedItems[Prefs.Get(More, 0) % unLimitedItems.Length];

    /// <summary>The gift whose turn it is; null when all are taken.</summary>
    static VideoGift? Next => Array.Find(limitedItems, static gift => !gift.IsDone);

    public override void Show()
    {
        base.Show();
        Refresh();
        Player.videoShopEveryDayShowTip = false;
    }

    /// <summary>A new day begins with the chest.</summary>
    void StartDay()
    {
        MainScreen.Found?.BeginDay();
        // Set on each call, also when no new day has begun, so the countdown has an end from the
        // first Refresh on.
        endTime.End = OffersDatas.GetTomorrowZeroTime(Clock.UtcNow);
        if (!Player.newDayVideoShop)
            return;
        // Cleared at once, because StartDay runs with each Refresh and would otherwise wipe the
        // progress of the same day again.
        Player.newDayVideoShop = false;
        Prefs.Set(Free, 0);
        Prefs.Set(More, 0);
        foreach (var gift in limitedItems)
            gift.Watched = 0;
    }

    public override void OnGainFocus()
    {
        base.OnGainFocus();
        Refresh();
    }

    void Refresh()
    {
        // Has to come before the counters are read, or the rows would show the day before.
        StartDay();
        // Until the chest is taken no gift has its turn, so each row that is not done shows its
        // lock.
        var next = IsChestTaken ? Next : null;
        foreach (var (i, gift) in limitedItems.Index())
        {
            var title = TitleOf(gift);
            if (gift.IsDone)
                cells[i].Show(
                    RewardIcons.GetIconByRewardType(gift.Kind), title, Strings.Get(LanguageKey.TASK_POPUP_PROGRESS_DONE), isDone: true);
            else
                cells[i].Show(
                    RewardIcons.GetIconByRewardType(gift.Kind), title, gift.Watched, gift.needCount,
                    gift == next ? Strings.Get(LanguageKey.UI_POPUP_VIDEO_SHOP_INFO) : "");
            locks[i].Enabled = !gift.IsDone && gift != next;
            abouts[i].Active = MissingRunner(gift) is not null;
        }
        var isMore = IsChestTaken && next is null;
        chest.Active = !IsChestTaken;
        freeBtn.Active = !IsChestTaken;
        icon_unlimit.Enabled = IsChestTaken;
        heroTitle.Text = Strings.Get(IsChestTaken ? LanguageKey.UI_POPUP_WATCH_VIDEO_REWARD2 : LanguageKey.BOX_NAME_NORMAL);
        icon_unlimit.Name = RewardIcons.GetIconByRewardType(NextMore.Type);
        // The label is emptied rather than switched off, so that no amount lies over the chest.
        amount_unlimit.Text = IsChestTaken ? "×" + NextMore.Amount.Grouped() : "";
        lockUnlimited.Enabled = IsChestTaken && !isMore;
        videoBtn.Active = IsChestTaken;
        // With the chest still there next is null and IndexOf gives -1; Max turns that into row 0
        // so the lookup holds, while the button is hidden anyway. Otherwise it stands 212 to the
        // right of the middle of the row whose turn it is.
        videoBtn.LocalPosition =
            isMore ? heroPlace : cells[Math.Max(0, Array.IndexOf(limitedItems, next))].Node.LocalPosition + new Vector3(212, 5, 0);
        videoBtn.LocalScale = new(isMore ? 1.5f : 1);
        more.Active = Player.watchFreeVideoTime > 0;
        remainTimeLbl.Text = Player.watchFreeVideoTime.Grouped();
    }

    /// <summary>Whom the tokens of a gift still have to win; null for other gifts.</summary>
    static Characters.CharacterType? MissingRunner(VideoGift gift) =>
        FreeRewardManager.RunnerOf(gift.Kind) is { } runner && !Player.IsCollectionComplete(runner) ? runner : null;

    void OnFreeClick()
    {
        // The button may be pressed again before it is gone; the counter lets only one chest a day
        // through.
        if (IsChestTaken)
            return;
        Prefs.Set(Free, 1);
        Give(RewardType.NormalChest, 1);
        Refresh();
    }

    /// <summary>The cheer that was asked for here has come.</summary>
    void reward()
    {
        // If a new day has begun since the cheer was asked for, the counters are cleared first and
        // the cheer counts for the new day.
        StartDay();
        if (Next is not { } gift)
        {
            // Read before the counter is raised, since NextMore would then already name the
            // following prize.
            var (type, amount) = NextMore;
            Prefs.Set(More, Prefs.Get(More, 0) + 1);
            Give(type, amount);
        }
        else if (++gift.Watched >= gift.needCount)
        {
            // Reached only by the cheer that completes a gift: for the keys, which need 2, the
            // first merely raises the counter. The number lowered is the one that the more button
            // and WatchVideoPopup show.
            Player.watchFreeVideoTime--;
            Give(gift.Kind, gift.amount);
        }
        Refresh();
    }

    static void Give(RewardType type, int amount)
    {
        // Chests open in their own popup and take no notice of amount; the rest goes to
        // FreeRewardManager. The save at the end serves both ways.
        if (type is RewardType.NormalChest or RewardType.SliverChest)
        {
            ShopManager.Instance.chestType = type == RewardType.SliverChest ? ChestType.Sliver : ChestType.Normal;
            UIScreenController.Instance.PushPopup("Box_Open");
        }
        else
            FreeRewardManager.SetRewardType(type, amount, "videoShop", null);
        Player.SaveIfDirty();
    }

    static string TitleOf(VideoGift gift) =>
        gift.Kind switch
        {
            RewardType.coins => Strings.Fill(LanguageKey.COIN_BUTTON_HELPER_NUMBER_OF_COINS, gift.amount.Grouped()),
            RewardType.keys => Strings.Fill(LanguageKey.COIN_BUTTON_HELPER_NUMBER_OF_KEYS, gift.amount.Grouped()),
            RewardType.SliverChest => Strings.Get(LanguageKey.BOX_NAME_SLIVER),
            _ => Phrases.Count(gift.amount, Strings.Get(LanguageKey.UI_MYSTERY_BOX_LEE_S)),
        };
}
