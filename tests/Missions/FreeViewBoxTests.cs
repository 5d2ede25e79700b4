/*
 * Builds the menu from its real scenes and watches when the chest with the free video may be seen
 * and tapped. The scenes have to be in the world, and one step made, before the instances of chest
 * and screens are read. The test then changes one condition at a time: tutorial, open popup, tap,
 * start of the run.
 */
namespace Tests;

public sealed class FreeViewBoxTests : IDisposable
{
    readonly World world = new(Contents.Catalog);

    /// <summary>
    /// An error in the log fails a test even when all its own checks have passed.
    /// </summary>
    public void Dispose()
    {
        Assert.Empty(world.Log.Errors);
        world.Dispose();
    }

    [Fact]
    public void TheChestOfTheMenuComesInQuietAndGoesWhenTheRunnerSetsOut()
    {
        world.Add(new Node("GlobalInit") { new GlobalInit() });
        world.Catalog.Make("Scenes/Merge", world.Root);
        world.Catalog.Make("Scenes/Paris", world.Root);
        world.Step();
        var chest = FreeViewBox.Instance;
        var screens = UIScreenController.Instance;
        ServerDate.Set(null); // or the gift of the day opens
        LoadScene.finished = true;
        PlayerInfo.Instance.tutorialStep = TutorialStep.AfterUnlockCharacterSkin;
        Game.Instance.StartTopMenu();
        screens.SwitchScreen("FrontUI");
        world.Run(5);
        Assert.False(chest.box.Active); // he learns other things first
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        // The tutorial is over now, so only this open popup can keep the chest away.
        screens.PushPopup("ExitPopup");
        world.Run(5);
        Assert.False(chest.box.Active);
        screens.ClosePopup();
        world.Run(5);
        Assert.True(chest.box.Active);

        // Aims a little above the chest's own position, turned into a pixel by the menu's camera.
        var place = CharacterCamera.Instance.Camera.ToScreen(chest.Node.Position + new Vector3(0, 1.5f, 0)).AsVector2();
        // what began beside it is none of its business
        foreach (var (start, popup) in ((Vector2, string)[])[(place + new Vector2(0, 150), ""), (place, "VideoShopPopup")])
        {
            // Press, move, release: both rounds end on the chest, and only the place of the press
            // differs, by 150 pixels.
            foreach (var (pixel, down) in ((Vector2, bool)[])[(start, true), (place, true), (place, false)])
            {
                world.Pointer.Set(pixel, down);
                world.Step();
            }
            Assert.Equal(popup, screens.GetCurrentPopupName());
        }
        screens.CloseAllPopups();
        world.Run(1);
        Game.Instance.StartGame();
        world.Run(3);
        Assert.False(chest.box.Active);
    }
}
