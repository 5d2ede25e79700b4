/*
 * Counts the season's tokens during a run. Init takes the count at the start and must come before
 * Show, which compares with it to tell a token from a campaign find. A find goes to finds; a token
 * flies to the counter, and Land then either counts on or celebrates a full tier. Both ways come
 * to ShowProgress, which reads the tier from BattlePassDatas and sets bar, text and lock.
 */
using System.Globalization;

namespace Laneway;

/// <summary>How full the tier of the season is, beside the button that pauses; tokens fly there.</summary>
public sealed class CollectFlyHelper : Component
{
    public required Node collectBg;
    public required Sprite collectIcon;
    public required Label collectLabel;
    public required Bar bar;

    /// <summary>The calendar keeps the next tier shut: tokens gather for its day.</summary>
    public required Node lockTime;

    /// <summary>Finds of campaigns are counted there.</summary>
    public required CampaignFindHelper finds;

    /// <summary>Those that the counter knows of.</summary>
    int tokens;

    static GameStats Stats => GameStats.Instance;
    static BattlePassDatas Tiers => BattlePassDatas.Instance;

    /// <summary>A run begins.</summary>
    public void Init()
    {
        StopRoutines();
        finds.Hide();
        tokens = Stats.BattlePassCollectNum;
        collectBg.Active = false;
        if (!BattlePassManager.Instance.IsInBattlePass())
            return;
        TutorialController.DoActionIfNotInTheseSetp(TutorialStep.FirstSteps, () => collectBg.Active = true);
        ShowProgress();
    }

    /// <summary>Something was picked up.</summary>
    public void Show()
    {
        if (tokens == Stats.BattlePassCollectNum)
        {
            finds.Show();
            return;
        }
        var before = tokens;
        // Brought up to date at the pickup, not at the landing, and also while the counter is
        // hidden, so that the next pickup has the right count to compare with.
        tokens = Stats.BattlePassCollectNum;
        if (collectBg.ActiveInTree)
            FlyUIControl.Instance.FlyIcon(
                collectIcon.Name, CollectUpgradeManager.Instance.flyStart, collectIcon.Node.Position, () => Land(before));
    }

    void Land(int before)
    {
        if (!collectBg.ActiveInTree)
            return;
        StopRoutines();
        // A tier was filled if the level before this pickup lies below the present one: 3 to 4
        // runs Complete, 4 to 4 runs Count. While the lock shows, it only counts.
        StartRoutine(Tiers.LevelOf(before) < Tiers.GetRewardLevelByCollectNum().level && !lockTime.Active ? Complete() : Count());
    }

    Steps Count()
    {
        ShowProgress();
        yield return Wait.For(collectBg.Beat());
    }

    /// <summary>The full tier is seen before the next one begins.</summary>
    Steps Complete()
    {
        // The level has already moved on, so the full tier is the one before; with a need of 20 it
        // reads 20 / 20.
        var need = Tiers.GetDistanceNum(Tiers.GetRewardLevelByCollectNum().level - 1);
        Show(need, need);
        UISliderInController.Instance.OnBattlePassCompleted(Strings.Get(LanguageKey.BP_NAME));
        yield return Wait.For(collectBg.Beat(.3f));
        yield return Wait.Seconds(1);
        ShowProgress();
    }

    void ShowProgress()
    {
        // These tokens are a local for the shown tier and leave the field alone.
        var (level, tokens, need) = Tiers.GetShownLevel();
        lockTime.Active = level == Tiers.GetLockRewardLevel();
        Show(tokens, need);
    }

    void Show(int tokens, int need)
    {
        // Without the cast 5 of 20 would give 0 and not .25.
        bar.Value = (float)tokens / need;
        collectLabel.Text = string.Create(CultureInfo.InvariantCulture, $"{tokens} / {need}");
    }

    public static Node Build(out CollectFlyHelper helper, CampaignFindHelper finds)
    {
        var counter = new Node("Counter")
        {
            Kit.Bar(out var bar, "grape", new(20, 0, 0), new(150, 38))
                .With(Kit.Text(out var text, new(6, 1, 0), 24, TextStyle.Loud with { Outline = .26f, Drop = 0 }, 100)),
            Kit.Icon(out var icon, "crown", new(-58, 4, 0), 62),
            Kit.Icon(out var shut, "lock", new(92, 0, 0), 40),
        };
        helper = new() { collectBg = counter, collectIcon = icon, collectLabel = text, bar = bar, lockTime = shut.Node, finds = finds };
        return new("Collected", Canvas.At(206, 46, Side.TopLeft)) { helper, counter };
    }
}
