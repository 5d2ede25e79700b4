namespace Laneway;

/// <summary>The glimmer at the far end of the mine. It is gone before the real exit comes out of the dark.</summary>
sealed class FarLight : Component
{
    const float Gone = 800;
    const float Whole = 1300;

    Renderer glimmer = null!;
    Renderer? exit;
    float share = 1;

    protected override void Wake() => glimmer = Node.Get<Renderer>()!;

    protected override void LateStep()
    {
        // the track belongs to the next city long before he is there
        exit = TrackController.Found?.currentTrack?.changeCity ?? exit;
        var way = exit?.Node.Position - Node.Position;
        var now = way is { Y: > -500, Z: > 0 and < Whole } ? pMath.Lerp(Gone, Whole, way.Value.Z, 0, 1) : 1;
        if (now == share)
            return;
        share = now;
        glimmer.Materials[0]["_BlendColor"] = new Vector4(1, 1, 1, share);
    }
}
