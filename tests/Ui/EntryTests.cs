namespace Tests;

/// <summary>Screens whose rows take turns.</summary>
public sealed class EntryTests
{
    [Theory]
    // all after one another; the first two, then the rest; all at once, of which the rest is there already
    [InlineData(false, false, "0000 1000 1100 1110 1111")]
    [InlineData(true, false, "0000 1000 1100 1111 1111")]
    [InlineData(false, true, "0000 1111 1111 1111 1111")]
    [InlineData(true, true, "0011 1111 1111 1111 1111")]
    public void RowsTakeTurnsWhenTheScreenIsThere(bool limit, bool immediately, string expected)
    {
        using var world = new World();
        var rows = Enumerable.Range(0, 4).Select(static i => new Node("Row " + i).Rises()).ToArray();
        var tween = new AlphaTweener(.5f);
        var control = new UIAnimatorController { self = tween, limit = limit, limitCount = 2, immediately = immediately, interval = 1 };
        world.Add(new Node("Screen") { new Panel(), tween, control, rows });
        control.Follow(world.Root.Find("Screen")!);
        control.OnEnter(static () => { }, static () => { }, static () => { });

        // the screen is as good as there after 0.3 s, a row needs 0.18
        List<string> seen = [Seen(.28f), Seen(.22f), Seen(.18f), Seen(.18f), Seen(.18f)];
        Assert.Equal(expected, string.Join(' ', seen));

        string Seen(float after)
        {
            world.Run(after);
            return string.Concat(rows.Select(static row => row.Find("Row")!.Get<Panel>()!.Alpha == 1 ? 1 : 0));
        }
    }

    [Fact]
    public void WhoeverClosesAListTooEarlyFindsItWholeTheNextTime()
    {
        using var game = new Interface();
        game.Screens.PushPopup("Task_popup");
        game.World.Run(.2f);
        var popup = game.Of("Task_popup");
        Assert.Contains(popup.Node.AllBelow<Panel>(), static panel => panel.Alpha < 1);
        popup.Hide();
        Assert.DoesNotContain(popup.Node.AllBelow<Panel>(hidden: true), static panel => panel.Node.Name == "Row" && panel.Alpha < 1);
    }
}
