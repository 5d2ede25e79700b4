namespace Tests;

public sealed class TallListTests
{
    [Fact]
    public void AListUsesTheHeightOfATallWindowAndKeepsItsEndInSight()
    {
        using var world = new World();
        var list = Kit.Scroll(out var view, out var panel, default, new(700, 400), Kit.Box("card", new(0, -500, 0), new(100, 1000)));
        world.Add(new Node("Screen") { new Canvas(), list.With(new ScrollViewHeightResizer(view) { Height = 880 }) });
        view.Place = 1;
        Device.Resize(540, 1200);
        Assert.Equal((720, 1), (panel.Window.Size.Y, view.Place));
        Device.Resize(540, 960);
        Assert.Equal(400, panel.Window.Size.Y);
    }
}
