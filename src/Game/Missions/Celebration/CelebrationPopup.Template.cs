/*
 * Builds the popup's node tree and wires it to the code. Build makes the parts first, because the
 * popup's required fields take them, and attaches the click handlers only afterwards, because they
 * call into the popup. Taps and presses on the wide touch area go to OnTap and OnPress, and the
 * buttons go to GoOn, OnClickNext, OnClickShare and Double. One ScoreCounterSoundPlayer serves
 * both the popup and the record banner.
 */
namespace Laneway;

public sealed partial class CelebrationPopup
{
    const float ContentSize = 30;

    /// <summary>The template "Prefabs/popups/CelebrationPopup".</summary>
    public static Node Build()
    {
        var light = CelebrationBackground.Build(out var glow, Canvas.At(360, 560), 1100);
        var figure = Showcase.Build(out var stage, Canvas.At(360, 830), 42);
        // Only the node comes back here; the popup later takes the SuperChestEffect component out
        // of it, so the node has to carry one.
        var effect = SuperChestEffect.Build();
        effect.LocalRotation = Angles.ToQuaternion(new(-14, 0, 0));
        effect.LocalScale = new(Size);
        var boxes = new Node("Boxes", Canvas.At(360, 800)) { effect };
        var content = new Node("Content", Canvas.At(360, 560));
        var fountain = Confetti.Stars(out var stars, Canvas.At(360, 600));
        var burst = Kit.Box(out var flash, "halo", default, new(560, 560));
        var confetti = Confetti.Build(out var paper, Canvas.At(360, 760));
        var ticks = new ScoreCounterSoundPlayer();
        var words = CelebrationPopupLabelTemplate.Build(out var labels, Canvas.At(360, UnlockHeight));
        var banner = NewHighScoreHandler.Build(out var record, Canvas.At(360, 150), ticks);
        var open = Kit.Text(out var hint, Canvas.At(360, 900), 44, room: 600);
        // Stands in the middle, from 210 to 510, and would overlap both buttons of a record;
        // Unlock therefore shows it alone.
        var next = Kit.Button(
            out var go, LanguageKey.CELEBRATION_POPUP_CONTINUE, "Continue", "sun", Canvas.At(360, ButtonHeight), new(300, 108), 42)
            .ForEnter();
        var again = Kit.Button(
            out _, LanguageKey.UI_POPUP_CELEBRATION_DOUBLE, "Double", "sun", Canvas.At(506, ButtonHeight), new(356, 108), 38, "cheer");
        // Takes the same place as the Double button, so the two must not be seen together.
        var onwards = Kit.Button(
            out var leave, LanguageKey.UI_POPUP_HIGHSCORE_CONTENT_NEXT, "Next", "sun", Canvas.At(506, ButtonHeight), new(356, 108), 42)
            .ForEnter();
        // Reaches from 44 to 308, while Next begins at 328: the pair that Record shows fits side
        // by side with a gap of 20.
        var share = Kit.Button(out var tell, out var shareLabel, "Share", "sky", Canvas.At(176, ButtonHeight), new(264, 108), 38);
        // Twice the canvas each way, so that it still covers the canvas when its middle is not the
        // canvas's own.
        var touch = new HitBox { Size = 2 * new Vector2(Canvas.Width, Canvas.Height), Lead = 1 };
        var popup = new CelebrationPopup
        {
            GlowEffect = glow,
            stage = stage,
            boxParent = boxes,
            contentParent = content,
            _containerEffect = effect.Get<SuperChestEffect>()!,
            sparks = stars,
            flash = flash,
            paper = paper,
            ticks = ticks,
            rewardLabelTemplate = labels,
            _currentNewHighScoreHandler = record,
            tapToStartLabel = hint,
            continueButton = next,
            watchDoublePrefab = again,
            nextObj = onwards,
            shareObj = share,
            shareLabel = shareLabel,
        };
        touch.Click = _ => popup.OnTap();
        go.Click = _ => popup.GoOn();
        leave.Click = _ => popup.OnClickNext();
        tell.Click = _ => popup.OnClickShare();
        // The Double button gets no Click here: its press is left to this component, which holds
        // popup.Double as its Rewarded callback.
        again.Add(new CheckRewardVideo("", "celebration")
        {
            tip = LanguageKey.UI_POPUP_CELEBRATION_DOUBLE_DESCRIPT,
            Rewarded = popup.Double,
        });
        // One node hears both the tap and the press. A tap that follows a press does not crouch
        // twice, because OnPressed returns while _isFingerPressed is set.
        Node[] buttons = [new("Touch") { touch, new PressArea(popup.OnPress) }, next, again, onwards, share];
        return Kit.Popup("CelebrationPopup", popup, [
            light, boxes, figure, burst, fountain, content, confetti, words, banner, open, .. buttons])
            .With(ticks);
    }
}
