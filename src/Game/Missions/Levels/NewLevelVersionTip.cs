/*
 * Builds and fills a popup that shows the level bar and, below it, the score multiplier that comes
 * with the level. Build creates the widgets and hands them to the screen object, and Show fills
 * them each time the popup opens. The button needs no handler here, as it is set to close the
 * popup.
 */
namespace Laneway;

/// <summary>Presents the level to somebody who has played before there were any.</summary>
public sealed class NewLevelVersionTip : UIBaseScreen
{
    public const string Name = "NewLevelVersionTip";
    public required LevelBar levels;
    public required Label scoreMultiple;

    public override void Show()
    {
        base.Show();
        levels.Show();
        // The level itself is the multiplier, so level 7 reads ×7. It is read once per opening and
        // does not follow later changes.
        scoreMultiple.Text = "×" + PlayerInfo.Instance.amountOfLevel.Grouped();
    }

    /// <summary>The template "Prefabs/popups/NewLevelVersionTip".</summary>
    public static Node Build()
    {
        var bar = LevelBar.Build(out var levels, Canvas.At(360, 560), 420);
        var multiplier = Kit.Text(out var number, Canvas.At(360, 666), 76, TextStyle.Gold);
        var close = Kit.Button(out _, LanguageKey.CELEBRATION_POPUP_CONTINUE, "Close", "sun", Canvas.At(360, 896), new(320, 104), 42)
            .Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup);
        return Kit.Popup(
            Name,
            new NewLevelVersionTip { levels = levels, scoreMultiple = number },
            Kit.Panel(Canvas.At(360, 706), new(592, 568)),
            Kit.Ribbon(LanguageKey.UI_POPUP_NEWVERSIONTIP_TITLE, Canvas.At(360, 424), new(430, 92)),
            bar,
            multiplier,
            Kit.Text(LanguageKey.TASK_POPUP_MULTIPLIER, Canvas.At(360, 726), 26, TextStyle.Soft, 500),
            Kit.Text(LanguageKey.UI_POPUP_NEWVERSIONTIP_DESCRIPTION, Canvas.At(360, 796), 28, TextStyle.Dark, 500, 2),
            close);
    }
}
