/*
 * Plays the game with random deeds and checks the rules after each. The loop picks from what
 * Deed.At offers, and Do carries the deed out and fails on a broken rule or after 400 deeds on one
 * screen. The seed feeds both the choices and the road, so a failure can be repeated.
 */
using Gallery;

namespace Tests;

/// <summary>Somebody who cannot read plays for a while: whatever he taps, on any screen and any day, the game goes on.</summary>
public sealed class RandomTapTests
{
    /// <summary>Taps without a way out of a screen.</summary>
    const int Stuck = 400;

    [Theory]
    [InlineData(1, 600)]
    [InlineData(2, 600)]
    public void NoTapStopsTheGame(int seed, int seconds)
    {
        var random = new Random(seed);
        var profile = new Profile("somebody", random.Next(3, 30), 20_000, 900, 0);
        using var visit = new Road(profile, seed, IsHasty: true, []).Begin();
        var trail = new Queue<string>();
        var place = "";
        var taps = 0;
        for (var time = 0f; time < seconds;)
        {
            taps = Visit.Shown == place ? taps + 1 : 0;
            place = Visit.Shown;
            var deeds = Deed.At(visit).FindAll(static deed => deed is not (Deed.Back or Deed.Reopen or Deed.Later));
            // About one deed in 200 lets time pass instead of tapping, which brings up what
            // depends on the day.
            var deed = random.Next(200) == 0 ? new Deed.Later(random.Next(30)) : deeds[random.Next(deeds.Count)];
            Do(deed);
            var pause = random.Next(4) == 0 ? 3 : random.NextSingle();
            visit.World.Run(pause);
            time += pause;
        }
        Do(new Deed.Back());

        void Do(Deed deed)
        {
            trail.Enqueue($"{place}: {deed}");
            // Keeps the last 20 deeds for the failure message.
            if (trail.Count > 20)
                trail.Dequeue();
            var fault = taps < Stuck ? visit.Take(deed) is { } step ? Rules.Broken(step) : null : "He is stuck.";
            Assert.True(fault is null, string.Join('\n', trail.Append(fault)));
        }
    }
}
