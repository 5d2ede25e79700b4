namespace Laneway;

/// <summary>What somebody does in a menu: he breathes, and now and then he does something.</summary>
public sealed class AvatarAnimations : Component
{
    const float Blend = .2f;

    static readonly string[] stances = ["idle", "proud", "cool"];
    static readonly string[] idles = ["stretch", "look", "dance", "juggle", "spin", "warmUp", "tieShoe", "shrug", "applaud"];
    static readonly string[] HighscorePopup = ["triumph", "hello", "applaud", "dance"];

    // what is only seen must not change what the game draws by lot
    readonly Random lot = new();
    ClipPlayer Target = null!;

    /// <summary>He goes on while the game stands still.</summary>
    public bool RealTime;

    /// <summary>How he stands, and what he likes to do.</summary>
    string Breath = stances[0];
    readonly string[] Idles = new string[4];

    /// <summary>What he is to do whenever he is seen.</summary>
    Func<Steps>? wanted;

    protected override void Wake()
    {
        Target = Node.Get<ClipPlayer>()!;
        foreach (var name in (IEnumerable<string>)[.. stances, .. idles, .. HighscorePopup, "arrive"])
            Target.Add(name, Catalog.Clip("Clips/" + name)!);
    }

    protected override void TurnedOn() => Begin();

    /// <summary>Everybody has his own ways.</summary>
    public void SetCharacter(Characters.CharacterType who)
    {
        Breath = stances[(int)who % stances.Length];
        for (var i = 0; i < Idles.Length; i++)
            Idles[i] = idles[((int)who + 2 * i) % idles.Length];
    }

    public void StartIdleAnimations() => Start(() => Idle("hello"), realTime: false);

    /// <summary>In a popup over a game that stands still; whoever is new arrives with a leap.</summary>
    public void StartIdleAnimationsUnscale(bool IsUnlock) => Start(() => Idle(IsUnlock ? "arrive" : Breath), realTime: true);

    /// <summary>The same, for a new record.</summary>
    public void StartHighscoreAnimations() => Start(Cheer, realTime: true);

    public void StopIdleAnimations()
    {
        wanted = null;
        StopRoutines();
    }

    void Start(Func<Steps> animations, bool realTime)
    {
        (wanted, Target.RealTime) = (animations, realTime || RealTime);
        Begin();
    }

    void Begin()
    {
        StopRoutines();
        if (wanted is null)
            return;
        Target.Play(Breath);
        StartRoutine(wanted());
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

    Steps Cheer()
    {
        for (var i = 0; ; i = lot.Next(HighscorePopup.Length))
            yield return Wait.For(Play(HighscorePopup[i]));
    }

    Steps Play(string clip)
    {
        Target.Fade(clip, Blend);
        var length = Target[clip].Length;
        yield return Target.RealTime ? Wait.RealSeconds(length) : Wait.Seconds(length);
    }
}
