namespace Gallery;

/// <summary>Cameras and light for exhibits.</summary>
static class Shots
{
    /// <summary>Even light on things before a plain wall, without mist.</summary>
    public static Daylight Studio(uint top, uint middle, uint foot) =>
        new()
        {
            Bend = 0,
            FogNear = 1900,
            FogFar = 3000,
            SkyTop = Tint.Rgb(top),
            SkyMiddle = Tint.Rgb(middle),
            Horizon = Tint.Rgb(foot),
        };

    /// <summary>A camera that looks from one point to another.</summary>
    public static Camera Look(this World world, Vector3 from, Vector3 to, float view = 43)
    {
        var camera = new Camera { FieldOfView = view };
        var node = new Node("Camera", at: from) { LocalRotation = Angles.Look(to - from) };
        node.Add(camera);
        world.Add(node);
        return camera;
    }

    /// <summary>The camera of every run, for a runner who stands here.</summary>
    public static Camera Follow(this World world, Vector3 runner = default) =>
        world.Look(runner + new Vector3(0, 30, -45), runner + new Vector3(0, 12, 25), 71);

    /// <summary>Puts a model into the world.</summary>
    public static Node Show(this World world, Model model, Vector3 at = default, float turn = 0)
    {
        var node = new Node("Model", at) { new Renderer(model) };
        node.LocalRotation = Angles.ToQuaternion(new(0, turn, 0));
        return world.Add(node);
    }
}
