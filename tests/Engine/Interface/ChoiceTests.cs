namespace Tests;

/// <summary>Keys find, choose and press what the pointer could.</summary>
public sealed class ChoiceTests : IDisposable
{
    readonly World world = new();
    readonly List<string> clicked = [];
    readonly Node screen = new("Screen") { new Canvas(), new Panel() };

    string? Marked => world.Choice.Marked?.Node.Name;

    /// <summary>A menu as most are: one large button, others around it, one far below.</summary>
    [Theory]
    [InlineData("", "Play")]
    [InlineData("Right", "Gifts")]
    [InlineData("Left", "Boards")]
    [InlineData("Left Left", "Boards")]
    [InlineData("Up", "Runner")]
    [InlineData("Up Right", "Settings")]
    [InlineData("Up Right Down", "Gifts")]
    [InlineData("Down Right", "Ranks")]
    [InlineData("Next", "Gifts")]
    [InlineData("Next Next", "Shop")]
    [InlineData("Previous Previous Previous", "Runner")]
    [InlineData("Previous Previous Previous Previous", "Ranks")]
    public void ArrowsGoToTheNearestButtonAndEnterPressesIt(string keys, string button)
    {
        screen.Add(Button("Play", new(0, -300), new(300, 120), lead: 1));
        screen.Add(Button("Boards", new(-280, -310)));
        screen.Add(Button("Gifts", new(280, -290)));
        screen.Add(Button("Runner", new(-250, 500)));
        screen.Add(Button("Settings", new(280, 510)));
        screen.Add(Button("Shop", new(-200, -560)));
        screen.Add(Button("Ranks", new(200, -560)));
        screen.Add(Button("Parked", new(0, 10_000)));
        world.Add(screen);
        world.Choice.Show();
        world.Step();

        foreach (var key in keys.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            Press(Enum.Parse<Key>(key));
        Assert.Equal(button, Marked);
        Press(Key.Enter);
        Assert.Equal([button], clicked);
    }

    [Fact]
    public void TheFirstKeyOnlyShowsWhereThePlayerStandsAndTheMouseTakesTheMarkAway()
    {
        screen.Add(Button("Play", default, lead: 1));
        screen.Add(Button("Shop", new(200, 0)));
        world.Add(screen);
        Press(Key.Right);
        Assert.Equal("Play", Marked);
        Press(Key.Right);
        Assert.Equal("Shop", Marked);

        world.Choice.Follow(new(2, 2), false);
        world.Step();
        Assert.Equal("Shop", Marked);
        world.Choice.Follow(new(20, 2), false);
        world.Step();
        Assert.Null(Marked);
        Press(Key.Enter);
        Assert.Equal(["Play"], clicked);
    }

    [Fact]
    public void APriceIsPaidOnceByWhoHasGoneThere()
    {
        var buy = Button("Buy", default, new(400, 100), lead: 2);
        buy.Get<HitBox>()!.IsPriced = static () => true;
        screen.Add(buy);
        screen.Add(Button("Close", new(300, 500), new(60)));
        world.Add(screen);
        Press(Key.Enter);
        Press(Key.Enter);
        Assert.Equal(["Close"], clicked);

        Press(Key.Down);
        Press(Key.Enter);
        Press(Key.Enter);
        Assert.Equal(["Close", "Buy"], clicked);
        Press(Key.Down);
        Press(Key.Enter);
        Assert.Equal(["Close", "Buy", "Buy"], clicked);
    }

    [Fact]
    public void EnterLeavesWhatItHasUsedUp()
    {
        var gift = Button("Gift", default, new(400, 100));
        gift.Get<HitBox>()!.Click += button => button.Get<HitBox>()!.Lead = HitBox.OutOfUse;
        screen.Add(gift);
        screen.Add(Button("Back", new(-300, 500), new(60)));
        world.Add(screen);
        for (var presses = 0; presses < 4; presses++)
            Press(Key.Enter);
        Assert.Equal(["Gift", "Back"], clicked);
    }

    [Fact]
    public void EnterWaitsForWhatIsOnItsWay()
    {
        screen.Add(Button("Play", default, lead: 1));
        world.Add(screen);
        for (var frame = 0; frame < 30; frame++)
        {
            world.Choice.Wait();
            if (frame == 10)
                Keys.Press(Key.Enter);
            world.Step();
        }
        Assert.Empty(clicked);
        screen.Add(Button("Claim", new(0, 300), lead: 2));
        Press(Key.Enter);
        Assert.Equal(["Claim"], clicked);
    }

    [Fact]
    public void APopupKeepsTheKeysFromWhatItCovers()
    {
        screen.Add(Button("Play", default, new(400, 100), lead: 1));
        screen.Add(Button("Shop", new(0, -300)));
        world.Add(screen);
        Press(Key.Down);
        Press(Key.Down);
        Assert.Equal("Shop", Marked);
        var popup = world.Add(new Node("Above") { new Canvas(), new Panel { Layer = 1 }, new HitBox { Size = new(2000, 2000) } });
        popup.Add(Button("Take", new(0, 200)));
        Press(Key.Enter);
        Assert.Empty(clicked);
        Press(Key.Down);
        Press(Key.Enter);
        popup.Destroy();
        world.Step();
        Press(Key.Enter);
        Assert.Equal(["Take", "Play"], clicked);
    }

    [Fact]
    public void AListFollowsTheMarkAndScrollsWhereItHasNoButtons()
    {
        var rows = new Node("List") { new Panel { Depth = 1, Clip = new(default, new(600, 400)) } };
        var list = new ScrollView();
        rows.Add(list);
        for (var i = 0; i < 20; i++)
            rows.Add(i is 0 or 2 or 19
                ? Button("Row" + i, new(0, 150 - i * 100))
                : new("Text", new(0, 150 - i * 100, 0)) { new Sprite { Size = new(500, 90) } });
        screen.Add(rows);
        screen.Add(Button("Back", new(0, -500)));
        world.Add(screen);
        world.Choice.Show();
        Press(Key.Next);
        Press(Key.Down);
        Assert.Equal("Row2", Marked);

        for (var presses = 0; Marked != "Row19"; presses++)
        {
            Assert.True(presses < 20, Marked);
            Press(Key.Down);
            world.Run(1);
        }
        Assert.Equal(1, list.Place, .05f);
        Press(Key.Down);
        Assert.Equal("Back", Marked);
    }

    [Fact]
    public void InARunArrowsAndSpaceSteerAndMashedKeysPressNothingAfterwards()
    {
        var run = new Panel();
        var offer = Button("Offer", default, lead: 1);
        world.Add(new Node("Run") { new Canvas(), run, offer });
        world.Choice.Stage = run;
        Assert.Equal((false, false, true), (world.Choice.Hears(Key.Left), world.Choice.Hears(Key.Space), world.Choice.Hears(Key.Enter)));
        Press(Key.Enter);
        Assert.Equal(["Offer"], clicked);

        run.Deaf = true;
        screen.Add(Button("Pay", default, lead: 1));
        screen.Get<Panel>()!.Layer = 1;
        world.Add(screen);
        Assert.True(world.Choice.Hears(Key.Space));
        Press(Key.Space);
        Assert.Equal(["Offer"], clicked);
        world.Run(1);
        Press(Key.Space);
        Assert.Equal(["Offer", "Pay"], clicked);
    }

    Node Button(string name, Vector2 at, Vector2? size = null, int lead = 0)
    {
        var face = new Sprite { Size = size ?? new(120, 90) };
        return new(name, new(at, 0))
        {
            face, new HitBox { Lead = lead, Click = button => clicked.Add(button.Name) }, new ButtonColor(face)
        };
    }

    void Press(Key key)
    {
        Keys.Press(key);
        world.Run(.2f);
    }

    public void Dispose()
    {
        Assert.Empty(world.Log.Errors);
        world.Dispose();
    }
}
