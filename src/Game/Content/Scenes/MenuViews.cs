using Art;

namespace Laneway;

/// <summary>The views of the menu's stage and the camera's ways past it, made anew when the window changes its shape.</summary>
sealed class MenuViews : Component
{
    static readonly Vector3 stage = new(0, Station.Height, -120);
    static readonly View tall = new(stage + new Vector3(1.5f, 10.2f, -37), stage + new Vector3(.3f, 7.6f, 0));

    /// <summary>The runner stands to the left; the buttons have the right.</summary>
    static readonly View wide = new(stage + new Vector3(7, 10.2f, -54), stage + new Vector3(5.8f, 7.6f, 0));

    /// <summary>Behind the result the camera looks here from farther away, so that the highest hat stands below the score.</summary>
    static readonly Vector3 result = stage + new Vector3(0, 8.5f, 0);

    /// <summary>Which clips lead past the stage, for a window of this breadth.</summary>
    static IEnumerable<(string Name, Clip Way)> Ways(float breadth)
    {
        var menu = View.Lerp(tall, wide, breadth);
        // down from the sky over the city
        yield return (
            "introPan",
            Pan(2.5f, (0, new(new(-5, 52, -226), new(4, 52, -60))), (1.2f, new(new(-3, 30, -194), new(2, 20, -110))), (2.5f, menu)));
        // the last view is never reached: towards it the camera ends as fast as the run begins
        yield return (
            "startPan",
            Pan(
                1.2f, (0, menu), (.3f, new(new(.8f, 17, -158), new(.2f, 8, -118))), (.6f, Behind(-144, 24)), (.84f, Behind(-114, 27)),
                (1.02f, Behind(-83, 29)), (1.2f, Behind(-50, 30)), (1.4f, Behind(-13, 30))));

        // It looks ahead as in the run, and keeps behind the runner who leaves the stage.
        View Behind(float z, float height) =>
            new(new(0, height, z - CameraConfig.Back * breadth), new(0, height - 18 + CameraConfig.Up * breadth, z + 70));
    }

    public static ClipPlayer Player()
    {
        var player = new ClipPlayer();
        foreach (var (name, way) in Ways(0))
            player.Add(name, way);
        return player;
    }

    protected override void Wake()
    {
        Device.Resized += Fit;
        Fit();
    }

    protected override void Destroyed() => Device.Resized -= Fit;

    void Fit()
    {
        var player = Node.GetAbove<ClipPlayer>()!;
        foreach (var (name, way) in Ways(Device.Breadth))
            player[name].Clip = way;
        var menu = View.Lerp(tall, wide, Device.Breadth);
        var turn = Angles.ToQuaternion(menu.Turn);
        // a wider picture shows less of what is above
        var away = Vector3.Transform(Vector3.UnitZ, turn) * float.Lerp(63, 98, Device.Breadth);
        CharacterCamera.Instance.SetTopMenuView(menu.From, turn, result - away - menu.From);
        player.Sample();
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
