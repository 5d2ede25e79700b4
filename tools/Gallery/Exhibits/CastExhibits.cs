namespace Gallery;

static class CastExhibits
{
    static readonly string[] figures = Names("figures");
    static readonly string[] boards = Names("boards");

    /// <summary>Some lie in folders of their own.</summary>
    static readonly string[] clips = [.. Contents.Catalog.Labelled("clips").Select(static name => name["Clips/".Length..])];

    static readonly Exhibit[] all =
        [
            .. new Sheet(6, 4, 18.3f, 19).Exhibits("cast", figures, FrontAndBack),
            .. new Sheet(6, 4, 18.3f, 19).Exhibits("outfits", Names("outfits"), FrontAndBack),
            .. new Sheet(1, 6, 104, 14).Exhibits("clips", clips, Moments),
            .. new Sheet(1, 6, 104, 14, .4f).Exhibits("clips-behind", clips, Behind),
            .. new Sheet(10, 4, 11.5f, 18).Exhibits("boards", boards, (world, name, at) => world.Board(name, at, new(-80, -10, 0))),
            .. new Sheet(6, 3, 20, 20.7f, .75f).Exhibits("riders", figures.Where((_, i) => i % 6 == 0), Riding),
            .. new Sheet(1, 6, 150, 19, .3f).Exhibits("moving", figures, Moving),
            .. new Sheet(27, 4, 14, 18, .6f).Exhibits("far-away", figures, Small),
        ];

    static string[] Names(string label) => [.. Contents.Catalog.Labelled(label).Select(name => name[(name.LastIndexOf('/') + 1)..])];

    /// <summary>Standing, and running away as the player sees it.</summary>
    static void FrontAndBack(World world, string name, Vector3 at)
    {
        world.Pose(name, at - new Vector3(4.7f, 7.9f, 0), "idle", .1f, 172);
        world.Pose(name, at + new Vector3(4.7f, -7.9f, 0), name == "Guard" ? "chase" : "run", .1f, 8);
    }

    /// <summary>Clothes and hair in the poses that are hardest for them.</summary>
    static void Moving(World world, string name, Vector3 at)
    {
        (string Clip, float Phase, float Turn, string Board)[] poses =
        [
            ("run", .1f, 0, ""), ("run", .35f, 60, ""), ("run", .6f, 110, ""), ("jump", .6f, 30, ""), ("jump_kick", .6f, 60, ""),
            ("roll", .2f, 110, ""), ("roll", .55f, 110, ""), ("ride_duck", .4f, 40, "normal"), ("sit", 0, 150, "magiccarpet"),
            ("tieShoe", .5f, 140, ""), ("death_upper", 1, 90, ""),
        ];
        foreach (var (i, pose) in poses.Index())
            world.Pose(name, at + new Vector3(13.2f * (i - 5), -7, 0), pose.Clip, pose.Phase, pose.Turn, board: pose.Board);
    }

    static void Small(World world, string name, Vector3 at) => world.Pose(name, at - new Vector3(0, 6, 0), "run", .1f);

    static void Moments(World world, string name, Vector3 at)
    {
        var who = name is "chase" or "signal" || name.StartsWith("guard") || name.StartsWith("catch") ? "Guard" : "slick";
        var board = name.StartsWith("ride") || name.StartsWith("grind") ? "normal" : name.StartsWith("sit") ? "magiccarpet" : "";
        for (var i = 0; i < 10; i++)
            world.Pose(who, at + new Vector3(10.4f * (i - 4.5f), -6, 0), name, i / 9f, 112, board: board);
    }

    /// <summary>As the player sees them.</summary>
    static void Behind(World world, string name, Vector3 at)
    {
        var board = name.StartsWith("ride") || name.StartsWith("grind") ? "normal" : name.StartsWith("sit") ? "magiccarpet" : "";
        for (var i = 0; i < 10; i++)
            world.Pose("slick", at + new Vector3(10.4f * (i - 4.5f), -6, 0), name, i / 9f, board: board);
    }

    static void Riding(World world, string name, Vector3 at) =>
        world.Pose(name, at - new Vector3(0, 6, 0), "ride", board: boards[Array.IndexOf(figures, name) * 5 / 7]);
}
