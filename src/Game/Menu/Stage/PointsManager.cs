namespace Laneway;

/// <summary>Leads one actor of the menu's stage from point to point.</summary>
public sealed class PointsManager : Component
{
    static readonly PerWorld<HashSet<string>> hasShowedModels = new(static () => []);

    public required Point[] list;

    /// <summary>What moves, and what plays its clips; an extra has none before he is made.</summary>
    public required Node trans;
    public ClipPlayer? targetAnim;
    public Speaker? audioSource;

    int currentPointId = -1;
    Steps? act;
    bool wait;
    Node? thing;

    public event Action? onStop;

    /// <summary>Who is on the stage already.</summary>
    public static HashSet<string> Shown => hasShowedModels.Value;

    /// <summary>He is held where he is; false lets him go on, or skips all that comes before he would have been held.</summary>
    public bool Wait
    {
        get => wait;
        set
        {
            var isHeld = wait;
            wait = value;
            if (value || currentPointId < 0)
                return;
            if (isHeld)
                GoToNextPoint();
            else
                WaitNext();
        }
    }

    public void Play()
    {
        Shown.Clear();
        Clear();
        Begin(0);
    }

    /// <summary>Called once a frame by the director.</summary>
    public void OnUpdate()
    {
        if (act?.MoveNext() == false)
            GoToNextPoint();
    }

    public void GoToNextPoint() => Leave(Point.CalcNext(list, currentPointId));

    /// <summary>A run begins: he leaves his loop.</summary>
    public void BreakLoop()
    {
        if (currentPointId >= 0)
            Leave(Array.FindIndex(list, currentPointId, static point => point.group == Point.Break));
    }

    public void OnStop()
    {
        (currentPointId, act, wait) = (-1, null, false);
        Clear();
        onStop.Raise();
    }

    public void PlayClip(string name, float fade = .2f, float speed = 1)
    {
        if (targetAnim is null || Catalog.Clip("Clips/" + name) is not { } clip)
            return;
        targetAnim.Add(name, clip);
        targetAnim[name].Speed = speed;
        targetAnim.Fade(name, fade);
    }

    /// <summary>Makes an actor of the catalog.</summary>
    public void InitializedModel(string template)
    {
        if (Catalog.Make(template, Node) is not { } made)
            return;
        (thing, targetAnim) = (made, made.Get<ClipPlayer>());
        thing.Add(GroundShadow.Build());
    }

    /// <summary>Makes a runner, unless there is an actor.</summary>
    public void InitializeCharacterModel(string name, int themeId)
    {
        if (thing is not null)
            return;
        var sample = CharacterModelSampleFactory.Instance.BuildCharacterModelSample(name, themeId);
        (thing, targetAnim) = (sample.Node, sample.customize.Node.Get<ClipPlayer>());
        thing.Add(GroundShadow.Build());
        Node.Add(thing);
        Shown.Add(name);
    }

    public void Place(Point point) => (trans.Position, trans.Rotation) = (point.at, Angles.ToQuaternion(new(0, point.turn, 0)));

    void Leave(int next)
    {
        list[currentPointId].OnEnd(this);
        Begin(next);
    }

    void Begin(int next)
    {
        if (next < 0)
        {
            OnStop();
            return;
        }
        currentPointId = next;
        act = list[next].Act(this);
    }

    void WaitNext()
    {
        var held = Array.FindIndex(list, currentPointId, static point => point is Points.Wait);
        if (held < 0 || held == list.Length - 1)
            return;
        for (var i = currentPointId; i < held; i++)
            list[i].OnImility(this);
        Begin(held + 1);
    }

    void Clear()
    {
        if (thing is null)
            return;
        thing.Destroy();
        (thing, targetAnim) = (null, null);
    }
}
