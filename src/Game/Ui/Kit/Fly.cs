namespace Laneway;

/// <summary>What was won bursts out, slows down and is drawn to where it is counted.</summary>
public sealed class Fly : Component
{
    public Particles? start;
    public required Particles fly;

    /// <summary>Plays when the first arrive.</summary>
    public Particles? end;

    /// <summary>So many fly.</summary>
    public int count = 16;

    /// <summary>Where they go.</summary>
    public Node? target;

    // The three stretches of the way out, in frames.
    public int maxVelocityFrame = 7;
    public int slowVelocityFrame = 16;
    public int minVelocityFrame = 5;

    /// <summary>How soon they stand still.</summary>
    public float velocityRate = 1.1f;

    /// <summary>Seconds of the way to the target.</summary>
    public float duration = .7f;

    /// <summary>The share of that way after which the end plays.</summary>
    public float whenPlayEnd = .5f;

    Particles? fly2;

    public bool isPlaying { get; private set; }

    /// <param name="arrived">Called when the first are there.</param>
    public void Leave(Vector3 from, Action? arrived = null)
    {
        Node.Position = from;
        StartRoutine(Begain(arrived));
    }

    /// <summary>They leave from where this object is. A second flight may begin while one is on its way.</summary>
    public Steps Begain(Action? arrived = null)
    {
        start?.Play();
        var flock = isPlaying ? GetNewFly() : fly;
        isPlaying = true;
        flock.Space = target;
        flock.Emit(count);
        yield return Wait.For(Frames(maxVelocityFrame));
        AudioPlayer.Found?.PlaySound("prop_fly");
        for (var k = 1; k <= slowVelocityFrame; k++)
        {
            var loss = MathF.Min(1, MathF.Pow(velocityRate * k / slowVelocityFrame, 2));
            foreach (ref var one in flock.Flying)
                one.Velocity *= 1 - loss;
            yield return Wait.Frame;
        }
        yield return Wait.For(Frames(minVelocityFrame));
        var hasArrived = false;
        for (var p = 0f; p < 1;)
        {
            p += Clock.RealDelta / duration;
            foreach (ref var one in flock.Flying)
            {
                one.Velocity = -one.Position * MathF.Min(1, p * p) / Clock.RealDelta;
                // those that are there go under
                if (p > whenPlayEnd)
                    one.Size *= .84f;
            }
            if (p > whenPlayEnd && !hasArrived)
            {
                hasArrived = true;
                end?.Play();
                arrived?.Invoke();
            }
            yield return Wait.Frame;
        }
        AudioPlayer.Found?.StopSound("prop_fly");
        yield return Wait.Frame;
        isPlaying = false;
        flock.Clear();
    }

    /// <summary>For a flight beside the first.</summary>
    public Particles GetNewFly()
    {
        if (fly2 is null)
            Node.Add(new Node("Second") { (fly2 = new(fly.Emitter) { Auto = false }) });
        return fly2;
    }

    protected override void TurnedOff()
    {
        if (isPlaying)
            AudioPlayer.Found?.StopSound("prop_fly");
        isPlaying = false;
    }

    static Steps Frames(int number)
    {
        for (; number > 0; number--)
            yield return Wait.Frame;
    }
}
