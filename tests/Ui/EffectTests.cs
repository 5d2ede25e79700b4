namespace Tests;

public sealed class EffectTests
{
    [Fact]
    public void LightPassesOverAButtonAndRestsForThreeSeconds()
    {
        using var world = new World();
        var sprite = new Sprite("button/sun");
        world.Add(new Node("Play") { sprite, new EffectFlowLightForTex() });
        List<int> lit = [];
        for (var frame = 0; frame < 280; frame++)
        {
            world.Step();
            if (sprite.Gleam > 0)
                lit.Add(frame);
        }

        // it goes dark in the 46th step
        Assert.Equal(44, lit[44] - lit[0]);
        Assert.InRange(lit[45] - lit[44], 181, 184);
    }
}
