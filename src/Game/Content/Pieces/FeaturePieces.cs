namespace Laneway;

/// <summary>Pieces that one stretch has and no other, where the runner does not just run.</summary>
static class FeaturePieces
{
    public static IEnumerable<Node> Of(Stretch place, int subscene, Gear gear) =>
        place.Look switch
        {
            "Paris/Arcades" => [SewerPieces.Build(place, subscene, gear)],
            "Bangkok" => [River.Build(place, subscene, gear)],
            "Bangkok/Quay" => [WaterPieces.Build(place, subscene, gear)],
            "Mine" => [MinePieces.Leap(place), MinePieces.BlackCat(place), MinePieces.Downhill()],
            _ => [],
        };
}
