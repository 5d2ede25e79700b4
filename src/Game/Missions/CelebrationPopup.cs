/*
 * Shows waiting rewards one after another on a single stage. Show starts the Celebrate routine,
 * which for each reward fills the screen through Present, pays it, lets it grow in through ComeIn
 * and then waits for isPressed. That flag is raised by the clicks wired in Build and by Escape in
 * Step, and lowered by Celebrate. When nothing is left the routine closes the popup, and Hide
 * hands control to whoever set OnCloseCallBack.
 */
using static Laneway.CelebrationRewardType;

namespace Laneway;

/// <summary>Celebrates what waits in the profile in turn: runners, boards, records and gifts. Each is paid as it appears.</summary>
public sealed class CelebrationPopup : UIBaseScreen
{
    public required Node light;
    public required Label bigLabel;
    public required Label subLabel;
    public required Node continueButton;
    public required Showcase stage;
    public required Sprite gift;
    public required Particles paper;

    /// <summary>Called once, when all is celebrated.</summary>
    public Action? OnCloseCallBack;

    /// <summary>
    /// Holds a press until Celebrate looks at it, since clicks and keys arrive outside the routine.
    /// </summary>
    bool isPressed;

    static PlayerInfo Player => PlayerInfo.Instance;

    public override void Show()
    {
        base.Show();
        StartRoutine(Celebrate());
    }

    public override void Hide()
    {
        base.Hide();
        // Taken out and cleared before the call, so a second Hide does not repeat it and a
        // callback that sets a new one does not have it wiped.
        var then = OnCloseCallBack;
        OnCloseCallBack = null;
        then?.Invoke();
    }

    Steps Celebrate()
    {
        // The list is fetched anew on each pass. A further pass needs both the permission flag and
        // a count above zero; without the flag one pass is all.
        do
            foreach (var reward in RewardManager.GetRewardsToUnlockForCelebration())
            {
                Present(reward);
                // Comes before the first wait, so closing during the animation does not cost the
                // player the reward.
                UIScreenController.Instance.PayoutCelebrationReward(reward);
                yield return Wait.For(ComeIn());
                // Lowered only after the entrance, so a press made while things still grow is
                // dropped and cannot skip the reward unseen.
                isPressed = false;
                continueButton.Active = true;
                yield return Wait.Until(() => isPressed);
            }
        while (RewardManager.canShowMultipleQueuedCelebrations && RewardManager.rewardsToUnlockCount > 0);
        // The permission holds for one showing; whoever wants several passes must set it again.
        RewardManager.canShowMultipleQueuedCelebrations = false;
        UIScreenController.Instance.ClosePopup();
    }

    void Present(CelebrationReward reward)
    {
        continueButton.Active = false;
        var (who, theme) = (reward.characterType, reward.characterThemeIndex);
        (stage.Node.Active, gift.Enabled) = (true, false);
        // Only the highscore fills this line, so it is emptied first or the old text would stay
        // under the next reward.
        subLabel.Text = "";
        // a number may be large, a sentence must fit
        bigLabel.FontSize = reward.rewardType is character or trialCharacter or characterHelm or specialHelm or trialHelm ? 56 : 92;
        switch (reward.rewardType)
        {
            case character or trialCharacter:
                stage.Show(who, theme, isNew: true);
                bigLabel.Text = Strings.Fill(LanguageKey.CELEBRATION_POPUP_CHARACTER_UNLOCK, NameOf(who, theme));
                break;
            case characterHelm:
                stage.Show(who, theme, reward.helmType);
                bigLabel.Text = Strings.Fill(LanguageKey.CELEBRATION_POPUP_EVENT_BOARD_TRYOUT, NameOf(who, theme), NameOf(reward.helmType));
                break;
            // These boards belong to no runner, so the player's current one carries them, whereas
            // characterHelm shows the runner named in the reward.
            case specialHelm or trialHelm:
                stage.Show((Characters.CharacterType)Player.currentCharacter, Player.currentThemeIndex, reward.helmType);
                bigLabel.Text = Strings.Fill(LanguageKey.CELEBRATION_POPUP_CHARACTER_UNLOCK, NameOf(reward.helmType));
                break;
            case highscore:
                stage.Show(who, theme, cheers: true);
                bigLabel.Text = reward.score.Grouped();
                subLabel.Text = Strings.Get(LanguageKey.BRAG_CELEBRATION_NEW_HIGHSCORE);
                break;
            // What has no figure to show swaps the stage for an icon with its amount.
            default:
                (stage.Node.Active, gift.Enabled) = (false, true);
                gift.Name = RewardIcons.Of(reward);
                bigLabel.Text = reward.amount.Grouped();
                break;
        }
        paper.Play();
        AudioPlayer.Found?.PlaySound("pavno_Hr_unlock", .5f, .5f, 1);
    }

    Steps ComeIn()
    {
        // Counts in real time, so a changed game speed does not stretch the .45 seconds. BackOut
        // shoots a little past full size before it settles.
        for (var t = 0f; t < 1; t += Clock.RealDelta / .45f)
        {
            stage.Node.LocalScale = gift.Node.LocalScale = bigLabel.Node.LocalScale = new(Ease.BackOut(t));
            yield return Wait.Frame;
        }
        // The loop ends once t reaches 1, so its last drawn frame falls short of the end; this
        // sets the exact size.
        stage.Node.LocalScale = gift.Node.LocalScale = bigLabel.Node.LocalScale = Vector3.One;
    }

    protected override void Step()
    {
        // Twelve degrees a second, a full turn in 30 seconds. The remainder is taken before the
        // cast, which keeps the angle small enough for a float to stay exact over a long run.
        light.LocalRotation = Angles.ToQuaternion(new(0, 0, (float)(Clock.RealNow * 12 % 360)));
        // Adds to the flag instead of replacing it, or a click would be lost on the next frame
        // without Escape.
        isPressed |= Keys.Pressed(Key.Escape);
    }

    /// <summary>
    /// An outfit's title comes first; without a theme or a title the name is the character's own.
    /// </summary>
    static string NameOf(Characters.CharacterType who, int theme) =>
        Strings.Get(CharacterThemes.GetThemeForCharacter(who, theme)?.title ?? Characters.characterData[who].name);

    static string NameOf(Helmets.HelmType board) => Strings.Get(Helmets.helmData[board].name);

    /// <summary>The template "Prefabs/popups/CelebrationPopup".</summary>
    public static Node Build()
    {
        var rays = Kit.Box(out var beams, "rays", Canvas.At(360, 560), new(1100, 1100));
        beams.Color = Tint.Of(0xFFE98A, .75f);
        var figure = Showcase.Build(out var stage, Canvas.At(360, 830), 42);
        var icon = Kit.Icon(out var gift, "gift", Canvas.At(360, 600), 300);
        var small = Kit.Text(out var subLabel, Canvas.At(360, 900), 38, room: 640);
        var big = Kit.Text(out var bigLabel, Canvas.At(360, 970), 56, TextStyle.Gold, 660, 2);
        var next = Kit.Button(
            out var go, LanguageKey.CELEBRATION_POPUP_CONTINUE, "Continue", "sun", Canvas.At(360, 1110), new(300, 108), 42);
        var confetti = Confetti.Build(out var paper, Canvas.At(360, 760));
        // Twice the canvas each way, so presses beyond its edges count too on screens of another
        // shape.
        var touch = new HitBox { Size = 2 * new Vector2(Canvas.Width, Canvas.Height) };
        var popup = new CelebrationPopup
        {
            light = rays,
            bigLabel = bigLabel,
            subLabel = subLabel,
            continueButton = next,
            stage = stage,
            gift = gift,
            paper = paper,
        };
        // A touch anywhere does the same as the button. The popup must exist before this line,
        // because the handler sets its flag.
        touch.Click = go.Click = _ => popup.isPressed = true;
        var halo = Kit.Box("halo", Canvas.At(360, 600), new(760, 760));
        return Kit.Popup("CelebrationPopup", popup, rays, halo, figure, icon, confetti, small, big, new("Touch") { touch }, next);
    }
}
