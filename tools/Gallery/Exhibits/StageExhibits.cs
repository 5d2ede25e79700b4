using static Art.Shorthand;

namespace Gallery;

/// <summary>What the stage can do besides showing models.</summary>
static class StageExhibits
{
    static readonly Exhibit[] all =
    [
        new("particles", Particles, Seconds: 1.2f),
        new("tunnel-light", TunnelLight),
        new("cameras", Cameras),
        new("models-among-widgets", AmongWidgets, Seconds: .5f),
    ];

    static void Particles(World world)
    {
        Street(world);
        world.Follow();
        world.Pose("slick", default, "run", .1f);
        world.Add(new("Dust", new(0, .5f, -3)) { new Particles(dust) });
        world.Add(new("Confetti", new(-20, 4, 50)) { new Particles(confetti) });
        world.Add(new("Sparks", new(20, 8, 50)) { new Particles(sparks) });
        world.Add(new("Snow", new(0, 40, 60)) { new Particles(snow) });
        var trail = new Trail { Width = 3, Seconds = .8f, Color = Tint.Of(0x38E8E0), EndColor = Tint.Of(0x7A4DF0, 0) };
        world.Add(new("Flyer", new(0, 20, 20)) { trail, new Circle() });
    }

    static readonly Emitter dust = new()
    {
        Rate = 40,
        Loop = true,
        Life = (.4f, .8f),
        Size = (1, 2),
        Speed = (4, 10),
        Spread = 60,
        Sizes = [.4f, 1],
        Colors = [Tint.Of(0xFFF3DC, .8f), Tint.Of(0xFFF3DC, 0)],
    };

    static readonly Emitter confetti = new()
    {
        Burst = 120,
        Life = (2, 3),
        Speed = (20, 55),
        Spread = 35,
        Gravity = new(0, -40, 0),
        Drag = 1,
        Spin = (200, 700),
        Size = (.5f, .9f),
        Mesh = Paper(),
        Pass = Pass.Solid,
        Tints = [Tint.Of(0xFF6B4A), Tint.Of(0xFFC83A), Tint.Of(0x23A9A4), Tint.Of(0x3B5BEA)],
    };

    static readonly Emitter sparks = new()
    {
        Rate = 120,
        Loop = true,
        Life = (.3f, .6f),
        Speed = (30, 60),
        Spread = 180,
        Drag = 2,
        Stretch = .05f,
        Size = .35f,
        Colors = [Tint.Of(0xFFE27A), Tint.Of(0xFF7A1A, 0)],
    };

    static readonly Emitter snow = new()
    {
        Rate = 150,
        Loop = true,
        Warm = true,
        Most = 600,
        Life = 4,
        Speed = (8, 14),
        Towards = -Vector3.UnitY,
        Spread = 20,
        Room = new(50, 2, 60),
        Size = (.3f, .6f),
    };

    static void TunnelLight(World world)
    {
        Street(world);
        world.Follow();
        world.Pose("slick", default, "run", .1f);
        var light = world.Daylight;
        const float Rate = .35f;
        world.Globals["_SkyGradientTopColor"] = new Vector4(light.SkyTop, 1) * Rate;
        world.Globals["_SkyGradientBottomColor"] = new Vector4(light.Horizon, 1) * Rate;
        world.Globals["_FogSilhouetteColor"] = Vector4.One * Rate;
    }

    static void Cameras(World world)
    {
        Street(world);
        world.Pose("slick", default, "run", .1f);
        world.Follow();
        var side = world.Look(new(22, 12, 20), new(0, 6, 0));
        side.Order = 1;
        side.Viewport = Area.Between(new(.55f, .7f), new(.97f, .97f));
        var front = world.Look(new(0, 10, 30), new(0, 6, 0));
        front.Order = 2;
        front.Viewport = Area.Between(new(.03f, .7f), new(.45f, .97f));
        front.Background = Tint.Of(0x2A2560);
        front.Layers = 1;
    }

    static void AmongWidgets(World world)
    {
        Street(world);
        world.Follow();
        var canvas = world.Add(new("Canvas") { new Canvas(), new Panel() });
        var window = new Node("Window") { new Panel { Clip = new(default, new(600, 800)) }, Flat.Box("panel", 60, 240, 600, 800) };
        canvas.Add(window);
        for (var i = 0; i < 3; i++)
        {
            var figure = Art.Skeleton.Build(world.Catalog.Model("Models/Figures/slick")!);
            var place = new Node("Place", new(-200 + 200 * i, -60 - 250 * i, 0)) { figure };
            place.LocalScale = new(30);
            place.LocalRotation = Angles.ToQuaternion(new(0, 160 + 20 * i, 0));
            window.Add(place);
            if (i == 1)
                figure.Get<Renderer>()!.Materials = [new("grey") { ["_Gray"] = 0, ["_Factor"] = .8f }];
        }
        window.Add(Flat.Box("button/sun", 240, 620, 240, 90));
        canvas.Add(new Node("Star", new(0, 350, 0)) { new Particles(sparks with { Speed = (200, 400), Size = (4, 10) }) });
    }

    static void Street(World world)
    {
        world.Put("Paris/Horizon", Vector3.Zero);
        world.Add(new Node("Paris", at: new(0, 0, -80)) { StreetNodes.Of("Paris", 800, 2) });
        world.CoinLine(0, 30, 6);
    }

    static Mesh Paper()
    {
        var mesh = new Art.MeshBuilder();
        mesh.Box(default, new(1, 1.4f, .1f), White, 0);
        return mesh.ToMesh();
    }

    sealed class Circle : Component
    {
        protected override void Step()
        {
            var (sin, cos) = MathF.SinCos((float)Clock.Now * 5);
            Node.Position = new(sin * 16, 24 + 6 * cos, 40);
        }
    }
}
