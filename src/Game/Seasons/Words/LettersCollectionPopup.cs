namespace Laneway;

/// <summary>The word of the day.</summary>
public sealed class LettersCollectionPopup : UIBaseScreen
{
    public required LettersHelper lettersHelper;

    public override void Show()
    {
        base.Show();
        lettersHelper.Show();
    }

    void Go()
    {
        UIScreenController.Instance.ClosePopup();
        Game.Instance.StartGame();
    }

    /// <summary>The template "Prefabs/popups/LettersCollectionPopup".</summary>
    public static Node Build()
    {
        var letters = LettersHelper.Build(out var helper, Canvas.At(360, 404));
        var play = Kit.Button(out var go, LanguageKey.TAP_TO_PLAY, "Play", "sun", Canvas.At(360, 886), new(400, 108), 50, "play").Beckons();
        var popup = new LettersCollectionPopup { lettersHelper = helper };
        go.Click = _ => popup.Go();
        return Kit.Popup(
            "LettersCollectionPopup",
            popup,
            Kit.Panel(Kit.In(24, 170, 672, 824), new(672, 824), 56),
            Kit.Ribbon(LanguageKey.LETTERS_TITLE, Canvas.At(360, 174), new(470, 90), 46),
            letters,
            play,
            Kit.Close(out _, Canvas.At(676, 186)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup)).With(CoinBoxSizer.Build());
    }
}
