namespace Gallery;

/// <summary>What a new player is told in his first run.</summary>
static class LessonExhibits
{
    static readonly Exhibit[] all =
    [
        .. new[] { ("left", 190), ("praise", 690), ("jump", 745), ("roll", 960), ("board", 1560), ("end", 1900) }
            .Select(static lesson => new Exhibit("lesson-" + lesson.Item1, world => See(world, lesson.Item2))),
    ];

    static void See(World world, float way)
    {
        Journey.Load(world);
        world.Run(3);
        world.Add(new Node("Robot") { new Robot() });
        Game.Instance.StartGame();
        world.RunUntil(() => Character.Instance.z >= way);
    }
}
