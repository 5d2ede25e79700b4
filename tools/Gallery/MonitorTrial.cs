using Engine.Desktop;

namespace Gallery;

/// <summary>
/// The game's own pacer before a monitor with the small errors of real ones: how far the world moves from picture to picture, and how soon
/// an answer to the player is seen.
/// </summary>
sealed class MonitorTrial
{
    /// <summary>Seconds until the pacer knows the monitor.</summary>
    const double Start = 3;
    const double Painting = .002;

    /// <summary>How late the program may hear of a picture, in seconds.</summary>
    const double Error = .002;

    /// <summary>A picture jerks when it moves by so much of an average way more or less than most.</summary>
    const double Hitch = .2;

    /// <summary>For so long after its first picture an answer is watched.</summary>
    const double Watched = .1;

    readonly double rate;
    readonly double seconds;

    /// <summary>How far the world was in each picture of the monitor.</summary>
    readonly List<double> places = [0];

    /// <summary>When keys went down, and the first step that knows of them.</summary>
    readonly List<(double Time, long Step)> keys = [];
    readonly double[] ways;

    /// <param name="rate">Pictures a second.</param>
    /// <param name="glides">See <see cref="Pacer"/>.</param>
    /// <param name="show">
    /// Makes so many steps and tells how far the picture shows the world, by the share of the last one; without it, steps are counted.
    /// </param>
    public MonitorTrial(double rate, bool glides, double seconds = 120, Func<int, double, double>? show = null)
    {
        this.rate = rate;
        this.seconds = seconds;
        Play(new Pacer(glides), show);
        ways = [.. places.Zip(places.Skip(1), static (from, to) => to - from).Skip((int)(Start * rate)).Order()];
    }

    public double StepsASecond => places[^1] / seconds;

    /// <summary>The shortest and the longest way of the world from one picture to the next.</summary>
    public double Least => ways[0];
    public double Most => ways[^1];

    /// <summary>In a second.</summary>
    public double Hitches =>
        ways.Count(way => Math.Abs(way - ways[ways.Length / 2]) > Hitch * ways.Average()) / (double)ways.Length * rate;

    /// <summary>Milliseconds from a key to the first picture with an answer.</summary>
    public double Answer => keys.Average(key => TimeOf(FirstAfter(key.Step - 1)) - key.Time) * 1000;

    /// <summary>By how many milliseconds the answer is behind the hand from then on.</summary>
    public double Lag => keys.Average(LagOf) * 1000;

    void Play(Pacer pacer, Func<int, double, double>? show)
    {
        var random = new System.Random(1);
        var now = 0d;
        var steps = 0L;
        var key = Start;
        pacer.Restart(now);
        while (now < seconds)
        {
            var isDown = now > key;
            if (isDown)
            {
                keys.Add((key, steps + 1));
                key = now + random.NextDouble() * .2;
            }
            var due = pacer.Next(now);
            steps += due;
            var refresh = (int)Math.Ceiling((now + Painting) * rate);
            while (places.Count < refresh)
                places.Add(places[^1]);
            places.Add(show?.Invoke(due, pacer.Share) ?? steps - 1 + pacer.Share);
            now = refresh / rate + random.NextDouble() * Error;
            now += pacer.Rest(now, (int)rate);
        }
        keys.RemoveAll(key => key.Time > seconds - 1);
    }

    double TimeOf(int picture) => picture / rate;

    int FirstAfter(double place) => places.FindIndex((int)(place * Clock.FixedStep * rate * .9), there => there > place);

    double LagOf((double Time, long Step) key)
    {
        var first = FirstAfter(key.Step - 1);
        return Enumerable.Range(first, (int)(Watched * rate))
            .Average(picture => TimeOf(picture) + .5 / rate - key.Time - (places[picture] - key.Step + 1) * Clock.FixedStep);
    }
}
