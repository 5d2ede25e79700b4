namespace Engine;

/// <summary>Many small short-lived things that fly from their object. In the interface they fly on while the game is paused.</summary>
public sealed partial class Particles(Emitter emitter) : Component
{
    public Emitter Emitter { get; } = emitter;

    /// <summary>Among the widgets of its panel, what <see cref="Widget.Depth"/> is to them.</summary>
    public int Order { get; set; }

    /// <summary>Plays whenever it is switched on.</summary>
    public bool Auto { get; set; } = true;

    /// <summary>So many a second; 0 in a tunnel.</summary>
    public float Rate { get; set; } = emitter.Rate;
    public Between StartSpeed { get; set; } = emitter.Speed;

    /// <summary>How fast its time runs.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The object whose space they fly in; null for the world.</summary>
    public Node? Space { get; set; }

    /// <summary>What flies now; places and speeds may be written.</summary>
    public Span<Particle> Flying => flying.AsSpan(0, count);

    /// <summary>By how many seconds its time went on in the last step.</summary>
    internal float LastStep { get; private set; }

    /// <summary>It still sends, or something still flies.</summary>
    public bool IsPlaying => sends || count > 0;

    /// <summary>Begins anew, with all particles below its object; what flies already goes on.</summary>
    public void Play() => ForAll(Node, static particles => particles.Begin());

    /// <summary>Sends no more.</summary>
    public void Stop() => ForAll(Node, static particles => particles.sends = false);

    /// <summary>Takes away all that fly.</summary>
    public void Clear() => ForAll(Node, static particles => particles.count = 0);

    public void Emit(int number)
    {
        for (; number > 0; number--)
            Send(0);
    }

    /// <summary>Goes on by some seconds at once.</summary>
    public void Ahead(float seconds)
    {
        for (; seconds > 0; seconds -= Step30)
            Advance(Math.Min(Step30, seconds));
    }

    static void ForAll(Node node, Action<Particles> call)
    {
        foreach (var part in node.Parts)
            if (part is Particles particles)
                call(particles);
        foreach (var child in node.ChildList)
            ForAll(child, call);
    }

    protected internal override void TurnedOn()
    {
        World.Emitters.Add(this);
        inInterface = Node.GetAbove<Canvas>() is not null;
        before = Node.Position;
        // no two look the same
        lot = (uint)Serial * 0x9E3779B9 | 1;
        if (Auto)
            Begin();
    }

    protected internal override void TurnedOff()
    {
        World.Emitters.Remove(this);
        sends = false;
        count = 0;
    }

    protected internal override void LateStep()
    {
        LastStep = (inInterface ? Clock.RealDelta : Clock.Delta) * Speed;
        Advance(LastStep);
    }

    protected override void Copied()
    {
        flying = [];
        count = 0;
        sends = false;
    }
}
