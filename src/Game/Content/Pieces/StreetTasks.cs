namespace Laneway;

/// <summary>Tells for which missions the thing that they need stands in the streets.</summary>
public static class StreetTasks
{
    /// <summary>Any of these signs of a <see cref="Pattern"/> will do.</summary>
    static readonly Dictionary<TaskTarget, string> things = new()
    {
        [TaskTarget.CrashBarriers] = "jreh#a",
        [TaskTarget.BumpBarrier] = "jreh",
        [TaskTarget.DodgeBarriers] = "jreh",
        [TaskTarget.JumpBarriers] = "jeh",
        [TaskTarget.RollUnderBarriers] = "r",
        [TaskTarget.CrashTrains] = "TMS",
        [TaskTarget.JumpTrain] = "TMS",
        [TaskTarget.BumpTrain] = "TMS",
        [TaskTarget.LandOnTrainInRow] = "T",
        [TaskTarget.CrashBuses] = "BD",
        [TaskTarget.JumpBus] = "BD",
        [TaskTarget.CrashCars] = "cC",
        [TaskTarget.JumpCar] = "cC",
        [TaskTarget.CrashFlowerBeds] = "f",
        [TaskTarget.BumpBush] = "bp",
        [TaskTarget.BumpLightSignal] = "l",
    };

    /// <summary>In a city that runs lead to, or in this one alone. What needs no thing of the street can be done anywhere.</summary>
    public static bool CanBeDone(TaskTarget target, string? city = null) =>
        !things.TryGetValue(target, out var signs)
        || Cities.All.Any(plan => (city is null ? plan.Portals.Length > 0 : plan.Name == city) && plan.Stretches.Any(place =>
            place.Patterns.Any(pattern => pattern.Things(1).Any(thing => signs.Contains(thing.Kind)))));
}
