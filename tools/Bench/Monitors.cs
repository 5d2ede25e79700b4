using Gallery;

namespace Bench;

/// <summary>How evenly the street moves on monitors of each kind, with whole steps only and with pictures between them.</summary>
static class Monitors
{
    static readonly double[] rates = [50, 59.94, 60, 72, 75, 90, 100, 120, 144, 165, 240];

    /// <summary>How far a runner at top speed gets in a step.</summary>
    const double TopSpeed = 1.87;

    /// <summary>False when something else was asked for.</summary>
    public static bool Run(string[] args)
    {
        if (args is not ["monitors"])
            return false;
        Console.WriteLine("  Hz             units a picture  hitches/s  ms to the answer  ms behind the hand");
        foreach (var rate in rates)
            foreach (var glides in (bool[])[false, true])
            {
                var trial = new MonitorTrial(rate, glides);
                Console.WriteLine(
                    $"{rate,6} {(glides ? "between" : "whole"),-8} {trial.Least * TopSpeed,6:0.000} {trial.Most * TopSpeed,6:0.000} "
                    + $"{trial.Hitches,10:0.0} {trial.Answer,17:0.0} {trial.Lag,19:0.0}");
            }
        return true;
    }
}
