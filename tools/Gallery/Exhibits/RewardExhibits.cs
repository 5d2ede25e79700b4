namespace Gallery;

/// <summary>Popups that unfold, at their later moments.</summary>
static class RewardExhibits
{
    static readonly Exhibit[] all =
    [
        new("menu-box", Menu, Seconds: 1.5f, Scale: 1),
        Of("celebrated-board", "CelebrationPopup", static world =>
        {
            RewardManager.canShowMultipleQueuedCelebrations = true;
            PlayerInfo.Instance.Grant(Helmets.HelmType.rainbow);
            Tap(world, "Touch");
        }),
        Of("level-up", "LevelUp_TaskPopup", static world => world.Run(4)),
        Of("day-taken", "DailyRewardsPopup", static world =>
        {
            Tap(world, "Get");
            world.Run(1);
            Tap(world, "Get");
            world.Run(3);
        }),
        Of("chest-card", "Box_Open", static world => Tap(world, "Touch")),
        Of("chest-all", "Box_Open", static world => Tap(world, "Skip")),
    ];

    static void Menu(World world)
    {
        Rehearsal.Open(world, "Paris");
        (LoadScene.finished, PlayerInfo.Instance.tutorialStep) = (true, 6);
        Game.Instance.StartTopMenu();
        UIScreenController.Instance.SwitchScreen("FrontUI");
        world.Run(4);
    }

    static Exhibit Of(string name, string popup, Action<World> play) =>
        new(
            name,
            world =>
            {
                ScreenExhibits.Stage(world, popup, static name => UIScreenController.Instance.PushPopup(name));
                world.Run(1);
                play(world);
            },
            Seconds: .9f,
            Scale: 1);

    static void Tap(World world, string button) =>
        world.Pointer.Tap(UIScreenController.Instance.Node.AllBelow<HitBox>().Last(box => box.Node.Name == button).Node);
}
