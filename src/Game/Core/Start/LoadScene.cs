namespace Laneway;

/// <summary>Loads the game behind a bar and tips; all scenes wake together.</summary>
public sealed class LoadScene : Component
{
    static readonly PerWorld<bool> _finished = new();
    public required Bar slider;
    public required Label tipLabel;

    /// <summary>Comes when the bar has left its beginning.</summary>
    public required Node particle;
    public string[] tipLabelKeys = [];
    public float delayTime = 3;
    readonly List<SceneLoad> aoList = [];
    int displayProgress;
    int toProgress;

    /// <summary>Everything is loaded and awake.</summary>
    public static bool finished
    {
        get => _finished.Value;
        set => _finished.Value = value;
    }

    protected override void TurnedOn() => slider.Value = 0;

    protected override void FirstStep()
    {
        StartRoutine(Load());
        StartRoutine(ShowTips());
    }

    /// <summary>Mostly the game is there before the second one: each start begins with another.</summary>
    Steps ShowTips()
    {
        for (var tip = Math.Max(PlayerInfo.Instance.OpenGameAppAmount - 1, 0); !finished && tipLabelKeys.Length > 0; tip++)
        {
            tipLabel.Text = Strings.Get(tipLabelKeys[tip % tipLabelKeys.Length]);
            yield return Wait.Seconds(delayTime);
        }
    }

    Steps Load()
    {
        World.Log.Info($"LoadStart:{Clock.RealNow}");
        particle.Active = false;
        slider.Value = .1f;
        Begin("Merge");
        yield return Wait.FrameEnd;
        foreach (var city in GlobalInit.Instance.Cities)
        {
            Begin(city);
            yield return Wait.FrameEnd;
        }
        toProgress = aoList.Count * 100;
        yield return Wait.For(Follow(static load => load.Progress >= .9f));
        foreach (var load in aoList)
            load.Release();
        yield return Wait.For(Follow(static load => load.Done));
        // nothing is left to load
        World.Hurries = true;
        while (displayProgress <= toProgress)
        {
            Show(4);
            yield return Wait.FrameEnd;
        }
        World.Hurries = false;
        World.Log.Info($"LoadEnd:{Clock.RealNow}");
        finished = true;
        yield return Wait.FrameEnd;
        Node.Destroy();
    }

    /// <summary>A scene that does not exist is left out, or the game would wait for it for ever.</summary>
    void Begin(string scene)
    {
        var name = "Scenes/" + scene;
        if (Catalog.Has(name))
            aoList.Add(Scenes.Load(name));
        else
            World.Log.Error($"There is no scene {scene}.");
    }

    /// <summary>Moves the bar until all loads have come so far.</summary>
    Steps Follow(Predicate<SceneLoad> there)
    {
        var waiting = aoList.ToList();
        for (var polls = 0; waiting.Count > 0;)
        {
            var come = aoList.Count - waiting.Count + waiting.Sum(static load => load.Progress);
            polls += waiting.Count;
            waiting.RemoveAll(there);
            Show(polls < (int)(come * 100) ? waiting.Count : 1);
            yield return Wait.FrameEnd;
            yield return Wait.FrameEnd;
        }
    }

    void Show(int more)
    {
        displayProgress += more;
        slider.Value = Math.Max((float)displayProgress / toProgress, .1f);
        if (slider.Value > .2f)
            particle.Active = true;
    }
}
