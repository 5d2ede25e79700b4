namespace Laneway;

/// <summary>The soft disc on the ground below the runner; the higher he is, the smaller it gets.</summary>
public sealed class GroundShadow : Component
{
    internal const string Material = "Runner shadow";
    const float Radius = 4.6f;
    const float Reach = 200;

    /// <summary>From a roof to the street it does not fall.</summary>
    const float Edge = 4;

    protected override void LateStep()
    {
        var feet = Node.Parent!.Position;
        var isAbove = World.Physics.RayCast(feet + Vector3.UnitY, -Vector3.UnitY, Reach, out var hit);
        var ground = isAbove ? hit.Point.Y : InitAssets.Found?.Ground ?? feet.Y;
        var slope = isAbove ? MathF.Atan2(hit.Normal.Z, hit.Normal.Y) * 180 / MathF.PI : 0;
        // boards lie a little higher than what is solid below them
        var place = feet with { Y = ground + .4f + MathF.Abs(slope) * .025f };
        if (MathF.Abs(place.Y - Node.Position.Y) > Edge)
            World.Glide.Appear(Node);
        Node.Position = place;
        Node.Rotation = Angles.ToQuaternion(new(slope, 0, 0));
        Node.LocalScale = new(Radius * Math.Clamp(1 - (feet.Y - ground) / 60, .4f, 1));
    }

    /// <summary>Belongs below the runner.</summary>
    public static Node Build() => new("Shadow") { new Renderer("Models/Shadow") { Material = Material }, new GroundShadow() };
}
