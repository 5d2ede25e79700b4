/*
 * Plays a new player's evening with keys alone: the lessons, three runs, shop, chests, missions
 * and settings. The one test is a chain, in which each part starts on the screen where the part
 * before it ended, so a step put in between must lead back there. Go, Press and PressUntil send
 * keys and let time pass, while Until waits for a state to come. These helpers pass time only
 * through Step, which moves hand and world together.
 */
using Engine.Desktop;
using Raylib_cs;

namespace Tests;

/// <summary>A new player's first evening, without a mouse.</summary>
public sealed class EveningByKeysTests : IDisposable
{
    readonly World world = new(Contents.Catalog);
    readonly Hand hand;
    readonly Keyboard keyboard;

    /// <summary>
    /// The hand is assigned inside the argument, so that the keyboard and Step work with the same
    /// one. The world is ready by then, as field initialisers run before the constructor's body.
    /// </summary>
    public EveningByKeysTests() => keyboard = new(hand = new(world.Pointer));

    static PlayerInfo Player => PlayerInfo.Instance;

    static string Top => Gallery.Visit.Shown;

    [Fact]
    public void StartRunCrashResultMissionGiftSettingsAndTheNextRunNeedNoMouse()
    {
        world.Scenes.Load("Scenes/Start").Release();
        Until(static () => Top == "FrontUI");
        Run(1);
        Press(KeyboardKey.Enter);
        Learn();
        Press(KeyboardKey.P);
        Until(static () => Top == "PauseUI");
        Press(KeyboardKey.P);
        Until(static () => Top == "IngameUI");
        Press(KeyboardKey.P);
        Until(static () => Top == "PauseUI");
        Go("Music", "PauseUI");
        Assert.Equal(0, AudioPlayer.MusicVolume);
        Press(KeyboardKey.Escape);
        // The screen alone is not enough: the game itself must have left its pause as well.
        Until(static () => Top == "IngameUI" && !Game.Instance.isPaused);

        // one key: he goes on as often as he can, then takes what he earned and runs anew
        Until(static () => Top == "SaveMePopup");
        // IngameUI shows during the first run, too, so the screen ends the loop only once
        // numberOfRuns has left 0. A round takes 1.2 seconds, which gives him four minutes in 200
        // presses.
        for (var presses = 0; Player.numberOfRuns == 0 || Top != "IngameUI"; presses++)
        {
            Assert.True(presses < 200, Top);
            Press(KeyboardKey.Enter);
            Run(1);
        }
        Until(static () => Top == "SaveMePopup");
        PressUntil("GameoverUI", KeyboardKey.Escape);
        PressUntil("FrontUI", KeyboardKey.Escape);

        // a first outfit opens the shop, and a first chest the rest of the menu
        Go("Runners", "CharacterScreen");
        Go("CharThemeBtn1", "CharacterScreen");
        Go("Choose", "CelebrationPopup");
        PressUntil("FrontUI", KeyboardKey.Escape);
        Go("Chests", "CoinsUI_shop");
        PressUntil("Box_Open", KeyboardKey.Enter);
        PressUntil("FrontUI", KeyboardKey.Escape);

        Go("Missions", "Task_popup");
        Go(nameof(LanguageKey.UI_POPUP_ACHIEVEMENT_TITLE), "Task_popup");
        // Both lists open in the same popup, so the name of the screen cannot tell which one
        // shows.
        Assert.False(TaskAndAchievementPopup.IsTask);
        PressUntil("FrontUI", KeyboardKey.Escape);
        Go("calendar", "DailyRewardsPopup");
        PressUntil("FrontUI", KeyboardKey.Enter);
        Assert.False(Player.DailyLandingPayOut);

        Go("settings", "SettingsPopup");
        Go("Name", "SettingsPopup");
        TextField.Chosen!.Type("Zoë");
        Press(KeyboardKey.Enter);
        Assert.Equal("Zoë", ((SettingsPopup)UIScreenController.Instance.GetScreenFromCache("SettingsPopup")!).playerNameLbl.Text);
        PressUntil("FrontUI", KeyboardKey.Enter);
        PressUntil("IngameUI", KeyboardKey.Enter);
        Until(static () => Game.Instance.IsIntroEnd);
        // The third run has just begun and is not in the count.
        Assert.Equal(2, Player.numberOfRuns);
    }

    /// <summary>Does what the lessons say, with the keys that they name.</summary>
    void Learn()
    {
        Until(static () => Game.Instance.IsIntroEnd);
        var seen = false;
        // This test does more than look: it presses keys and lets time pass. Steps taken in here
        // do not count towards the limit of Until.
        Until(() =>
        {
            var shows = KeyHint.Instance.Direction is not null;
            if (shows && !seen)
            {
                Run(.3f);
                keyboard.Press(KeyHint.Instance.Direction switch
                {
                    0 => KeyboardKey.Up,
                    90 => KeyboardKey.Right,
                    180 => KeyboardKey.Down,
                    _ => KeyboardKey.Left,
                });
            }
            else if (UISliderInController.Instance.IsTeachingHoverboard && !Helmet.Instance.IsActive)
                Press(KeyboardKey.Space);
            // A hint gets one key, when it appears. The next one gets its own only after a check
            // that found no hint.
            seen = shows;
            return !TrackController.Instance.IsRunningOnTutorialTrack;
        });
    }

    /// <summary>One key, through all that shows on the way.</summary>
    void PressUntil(string screen, KeyboardKey key)
    {
        // The screen is compared before the first press, so nothing is pressed if it shows
        // already. The screens passed are kept for the message of a failure.
        for (List<string> way = []; Top != screen; way.Add(Top))
        {
            Assert.True(way.Count < 30, string.Join(' ', way));
            Press(key);
            Run(1);
        }
    }

    /// <summary>By Tab to the button of that name, which leads to a screen.</summary>
    void Go(string button, string screen)
    {
        // A Tab comes before the first comparison, so a button that is marked already is reached
        // by going round once. It must turn up within 39 Tabs.
        List<string?> way = [];
        do
        {
            Press(KeyboardKey.Tab);
            way.Add(world.Choice.Marked?.Node.Name);
            Assert.True(way.Count < 40, $"{Top} {string.Join(' ', way)}");
        } while (way[^1] != button);
        // one too far, and back
        Press(KeyboardKey.Tab);
        Press(KeyboardKey.Tab, back: true);
        Press(KeyboardKey.Enter);
        Run(.5f);
        Assert.Equal(screen, Top);
    }

    void Press(KeyboardKey key, bool back = false)
    {
        keyboard.Press(key, back: back);
        Run(.2f);
    }

    void Run(float seconds)
    {
        // Sixty steps make a second, so .5 gives 30. A fraction left over costs one more whole
        // step.
        for (var steps = seconds * 60; steps > 0; steps--)
            Step();
    }

    void Step()
    {
        hand.Step();
        world.Step();
    }

    void Until(Func<bool> test)
    {
        // Ninety seconds of the world, 5400 steps, then it fails and names the screen on which it
        // got stuck.
        for (var steps = 90 * 60; !test(); steps--)
        {
            Assert.True(steps > 0, Top);
            Step();
        }
    }

    public void Dispose()
    {
        Assert.Empty(world.Log.Errors);
        world.Dispose();
    }
}
