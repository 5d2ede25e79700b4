/*
 * Runs scroll views in small worlds built by hand, and in two shops of the whole game, and checks
 * where their content comes to rest. The test of the long list drives a recycling view through
 * Init, InitCell, _orders and ResetCell, then reads back the cells it has placed. The others move
 * a plain view by a computed offset, tap one, or let CenterOnChild lead one. Movements that take
 * time are given it with Run before the place is read.
 */
namespace Tests;

/// <summary>Long lists with few cells, and carousels.</summary>
public sealed class ListTests
{
    /// <summary>
    /// Writes the item's number as the cell's text, because the test parses that text to learn
    /// which row a cell shows and how high it is.
    /// </summary>
    sealed class Numbers : ScrollViewRecycle<Label, int>
    {
        protected override void RefreshUI(int slot, int item) => _monos[slot]!.Text = item.ToString();
    }

    /// <param name="seen">The rows in the window of 300, from top to bottom.</param>
    [Theory]
    [InlineData(30, 0, "0 1 2 3")]
    [InlineData(30, 260, "2 3 4 5 6 7 8")]
    [InlineData(30, 1000, "17 18 19 20 21 22 23")]
    [InlineData(30, -80, "0 1")]
    [InlineData(3, 0, "0 1 2")]
    public void AListShowsItsRowsWithTheCellsItHas(int count, float scrolled, string seen)
    {
        using var world = new World();
        // Rows 0 and 1 are 110 high and the rest 50, so from row 2 on, row n starts at 220 + 50 *
        // (n - 2). Scrolled by 1000, the window covers 1000 to 1300: row 17 (970 to 1020) is the
        // first in it and row 23 (1270 to 1320) the last, seven rows, as many as elseCount.
        var list = new Numbers { topCount = 2, topCellHeight = 110, elseCount = 7, cellHeight = 50 };
        var node = new Node("List") { new Panel { Clip = Area.Between(new(-100, -300), new(100, 0)) }, list };
        world.Add(new Node("Interface") { new Canvas(), node });
        world.Run(.1f);
        Fill();
        list.MoveRelative(new(0, scrolled, 0));
        Fill(); // new data, the same place
        list.MoveRelative(new(0, 1, 0)); // a little more changes nothing
        list.MoveRelative(new(0, -1, 0));
        var top = list.Panel.Window.Max.Y;
        var end = list.Panel.Window.Min.Y;
        // Both comparisons are strict, so a row that only touches an edge does not count: at -80
        // the window ends at 220, just where row 2 begins, and only 0 and 1 are seen. The cells
        // are sorted by place because _monos holds them by slot.
        Assert.Equal(
            seen,
            string.Join(
                ' ',
                list._monos.Where(cell => cell!.Node.Active && Y(cell) - Half(cell) < top && Y(cell) + Half(cell) > end)
                    .OrderByDescending(cell => Y(cell!))
                    .Select(static cell => cell!.Text)
            )
        );

        // Deals out the cells anew: the old nodes go, Init says how many slots to fill, each label
        // is in the tree before InitCell gets it, and ResetCell comes last, when _orders names the
        // item for each place.
        void Fill()
        {
            foreach (var cell in list._monos)
                cell!.Node.Destroy();
            for (var slot = list.Init(count) - 1; slot >= 0; slot--)
            {
                var label = new Label();
                node.Add(new Node("Row") { label });
                list.InitCell(label, slot);
            }
            for (var i = 0; i < count; i++)
                list._orders[i] = i;
            list.ResetCell();
        }

        static float Y(Label cell) => cell.Node.LocalPosition.Y;
        // Rows 0 and 1 are 110 high, half of which is 55; the others are 50 high.
        static float Half(Label cell) => int.Parse(cell.Text) < 2 ? 55 : 25;
    }

    /// <summary>As a ladder that opens at the next prize.</summary>
    [Fact]
    public void AListFindsTheWayToOneOfItsThings()
    {
        using var world = new World();
        var view = new ScrollView();
        var window = new Panel { Clip = Area.Between(new(-100, -300), new(100, 0)) };
        var steps = Enumerable.Range(0, 12)
            .Select(static i => new Node("Step" + i, at: new(0, -50 - 100 * i, 0)) { new Sprite("card") { Size = new(100) } });
        var list = new Node("List") { window, view, steps };
        world.Add(new Node("Interface") { new Canvas(), list });
        world.Run(.1f);

        // Step7 sits at -50 - 700 = -750, while the clip from -300 to 0 has its centre at -150, so
        // the window has to come 600 further down.
        var next = list.Find("Step7")!.LocalPosition.Y;
        view.Place += MagneticLocateHelper.ScrollViewLocate(view, window.Window.Center.Y, next);
        Assert.Equal(next, window.Window.Center.Y, .01f);
    }

    /// <summary>
    /// A tap without a drag must leave the list in its place; the second that runs afterwards gives
    /// a late movement time to show.
    /// </summary>
    [Theory]
    [InlineData("UpgradesUI_shop", 540, 960)]
    [InlineData("UpgradesUI_shop", 1920, 1080)]
    [InlineData("CoinsUI_shop", 540, 960)]
    [InlineData("CoinsUI_shop", 1920, 1080)]
    public void APressMovesNoShop(string name, int width, int height)
    {
        using var game = new Interface();
        Device.Resize(width, height);
        game.Screens.SwitchScreen(name);
        game.Settle();
        var list = game.Of(name).Node.AllBelow<ScrollView>().First().Node;
        var place = list.LocalPosition.Y;
        game.World.Pointer.Tap(list);
        game.World.Run(1);
        Assert.Equal(place, list.LocalPosition.Y, .01f);
    }

    [Fact]
    public void ACarouselComesToRestOnWhatWasTapped()
    {
        using var world = new World();
        var center = new CenterOnChild();
        var cards = new Node("Cards")
        {
            Enumerable.Range(0, 5).Select(static i => new Node("Card" + i, at: new(200 * i, 0, 0)) { new Sprite("card") }), center
        };
        var view = new ScrollView { CanMoveX = true, CanMoveY = false };
        world.Add(
            new Node("Interface")
            {
                new Canvas(),
                new Node("View") { new Panel { Clip = Area.Between(new(-360, -200), new(360, 200)) }, view, cards },
            }
        );
        world.Run(1);
        Assert.Equal("Card0", center.centeredObject?.Name);

        // The first call picks Card1 as the new goal and returns false. No time passes before the
        // second, which finds the same card chosen already and returns true.
        Assert.False(center.CenterOnClosestChildAtPosition(Device.Screen.X * .8f)); // 200 units right of the middle
        Assert.True(center.CenterOnClosestChildAtPosition(Device.Screen.X * .8f)); // on its way
        world.Run(2);
        Assert.Equal(("Card1", -200), (center.centeredObject?.Name, MathF.Round(view.Node.LocalPosition.X)));

        // This takes the view from -200 to -550, so the middle is over 550: 50 away from Card3 at
        // 600, but 150 from Card2 at 400. Recenter therefore goes on to Card3.
        view.MoveRelative(new(-350, 0, 0));
        center.Recenter();
        world.Run(2);
        Assert.Equal(("Card3", -600), (center.centeredObject?.Name, MathF.Round(view.Node.LocalPosition.X)));
    }
}
