/*
 * Switches one popup between two tabs, the word of the day and the activity of the weekday. Show
 * starts on the letters; after that the tab row calls OnLettersClick or OnActivityClick. Both go
 * through Choose, which keeps the marked tab and the visible node in step. The badge is on while
 * istodayClickChallengeActive is 0, and opening the activity ends that.
 */
namespace Laneway;

/// <summary>The word of the day, and on another tab what the weekday brings.</summary>
public sealed class LettersCollectionPopup : UIBaseScreen
{
    const string Name = "LettersCollectionPopup";
    const int Letters = 0;
    const int Activity = 1;

    public required LettersHelper lettersHelper;
    public required ActivityHelper activityHelper;

    /// <summary>The player has not looked at the weekday yet.</summary>
    public required Sprite tip;
    /// <summary>
    /// Set by Build in the initializer, before Show or a tap can reach Choose.
    /// </summary>
    TabRow tabs = null!;

    static PlayerInfo Player => PlayerInfo.Instance;

    public override void Show()
    {
        base.Show();
        activityHelper.Hide();
        OnLettersClick();
        tip.Enabled = Player.istodayClickChallengeActive == 0;
    }

    public override void Hide()
    {
        // Called whichever tab is open, so the activity must bear a Hide without a Show before it.
        activityHelper.Hide();
        base.Hide();
    }

    public void OnLettersClick()
    {
        Choose(Letters);
        lettersHelper.Show();
        activityHelper.Hide();
    }

    public void OnActivityClick()
    {
        // Flag and badge change together, because the badge is otherwise set from the flag only in
        // Show.
        Player.istodayClickChallengeActive = 1;
        tip.Enabled = false;
        Choose(Activity);
        activityHelper.Show();
    }

    void Choose(int tab)
    {
        tabs.Choose(tab);
        lettersHelper.Node.Active = tab == Letters;
        activityHelper.Node.Active = tab == Activity;
    }

    /// <summary>The template "Prefabs/popups/LettersCollectionPopup".</summary>
    public static Node Build()
    {
        // Declared ahead of the tab row because the callback there captures it. It is null until
        // the initializer below has run, so the row must not call back while it is being built.
        LettersCollectionPopup? popup = null;
        var letters = LettersHelper.Build(out var helper, Canvas.At(360, 480));
        var activity = ActivityHelper.Build(out var weekday, Canvas.At(360, 480));
        var names = TabRow.Build(
            out var tabs, Canvas.At(360, 278), 612, tab => (tab == Letters ? (Action)popup!.OnLettersClick : popup!.OnActivityClick)(),
            LanguageKey.LETTERS_TITLE, LanguageKey.WEEKLY_ACTIVITY);
        var dot = Kit.Box("badge", Canvas.At(644, 254), new(26));
        var play = Kit.Button(out var go, LanguageKey.TAP_TO_PLAY, "Play", "sun", Canvas.At(360, 962), new(400, 108), 50, "play").Beckons();
        go.Click = static _ => Game.Instance.StartFromPage();
        popup = new() { lettersHelper = helper, activityHelper = weekday, tip = dot.Get<Sprite>()!, tabs = tabs };
        return Kit.Popup(
            Name,
            popup,
            Kit.Panel(Kit.In(24, 170, 672, 900), new(672, 900), 56),
            Kit.Ribbon(LanguageKey.LETTERS_TITLE, Canvas.At(360, 174), new(470, 90), 46),
            names,
            dot,
            letters,
            activity,
            play,
            Kit.Close(out _, Canvas.At(676, 186)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup)).With(CoinBoxSizer.Build());
    }
}
