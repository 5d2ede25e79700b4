/*
 * Shows up to five prizes of a chest as cards and, where they are modest, offers a video that pays
 * them once more. Build makes the panel hidden, with its cards and both buttons; Show fills and
 * places the cards and starts ComeIn, and a watched video leads to Double. Show keeps the prizes
 * in entries, which the later steps read, so it has to come first.
 */
namespace Laneway;

/// <summary>All that was in a chest; what is modest can be doubled for a video.</summary>
public sealed class UIFinishPanel : Component
{
    const int Most = 5;
    const int GreatCoins = 50000;
    const int GreatKeys = 20;

    public required UIChestReward[] uiChestRewards;
    public required Node doubleGo;
    public required Node okGo;

    /// <summary>The prizes were paid once more.</summary>
    public Action<PrizeEntry[]>? Doubled;

    PrizeEntry[] entries = [];

    /// <summary>
    /// Expects no more prizes than there are cards, since ComeIn and Double index the cards by the
    /// number of prizes. Cards left over are hidden, so the panel can be shown again with fewer
    /// prizes.
    /// </summary>
    public void Show(ChestType chest, PrizeEntry[] prizes)
    {
        Node.Active = true;
        entries = prizes;
        for (var i = 0; i < uiChestRewards.Length; i++)
            if (i < prizes.Length)
                ShowCard(i);
            else
                uiChestRewards[i].Node.Active = false;
        // A single prize, or one great prize among several, rules the video out; the other button
        // then stands in the middle.
        doubleGo.Active = chest is ChestType.Normal or ChestType.Gold or ChestType.Game && prizes.Length > 1 && !prizes.Any(IsGreat);
        okGo.LocalPosition = Canvas.At(doubleGo.Active ? 176 : 360, 1060);
        AudioPlayer.Found?.PlaySound("show_reward", restart: true);
        StartRoutine(ComeIn());
    }

    static bool IsGreat(PrizeEntry prize) =>
        prize is { itemType: PrizeEntryType.Coin, min: >= GreatCoins } or { itemType: PrizeEntryType.Key, min: >= GreatKeys };

    void ShowCard(int i)
    {
        // three in the upper row, the others below
        var row = i / 3;
        var place = i % 3;
        // Each row is centred on 360 by its own count: five prizes stand at x 134, 360 and 586,
        // then at 247 and 473 one row lower.
        var inRow = Math.Min(entries.Length - 3 * row, 3);
        var height = entries.Length > 3 ? 490 + row * 310 : 620;
        uiChestRewards[i].Node.LocalPosition = Canvas.At(360 + (place - (inRow - 1) / 2f) * 226, height);
        uiChestRewards[i].Node.Active = true;
        uiChestRewards[i].Show(entries[i].itemType, entries[i].min);
        uiChestRewards[i].InitProgress(counting: false);
    }

    Steps ComeIn()
    {
        for (var t = 0f; t < 1; t += Clock.RealDelta / .5f)
        {
            // Card i starts at t = i / 10 and grows for half of the run, so the fifth goes from
            // 0.4 to 0.9.
            for (var i = 0; i < entries.Length; i++)
                uiChestRewards[i].Node.LocalScale = new(Ease.BackOut(Math.Clamp(t * 2 - i * .2f, 0, 1)));
            yield return Wait.Frame;
        }
        foreach (var card in uiChestRewards)
            card.Node.LocalScale = Vector3.One;
    }

    void Double()
    {
        // Hidden before anything is paid, so that the same prizes cannot be doubled again from
        // here.
        doubleGo.Active = false;
        okGo.LocalPosition = Canvas.At(360, 1060);
        foreach (var prize in entries)
            prize.PayoutReward();
        for (var i = 0; i < entries.Length; i++)
        {
            // The payout above gave the single amount once; the card shows the sum of both, 600
            // for a prize of 300.
            uiChestRewards[i].InitProgress(counting: false);
            uiChestRewards[i].Double(2 * entries[i].min);
        }
        // the gift of that level is not doubled as well
        var screens = UIScreenController.Instance;
        ShopManager.Instance.haveLevelup |=
            PlayerInfo.Instance.hadLevelup || screens.PopupContains("LevelUpPopup") || screens.PopupContains("LevelUp_TaskPopup");
        PlayerInfo.Instance.SaveIfImmediatelyDirty();
        AudioPlayer.Found?.PlaySound("Get_reward_sfx", restart: true);
        Doubled?.Invoke(entries);
    }

    public static Node Build(out UIFinishPanel panel, Action close)
    {
        var cards = new UIChestReward[Most];
        // ToArray runs the builders at once, which fills cards before the panel receives them.
        var nodes = cards.Select((_, i) => UIChestReward.Build(out cards[i])).ToArray();
        var ok = Kit.Button(out var leave, LanguageKey.CELEBRATION_POPUP_CONTINUE, "Close", "leaf", Canvas.At(176, 1060), new(264, 108), 38)
            .ForEnter();
        const LanguageKey doubling = LanguageKey.BOX_OPEN_SHOW_ALL_REWARD_VIDEO_BTN;
        // A lambda cannot capture the out parameter, so the panel is looked up from ok when the
        // reward comes.
        var again = Kit.Button(out _, doubling, "Double", "sun", Canvas.At(506, 1060), new(356, 108), 38, "cheer")
            .With(new CheckRewardVideo("9", "box_open")
            {
                tip = LanguageKey.UI_POPUP_CELEBRATION_DOUBLE_DESCRIPT,
                Rewarded = () => ok.GetAbove<UIFinishPanel>()!.Double(),
            });
        leave.Click = _ => close();
        panel = new() { uiChestRewards = cards, doubleGo = again, okGo = ok };
        return new Node("Finish", active: false) { panel, nodes, ok, again };
    }
}
