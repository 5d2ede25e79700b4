/*
 * Steps an OnlineGame through simulated time, so that waits of minutes take no real ones. One test
 * pulls the login's cable and counts the frames between the tries; the other moves the world's
 * clock and checks that the server time keeps up with it.
 */
using static Tests.Cable;

namespace Tests;

/// <summary>Servers that do not answer are asked again, ever more seldom.</summary>
public sealed class PatienceTests
{
    [Fact]
    public void TheLoginComesAfterFiveSecondsAndThenAfterTwiceAsLongEachTime()
    {
        using var game = new OnlineGame();
        game.Cable.Faults["/myid"] = Fault.Pulled;
        List<int> frames = [];
        for (var frame = 1; frame < 5000; frame++)
        {
            var sent = game.Cable.To("/myid").Count();
            game.World.Step();
            if (game.Cable.To("/myid").Count() > sent)
                frames.Add(frame);
        }
        // At sixty frames a second the waits are 5, 10, 20 and 40 seconds, each a frame longer in
        // the count. A fifth try would come near frame 9305, after the loop and within the 100
        // seconds below.
        Assert.Equal([301, 902, 2103, 4504], frames);
        game.Cable.Faults.Clear();
        Assert.True(game.World.RunUntil(static () => SecondManager.Instance.hasInited, 100));
        game.World.Run(1);
        Assert.Equal(5, game.Cable.To("/myid").Count());
        Assert.Equal(0, Memory.TakenBy(() => game.World.Run(.5f))); // and then there is peace
    }

    [Fact]
    public void TheTimeIsThereAtOnceAndFollowsTheDays()
    {
        using var game = new OnlineGame(now: new(2026, 12, 28, 23, 59, 0, DateTimeKind.Utc));
        var time = ServeTimeUpdate.Instance;
        game.World.Run(.1f);
        // The clock reads Monday, 28 December 2026, but its week runs over 1 January and is
        // counted to 2027.
        Assert.Equal((true, "202701"), (time.ServerTimeValid(), time.Date));
        var first = time.ServerTime;
        // Empty, unreadable, negative, older, equal and absurdly large answers must all leave the
        // time as it is.
        foreach (var answer in (string[])["", "soon", "-5", $"{first - 1}", $"{first}", "9223372036854775807"])
            time.GetServerTimeListener(answer);
        Assert.Equal(first, time.ServerTime);

        // over midnight, also after a long evening in which others have asked, too
        Assert.True(game.World.RunUntil(() => time.ServerDateTime().Day == 29, 70));
        for (var hour = 0; hour < 6; hour++)
        {
            game.World.Clock.UtcNow += TimeSpan.FromMinutes(10);
            game.World.Run(3);
            Assert.Equal(game.World.Clock.UtcNow, time.ServerDateTime(), TimeSpan.FromSeconds(5));
        }

        // asleep until the next evening, with the game in front
        game.World.Clock.UtcNow += TimeSpan.FromHours(40);
        game.World.Run(3);
        // Six times ten minutes and forty hours after midnight it is about 17:00 on the 30th.
        Assert.Equal(30, time.ServerDateTime().Day);
    }
}
