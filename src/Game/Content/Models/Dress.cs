namespace Laneway;

/// <summary>How the obstacles of a stretch of city look: names for the catalog, and looks for trains and walls.</summary>
public sealed record Dress(string City)
{
    static readonly Dictionary<string, Dress> all = new()
    {
        ["Paris"] = new("Paris"),
        ["Paris/Yard"] = new("Paris") { Wall = "Containers" },
        ["Paris/Boulevard"] = new("Paris"),
        ["Paris/Arcades"] = new("Paris") { Wall = "Pillar" },
        ["Bangkok"] =
            new("Bangkok") { Soft = "Models/Soft/Baskets", Wall = "Market", Trains = ["Blue", "Violet", "Orange"], Animal = "Goat" },
        ["Bangkok/Quay"] =
            new("Bangkok") { Soft = "Models/Soft/Baskets", Wall = "Crates", Trains = ["Blue", "Violet", "Orange"], Animal = "Goat" },
        ["NewYork"] = new("NewYork") { Soft = "Models/Soft/Parcels", Wall = "Scaffold", Trains = ["Blue", "Teal", "Silver"] },
        ["NewYork/Elevated"] = new("NewYork") { Soft = "Models/Soft/Parcels", Wall = "Steel", Trains = ["Blue", "Teal", "Silver"] },
        ["Candy"] = new("Candy") { Soft = "Models/Soft/Jelly", Wall = "Cake", Trains = ["Mint", "Lilac", "Caramel"], Animal = "Lamb" },
        ["Candy/Railway"] =
            new("Candy") { Soft = "Models/Soft/Jelly", Wall = "Cake", Trains = ["Mint", "Lilac", "Caramel"], Animal = "Lamb" },
        ["Mine"] = new("Mine") { Wall = "Rock", Animal = "Cat" },
    };

    /// <summary>The stretches are those of <see cref="StreetNodes.Of"/>.</summary>
    public static Dress Of(string stretch) => all[stretch];

    public string Jump => $"Models/Barriers/{City}/Jump";
    public string Roll => $"Models/Barriers/{City}/Roll";
    public string Either => $"Models/Barriers/{City}/Either";
    public string High => $"Models/Barriers/{City}/High";
    public string FlowerBed => "Models/Flower beds/" + City;
    public string Bus => "Models/Buses/" + City;

    /// <summary>The one that comes towards the runner.</summary>
    public string ComingCar => $"Models/Cars/{City} coming";
    public string Soft { get; init; } = "Models/Soft/Hedge";

    /// <summary>Three of them.</summary>
    public IReadOnlyList<string> Cars => [.. Enumerable.Range(1, 3).Select(i => $"Models/Cars/{City} {i}")];

    /// <summary>For <see cref="TrainNodes"/>; the coming one is always the Express.</summary>
    public IReadOnlyList<string> Trains { get; init; } = ["Teal", "Blue", "Orange", "Violet"];

    /// <summary>For <see cref="TrackNodes.Wall"/>.</summary>
    public string Wall { get; init; } = "Kiosk";

    /// <summary>For <see cref="AnimalNodes.Build"/>.</summary>
    public string Animal { get; init; } = "Dog";
}
