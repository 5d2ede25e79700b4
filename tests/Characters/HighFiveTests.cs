/*
 * Taps the hand of the runner in the menu, follows the high five until it is over, and then checks
 * that a started game switches the hand's collider off.
 */
using Gallery;

namespace Tests;

public sealed class HighFiveTests
{
    [Fact]
    public void WhoTapsTheRunnersHandInTheMenuGetsAHighFive()
    {
        using var world = new World(Contents.Catalog);
        Journey.Load(world);
        world.Run(5);
        var model = Character.Instance.characterModel;

        // A tap 12 above the hand comes first and must do nothing, so the hand itself has to be
        // hit.
        Tap(model.rightHand.Position + new Vector3(0, 12, 0));
        Assert.False(model.characterAnimation.IsPlaying("high_five"));
        Tap(model.rightHand.Position);
        Assert.True(model.characterAnimation.IsPlaying("high_five"));
        world.Run(4);
        Assert.False(model.characterAnimation.IsPlaying("high_five"));

        Game.Instance.StartGame();
        // The search includes hidden nodes, because the one it looks for should be switched off by
        // now.
        Assert.False(model.rightHand.GetBelow<RightHandCollider>(hidden: true)!.Node.Active);
        Assert.Empty(world.Log.Errors);

        // Turns a place in the world into a pixel, presses and releases there, then gives the clip
        // time to start.
        void Tap(Vector3 place)
        {
            var pixel = CharacterCamera.Instance.Camera.ToScreen(place);
            world.Pointer.Set(new(pixel.X, pixel.Y), true);
            world.Pointer.Set(new(pixel.X, pixel.Y), false);
            world.Run(.1f);
        }
    }
}
