namespace Engine;

/// <summary>How a clip gets on, fades and passes its events.</summary>
public sealed partial class ClipState
{
    // frames add up to a little less or more than they should
    const float Hair = 1e-4f;

    (float Time, Action<Node> Call)[] events = [];
    float fade = 1;
    float fadeTo;
    float fadeLeft;

    // an event at the very time it stands at is still to come
    bool isFresh = true;

    // on the way back, when it goes to and fro
    bool isReturning;

    /// <summary>At its end or faded out: it goes after this frame's pose.</summary>
    internal bool IsOver { get; private set; }

    /// <summary>Tells its last start from all others of its player.</summary>
    internal int Start { get; private set; }

    /// <summary>Starts where it stands; what is playing starts anew unless it repeats.</summary>
    internal void Begin(int number)
    {
        Start = number;
        if (Enabled && Wrap == Wrap.Once)
            Time = 0;
        if (Speed < 0 && time == 0)
            Time = Length;
        if (!Enabled)
            fade = 0;
        if (wanted == 0)
            wanted = 1;
        Enabled = true;
        IsOver = false;
    }

    internal void Fade(float to, float seconds)
    {
        fadeTo = to;
        fadeLeft = seconds;
        if (seconds <= 0)
            fade = to;
    }

    internal void Leave(float seconds)
    {
        if (seconds <= 0)
            End();
        else if (Enabled)
            Fade(0, seconds);
    }

    internal void End()
    {
        Time = 0;
        Enabled = false;
        IsOver = false;
    }

    /// <summary>Moves on and notes the events on its way.</summary>
    internal void Advance(float delta, List<Action<Node>> passed)
    {
        if (fadeLeft > 0)
        {
            var isThere = fadeLeft < delta + Hair;
            fade = isThere ? fadeTo : float.Lerp(fade, fadeTo, delta / fadeLeft);
            fadeLeft = isThere ? 0 : fadeLeft - delta;
            IsOver = isThere && fadeTo == 0;
        }
        var way = isReturning ? -delta * Speed : delta * Speed;
        while (way != 0 && !IsOver)
            way = Go(way, passed);
    }

    // To the end at most; gives the way that is left there.
    float Go(float way, List<Action<Node>> passed)
    {
        var sign = way < 0 ? -1 : 1;
        var end = way < 0 ? 0 : Length;
        var beyond = (time + way - end) * sign;
        var to = beyond < -Hair ? time + way : end;
        Pass(to, sign, passed);
        time = to;
        isFresh = false;
        if (beyond < -Hair)
            return 0;

        IsOver = Wrap == Wrap.Once;
        isReturning ^= Wrap == Wrap.PingPong;
        if (Wrap == Wrap.Loop)
        {
            time = Length - end;
            isFresh = true;
        }
        return Length < Hair ? 0 : Math.Max(0, beyond) * (Wrap == Wrap.PingPong ? -sign : sign);
    }

    void Pass(float to, int sign, List<Action<Node>> passed)
    {
        foreach (var (at, call) in events)
            if ((at - to) * sign <= Hair && (at - time) * sign > (isFresh ? -Hair : Hair))
                passed.Add(call);
    }
}
