/*
 * Moves one flock of seven birds that is used again and again. Settle seats it ahead of the
 * runner; Step waits until he is near, then counts time and lets Fly place each bird as a function
 * of that time, so nothing but the time and the place is carried between frames. When the flight
 * is over, the runner is far off or the mine begins or ends, Settle starts anew.
 */
namespace Laneway;

/// <summary>Birds that sit beside the tracks and fly up when the runner comes.</summary>
sealed class Flock : Component
{
    const int Birds = 7;
    const float Size = 1.8f;

    /// <summary>Beside the outer tracks.</summary>
    const float Aside = 29.5f;
    const float Ahead = 420;
    /// <summary>
    /// The birds start when the runner is this close.
    /// </summary>
    const float Shy = 130;
    const float Seconds = 4;

    // they stay where he sees them for a while
    const float Flight = .7f;

    readonly Node[] birds = [.. Enumerable.Range(0, Birds).Select(Bird)];
    Game game = null!;
    Character runner = null!;
    TrackController track = null!;

    /// <summary>They do not fly in the mine.</summary>
    bool isBelow;
    Vector3 place;
    float time;
    int number;

    protected override void FirstStep()
    {
        game = Game.Instance;
        runner = Character.Instance;
        track = TrackController.Instance;
        Settle();
    }

    protected override void Step()
    {
        // A new place is at most 420 + 399 = 819 ahead, less than 2 * Ahead = 840, so settling
        // does not set off the first test again; only a runner who is put back does. The last test
        // is true when AllowFlypack2 has changed since Settle, which stored its opposite.
        if (runner.z < place.Z - 2 * Ahead || runner.z > place.Z + Ahead || time > Seconds || isBelow == track.AllowFlypack2)
            Settle();
        // Time stands still before he is near and after he has died, so the birds then stay where
        // they are.
        if (runner.z < place.Z - Shy || game.isDead)
            return;
        time += Clock.Delta;
        // Birds leave up to .18 seconds apart; Max keeps those that still wait at 0, which Fly
        // takes as sitting.
        for (var i = 0; i < Birds; i++)
            Fly(i, Math.Max(0, time - i % 4 * .06f));
    }

    /// <summary>Now on this side, now on that, never twice after the same way.</summary>
    void Settle()
    {
        time = 0;
        isBelow = !track.AllowFlypack2;
        number++;
        // The first flock has number 1, so it sits on the left, 420 + 137 = 557 ahead; the second
        // is on the right at 694 and the third on the left at 431, as 411 % 400 is 11.
        place = new(number % 2 == 0 ? Aside : -Aside, 1, runner.z + Ahead + number * 137 % 400);
        for (var i = 0; i < Birds; i++)
        {
            birds[i].Active = !isBelow;
            Fly(i, 0);
        }
    }

    void Fly(int i, float seconds)
    {
        var bird = birds[i];
        var side = MathF.Sign(place.X);
        // The remainders by 7 give each bird its own sideways and upward speed: bird 0 goes inward
        // at 19.2, bird 4 not at all. Forward they make .63 to .77 of the runner's speed, so he
        // gains on them.
        var way = new Vector3(side * (i * 5 % 7 - 6) * 3.2f, 26 + i * 3 % 7 * 3.4f, Flight * game.currentSpeed * (.9f + i % 3 * .1f));
        // The last factor eases the start: half the speed at first, all of it after half a second.
        bird.Position = place + new Vector3(i % 2 * 1.5f, 0, i * 4) + way * seconds * Math.Min(1, .5f + seconds);
        bird.Rotation = Angles.ToQuaternion(new(seconds > 0 ? -24 : 0, seconds > 0 ? side * 8 : i * 77, 0));
        // A sitting bird holds its wing at -70; in flight it swings between -45 and 65, and adding
        // i keeps the birds out of step.
        var beat = seconds > 0 ? 10 + 55 * MathF.Sin(26 * seconds + i) : -70;
        // Relies on the order in Bird: right wing first, then left. Both use the same model, so
        // the left one is turned by 180 - beat to mirror it.
        bird.Children[0].LocalRotation = Angles.ToQuaternion(new(0, 0, beat));
        bird.Children[1].LocalRotation = Angles.ToQuaternion(new(0, 0, 180 - beat));
    }

    static Node Bird(int number) =>
        new("Bird")
        {
            new Renderer("Models/Bird"),
            new Node("Right") { new Renderer("Models/Bird wing") },
            new Node("Left") { new Renderer("Models/Bird wing") },
        };

    public static Node Build()
    {
        var flock = new Flock();
        var node = new Node("Flock") { flock, flock.birds };
        node.LocalScale = new(Size);
        return node;
    }
}
