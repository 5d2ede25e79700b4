/*
 * Swipes across a 600 by 600 area and checks that onHandleDir reports one direction, or none for a
 * drag as short as (20, 5).
 */
namespace Tests;

public sealed class DragTests
{
    [Theory]
    [InlineData(30, 100, SwipeDir.Up)]
    [InlineData(-100, 30, SwipeDir.Left)]
    [InlineData(100, -60, SwipeDir.Right)]
    [InlineData(-20, -100, SwipeDir.Down)]
    [InlineData(-80, -80, SwipeDir.Down)]
    [InlineData(20, 5, null)]
    public void ADragIsHeardOnceWithItsDirection(float x, float y, SwipeDir? expected)
    {
        using var game = new Interface();
        List<SwipeDir> heard = [];
        var drag = new UIDrag();
        drag.onHandleDir += heard.Add;
        var area = new Node("Area") { new HitBox { Size = new(600, 600) }, drag };
        game.Screens.superPopupAnchor.Add(area);
        game.World.Pointer.Swipe(area, new(x, y));
        // Comparing whole lists catches a repeated direction too; a null case demands an empty
        // list.
        Assert.Equal(expected is { } direction ? [direction] : [], heard);
    }
}
