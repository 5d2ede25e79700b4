/*
 * Checks colour codes around numbers, the bend of a label and the text form of a model against
 * exact values, so even a changed line break fails. The colour helpers are called on their own.
 * Bend and model hang on nodes in a World, and their results are read without a single step of it.
 */
namespace Tests;

public sealed class UtilityTests
{
    [Fact]
    public void NumbersInTextsHaveAColourOfTheirOwn()
    {
        Assert.Equal(
            "[ff0000]3[-] of [00ff00]5[-]",
            TextColor.SetTwoColorText_InOneLanguageKey("{0} of {1}", "3", "5", "ff0000", "00ff00"));
        Assert.Equal(
            "<color=#ff0000>7</color> of 9",
            TextColor.SetTwoColorText_InOneLanguageKey("{0} of 9", "7", "", "ff0000", "", asTags: true));
        // The codes nest: the number's own [-] ends only the red, so the exclamation mark is white
        // again until the last [-].
        Assert.Equal("[ffffff]Rank [ff0000]7[-]![-]", TextColor.SetTwoColorText_Mixed("Rank {0}!", 7, "ffffff", "ff0000"));
    }

    [Fact]
    public void ABentTextRisesInTheMiddle()
    {
        var label = new Label { Size = new(200, 40) };
        using var world = new World();
        var bend = new BendText();
        world.Add(new("Title") { label, bend });
        // The heights fit 50 × (1 − (x / 100)²), where 100 is half the label's width: 50 × 0.75 =
        // 37.5 at 50, and 0 at the edge.
        Assert.Equal((50, 37.5f, 0), (Rise(0), Rise(50), Rise(-100)));
        bend.Node.Active = false;
        Assert.Equal(0, Rise(0));

        float Rise(float x) => Vector2.Transform(new(x, 0), label.BendAt(x)).Y;
    }

    [Fact]
    public void ModelsLeaveTheGameAsTheyStand()
    {
        using var world = new World();
        Vertex At(float x, float y, float bone = 0) => new(new(x, y, 0), Vector3.UnitZ, new(1, .5f, 0, 1), bone);
        var mesh = new Mesh([At(0, 0), At(1, 0), At(0, 1, bone: 1)], [0, 1, 2]);
        var model = new Model(new ModelPart(Pass.Character, mesh), new ModelPart(Pass.Glow, mesh)) { Bones = ["Hip", "Hand"] };
        var renderer = new Renderer(model);
        world.Add(new("Figure", at: new(5, 5, 5)) { renderer, new Node("Hip") { new Node("Hand", at: new(0, 2, 0)) } });

        // The third point shows the order of the sums: 1 of its own plus 2 from the hand is 3,
        // doubled by the scale is 6, and height lands in the last place. The figure's own 5, 5, 5
        // stays out. Points are numbered from 1 and on through both parts, hence 4 to 6.
        string[] lines =
        [
            "mtllib design.mtl", "g Figure",
            .. Enumerable.Repeat((string[])["v 0 0 0 1 0.5 0", "vt 0 0", "v 2 0 0 1 0.5 0", "vt 0 0", "v 0 0 6 1 0.5 0", "vt 0 0"], 2)
                .SelectMany(part => part),
            "", "usemtl Material_design", "f 1/1 2/2 3/3", "", "usemtl Material_logo", "f 4/4 5/5 6/6", "",
        ];
        Assert.Equal(lines, ObjExporter.MeshToString(renderer, 2).Split('\n'));
    }
}
