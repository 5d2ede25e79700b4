namespace Engine;

/// <summary>Birth, flight and end of the particles.</summary>
public sealed partial class Particles
{
    const float Step30 = 1 / 30f;

    // A faster object has been placed anew: nothing begins on the way there.
    const float Jump = 40;
    Particle[] flying = [];
    int count;
    bool sends;
    bool inInterface;
    float time;
    float owed;
    Vector3 before;

    // A row of numbers of its own: what is seen must not change what the game draws by lot.
    uint lot = 1;

    float Lot()
    {
        lot ^= lot << 13;
        lot ^= lot >> 17;
        lot ^= lot << 5;
        return (lot >> 8) / 16777216f;
    }

    Vector3 Ball()
    {
        var height = 2 * Lot() - 1;
        var (sin, cos) = MathF.SinCos(Lot() * MathF.Tau);
        return new Vector3(cos * MathF.Sqrt(1 - height * height), height, sin * MathF.Sqrt(1 - height * height));
    }

    void Begin()
    {
        if (Emitter.Loop && sends)
            return;
        sends = true;
        time = 0;
        owed = 0;
        before = Node.Position;
        Emit(Emitter.Burst);
        if (Emitter.Warm)
            Ahead(Emitter.Life.High);
    }

    void Advance(float seconds)
    {
        if (seconds <= 0)
            return;
        var loss = MathF.Exp(-Emitter.Drag * seconds);
        var gravity = Emitter.Gravity * Scale * seconds;
        for (var i = 0; i < count; i++)
        {
            ref var one = ref flying[i];
            one.Age += seconds;
            if (one.Age >= one.Life)
            {
                flying[i--] = flying[--count];
                continue;
            }
            one.Velocity = one.Velocity * loss + gravity;
            one.Position += one.Velocity * seconds;
            one.Turn += one.Spin * seconds;
        }
        if (sends)
            Send(seconds, Emitter.Duration);
        before = Node.Position;
    }

    void Send(float seconds, float duration)
    {
        time += seconds;
        for (owed += Rate * seconds; owed >= 1; owed--)
            Send(Lot() * seconds);
        if (time < duration)
            return;
        time -= duration;
        sends = Emitter.Loop;
        if (sends)
            Emit(Emitter.Burst);
    }

    /// <summary>Sends one that was born some time ago, on the way that the object has made since.</summary>
    void Send(float age)
    {
        if (count == Emitter.Most)
            return;
        if (count == flying.Length)
            Array.Resize(ref flying, Math.Min(Emitter.Most, Math.Max(16, 2 * count)));
        var room = Emitter.Round ? Ball() * MathF.Cbrt(Lot()) : new Vector3(2 * Lot() - 1, 2 * Lot() - 1, 2 * Lot() - 1);
        var way = before - Node.Position;
        var place = Node.ToWorld(room * Emitter.Room) + (way.Length() < Jump ? way * Lot() : default);
        var velocity = Vector3.Transform(Direction() * StartSpeed.At(Lot()) * Node.Scale, Node.Rotation);
        var size = Emitter.Size.At(Lot()) * Node.Scale.X;
        if (Home is { } home)
        {
            velocity = home.ToLocal(place + velocity) - home.ToLocal(place);
            place = home.ToLocal(place);
            size /= home.Scale.X;
        }
        flying[count++] = new()
        {
            Position = place + velocity * age,
            Velocity = velocity,
            Age = age,
            Life = Emitter.Life.At(Lot()),
            Size = size,
            Turn = Emitter.Spin == default ? 0 : 360 * Lot(),
            Spin = Emitter.Spin.At(Lot()),
            Axis = Ball(),
            Tint = Emitter.Tints[(int)(Lot() * Emitter.Tints.Length)],
        };
    }

    Vector3 Direction()
    {
        var towards = Vector3.Normalize(Emitter.Towards);
        if (Emitter.Spread <= 0)
            return towards;
        // even over the cap that the spread leaves of the ball
        var height = float.Lerp(MathF.Cos(Emitter.Spread * MathF.PI / 180), 1, Lot());
        var (sin, cos) = MathF.SinCos(Lot() * MathF.Tau);
        var aside = Vector3.Normalize(Vector3.Cross(towards, MathF.Abs(towards.Y) < .9f ? Vector3.UnitY : Vector3.UnitX));
        return towards * height + (aside * cos + Vector3.Cross(towards, aside) * sin) * MathF.Sqrt(1 - height * height);
    }

    internal Node? Home => Space ?? (Emitter.Follows ? Node : null);

    /// <summary>Units of the space in which they fly for each unit of the object.</summary>
    Vector3 Scale => Node.Scale / (Home?.Scale ?? Vector3.One);
}
