namespace Tests;

/// <summary>A list of ten rows of 100 units behind a window of 400.</summary>
public sealed class ScrollTests : IDisposable
{
    readonly World world = new();
    readonly ScrollView view = new();
    readonly Bar bar = new();
    readonly Node row = new() { new Sprite { Size = new(600, 100) }, new HitBox() };

    public ScrollTests()
    {
        var rows = new Node { new Grid { Columns = 1, Cell = new(600, 100) }, row };
        for (var i = 1; i < 10; i++)
            rows.Add(new Node { new Sprite { Size = new(600, 100) }, new HitBox() });
        view.Bar = bar;
        world.Add(
            new Node
            {
                new Canvas(),
                new Node("List")
                {
                    new Panel { Clip = new(new(0, -150), new(600, 400)) },
                    view,
                    rows,
                },
            }
        );
    }

    public void Dispose() => world.Dispose();

    float Scrolled => view.Node.LocalPosition.Y;

    [Theory]
    [InlineData("a slow drag", 100, 60, 90, 135)]
    [InlineData("a flick runs on", 100, 5, 250, 500)]
    [InlineData("down past the top", -200, 10, 0, 0)]
    [InlineData("up past the end", 3000, 10, 600, 600)]
    public void AListFollowsTheFingerAndKeepsItsWindowFull(string what, float units, int frames, float least, float most)
    {
        world.Pointer.Swipe(row, new(0, units * .75f), frames);
        Assert.NotEqual(0, Scrolled);
        world.Run(3);
        Assert.True(Scrolled >= least - .5f && Scrolled <= most + .5f, $"{what}: {Scrolled}");
        Assert.Equal(Scrolled, -view.Panel.ClipOffset.Y, .01f);
        Assert.Equal(Scrolled / 600, bar.Value, .001f);
    }

    [Theory]
    [InlineData(130, 100)]
    [InlineData(190, 200)]
    [InlineData(3000, 600)]
    public void AListOfWholeRowsComesToRestOnThem(float units, float expected)
    {
        view.RestEvery = 100;
        world.Pointer.Swipe(row, new(0, units * .75f), 60);
        world.Run(3);
        Assert.Equal(expected, Scrolled, .01f);
    }

    [Fact]
    public void TheBarMovesTheListAndAPressStopsIt()
    {
        bar.Value = .5f;
        Assert.Equal(300, Scrolled, .01f);
        Assert.Equal(.5f, bar.Value);
        world.Pointer.Wheel(-1);
        Assert.Equal(300, Scrolled, .01f);
        world.Pointer.Set(Canvas.ToPixel(default), false);
        world.Step();
        world.Pointer.Wheel(-1);
        world.Run(.1f);
        Assert.InRange(Scrolled, 310, 450);
        world.Pointer.Set(Canvas.ToPixel(default), true);
        world.Step();
        var caught = Scrolled;
        world.Run(1);
        Assert.Equal(caught, Scrolled);

        // led on, then held
        world.Pointer.Set(Canvas.ToPixel(new(0, .2f)), true);
        world.Run(.2f);
        var held = Scrolled;
        Assert.NotEqual(caught, held);
        world.Pointer.Set(Canvas.ToPixel(new(0, .2f)), false);
        world.Run(1);
        Assert.Equal(held, Scrolled);
    }

    [Fact]
    public void ASpringOutlivesATapAndAHiddenScreenButNotADrag()
    {
        var log = new List<string>();
        view.SpringTo(new(0, 300, 0), done: () => log.Add("there"));
        world.Run(.05f);
        Assert.True(world.Pointer.Tap(view.Node.Children[0].Children[3]));
        world.Pointer.Wheel(0);
        view.Node.Active = false;
        world.Run(.1f);
        view.Node.Active = true;
        world.Run(2);
        Assert.Equal((300, "there"), (Scrolled, string.Join(" ", log)));

        view.SpringTo(default, done: () => log.Add("back"));
        world.Run(.05f);
        world.Pointer.Swipe(view.Node.Children[0].Children[4], new(0, 20));
        world.Run(2);
        Assert.True(Scrolled > 100);

        view.Node.Active = false;
        view.SpringTo(default, done: () => log.Add("unseen"));
        Assert.Equal((0, "there unseen"), (Scrolled, string.Join(" ", log)));
    }
}
