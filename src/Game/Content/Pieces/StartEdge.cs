namespace Laneway;

/// <summary>The end of the street behind a runner who has just set out. Anywhere else there is track before it.</summary>
sealed class StartEdge : BaseO
{
    const float Length = 60;
    public required Node street;

    public override void OnActivate() => street.Active = Node.Position.Z == 0;

    public static Node Build(Stretch place)
    {
        var street = new Node("Edge", at: new(0, 0, -Length))
        {
            StreetPieces.Floor(0, Length),
            StreetPieces.Street(place, Length, 0),
        };
        return new("StartEdge") { new TrackObject(), new StartEdge { street = street }, street };
    }
}
