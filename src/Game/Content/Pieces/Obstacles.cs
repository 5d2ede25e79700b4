/*
 * Turns each sign of a pattern's text into a node that can be seen, hit or run on. Build sets the
 * place from lane, roof and start, picks the kind, and leaves what several kinds share to the
 * small builders below; Dress only lends the models, so the solid sizes stay the same in each
 * city. Box makes the colliders, in the space of the node that holds them. Tags name what was hit,
 * and a bar or ramp puts a second collider with another tag on a node of its own. LaneX also
 * serves the coins and the mine, so lanes agree everywhere.
 */
namespace Laneway;

/// <summary>What stands and comes in the lanes, as solid as it looks.</summary>
static class Obstacles
{
    /// <summary>
    /// Each box is this wide and centred on its node, so the lane comes from the node's x alone.
    /// </summary>
    const float Width = 17;
    /// <summary>
    /// Top of buses and trains, the rise of a ramp to them, and the floor for bars on a roof. These
    /// must stay equal, or the runner meets a step at the ramp's end. CoinNodes keeps its own
    /// number, one higher, which has to follow a change here.
    /// </summary>
    const float Roof = 28;

    // so far before its own place an animal waits, and sets out when the runner is as far from there
    const float AnimalWait = 130;

    // a train that stops stands still when the runner is so near
    const int StopBefore = 120;

    // as large as it is solid
    const float AnimalSize = 1.45f;

    // a ramp's inside lies so deep below its boards that only who comes from the side touches it
    const float CoreDepth = 1.5f;
    /// <summary>
    /// Thickness of the core, measured at right angles to the slope: it reaches from 1.5 to 21.5
    /// below the top of the boards.
    /// </summary>
    const float CoreHeight = 20;

    /// <summary>
    /// Lanes count from the left: 0 gives minus one lane width, 1 gives 0, 2 gives plus one. The
    /// lane isn't checked, so 3 would land beside the street.
    /// </summary>
    public static float LaneX(int lane) => (lane - 1) * TrackController.LaneWidth;

    /// <summary>
    /// Expects what Pattern.Things yields. Free cells are dropped there, and J and R arrive as two
    /// things, a standing train and a small j or r on its roof, so none of those signs has a case
    /// here.
    /// </summary>
    public static Node Build(Thing thing, Dress dress)
    {
        // For a J in the left lane at 290 the bar gets a y of 28 and a z of 290, while its train
        // is built by a call of its own at y 0. The z is where the thing begins: long boxes run
        // forward from it, and bars lie around it.
        var at = new Vector3(LaneX(thing.Lane), thing.IsOnRoof ? Roof : 0, thing.Start);
        // The sign's case matters: c stands and C drives, b is a bush and B a bus. For M and S the
        // box is twice the thing's length, but only M doubles the train one sees: 50 long gives a
        // box and a train of 100, while an S of 80 gives a box of 160 and a train of 80.
        return thing.Kind switch
        {
            'j' => Bar("blocker_jump", at, dress.Jump, 0, 11, "JumpBarrier"),
            'r' => Bar("blocker_roll", at, dress.Roll, 7.5f, 25, "RollBarrier"),
            'e' => Bar("blocker_standard", at, dress.Either, 7.5f, 12, "JumpBarrier"),
            'h' => Bar("blocker_jump", at, dress.High, 0, 15, "JumpHighBarrier"),
            'b' => Soft("bush", at, dress.Soft, 8, 4),
            'p' => Soft("powerbox", at, "Models/Soft/Power boxes", 8, 4),
            'l' => Soft("lightSignal", at, "Models/Signals/Lane", 22, 2),
            'f' => new("flower bed", at, "HitFlowerBed", Layers.Obstacle)
            {
                new FlagObject(),
                Box(0, Art.FlowerBed.Height, 0, Art.FlowerBed.Length),
                new Renderer(dress.FlowerBed),
            },
            'B' => new("bus", at, "HitBus", Layers.Obstacle)
            {
                new FlagObject(),
                Box(0, Roof, 0, Art.Bus.Length),
                new Renderer(dress.Bus),
            },
            'D' => Driving("HitMovingBus", at, Roof, Art.Bus.Length, "Models/Buses/Coming"),
            'C' => Driving("HitMovingCar", at, Art.Car.Roof, Art.Car.Length, dress.ComingCar),
            'c' => new("car", at, "HitCar", Layers.Obstacle)
            {
                new FlagObject(),
                Box(0, 10, 0, 22),
                AnyOf(dress.Cars, static car => new("Car") { new Renderer(car) }),
            },
            'a' => new("animal", at, "HitBarrier", Layers.Obstacle)
            {
                new FlagObject(),
                Box(0, 11, -4, 4),
                new TrackObject(),
                new MovingAnimal(),
                Animal(dress.Animal),
            },
            'T' => new("train", at, "HitTrain", Layers.Obstacle)
            {
                new FlagObject(),
                Box(0, Roof, 0, thing.Length),
                AnyOf(dress.Trains, train => TrainNodes.Train(train, thing.Length)),
            },
            '/' => Ramp(at, thing.Length, dress.Trains),
            // it comes as fast as the runner: over its own place it has half its length
            'M' => Coming(at, thing.Length, 2 * thing.Length, new()),
            'S' => Coming(at, thing.Length, thing.Length, new() { willStop = true, distanceWhenStop = StopBefore }),
            '#' => new("wall", at, "HitBarrier", Layers.Obstacle)
            {
                new FlagObject(),
                Box(0, Art.Walls.Height, 0, thing.Length),
                TrackNodes.Wall(dress.Wall, thing.Length),
            },
            _ => throw new FormatException($"Nothing is written '{thing.Kind}'."),
        };
    }

    /// <summary>Another one each time the piece is laid.</summary>
    static Node AnyOf(IReadOnlyList<string> looks, Func<string, Node> build) =>
        new("Looks") { new RandomizerOne(), looks.Select(build) };

    /// <summary>
    /// The space below low is free to roll through, and what is above top is free to jump through:
    /// 7.5 to 12 allows both, 0 to 11 only the jump. The counter is a trigger 45 high on a child,
    /// so whoever passes over or under goes through it without being stopped, and its tag tells
    /// which kind of bar it was.
    /// </summary>
    static Node Bar(string name, Vector3 at, string model, float low, float top, string counter) =>
        new(name, at, "HitBarrier", Layers.Obstacle)
        {
            new FlagObject(),
            Box(low, top, -1, 1),
            new Renderer(model),
            new Node("Counter", tag: counter) { Box(0, 45, -1, 1, isTrigger: true) },
        };

    /// <summary>A coming train halves what is solid of it.</summary>
    static Node Coming(Vector3 at, float solid, float length, MovingTrain train) =>
        new("train", at, "HitMovingTrain", Layers.Obstacle)
        {
            new FlagObject(),
            Box(0, Roof, 0, 2 * solid),
            new TrackObject(),
            train,
            TrainNodes.Train("Express", length),
        };

    /// <summary>Costs a stumble.</summary>
    static Node Soft(string name, Vector3 at, string model, float height, float half) =>
        new(name, at, layer: Layers.Obstacle) { new FlagObject(), Box(0, height, -half, half, isTrigger: true), new Renderer(model) };

    /// <summary>A coin rides on its roof.</summary>
    static Node Driving(string tag, Vector3 at, float roof, float length, string model)
    {
        // The coin hangs one above the roof at the middle of the vehicle; on a bus that is 29, the
        // height of coins on any roof.
        var coin = new Node("coin")
        {
            new TrackObject(), new MovingCoin(),
            new Node("Roof")
            {
                new Node("Place", at: new(0, roof + 1, length / 2)) { new TrackObject(), new CoinPlaceholder() },
            },
        };
        // The coin's node is needed twice: as a child, so that it belongs to the vehicle, and as
        // childFollow, so that MovingTrain knows it. The model has a child node to itself, apart
        // from the box and the tag.
        return new("vehicle", at, tag, Layers.Obstacle)
        {
            new FlagObject(),
            Box(0, roof, 0, length),
            new TrackObject(),
            new MovingTrain { childFollow = coin, trianPassClip = "car_pass", hornClip = "car_horn" },
            new Node("Model") { new Renderer(model) },
            coin,
        };
    }

    /// <summary>
    /// Builds only what one sees. The box and MovingAnimal sit on the parent, at the obstacle's own
    /// place, so the scale set here doesn't change what is solid.
    /// </summary>
    static Node Animal(string name)
    {
        var animal = AnimalNodes.Coming(name);
        var shadow = new Node("Shadow", at: new(0, .15f, 0)) { new Renderer("Models/Shadow") };
        // Further along the street than the parent, so the animal starts beyond its place and
        // comes towards the runner.
        animal.LocalPosition = new(0, 0, AnimalWait);
        animal.LocalScale = new(AnimalSize);
        // As a child the shadow is scaled with the animal too: 5 by 6 becomes 7.25 by 8.7.
        shadow.LocalScale = new(5, 1, 6);
        animal.Add(shadow);
        return animal;
    }

    /// <summary>
    /// The outer node has neither tag nor layer, because the colliders are on the two children from
    /// Boards, and each of them needs its own.
    /// </summary>
    static Node Ramp(Vector3 at, float length, IReadOnlyList<string> trains) =>
        new("ramp", at)
        {
            new FlagObject(), AnyOf(trains, train => TrainNodes.Ramp(train, length)), Boards(length, Roof, "train", "HitTrain"),
        };

    /// <summary>One can run on it; a ramp leads up at its beginning.</summary>
    public static Node Platform(Vector3 at, float length)
    {
        // Name and tag are shared by the ramp's core and the level part, so that a hit from the
        // side counts the same on both.
        const string Name = "platform";
        const string Tag = "Station";
        // The level part starts where the ramp ends, so the whole is Art.Platform.Way longer than
        // the given length. The box takes that length in full but only whole blocks are laid, so
        // it has to be a multiple of Art.Platform.Length for both to end together.
        return new(Name, at)
        {
            new FlagObject(),
            new Renderer("Models/Platform/Ramp"),
            Boards(Art.Platform.Way, Art.Platform.Height, Name, Tag, Layers.HitBounceOnly),
            new Node(Name, at: new(0, 0, Art.Platform.Way), Tag, Layers.HitBounceOnly)
            {
                Box(0, Art.Platform.Height, 0, length),
                Enumerable.Range(0, (int)(length / Art.Platform.Length)).Select(static i =>
                    new Node("Block", at: new(0, 0, i * Art.Platform.Length)) { new Renderer("Models/Platform/Block") }),
            },
        };
    }

    /// <summary>A slope to run up, and below it a core that stops whoever comes from the side.</summary>
    static IEnumerable<Node> Boards(float length, float height, string name, string tag, int layer = Layers.Obstacle)
    {
        // A ramp 40 long that rises 28 has a slope of about 35 degrees.
        var slope = MathF.Atan2(height, length);
        // The box is tilted, so it must be as long as the slope and not as the ground below: about
        // 48.8 for 40 and 28. With the plain length it would end short of the roof.
        var boards = MathF.Sqrt(length * length + height * height);
        // The top of the core meets the underside of the boards. Whoever runs up touches only the
        // boards, tagged as ground, and whoever changes lanes into the ramp meets the core with
        // the tag of an obstacle.
        return
        [
            Slope("Boards", "Ground", Layers.Default, top: 0, height: CoreDepth),
            Slope(name, tag, layer, top: -CoreDepth, height: CoreHeight),
        ];

        // Here name, tag, layer and height hide those of Boards: height is the thickness of the
        // box, not the rise of the ramp. The angle and the length still come from outside.
        Node Slope(string name, string tag, int layer, float top, float height)
        {
            var node = new Node(name, tag: tag, layer: layer) { Box(top - height, top, 0, boards) };
            // The box begins at the node's origin, so it turns about the foot of the ramp, and the
            // foot stays on the ground while the far end rises. The angle is in radians and is
            // turned into degrees here.
            node.LocalRotation = Angles.ToQuaternion(new(-slope * 180 / MathF.PI, 0, 0));
            return node;
        }
    }

    /// <summary>
    /// Takes edges and gives size and centre: 7.5 to 25 becomes a height of 17.5 around 16.25. Low
    /// must not exceed top, nor start exceed end, or the size turns negative.
    /// </summary>
    static BoxCollider Box(float low, float top, float start, float end, bool isTrigger = false) =>
        new()
        {
            Size = new(Width, top - low, end - start),
            Center = new(0, (low + top) / 2, (start + end) / 2),
            Trigger = isTrigger,
        };
}
