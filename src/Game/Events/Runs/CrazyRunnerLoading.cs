using static Engine.Canvas;

namespace Laneway;

/// <summary>
/// Leads into the street of an event, from one to another, and back to the cities. They are never loaded side by side; the bar takes
/// long enough to be read.
/// </summary>
public sealed class CrazyRunnerLoading : UIBaseScreen
{
    public const string Name = "CrazyRunnerLoading";
    const float HalfTime = 1.5f;
    const float LeastTime = 3;
    const float TimeToRead = 1;

    /// <summary>No event stands for the cities.</summary>
    static readonly PerWorld<(EventMode? From, EventMode? To)> way = new();

    /// <summary>Follows when the cities are back.</summary>
    static readonly PerWorld<Action?> next = new();

    Label title = null!;
    Sprite view = null!;
    Node stage = null!;
    Bar slider = null!;
    float time;

    static Game Game => Game.Instance;
    static UIScreenController Screens => UIScreenController.Instance;

    /// <summary>Runs an event. In its own street the next run begins at once.</summary>
    public static void Run(EventMode mode)
    {
        Screens.CloseAllPopups();
        // it may have ended while its page was open: the run would count for nothing
        if (!mode.IsOn())
        {
            UISliderInController.Instance.OnErrorMessage(Strings.Get(LanguageKey.BP_TIME_END));
            return;
        }
        var here = EventMode.OfRun;
        TeamWorkData.InTeamWorkGame = mode == EventMode.Team;
        MarathonChallengeDatas.InMarathonGame = mode == EventMode.Marathon;
        if (here == mode)
            Screens.PushScreen(CrazyRunnerFront.Name);
        else
            Open(here, mode);
    }

    /// <summary>Back to the cities, and on to what has no place in the street of an event.</summary>
    public static void Leave(Action then)
    {
        next.Value = then;
        Game.cc();
        Open(EventMode.Current, null);
    }

    static void Open(EventMode? from, EventMode? to)
    {
        way.Value = (from, to);
        Screens.PushPopup(Name);
    }

    public override void Show()
    {
        base.Show();
        slider.Value = 0;
        time = 0;
        var (from, to) = way.Value;
        freshUI(to ?? from ?? EventMode.Race);
        if (to is not null)
            StartRoutine(LoadScreen(from, to));
        else if (from is not null)
            StartRoutine(UnLoadScreen(from));
    }

    void freshUI(EventMode mode)
    {
        title.Text = Strings.Get(mode.Title);
        view.Name = "view/" + mode.View;
        stage.Put(Kit.Box("podium/sky", new(0, -8, 0), new(300, 84)), Kit.Runner(mode.Face().ToString(), default, 23, "warmUp"));
    }

    Steps LoadScreen(EventMode? from, EventMode to)
    {
        // in the next street, too, he remembers whom the player has chosen for the cities
        if (from is not null)
            Game.cc2();
        Game.StartIntro(false);
        yield return Wait.For(Switch(from, to));
        Game.dd();
        yield return Wait.RealSeconds(TimeToRead);
        Screens.PushScreen(CrazyRunnerFront.Name);
        Screens.ClosePopupplus(Name);
    }

    Steps UnLoadScreen(EventMode from)
    {
        yield return Wait.For(Switch(from, null));
        Game.StartIntro(true);
        TeamWorkData.InTeamWorkGame = false;
        MarathonChallengeDatas.InMarathonGame = false;
        next.Value!();
        Screens.ClosePopupplus(Name);
    }

    /// <summary>Half of the bar belongs to what leaves, half to what comes; it is never ahead of the clock.</summary>
    Steps Switch(EventMode? from, EventMode? to)
    {
        var scenes = World.Scenes;
        var old = ScenesOf(from);
        Array.ForEach(old, scenes.Unload);
        while (time < HalfTime || old.Any(scenes.Loaded.Contains))
            yield return Wait.For(Advance(.5f));
        var loads = Array.ConvertAll(ScenesOf(to), scenes.Load);
        Array.ForEach(loads, static load => load.Release());
        while (time < LeastTime || !Array.TrueForAll(loads, static load => load.Done))
            yield return Wait.For(Advance(.5f + loads.Average(static load => load.Progress) / 2));
        slider.Value = 1;
    }

    Steps Advance(float most)
    {
        time += Clock.RealDelta;
        slider.Value = Math.Min(time / LeastTime, most);
        yield return Wait.Frame;
    }

    static string[] ScenesOf(EventMode? mode) =>
        [.. (mode is null ? GlobalInit.Instance.Cities : [mode.Scene]).Select(static scene => "Scenes/" + scene)];

    /// <summary>The template "Prefabs/popups/CrazyRunnerLoading".</summary>
    public static Node Build()
    {
        var popup = new CrazyRunnerLoading { stage = new("Stage", At(360, 840)) };
        return Kit.Page(
            Name,
            popup,
            Kit.Box(out popup.view, "view/dawn", At(360, 620), new(672, 620)),
            popup.stage,
            Kit.Text(out popup.title, At(360, 390), 76, TextStyle.Gold, 620),
            Kit.Bar(out popup.slider, "sun", At(360, 1000), new(560, 36)));
    }
}
