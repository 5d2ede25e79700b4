using System.Globalization;
using static Laneway.BattlePassBtn.btnState;

namespace Laneway;

/// <summary>The way to the season, which shows where it stands: in the menu, and after a run with what the run has brought.</summary>
public sealed partial class BattlePassBtn : Component
{
    const float CountSeconds = .6f;
    const int LevelOfHints = 6;

    /// <summary>So long before the end of the season the menu counts the hours.</summary>
    static readonly TimeSpan lastDays = TimeSpan.FromDays(3);

    public required Label CollectNum;
    public required Bar CollectNumSlider;

    /// <summary>Each token counts twice now.</summary>
    public required Node doubleicon;

    /// <summary>How many things wait to be taken.</summary>
    public required Node tipGo;
    public required Label lablenum;

    /// <summary>Points new players to a reward; the menu has none.</summary>
    public Node? tutorial;

    /// <summary>The tokens of the run; the menu has none.</summary>
    public Label? gain;
    double next;

    static GameStats Stats => GameStats.Instance;
    static BattlePassDatas Tiers => BattlePassDatas.Instance;

    protected override void TurnedOn()
    {
        if (gain is null)
            FreshUI(btstate);
    }

    protected override void Step()
    {
        if (gain is not null || Clock.RealNow < next)
            return;
        next = Clock.RealNow + 1;
        FreshUI(btstate);
    }

    public void Open()
    {
        if (btstate != No_online)
            UIScreenController.Instance.PushPopup(BattlePassPopup.Name);
    }

    public void FreshUI(btnState state)
    {
        doubleicon.Active = state is Normal or GetReward or Time && OffersDatas.Instance.IsBPX2;
        var waiting = (state == GetReward ? 1 : 0) + (ScoringChallengeData.Instance.IsWorthALook ? 1 : 0);
        tipGo.Active = waiting > 0;
        lablenum.Text = waiting.Grouped();
        tutorial?.Active = state == GetReward && HasRewardToGet() && PlayerInfo.Instance.amountOfLevel < LevelOfHints;
        if (state == Normal)
        {
            var (_, tokens, need) = Tiers.GetRewardLevelByCollectNum();
            Show(tokens, need);
            // nobody is surprised by the end
            if (gain is null && BattlePassManager.Instance.endPackTime - Clock.LocalNow is var left && left < lastDays)
                CollectNum.Text = TimeCoolDown.Text(left);
            return;
        }
        CollectNumSlider.Value = state is GetReward or Time ? 1 : 0;
        CollectNum.Text = state switch
        {
            GetReward => Strings.Get(gain is null ? LanguageKey.UI_POPUP_DAILY_BUTTON_GET : LanguageKey.UI_POPUP_NEWUPDATE_REWARD_TITLE),
            Time => TimeCoolDown.Text(Tiers.NextLevelLockTime - Clock.LocalNow),
            Finish => Strings.Get(LanguageKey.BP_TIME_END),
            FinishGetALL => Strings.Get(LanguageKey.BP_ALL_FINISHDE),
            _ => Strings.Get(LanguageKey.UI_TOP_TIP_NET_ERROR),
        };
    }

    void Show(float tokens, int need)
    {
        CollectNumSlider.Value = tokens / need;
        CollectNum.Text = string.Create(CultureInfo.InvariantCulture, $"{(int)tokens} / {need}");
    }

    /// <summary>The run is over: what it has brought is counted into the tier that the player was at.</summary>
    public void FreshGameoverUIBefore()
    {
        StopRoutines();
        var found = Stats.BattlePassCollectNum - LastCollectNum;
        gain!.Text = found > 0 ? "+" + found.Grouped() : "";
        if (lastbtstate != Normal || found <= 0)
        {
            FreshUI(btstate);
            return;
        }
        FreshUI(Normal);
        Show(Tiers.GetRewardLevelByLastCollectNum().tokens, LastLevelNeedNum);
        StartRoutine(showUp());
    }

    Steps showUp()
    {
        yield return Wait.RealSeconds(.4f);
        var before = Tiers.GetRewardLevelByLastCollectNum();
        var (level, tokens, need) = Tiers.GetRewardLevelByCollectNum();
        var isFull = level > before.level;
        yield return Wait.For(
            myTween.RealtimeTo(CountSeconds, before.tokens, isFull ? before.need : tokens, count => Show(count, before.need)));
        if (isFull)
            StartRoutine(Node.Beat(.06f));
        StartRoutine(gain!.Node.Beat());
        FreshUI(btstate);
    }

    /// <summary>On the menu's button: a bar at its foot.</summary>
    public static void AddTo(Node square)
    {
        var bar = Kit.Bar(out var slider, "grape", new(0, -54, 0), new(114, 36))
            .With(Kit.Text(out var text, new(0, 1, 0), 21, TextStyle.Loud with { Outline = .26f, Drop = 0 }, 100));
        var twice = Kit.Text(out var factor, new(-38, 40, 0), 30, TextStyle.Gold);
        factor.Text = "×2";
        var badge = Kit.Badge(out var count, new(44, 42, 0));
        square.With([bar, twice, badge]).With(new BattlePassBtn
        {
            CollectNum = text, CollectNumSlider = slider, doubleicon = twice, tipGo = badge, lablenum = count,
        });
    }

    /// <summary>A strip for the end of a run.</summary>
    public static Node BuildStrip(out BattlePassBtn button, Vector3 at)
    {
        var bar = Kit.Bar(out var slider, "grape", new(28, 0, 0), new(560, 46))
            .With(Kit.Text(out var text, new(0, 1, 0), 30, TextStyle.Loud with { Outline = .26f, Drop = 0 }, 330));
        var twice = Kit.Text(out var factor, new(-196, 0, 0), 30, TextStyle.Gold);
        factor.Text = "×2";
        var badge = Kit.Badge(out var count, new(304, 20, 0));
        var finger = Kit.Finger(new(250, -40, 0), 90);
        var made = button = new()
        {
            CollectNum = text, CollectNumSlider = slider, doubleicon = twice, tipGo = badge, lablenum = count, tutorial = finger, gain = null,
        };
        var strip = new Node("Season", at)
        {
            made,
            new HitBox { Size = new(640, 54), Click = _ => made.Open(), Lead = -1 },
            bar,
            Kit.Icon("crown", new(-270, 6, 0), 84),
            twice,
            Kit.Text(out var gain, new(240, 1, 0), 32, TextStyle.Gold, 110),
            badge,
            finger,
        };
        made.gain = gain;
        return strip;
    }
}
