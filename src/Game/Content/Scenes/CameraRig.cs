using Art;

namespace Laneway;

/// <summary>The camera of menu and run, with its ways past the menu's stage.</summary>
static class CameraRig
{
    static readonly Vector3 stage = new(0, Station.Height, -120);
    static readonly View tall = new(stage + new Vector3(1.5f, 10.2f, -37), stage + new Vector3(.3f, 7.6f, 0));

    /// <summary>The runner stands to the left; the buttons have the right.</summary>
    static readonly View wide = new(stage + new Vector3(7, 10.2f, -54), stage + new Vector3(5.8f, 7.6f, 0));

    public static Node Build()
    {
        var breadth = Device.Breadth;
        var menu = View.Lerp(tall, wide, breadth);
        var camera = new Node("Camera", at: menu.From)
        {
            new Camera { FieldOfView = 43 },
            new CameraCulling(),
            new CharacterCamera(),
            new Haste(),
            new CameraShakeController(),
            new CameraWobbleController(),
            Skylines.Build(),
            Arrow(),
            SpeedLines(),
        };
        View Behind(float z, float height) => CameraRig.Behind(z, height, breadth);
        camera.LocalRotation = Angles.ToQuaternion(menu.Turn);
        return new("CameraRig")
        {
            new ClipPlayer
            {
                {
                    "introPan",
                    // down from the sky over the city
                    Pan(2.5f, (0, new(new(-5, 52, -226), new(4, 52, -60))), (1.2f, new(new(-3, 30, -194), new(2, 20, -110))), (2.5f, menu))
                },
                {
                    "startPan",
                    // the last view is never reached: towards it the camera ends as fast as the run begins
                    Pan(
                        1.2f, (0, menu), (.3f, new(new(.8f, 17, -158), new(.2f, 8, -118))), (.6f, Behind(-144, 24)), (.84f, Behind(-114, 27)),
                        (1.02f, Behind(-83, 29)), (1.2f, Behind(-50, 30)), (1.4f, Behind(-13, 30)))
                },
            },
            camera,
        };
    }

    /// <summary>It looks ahead as in the run, and keeps behind the runner who leaves the stage.</summary>
    static View Behind(float z, float height, float breadth) =>
        new(new(0, height, z - CameraConfig.Back * breadth), new(0, height - 18 + CameraConfig.Up * breadth, z + 70));

    static Node Arrow()
    {
        var mesh = new Node("Mesh") { new Renderer("Models/Arrow") };
        return new("Arrow", at: new(0, 6.5f, 0)) { new SwipeArrow { mesh = mesh }, mesh };
    }

    static Node SpeedLines()
    {
        var lines = new Renderer("Models/Speed lines");
        var moving = new Node("Moving")
        {
            new ClipPlayer { { "rush", new Clip(.28f, Wrap.Loop) { Motion.Move("Lines", (0, default), (.28f, new(0, 0, -Art.SpeedLines.Period))) } } },
            new Starter(),
            new Node("Lines") { lines },
        };
        return new("SpeedStripes") { new SpeedStripes { _renderer = lines, _animator = moving }, moving };
    }

    static Clip Pan(float length, params (float Time, View View)[] way) =>
        new(length)
        {
            Motion.Move("Camera", [.. way.Select(key => (key.Time, key.View.From))]),
            Motion.Turn("Camera", [.. way.Select(key => (key.Time, key.View.Turn))]),
        };

    readonly record struct View(Vector3 From, Vector3 To)
    {
        public static View Lerp(View a, View b, float share) => new(Vector3.Lerp(a.From, b.From, share), Vector3.Lerp(a.To, b.To, share));

        public Vector3 Turn => Angles.From(Angles.Look(To - From));
    }
}
