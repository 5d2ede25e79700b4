using System.Globalization;
using static Laneway.BattlePassBtn.btnState;

namespace Laneway;

/// <summary>The way to the season, which shows where it stands: in the menu, and after a run with what the run has brought.</summary>
public sealed partial class BattlePassBtn : Component
{
    const float CountSeconds = .6f;

    /// <summary>From this level on players find their rewards without a finger.</summary>
    public const int LevelOfHints = 6;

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

    /// <summary>Holds it, and goes when something else comes there.</summary>
    public Node Hint { get; } = new("Hint");

    /// <summary>The tokens of the run; the menu has none.</summary>
    public Label? gain;
    btnState shown;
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
        // after a run only a countdown changes by itself
        if (gain is not null && shown != Time || Clock.RealNow < next)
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
        shown = state;
        doubleicon.Active = state is Normal or GetReward or Time && OffersDatas.Instance.IsBPX2;
        var waiting = (state == GetReward ? 1 : 0) + (ScoringChallengeData.Instance.IsWorthALook ? 1 : 0);
        tipGo.Active = waiting > 0;
        lablenum.Text = waiting.Grouped();
        tutorial?.Active = state == GetReward && HasRewardToGet() && PlayerInfo.Instance.amountOfLevel < LevelOfHints;
        if (state == Normal)
        {
            var (_, tokens, need) = Tiers.GetRewardLevelByCollectNum();
            SetNormalState(tokens, need);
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

    void SetNormalState(float tokens, int need)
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
        SetNormalState(Tiers.GetRewardLevelByLastCollectNum().tokens, LastLevelNeedNum);
        StartRoutine(showUp());
    }

    Steps showUp()
    {
        yield return Wait.RealSeconds(.4f);
        var before = Tiers.GetRewardLevelByLastCollectNum();
        var (level, tokens, need) = Tiers.GetRewardLevelByCollectNum();
        var isFull = level > before.level;
        yield return Wait.For(
            myTween.RealtimeTo(CountSeconds, before.tokens, isFull ? before.need : tokens, count => SetNormalState(count, before.need)));
        if (isFull)
            StartRoutine(Node.Beat(.06f));
        StartRoutine(gain!.Node.Beat());
        FreshUI(btstate);
    }
}
