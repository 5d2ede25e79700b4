using System.Diagnostics;
using Gallery;

namespace Bench;

/// <summary>Walks through the whole game and names each breach of its rules, with the shortest road there.</summary>
static class Walks
{
    const int Deeds = 120;

    /// <summary>False when something else was asked for: "walk", and how many minutes if not ten.</summary>
    public static bool Run(string[] args)
    {
        if (args is not ["walk", .. var rest])
            return false;
        var minutes = rest is [var count, ..] ? int.Parse(count) : 10;
        var first = rest is [_, var seed, ..] ? int.Parse(seed) : 0;
        var watch = Stopwatch.StartNew();
        var told = new HashSet<string>();
        var walker = new Walker(new(first));
        for (var walk = first; watch.Elapsed.TotalMinutes < minutes; walk++)
        {
            var (round, who) = Math.DivRem(walk, Profile.All.Length);
            foreach (var breach in walker.Walk(Profile.All[who], walk, Deeds, isHasty: round % 2 == 1))
                if (told.Add(breach.Kind))
                    Console.WriteLine(Road.Shorten(breach));
        }
        Console.WriteLine($"{walker.Deeds} different deeds in {walker.Places} places.");
        return true;
    }
}
