namespace Laneway;

/// <summary>Leads one actor of the menu's stage from point to point.</summary>
public sealed class PointsManager : Component
{
    static readonly PerWorld<HashSet<string>> hasShowedModels = new(static () => []);

    // what is only heard must not change what the game draws by lot
    static readonly Random lot = Random.Shared;

    public required PointList list;

    /// <summary>What moves.</summary>
    public required Node trans;

    /// <summary>Plays his clips; an extra has none before he is made.</summary>
    public PointAnimationCtrl targetAnim = new();

    /// <summary>His steps, and what else is heard of him.</summary>
    public Speaker? audioSource;

    Steps? act;
    bool wait;
    Node? thing;

    /// <summary>Which runner he is; nothing for all others.</summary>
    public string Who { get; private set; } = "";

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
            if (value || list.CurrentPoint is null)
                return;
            if (isHeld)
                GoToNextPoint();
            else if (list.WaitNext(this) is >= 0 and var next)
                Begin(next);
        }
    }

    public void Play()
    {
        Clear();
        Begin(0);
    }

    /// <summary>Called once a frame by the director.</summary>
    public void OnUpdate()
    {
        if (act?.MoveNext() == false)
            GoToNextPoint();
    }

    public void GoToNextPoint() => Leave(list.CalcNext());

    /// <summary>A run begins: he leaves his loop.</summary>
    public void BreakLoop()
    {
        if (list.CurrentPoint is not null)
            Leave(list.OnBreak());
    }

    public void OnStop()
    {
        list.currentPointId = -1;
        act = null;
        wait = false;
        StopSound();
        Clear();
        onStop.Raise();
    }

    public void PlayClip(string name, float fade = .2f, float speed = 1)
    {
        if (Catalog.Clip("Clips/" + name) is { } clip)
            targetAnim.CrossFade(name, clip, fade, speed);
    }

    /// <summary>Nobody hears him while something else covers the stage.</summary>
    public void PlaySound(AudioClipInfo? clip, bool loop)
    {
        if (clip is null
            || audioSource is null
            || Catalog.Sound(clip.Clip) is not { } sound
            || CharacterCamera.Found?.Camera.Enabled != true)
            return;
        audioSource.Sound = sound;
        audioSource.Loop = loop;
        audioSource.Volume = lot.Range(clip.minVolume, clip.maxVolume);
        audioSource.Pitch = lot.Range(clip.minPitch, clip.maxPitch);
        audioSource.Play();
    }

    public void StopSound() => audioSource?.Stop();

    /// <summary>Makes an actor of the catalog.</summary>
    public void InitializedModel(string template)
    {
        if (Catalog.Make(template, Node) is not { } made)
            return;
        thing = made;
        targetAnim.anim = made.Get<ClipPlayer>();
        thing.Add(GroundShadow.Build());
    }

    /// <summary>Makes a runner, unless there is an actor.</summary>
    public void InitializeCharacterModel(string name, int themeId)
    {
        if (thing is not null)
            return;
        var sample = CharacterModelSampleFactory.Instance.BuildCharacterModelSample(name, themeId);
        thing = sample.Node;
        targetAnim.anim = sample.customize.Node.Get<ClipPlayer>();
        thing.Add(GroundShadow.Build());
        Node.Add(thing);
        Who = name;
        Shown.Add(name);
    }

    /// <summary>Makes a little one that does all that the actor does.</summary>
    /// <param name="beside">Counted from the actor.</param>
    public void InitializeFollower(string template, Vector3 beside)
    {
        const float Size = .62f;
        if (thing is null || Catalog.Make(template, thing) is not { } made)
            return;
        made.LocalPosition = beside;
        made.LocalScale = new(Size);
        targetAnim.follow = made.Get<ClipPlayer>();
    }

    public void Place(Point point)
    {
        trans.Position = point.at;
        trans.Rotation = Angles.ToQuaternion(new(0, point.turn, 0));
    }

    void Leave(int next)
    {
        list.CurrentPoint!.OnEnd(this);
        Begin(next);
    }

    void Begin(int next)
    {
        if (next < 0)
        {
            OnStop();
            return;
        }
        list.currentPointId = next;
        act = list.CurrentPoint!.Act(this);
    }

    void Clear()
    {
        if (thing is null)
            return;
        thing.Destroy();
        thing = null;
        targetAnim.anim = null;
        targetAnim.follow = null;
        Shown.Remove(Who);
        Who = "";
    }
}
