using static Laneway.Helmets;

namespace Gallery;

/// <summary>The screen of boards, one for each way to get them.</summary>
static class BoardExhibits
{
    static readonly Exhibit[] all =
    [
        new("boards-moves", Moves, Width: 1400, Height: 900),
        Of("coins", HelmType.pop),
        Of("level", HelmType.ocean),
        Of("keys", HelmType.monster),
        Of("collection", HelmType.guitar),
        Of("pack", HelmType.jordan),
        Of("marathon", HelmType.Koala),
        Of("season", HelmType.wave),
        Of("ladder", HelmType.edge),
        Of("chosen", HelmType.snowhelm),
        Of("owned", HelmType.bouncer),
        new("screen-boards-trial", static world =>
        {
            world.Clock.UtcNow = new(2026, 3, 4, 12, 0, 0, DateTimeKind.Utc);
            Prefs.Set("HadShowActivityPopup", 1);
            ScreenExhibits.Stage(world, "IngameUI", static _ => { });
            Game.Instance.StartTopMenu();
            PlayerInfo.Instance.helmetIndex = 5;
            HelmScreen.forceCenterOnForceSelectedHelmet = true;
            UIScreenController.Instance.SwitchScreen("HelmScreen");
        }, 2, Scale: 1),
    ];

    static readonly string[] alive =
        ["ocean", "Phoenix", "GarudaShip", "blueShark", "Elephant", "octopus", "taxi", "rocket", "peacock",
            "magiccarpet", "vine", "energyRing"];

    /// <summary>Six moments of the usual clip, one below the other.</summary>
    static void Moves(World world)
    {
        const int Moments = 6;
        world.Look(new(0, 0, -330), default, 20);
        for (var i = 0; i < alive.Length * Moments; i++)
        {
            var column = i / Moments;
            var row = i % Moments;
            var board = world.Board(alive[column], new((column - 5.5f) * 14.5f, (2.5f - row) * 15 + 6, 0), new(-55, -24, 0));
            HelmetRendering.Fit(board, board.Get<Renderer>()!.Model!);
            var player = board.Get<ClipPlayer>()!;
            player["cruise"].Phase = (float)row / Moments;
            player["cruise"].Speed = 0;
            player.Sample();
        }
    }

    static Exhibit Of(string name, HelmType board) =>
        new("screen-boards-" + name, world => ScreenExhibits.Stage(world, "HelmScreen", screen =>
        {
            var player = PlayerInfo.Instance;
            player.UnlockHelmet(HelmType.bouncer);
            player.UnlockHelmet(HelmType.snowhelm);
            player.UnlockHelmet(HelmType.worldCup);
            player.currentHelmet = HelmType.snowhelm;
            SeasonExhibits.Begin();
            UIScreenController.Instance.SwitchScreen(screen);
            ((HelmScreen)UIScreenController.Instance.GetScreenFromCache(screen)!).CenterScrollOnCharacterType(board, immediately: true);
        }), 2, Scale: 1);
}
