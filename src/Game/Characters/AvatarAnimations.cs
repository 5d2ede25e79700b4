namespace Laneway;

/// <summary>What somebody does in a menu: he breathes, and now and then he does something.</summary>
public sealed class AvatarAnimations : Component
{
    const float Blend = .2f;

    /// <summary>Degrees a second by which whoever has just been unlocked turns round.</summary>
    const float Turning = 50;

    static readonly string[] stances = ["idle", "proud", "cool"];
    static readonly string[] idles = ["stretch", "look", "dance", "juggle", "spin", "warmUp", "tieShoe", "shrug", "applaud"];
    static readonly string[] HighscorePopup = ["triumph", "applaud", "dance"];
    static readonly string[] UnlockPopup = ["arrive", "hello", "triumph"];

    // what is only seen must not change what the game draws by lot
    readonly Random lot = new();
    ClipPlayer Target = null!;

    /// <summary>How he stands, and what he likes to do.</summary>
    string Breath = stances[0];
    readonly string[] Idles = new string[4];

    protected override void Wake()
    {
        Target = Node.Get<ClipPlayer>()!;
        foreach (var name in (IEnumerable<string>)[.. stances, .. idles, .. UnlockPopup])
            Target.Add(name, Catalog.Clip("Clips/" + name)!);
    }

    /// <summary>Everybody has his own ways.</summary>
    public void SetCharacter(Characters.CharacterType who)
    {
        Breath = stances[(int)who % stances.Length];
        for (var i = 0; i < Idles.Length; i++)
            Idles[i] = idles[((int)who + 2 * i) % idles.Length];
    }

    public void StartIdleAnimations() => Begin(Idle("hello"), realTime: false);

    /// <summary>In a popup over a game that stands still.</summary>
    public void StartIdleAnimationsUnscale(bool IsUnlock) => Begin(Idle(IsUnlock ? "arrive" : Breath), realTime: true);

    public void StartHighscoreAnimations() => Begin(Cheer(HighscorePopup), realTime: false);

    public void StartUnlockAnimations()
    {
        Begin(Cheer(UnlockPopup), realTime: false);
        StartRoutine(Turn());
    }

    public void StopIdleAnimations() => StopRoutines();

    void Begin(Steps animations, bool realTime)
    {
        StopRoutines();
        Target.RealTime = realTime;
        Target.Play(Breath);
        StartRoutine(animations);
    }

    Steps Idle(string first)
    {
        for (var next = first; ; next = Idles[lot.Next(Idles.Length)])
        {
            yield return Wait.For(Play(next));
            for (var breaths = lot.Range(2, 4); breaths > 0; breaths--)
                yield return Wait.For(Play(Breath));
        }
    }

    Steps Cheer(string[] clips)
    {
        while (true)
            yield return Wait.For(Play(clips[lot.Next(clips.Length)]));
    }

    Steps Play(string clip)
    {
        Target.Fade(clip, Blend);
        var length = Target[clip].Length;
        yield return Target.RealTime ? Wait.RealSeconds(length) : Wait.Seconds(length);
    }

    Steps Turn()
    {
        while (true)
        {
            Node.LocalRotation *= Angles.ToQuaternion(new(0, Turning * Clock.Delta, 0));
            yield return Wait.Frame;
        }
    }
}
