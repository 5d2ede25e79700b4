/*
 * Puts together the node tree that Cheer plays on: veil, turning rays, two swaying beams, stage,
 * confetti, name ribbon and speech bubble. Build hands the parts that Wake and Play change to the
 * component, and leaves the rays and beams to looping clips. The dancing figure is not built here;
 * Wake adds it to the stage.
 */
namespace Laneway;

/// <summary>How a cheer looks.</summary>
public sealed partial class Cheer
{
    /// <summary>How many units one of the figure's is large.</summary>
    const float Size = 36;

    /// <summary>
    /// One full turn in 40 seconds, 9 degrees in each; it is linear and 360 looks like 0, so the
    /// loop shows no jerk.
    /// </summary>
    static readonly Clip round = new(40, Wrap.Loop) { Motion.Turn("", (0, default), (40, new(0, 0, 360))).With(Ease.Linear) };
    /// <summary>
    /// With side 1 the beam goes from 27 degrees to 10 and back in 1.2 seconds; -1 mirrors it.
    /// </summary>
    static readonly Clip leftSweep = Sweep(1);
    static readonly Clip rightSweep = Sweep(-1);

    static Node Build()
    {
        // Stays hidden until Play comes to the handing over.
        var gift = new Node("Gift", active: false) { new Renderer("Models/Pickups/Violet") };
        var stage = new Node("Stage", Canvas.At(360, 950))
        {
            LocalScale = new(Size),
            LocalRotation = Angles.ToQuaternion(new(13, 180, 0)),
        }.With([new Node("Bandstand") { new Renderer("Models/Bandstand") }, gift]);
        var tip = Kit.Box("bubble/tip", new(0, -62, 0), new(36, 26));
        var words = Kit.Box("bubble", Canvas.At(360, 258), new(520, 120))
            .With([Kit.Text(out var wordsLabel, default, 34, TextStyle.Dark, 460, 2), tip]);
        var ribbon = Kit.Ribbon(out var nameLabel, Canvas.At(360, 1096), new(420, 92), 44);
        var confetti = Confetti.Build(out var paper, Canvas.At(360, 860));
        var touch = new HitBox { Size = 4 * new Vector2(Canvas.Width, Canvas.Height), Lead = 1 };
        var cheer = new Cheer
        {
            stage = stage,
            gift = gift,
            nameLabel = nameLabel,
            wordsLabel = wordsLabel,
            words = words,
            paper = paper,
        };
        // Play clears the flag once the runner has arrived, so a tap counts only from then on, and
        // cuts the dance short.
        touch.Click = _ => cheer.isHurried = true;
        return new(Name)
        {
            new Panel { Layer = 90 },
            cheer,
            Kit.Veil(out _),
            new Node("Close") { touch },
            Moving(Kit.Box("rays", Canvas.At(360, 640), new(1500, 1500)), round),
            Kit.Box("halo", Canvas.At(360, 700), new(860, 860)),
            Beam(40, 0x8FE0FF, leftSweep),
            Beam(680, 0xFFB0E0, rightSweep),
            stage,
            confetti,
            ribbon,
            words,
        };

        static Node Beam(float x, uint color, Clip way)
        {
            var beam = Kit.Box(out var light, "beam", Canvas.At(x, -60), new(330, 1250));
            // The beam hangs from the middle of its upper edge, so the sweep swings its lower end.
            light.Pivot = new(.5f, 1);
            light.Color = Tint.Of(color, .8f);
            return Moving(beam, way);
        }
    }

    /// <summary>From lamp to lamp over the one who dances.</summary>
    static Clip Sweep(float side) =>
        new(1.2f, Wrap.Loop) { Motion.Turn("", (0, new(0, 0, 27 * side)), (.6f, new(0, 0, 10 * side)), (1.2f, new(0, 0, 27 * side))) };

    /// <summary>
    /// Real time keeps these clips moving while Cheer claims the clock with 0.
    /// </summary>
    static Node Moving(Node node, Clip clip) => node.With(new ClipPlayer(realTime: true) { { "move", clip } }).With(new Starter());
}
