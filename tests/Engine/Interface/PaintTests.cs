namespace Tests;

public sealed class PaintTests
{
    /// <summary>A screen with a list and a model, and a popup in the tree before it.</summary>
    [Theory]
    [InlineData("", "window title model ground row button")]
    [InlineData("popup raised", "ground row button window title model")]
    [InlineData("popup in an upper layer", "ground row button window title model")]
    [InlineData("title below", "title window model ground row button")]
    [InlineData("model behind", "model window title ground row button")]
    [InlineData("popup faded", "ground row button")]
    [InlineData("popup hidden", "ground row button")]
    [InlineData("title off", "window model ground row button")]
    [InlineData("title clear", "window model ground row button")]
    [InlineData("row scrolled away", "window title model ground button")]
    [InlineData("list outside the screen's window", "window title model ground")]
    public void WhatIsSeenIsPaintedFromBackToFront(string change, string painted)
    {
        using var world = new World();
        var layer = new Panel();
        var popup = new Panel();
        var screen = new Panel { Depth = 1 };
        var list = new Panel { Depth = 2 };
        list.Clip = new(default, new(400, 400));
        var title = new Sprite();
        var model = new Renderer("fox");
        var row = new Node("row") { new Sprite() };
        var canvas = new Canvas();
        var tree = new Node
        {
            canvas,
            new Node
            {
                layer,
                new Node("window")
                {
                    popup,
                    new Sprite(),
                    new Node("title") { title },
                    new Node("model") { model },
                },
            },
            new Node("ground")
            {
                screen,
                new Sprite(),
                new Node
                {
                    list,
                    row,
                    new Node("button") { new Sprite { Depth = 1 } },
                },
            },
        };
        world.Add(tree);
        switch (change)
        {
            case "popup raised":
                popup.Depth = 3;
                break;
            case "popup in an upper layer":
                layer.Layer = 1;
                break;
            case "title below":
                title.Depth = -1;
                break;
            case "model behind":
                model.Order = -1;
                break;
            case "popup faded":
                layer.Alpha = 0;
                break;
            case "popup hidden":
                popup.Node.Active = false;
                break;
            case "title off":
                title.Enabled = false;
                break;
            case "title clear":
                title.Alpha = 0;
                break;
            case "row scrolled away":
                row.LocalPosition = new(0, 600, 0);
                break;
            case "list outside the screen's window":
                screen.Clip = list.Clip;
                list.Node.LocalPosition = new(0, 500, 0);
                break;
        }
        var paint = new PaintList();
        paint.Gather(canvas);
        Assert.Equal(painted, string.Join(" ", paint.Items.Select(item => item.Thing.Node.Name)));
    }

    [Theory]
    [InlineData("", "Page Title")]
    [InlineData("comes", "Below Page Title")]
    [InlineData("slides", "Below Page Title")]
    [InlineData("is a window", "Below Page Title")]
    public void NothingIsDrawnBehindAPageThatHidesIt(string what, string painted)
    {
        var catalog = new Catalog();
        catalog.Add("ground", static () => new Drawing(new(100, 100), static (_, _) => { }) { IsSolid = true });
        using var world = new World(catalog);
        var canvas = new Canvas();
        var page = new Sprite("ground")
        {
            Size = what == "is a window" ? new(Canvas.Width, Canvas.Height - 1) : new(Canvas.Widest, Canvas.Height)
        };
        world.Add(
            new Node
            {
                canvas,
                new Node("Below") { new Sprite() },
                new Node("Page", at: new(what == "slides" ? 1300 : 0, 0, 0))
                {
                    new Panel { Depth = 1, Alpha = what == "comes" ? .9f : 1 },
                    page,
                    new Node("Title") { new Sprite() },
                },
            }
        );
        var list = new PaintList();
        list.Gather(canvas);
        Assert.Equal(painted, string.Join(" ", list.Items.Select(static item => item.Thing.Node.Name)));
        Assert.Equal(what == "", list.CoversAll);
    }

    [Fact]
    public void NestedPanelsMultiplyTheirAlphaAndShareTheirWindow()
    {
        using var world = new World();
        var canvas = new Canvas();
        world.Add(
            new Node
            {
                canvas,
                new Node(at: new(0, 100, 0))
                {
                    new Panel { Alpha = .5f, Clip = new(default, new(400, 400)) },
                    new Node
                    {
                        new Panel { Alpha = .5f, Clip = new(new(0, 100), new(100, 400)), ClipOffset = new(0, 50) },
                        new Sprite(),
                    },
                },
            }
        );
        var list = new PaintList();
        list.Gather(canvas);
        var (_, alpha, clip) = Assert.Single(list.Items);
        Assert.Equal(.25f, alpha);
        Assert.Equal(Area.Between(new(-50, 50), new(50, 300)), new Area(clip!.Value.Center * 640, clip.Value.Size * 640));
    }
}
