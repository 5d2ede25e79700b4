namespace Tests;

public sealed class UtilityTests
{
    [Fact]
    public void NumbersInTextsHaveAColourOfTheirOwn()
    {
        Assert.Equal("[ff0000]3[-] of [00ff00]5[-]", TextColor.SetTwoColorText_InOneLanguageKey("{0} of {1}", "3", "5", "ff0000", "00ff00"));
        Assert.Equal("[ffffff]Rank [ff0000]7[-]![-]", TextColor.SetTwoColorText_Mixed("Rank {0}!", 7, "ffffff", "ff0000"));
    }

    [Fact]
    public void ABentTextRisesInTheMiddle()
    {
        var label = new Label { Size = new(200, 40) };
        using var world = new World();
        var bend = new BendText();
        world.Add(new("Title") { label, bend });
        Assert.Equal((50, 37.5f, 0), (Rise(0), Rise(50), Rise(-100)));
        bend.Node.Active = false;
        Assert.Equal(0, Rise(0));

        float Rise(float x) => Vector2.Transform(new(x, 0), label.BendAt(x)).Y;
    }
}
