namespace Laneway;

/// <summary>What somebody does in a menu: he breathes, and now and then he does something.</summary>
public sealed partial class AvatarAnimations : Component
{
    const float Blend = .2f;

    /// <summary>When his feet touch the ground as he arrives.</summary>
    const float Landing = .28f;

    /// <summary>Degrees a second in which somebody new shows himself from all sides.</summary>
    const float Turning = 50;

    // what is only seen must not change what the game draws by lot
    readonly Random lot = new();
    Manner manner = Manners.Of(default);
    int themeId;
    bool isTurning;
    string shown = "";

    /// <summary>He goes on while the game stands still.</summary>
    public bool RealTime;

    /// <summary>What he is to do whenever he is seen.</summary>
    Func<Steps>? wanted;

    ClipPlayer Target => field ??= Node.Get<ClipPlayer>()!;

    protected override void TurnedOn() => Begin();

    protected override void Step()
    {
        if (isTurning)
            Node.LocalRotation *= Angles.ToQuaternion(new(0, Turning * (Target.RealTime ? Clock.RealDelta : Clock.Delta), 0));
    }

    /// <summary>Everybody has his own ways, and each outfit changes them a little.</summary>
    public void SetCharacter(Characters.CharacterType who, int themeId)
    {
        manner = Manners.Of(who, themeId);
        this.themeId = themeId;
    }

    public void StartIdleAnimations() => Start(() => Idle(manner.startClip), realTime: false);

    /// <summary>In a popup over a game that stands still; whoever is new arrives with a leap.</summary>
    public void StartIdleAnimationsUnscale(bool IsUnlock) => Start(() => Idle(IsUnlock ? "arrive" : manner.Breath), realTime: true);

    /// <summary>Somebody new leaps in, and turns round to be looked at.</summary>
    public void StartUnlockAnimations() => Start(Unlock, realTime: true);

    /// <summary>Who has beaten a record cheers on and on.</summary>
    public void StartHighscoreAnimations() => Start(Cheer, realTime: true);

    /// <summary>He leaves what he does for a moment.</summary>
    public void GiveFive()
    {
        StopRoutines();
        StartRoutine(Idle("high_five"));
    }

    public void StopIdleAnimations()
    {
        wanted = null;
        StopRoutines();
        SetFalse();
        Straighten();
    }

    void Start(Func<Steps> animations, bool realTime)
    {
        wanted = animations;
        Target.RealTime = realTime || RealTime;
        Begin();
    }

    void Begin()
    {
        StopRoutines();
        // whoever is hidden begins when he is seen
        if (wanted is null || !Node.ActiveInTree)
            return;
        Straighten();
        shown = manner.Breath;
        Know(shown);
        Target.Play(manner.Breath);
        StartRoutine(wanted());
    }

    void Straighten()
    {
        if (isTurning)
        {
            isTurning = false;
            Node.LocalRotation = Quaternion.Identity;
        }
    }

    Steps Idle(string first)
    {
        for (var next = first; ; next = OneOf(manner.Idles))
        {
            yield return Wait.For(Play(next));
            for (var breaths = lot.Range(2, 4); breaths > 0; breaths--)
                yield return Wait.For(Play(manner.Breath));
        }
    }

    Steps Cheer()
    {
        for (var next = "triumph"; ; next = OneOf(Manner.HighscorePopup))
            yield return Wait.For(Play(next));
    }

    Steps Unlock()
    {
        yield return Wait.For(Play("arrive"));
        isTurning = true;
        while (true)
            yield return Wait.For(Play(OneOf(Manner.UnlockPopup)));
    }

    string OneOf(string[] clips) => clips[lot.Next(clips.Length)];

    Steps Play(string clip)
    {
        Know(clip);
        Target.Fade(clip, Blend);
        if (clip != shown)
        {
            shown = clip;
            Contact(clip);
            Node.Get<AvatarEyeAnimation>()?.ForceBlink();
        }
        var length = Target[clip].Length;
        yield return Target.RealTime ? Wait.RealSeconds(length) : Wait.Seconds(length);
    }

    void Know(string clip)
    {
        if (Target.Has(clip))
            return;
        Target.Add(clip, Catalog.Clip("Clips/" + clip)!);
        // whoever leaps in stirs up dust
        if (clip == "arrive")
            Globals.TryAddAnimationEvent(Target, clip, Landing, static figure => figure.Get<AnimationEventDriver>()?.PlayParticleSystem());
    }
}
