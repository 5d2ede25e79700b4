/*
 * Runs the sequences for unlocked runners and boards and for new records, which Celebrate picks by
 * the origin of the reward. Unlock and Record both pay first, then wait for Appear, which lets
 * light gather, places the figure and calls back to fill the stage. When a sequence ends,
 * Celebrate waits until isWaitingForInput is cleared, which OnClickNext does for a record. Sharing
 * leaves that flag alone, so the popup stays open.
 */
using static Laneway.CelebrationRewardType;

namespace Laneway;

/// <summary>New runners, new boards and records appear in a flash of light.</summary>
public sealed partial class CelebrationPopup
{
    /// <summary>When the chord of the sound rings.</summary>
    const float ChordAfter = .36f;

    /// <summary>Below a banner he stands lower, and may jump.</summary>
    static readonly Vector3 Ground = Canvas.At(360, 830);
    /// <summary>
    /// 180 further down the canvas than Ground.
    /// </summary>
    static readonly Vector3 LowGround = Canvas.At(360, 1010);

    public required Showcase stage;
    public required NewHighScoreHandler _currentNewHighScoreHandler;

    Steps Unlock(CelebrationReward reward)
    {
        Describe(reward);
        // Paid before the first wait, so the reward is not lost if the popup closes during the
        // show.
        UIScreenController.Instance.PayoutCelebrationReward(reward);
        var who = reward.characterType;
        var theme = reward.characterThemeIndex;
        // The callback runs only when the chord rings. A board alone is shown with the player's
        // current runner and theme, whereas characterHelm brings its own runner.
        yield return Wait.For(Appear(() =>
        {
            if (reward.rewardType is specialHelm or trialHelm)
                stage.Show(Own, Player.currentThemeIndex, reward.helmType);
            else if (reward.rewardType == characterHelm)
                stage.Show(who, theme, reward.helmType);
            else
                stage.Show(who, theme, isNew: true);
        }));
        yield return Wait.For(ShowLabels());
        yield return Wait.For(Pass(.3f));
        ShowButtons(continueButton);
    }

    Steps Record(CelebrationReward reward)
    {
        UIScreenController.Instance.PayoutCelebrationReward(reward);
        yield return Wait.For(Appear(() => stage.Show(reward.characterType, reward.characterThemeIndex, cheers: true)));
        _currentNewHighScoreHandler.Show(reward.score);
        // Set anew for each record, because OnClickShare replaces this text with the one for
        // copied.
        shareLabel.Text = Strings.Get(LanguageKey.UI_POPUP_HIGHSCORE_CONTENT_SHARE);
        // The banner takes .5 seconds and the count .8, so at normal pace both are done before the
        // buttons come.
        yield return Wait.For(Pass(1.1f));
        paper.Play();
        ShowButtons(nextObj, shareObj);
    }

    /// <summary>Light gathers, and when the chord rings he stands there.</summary>
    Steps Appear(Action show)
    {
        AudioPlayer.Found?.PlaySound("pavno_Hr_unlock", .5f, .5f, 1);
        GlowEffect.Shine(1, ChordAfter);
        yield return Wait.For(Pass(ChordAfter));
        stage.Node.Active = true;
        // Has to be set before FlashUp, which takes the place of its flash from this position.
        stage.Node.LocalPosition = rewardsToUnlock[_currentReward].rewardType == highscore ? LowGround : Ground;
        show();
        // he would stand there twice
        Character.Found?.characterModel.StepAside(true);
        FlashUp();
        paper.Play();
        yield return Wait.For(Over(.45f, share => stage.Node.LocalScale = new(float.Lerp(.5f, 1, Ease.BackOut(share)))));
    }

    public void OnClickNext()
    {
        // Without a running game nothing is marked, but the celebration goes on all the same.
        Game.Found?.newHightNext = true;
        isWaitingForInput = false;
    }

    /// <summary>He strikes a pose on his board, and the news can be pasted anywhere.</summary>
    public void OnClickShare()
    {
        VantuSdk.Instance.copyTxt(Phrases.Join(Strings.Get(LanguageKey.BRAG_CELEBRATION_NEW_HIGHSCORE), Player.highestScore.Grouped()));
        shareLabel.Text = Strings.Get(LanguageKey.SET_COPIED_LAB);
        // Each press copies the text and changes the label, but only the first one stored in Prefs
        // goes on to the pose. That pose uses the player's current runner and board, not those of
        // the reward.
        if (Prefs.Has("FirstShareHighScoreGetReward"))
            return;
        Prefs.Set("FirstShareHighScoreGetReward", 1);
        stage.Show(Own, Player.currentThemeIndex, Player.currentHelmet, cheers: true);
        FlashUp();
    }

    /// <summary>Around the figure.</summary>
    void FlashUp() => Flash(stage.Node.LocalPosition + new Vector3(0, 260, 0));

    static Characters.CharacterType Own => (Characters.CharacterType)Player.currentCharacter;

    static PlayerInfo Player => PlayerInfo.Instance;
}
