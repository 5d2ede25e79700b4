using Art;

namespace Laneway;

/// <summary>The camera of menu and run, with its ways past the menu's stage.</summary>
static class CameraRig
{
    public static Node Build() =>
        new("CameraRig")
        {
            MenuViews.Player(),
            new Node("Camera")
            {
                new Camera { FieldOfView = 43 },
                new CameraCulling(),
                new CharacterCamera(),
                new MenuViews(),
                new Haste(),
                new CameraShakeController(),
                new CameraWobbleController(),
                Skylines.Build(),
                Arrow(),
                SpeedLines(),
            },
        };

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
            new ClipPlayer
            {
                { "rush", new Clip(.28f, Wrap.Loop) { Motion.Move("Lines", (0, default), (.28f, new(0, 0, -Art.SpeedLines.Period))) } },
            },
            new Starter(),
            new Node("Lines") { lines },
        };
        return new("SpeedStripes") { new SpeedStripes { _renderer = lines, _animator = moving }, moving };
    }
}
