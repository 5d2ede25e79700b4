namespace Laneway;

/// <summary>What the runner can pick up, ready to be hung into a piece of track.</summary>
public static class PickupNodes
{
    const float Height = 9;

    /// <summary>All pickups that float do so alike.</summary>
    static readonly Clip sway = new(1.8f, Wrap.Loop)
    {
        Motion.Move("Model", (0, new(0, Height - .5f, 0)), (.9f, new(0, Height + .7f, 0)), (1.8f, new(0, Height - .5f, 0))),
    };

    /// <summary>
    /// A place where the game may put a power-up, a key or a letter. It must not hang directly below a randomiser, nor lie where the
    /// runner cannot jump.
    /// </summary>
    public static Node Slot(Vector3 at)
    {
        var letter = Floating("dailyWord", "Pickups/A", new DailyWordPickup());
        var multiplier = Floating("doubleScoreMultiplier", "Pickups/Multiplier", new DoubleScoreMultiplierPickup());
        var flypack = Floating("flypackPickup", "Pickups/Flypack", new FlypackPickup());
        var shoes = Floating("superShoes", "Pickups/Shoes", new SuperShoesPickup());
        var magnet = Floating("magnetBooster", "Pickups/Magnet", new CoinMagnetPickup());
        var key = Floating("gem", "Pickups/Key", new GemPickup());
        var board = Floating("helmet", "Pickups/Board", new HelmetPickup());
        return new("SpawnUpgrade", at)
        {
            new SpawnUpgrade
            {
                dailyWord = letter, doubleScoreMultiplier = multiplier, flypackPickup = flypack, superShoes = shoes, magnetBooster = magnet,
                gem = key, helmet = board,
            },
            letter, multiplier, flypack, shoes, magnet, key, board,
        };
    }

    /// <summary>Power-ups in one place, of which one is shown.</summary>
    public static Node Choice(string name) =>
        new(name)
        {
            Floating("doubleScoreMultiplier", "Pickups/Multiplier", new DoubleScoreMultiplierPickup()),
            Floating("superShoes", "Pickups/Shoes", new SuperShoesPickup()),
            Floating("magnetBooster", "Pickups/Magnet", new CoinMagnetPickup()),
        };

    /// <summary>A place for what a campaign lets the player collect.</summary>
    public static Node CollectSlot(Vector3 at)
    {
        var bracelet = Floating("Bracelet", "Pickups/Bracelet", new CollectPickup { title = CollectUpgradeManager.role1Title });
        var headset = Floating("Headset", "Pickups/Headset", new CollectPickup { title = CollectUpgradeManager.role2Title });
        var lollipop = Floating("Lollipop", "Pickups/Lollipop", new CollectPickup { title = CollectUpgradeManager.role3Title });
        return new("CollectUpgrade", at)
        {
            new CollectUpgrade { Bracelet = bracelet, Headset = headset, Lollipop = lollipop }, bracelet, headset, lollipop,
        };
    }

    /// <summary>A place for a token of the season or a find of the weekend.</summary>
    public static Node SeasonSlot(Vector3 at) => new("SeasonSlot", at) { new TrackObject(), new BattlePassTrackObj() };

    /// <summary>From which those places borrow.</summary>
    public static Node SeasonPool() =>
        new("SeasonPool")
        {
            new BattlePassPool
            {
                BattlePassPickupPrefab = Floating("BattlePassPickup", "Pickups/Season", new BattlePassPickup()),
                WeeklyCollectPickupPrefab = Floating("WeeklyPickup", "Pickups/Weekly 1", new WeeklyPickup()),
            },
        };

    /// <summary>A chest that floats, seen every other time.</summary>
    public static Node SuperChest(Vector3 at, IPickup pickup) =>
        new("Surprise", at) { new RandomizerOne(), Floating("superChest", "Pickups/Chest", pickup), new Node("None") };

    /// <summary>The flight is 800 long: all of it and room to land must lie in the same piece.</summary>
    public static Node SpringJump(Vector3 at, bool willShowPickup = true) =>
        Standing("springJump", at, "Trampoline", new(15, 6, 12), new SpringJumpPickup { willShowPickup = willShowPickup });

    /// <summary>An arc to a place ahead; <see cref="BoundJumpCoins"/> with the same numbers hang along it.</summary>
    public static Node BoundJump(Vector3 at, float height = 70, float distance = 400) =>
        Standing("boundJump", at, "Trampoline", new(15, 6, 12), new BoundJumpPickup
        {
            jumpHeight = height, jumpDistance = distance, totalDistance = distance,
        });

    public static Node CoinBag(Vector3 at)
    {
        var glitter = new Particles(Glitter) { Auto = false };
        var bag = Standing("CoinBag", at, "Coin bag", new(10, 14, 8), new CoinBag { particleSystem = glitter });
        bag.Add(new Node("Glitter", at: new(0, 6, 0)) { glitter });
        return bag;
    }

    /// <summary>A landing stage over water, <see cref="Art.Raft.Length"/> long, and a raft behind its end. Nobody jumps over it.</summary>
    public static Node Raft(Vector3 at, float water)
    {
        var raft = new Node("Raft", at: new(0, water, Art.Raft.Length + 10))
        {
            new Renderer("Models/Raft"),
            new Node("Pennant", at: Art.Raft.Mast) { new Renderer("Models/Raft/Pennant") },
        };
        var stage = Standing("raft", at, "Float", new(17, 80, 6), new RaftPickup { raft = raft });
        stage.Get<BoxCollider>()!.Center = new(0, 40, Art.Raft.Length - 3);
        stage.Add(raft);
        return stage;
    }

    static Emitter Glitter => new()
    {
        Rate = 7,
        Loop = true,
        Life = (.5f, 1),
        Speed = (2, 6),
        Size = (.4f, 1),
        Room = new(5, 5, 5),
        Round = true,
        Sizes = [0, 1, 0],
        Colors = [new(1, .95f, .6f, 1)],
    };

    static Node Floating(string name, string model, IPickup pickup)
    {
        var touch = Touch(new(12, 26, 8));
        var body = new Renderer("Models/" + model);
        var halo = new Renderer("Models/Pickups/Halo");
        var turning = new Node("Model", at: new(0, Height, 0)) { body };
        var anim = new ClipPlayer { { "sway", sway } };
        var glow = new Glow { meshRenderer = halo, anim = anim };
        pickup.pickupCollider = touch;
        pickup.meshRenderer = body;
        pickup.glow = glow;
        return new(name, layer: Layers.Obstacle)
        {
            new TrackObject(), pickup, touch, anim, new PickupRotate { target = turning }, turning,
            new Node("Halo", at: new(0, Height, 0)) { halo, glow },
        };
    }

    static Node Standing(string name, Vector3 at, string model, Vector3 size, IPickup pickup)
    {
        var touch = Touch(size);
        var body = new Renderer("Models/" + model);
        pickup.pickupCollider = touch;
        pickup.meshRenderer = body;
        return new(name, at, layer: Layers.Obstacle) { new TrackObject(), pickup, touch, new Node("Model") { body } };
    }

    static BoxCollider Touch(Vector3 size) => new() { Size = size, Center = new(0, size.Y / 2, 0), Trigger = true };
}
