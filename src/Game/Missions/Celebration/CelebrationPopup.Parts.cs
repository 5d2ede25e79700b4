/*
 * Supplies the staging for the popup's reward sequences: clearing the stage, wording a reward, and
 * timed effects. Celebrate calls Clear before each reward, and Unlock then goes through Describe,
 * ShowLabels and ShowButtons. The movements here rest on Over, which hands a callback a share from
 * 0 to 1 and scales real time by pace, so one change of pace speeds up what is under way. Flash,
 * Hint and ShowButtons start a routine of their own and return, while ShowLabels and Pass are
 * Steps for the caller to wait on.
 */
using static Laneway.CelebrationRewardType;

namespace Laneway;

/// <summary>What stands around each reward, light, words and buttons, and the pace of all that moves.</summary>
public sealed partial class CelebrationPopup
{
    const int ButtonHeight = 1110;
    const int UnlockHeight = 980;
    const int ChestHeight = 850;

    public required CelebrationBackground GlowEffect;
    public required Sprite flash;
    public required Particles paper;
    public required CelebrationPopupLabelTemplate rewardLabelTemplate;
    public required ScoreCounterSoundPlayer ticks;
    public required Label tapToStartLabel;
    public required Node continueButton;
    public required Node nextObj;
    public required Node shareObj;
    public required Label shareLabel;

    /// <summary>
    /// Reads the current reward, so _currentReward must already be a valid index, as it is inside
    /// the loop of Celebrate.
    /// </summary>
    void Clear()
    {
        foreach (var part in (ReadOnlySpan<Node>)
            [continueButton, watchDoublePrefab, nextObj, shareObj, stage.Node, flash.Node, tapToStartLabel.Node, rewardLabelTemplate.Node])
            part.Active = false;
        contentParent.Put();
        _currentNewHighScoreHandler.Node.Active = false;
        GlowEffect.StopRoutines();
        GlowEffect.Light = 0;
        // a record is showered with stars
        GlowEffect.InvertParticlesDirection(rewardsToUnlock[_currentReward].rewardType == highscore);
        // OnTap goes on only while this is null and shareObj is off; an offer or a record left
        // from the reward before would hold up the tap.
        canDoubleReward = null;
        continueButton.LocalPosition = Canvas.At(360, ButtonHeight);
    }

    /// <summary>Has the words ready while nothing is paid yet: they tell what is still missing then.</summary>
    void Describe(CelebrationReward reward)
    {
        var labels = rewardLabelTemplate;
        // Must come before the setup calls: TurnedOn of the labels hides the lines, and the Write
        // behind each setup shows them again.
        labels.Node.Active = true;
        var isFigure = reward.rewardType is character or trialCharacter or characterHelm or specialHelm or trialHelm;
        labels.Node.LocalPosition = Canvas.At(360, isFigure ? UnlockHeight : ChestHeight);
        switch (reward.rewardType)
        {
            case coins:
                labels.SetupCoins();
                break;
            case powerup:
                labels.SetupPowerup(reward.powerupType, reward.amount);
                break;
            case symbol:
                labels.SetupSymbol(reward.characterType, reward.amount);
                break;
            case keys:
                labels.SetupKeys(reward.amount);
                break;
            case specialHelm or trialHelm:
                labels.SetupEventSpecialHelm(NameOf(reward.helmType));
                break;
            case character or trialCharacter:
                labels.SetupCharacter(NameOf(reward.characterType, reward.characterThemeIndex));
                break;
            case characterHelm:
                labels.SetupCharacterAndHelm(NameOf(reward.characterType, reward.characterThemeIndex), NameOf(reward.helmType));
                break;
        }
    }

    Steps ShowLabels() => Over(.2f, share =>
    {
        rewardLabelTemplate.Alpha = share;
        rewardLabelTemplate.subLabel.Alpha = share;
    });

    void Flash(Vector3 at)
    {
        flash.Node.LocalPosition = at;
        flash.Node.Active = true;
        StartRoutine(Over(.6f, share =>
        {
            flash.Node.LocalScale = new(float.Lerp(.4f, 2.8f, Ease.Out(share)));
            // Fades late: halfway the alpha is still .75. It ends at 0, so the node can stay
            // active unseen until Clear.
            flash.Alpha = 1 - share * share;
        }));
    }

    void Hint(LanguageKey key)
    {
        tapToStartLabel.Text = Strings.Get(key);
        tapToStartLabel.Node.Active = true;
        StartRoutine(Over(.3f, share => tapToStartLabel.Alpha = share));
    }

    void ShowButtons(params Node[] buttons)
    {
        foreach (var button in buttons)
            button.Active = true;
        // Nobody waits for this growth: the buttons are active at once, and the caller goes on
        // while they swell a little past full size and settle.
        StartRoutine(Over(.2f, share =>
        {
            foreach (var button in buttons)
                button.LocalScale = new(float.Lerp(.6f, 1, Ease.BackOut(share)));
        }));
    }

    /// <summary>
    /// A pause made with Over shortens with pace too: .3 seconds at pace 4 take .075.
    /// </summary>
    Steps Pass(float seconds) => Over(seconds, static _ => { });

    Steps Over(float seconds, Action<float> show)
    {
        // Pace is read anew each frame, so a hurry also acts on the rest of a movement already
        // begun.
        for (var t = 0f; t < 1; t += Clock.RealDelta * pace / seconds)
        {
            show(t);
            yield return Wait.Frame;
        }
        // The loop stops before it shows 1, so the final state is set here, however long the last
        // frame was.
        show(1);
    }

    /// <summary>
    /// Without a theme, or with a theme that has no title, the character's own name is used.
    /// </summary>
    static string NameOf(Characters.CharacterType who, int theme) =>
        Strings.Get(CharacterThemes.GetThemeForCharacter(who, theme)?.title ?? Characters.characterData[who].name);

    static string NameOf(Helmets.HelmType board) => Strings.Get(Helmets.helmData[board].name);
}
