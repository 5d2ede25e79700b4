namespace Laneway;

/// <summary>The main scene: what every part of the game needs, the run, and the stage behind the menu.</summary>
static class MergeScene
{
    public static Node Build() =>
        new("Merge")
        {
            new Node("AudioPlayer") { new AudioPlayer() },
            RunObjects.Build(),
            MenuStage.Build(),
            TreasureNodes.InMenu(),
            UIScreenController.Build(),
        };
}
