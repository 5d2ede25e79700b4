/*
 * Checks two rides of the mine cart, one down into the deep and one over the boards. Journey
 * begins the game, enters the mine and lays a named piece, and Lay returns the Z where that piece
 * starts, so places are given as start plus a distance. The tests wait for a place, pass a swipe
 * straight to MineCar and then follow the runner's height, speed and stumbles.
 */
using Gallery;

namespace Tests;

public sealed class MineTests
{
    /// <summary>However he comes to the brink, the cart races down, up again and over the rocks, and the ride goes on.</summary>
    [Theory]
    [InlineData(SwipeDir.None)]
    [InlineData(SwipeDir.Up)]
    [InlineData(SwipeDir.Down)]
    [InlineData(SwipeDir.Left)]
    public void TheCartRacesDownIntoTheDeepAndComesUpAgain(SwipeDir before)
    {
        using var world = new World(Contents.Catalog);
        Journey.Begin(world);
        Journey.Enter(world, 3);
        var start = Journey.Lay(world, "downhill");
        var runner = Character.Instance;
        var game = Game.Instance;
        // Kept before the ride, as the coins gathered on the way here must not count.
        var coins = GameStats.Instance.coins;
        Assert.True(world.RunUntil(() => runner.z > start + 442));
        // Given at the brink, where a jump, a duck or a change of lanes could keep the cart from
        // taking the slope.
        MineCar.Instance.HandleSwipe(before);

        Assert.True(world.RunUntil(() => game.currentSpeed >= 300, 4));
        // Fast and deep must come together: when the speed reaches 300 he is 80 to 125 below the
        // street.
        Assert.InRange(runner.Node.Position.Y, -125, -80);
        Assert.True(world.RunUntil(() => !MineCar.Instance.inStair, 4));
        Assert.Equal(0, runner.Node.Position.Y, .5f);
        Assert.True(GameStats.Instance.coins > coins + 50);
        // Far beyond the climb, to see that the cart is still his and back on level ground.
        Assert.True(world.RunUntil(() => runner.z > start + 2162));
        Assert.True(MineCar.Instance.isActive && game.IsInGame.Value && !runner.IsStumbling);
        Assert.Equal(0, runner.Node.Position.Y, .5f);
        Assert.Empty(world.Log.Errors);
    }

    /// <summary>The boards throw him, and he comes low over the last of them.</summary>
    [Theory]
    [InlineData(70)]
    [InlineData(110)]
    public void WhoJumpsJustBeforeTheBoardsTouchesNoRocks(int before)
    {
        const float Boards = 140;
        using var world = new World(Contents.Catalog);
        var robot = Journey.Begin(world);
        Journey.Enter(world, 3);
        // Set before the piece is laid; the distance of a leap depends on the speed, so the places
        // below hold for this one.
        Game.Instance.ChangeCurrentSpeed(150);
        var start = Journey.Lay(world, "leap");
        var runner = Character.Instance;
        var stumbles = 0;
        runner.OnStumble += (_, _, _, _) => stumbles++;
        Assert.True(world.RunUntil(() => runner.z > start));
        // The robot has steered up to here; from now on the swipe below is the test's own.
        robot.Enabled = false;
        // With 70 he jumps at start + 70, with 110 at start + 30, both before the boards at 140.
        Assert.True(world.RunUntil(() => runner.z > start + Boards - before));
        MineCar.Instance.HandleSwipe(SwipeDir.Up);
        Assert.True(world.RunUntil(() => runner.z > start + 480));
        // Stumbles were counted from before the piece began, so one on the way there would fail it
        // too.
        Assert.Equal((0, true), (stumbles, MineCar.Instance.isActive));
    }
}
