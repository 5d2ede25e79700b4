/*
 * Holds the keyframed movements of chests and hands them out in two players, Large for the chest
 * that is opened and Small for the one that calls. Each clip addresses its nodes by the paths
 * "Chest" and "Chest/Lid", so a tree played by them needs both names. Heights go through Squash,
 * which sets the scale from one number: at .78 the width becomes about 1.13, which keeps the
 * volume. Hop and Peek return runs of keys that the looping clips splice between their own.
 */
namespace Laneway;

/// <summary>How chests move. Their lids open when the bells of their sounds ring.</summary>
static class ChestClips
{
    /// <summary>Drops in and lands with a thud.</summary>
    static readonly Clip appear = new(.8f)
    {
        Motion.Move("Chest", (0, new(0, 46, 0)), (.14f, new(0, 46, 0)), (.42f, default)).With(Ease.In),
        Motion.Number("Chest", Squash, (0, 1.12f), (.42f, 1.12f), (.5f, .74f), (.62f, 1.1f), (.72f, .97f), (.8f, 1)).With(Ease.InOut),
        Motion.Turn("Chest/Lid", (0, default), (.42f, default), (.52f, new(16, 0, 0)), (.64f, default)).With(Ease.InOut),
    };

    /// <summary>Something inside wants to get out.</summary>
    static readonly Clip wait = new(2.2f, Wrap.Loop)
    {
        Motion.Number("Chest", Squash, [(0, 1), (1.4f, 1), .. Hop(1.4f), .. Hop(1.74f), (2.2f, 1)]).With(Ease.InOut),
        Motion.Turn("Chest", (0, default), (1.46f, default), (1.56f, new(0, 0, 5)), (1.7f, default), (1.86f, new(0, 0, -5)), (2, default))
            .With(Ease.InOut),
        Motion.Turn("Chest/Lid", [(0, default), (1.5f, default), .. Peek(1.5f), .. Peek(1.82f), (2.2f, default)]).With(Ease.InOut),
    };

    /// <summary>Pressed down, until the finger lets go.</summary>
    static readonly Clip down = new(.1f)
    {
        Motion.Number("Chest", Squash, (0, 1), (.1f, .78f)).With(Ease.Out),
        Motion.Turn("Chest", (0, default)),
        Motion.Turn("Chest/Lid", (0, default)),
    };

    /// <summary>Lets one thing out and claps shut.</summary>
    static readonly Clip open = new(1.3f)
    {
        Motion.Number(
            "Chest", Squash, (0, .78f), (.12f, 1.2f), (.3f, .92f), (.46f, 1.04f), (.62f, 1), (1.1f, 1), (1.18f, .92f), (1.3f, 1))
            .With(Ease.InOut),
        Motion.Move("Chest", (0, default), (.14f, new(0, 2.4f, 0)), (.3f, default)).With(Ease.InOut),
        Motion.Turn("Chest", (0, default)),
        Motion.Turn(
            "Chest/Lid", (0, default), (.04f, default), (.18f, new(128, 0, 0)), (.34f, new(98, 0, 0)), (.5f, new(108, 0, 0)),
            (.96f, new(108, 0, 0)), (1.12f, default), (1.2f, new(7, 0, 0)), (1.3f, default))
            .With(Ease.InOut),
    };

    /// <summary>Creaks, trembles and bursts open.</summary>
    static readonly Clip up = new(1)
    {
        Motion.Number("Chest", Squash, (0, .78f), (.38f, .86f), (.5f, 1.26f), (.68f, .9f), (.84f, 1.05f), (1, 1)).With(Ease.InOut),
        Motion.Turn("Chest", [.. Enumerable.Range(0, 10).Select(Tremble), (.42f, default)]).With(Ease.Linear),
        Motion.Move("Chest", (0, default), (.4f, default), (.54f, new(0, 3.4f, 0)), (.7f, default)).With(Ease.InOut),
        Motion.Turn("Chest/Lid", (0, default), (.38f, new(9, 0, 0)), (.52f, new(132, 0, 0)), (.7f, new(98, 0, 0)), (.88f, new(108, 0, 0)))
            .With(Ease.InOut),
    };

    /// <summary>The free chest of the shop calls: it hops, and its lid claps.</summary>
    static readonly Clip call = new(1.6f, Wrap.Loop)
    {
        Motion.Move(
            "Chest", (0, default), (.16f, new(0, 2.6f, 0)), (.32f, default), (.46f, new(0, 1.4f, 0)), (.6f, default), (1.6f, default))
            .With(Ease.InOut),
        Motion.Number("Chest", Squash, [(0, 1), .. Hop(.24f), .. Hop(.54f), (1.6f, 1)]).With(Ease.InOut),
        Motion.Turn("Chest/Lid", [(0, default), .. Peek(.04f), .. Peek(.36f), (1.6f, default)]).With(Ease.InOut),
    };

    /// <summary>
    /// The clips are cut to follow each other: down ends at height .78, and open and up both begin
    /// there, so a change to that number belongs in all three. The single zero keys in down level a
    /// body and lid that wait may have left tilted. At its end open has shut the lid again, while
    /// up leaves it at 108 degrees.
    /// </summary>
    public static ClipPlayer Large() =>
        new(realTime: true) { { "Appear", appear }, { "wait", wait }, { "down", down }, { "Open", open }, { "up", up } };

    /// <summary>
    /// Two hops fill the first .6 seconds of call, and the body then rests until the loop restarts
    /// at 1.6.
    /// </summary>
    public static ClipPlayer Small() => new(realTime: true) { { "Video_box_can_open", call } };

    /// <summary>Lower is also wider, so that it stays as large as it is.</summary>
    static void Squash(Node chest, float height) => chest.LocalScale = new(1 / MathF.Sqrt(height), height, 1 / MathF.Sqrt(height));

    /// <summary>More and more.</summary>
    static (float, Vector3) Tremble(int time) => (.04f * time, new(0, 0, (time % 2 == 0 ? .35f : -.35f) * time));

    /// <summary>
    /// Dips, overshoots and settles at 1 within .28 seconds, so the caller's next key must lie
    /// later than that. In call, Hop(.24f) gives keys at .32, .42 and .52, and the dip falls on the
    /// moment the chest lands.
    /// </summary>
    static (float, float)[] Hop(float at) => [(at + .08f, .9f), (at + .18f, 1.07f), (at + .28f, 1)];

    /// <summary>
    /// No key is set at the given time itself, so the lid starts to rise from whatever key comes
    /// before. In call, Peek(.36f) peaks at .46 but opens from .24, where the first peek closed.
    /// </summary>
    static (float, Vector3)[] Peek(float at) => [(at + .1f, new(17, 0, 0)), (at + .2f, default)];
}
