namespace Tests;

/// <summary>What a button hears when a press does not go the usual way.</summary>
public sealed class PressTests
{
    sealed class Ear(List<string> log) : Component, IHovered
    {
        public void Hovered(bool over) => log.Add(over ? "over" : "left");

        protected override void Pressed(bool down) => log.Add(down ? "down" : "up");

        protected override void Dragged(Vector2 delta) => log.Add("drag");

        protected override void Clicked() => log.Add("click");
    }

    [Theory]
    [InlineData("", "over down up click")]
    [InlineData("hidden", "over down left up")]
    [InlineData("destroyed", "over down")]
    [InlineData("screen turns deaf", "over down left up")]
    [InlineData("covered", "over down left up")]
    [InlineData("window loses the focus", "over down up")]
    [InlineData("finger slides off", "over down left drag up")]
    [InlineData("component off", "over down up click")]
    public void EveryPressEndsAndOnlyAnUndisturbedOneClicks(string change, string heard)
    {
        using var world = new World();
        var log = new List<string>();
        var panel = new Panel();
        var ear = new Ear(log);
        var cover = new HitBox { Size = new(.5f, .5f), Enabled = false };
        var button = new Node { new HitBox { Size = new(.2f, .2f) }, ear };
        world.Add(new Node { panel, button });
        world.Add(new Node { cover });
        var pixel = Canvas.ToPixel(default);

        world.Pointer.Set(pixel, true);
        world.Step();
        switch (change)
        {
            case "hidden":
                button.Active = false;
                break;
            case "destroyed":
                button.Destroy();
                break;
            case "screen turns deaf":
                panel.Deaf = true;
                break;
            case "covered":
                cover.Enabled = true;
                break;
            case "window loses the focus":
                world.Away = true;
                world.Step();
                world.Away = false;
                break;
            case "finger slides off":
                pixel += new Vector2(200, 0);
                break;
            case "component off":
                ear.Enabled = false;
                break;
        }
        world.Pointer.Set(pixel, change != "window loses the focus");
        world.Step();
        world.Pointer.Set(pixel, false);
        world.Run(.1f);
        Assert.Equal(heard, string.Join(" ", log));
        Assert.Empty(world.Log.Errors);
    }

    [Fact]
    public void AnIdleFrameAllocatesNothingHoweverManyScreensAreHidden()
    {
        using var world = new World();
        var canvas = new Canvas();
        world.Add(new Node { canvas, Enumerable.Range(0, 30).Select(_ => Screen()) });
        foreach (var screen in canvas.Node.Children.Skip(1))
            screen.Active = false;
        var paint = new PaintList();
        world.Pointer.Set(Canvas.ToPixel(default), false);
        Frames(3);
        Assert.Equal(0, Memory.TakenBy(() => Frames(10)));
        Assert.Equal(100, paint.Items.Count);

        static Node Screen() => new() { new Panel(), Enumerable.Range(0, 100).Select(_ => new Node { new Sprite(), new HitBox() }) };

        void Frames(int count)
        {
            for (; count > 0; count--)
            {
                world.Step();
                paint.Gather(canvas);
            }
        }
    }
}
