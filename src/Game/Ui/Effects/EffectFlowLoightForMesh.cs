namespace Laneway;

/// <summary>Every few seconds light passes over a thing.</summary>
/// <param name="reach">From its middle to where the light comes in at its right, in its own units.</param>
/// <param name="aside">So far it lies beside other parts over which the same light passes.</param>
public sealed class EffectFlowLoightForMesh(Renderer render, float reach, float aside = 0) : EffectFlowLightForTex
{
    const float Width = .3f;
    Material mCurMaterial = null!;

    /// <summary>Others like it have no light, so it has a material of its own.</summary>
    protected override void Wake()
    {
        mCurMaterial = render.Materials[0].Copy("Gleam");
        render.Materials = [mCurMaterial];
        base.Wake();
    }

    protected override void Show(float share)
    {
        mCurMaterial["_IsOpenFlowLight"] = share is > 0 and < 1 ? Width * reach : 0;
        mCurMaterial["_FlowLightOffset"] = float.Lerp(reach, -reach, share) - aside;
    }
}
