namespace Engine;

/// <summary>What the values of a <see cref="Material"/> come to.</summary>
/// <param name="Tint">Multiplies the colour and its alpha.</param>
/// <param name="Gray">1 leaves the colour, 0 takes it all.</param>
/// <param name="Falloff">How far away it has faded to nothing; 0 never fades.</param>
/// <param name="Foot">The lowest height at which it shows, in half heights of the picture from its middle.</param>
/// <param name="Top">The greatest such height.</param>
/// <param name="Slide">By how many lengths a part that repeats is moved along.</param>
/// <param name="Gleam">Where light passes over it, in the model's own units, and half as wide as what is lit; 0 wide is none.</param>
public readonly record struct MaterialLook(Vector4 Tint, float Gray, float Falloff, float Foot, float Top, float Slide, Vector2 Gleam)
{
    public static readonly MaterialLook Plain = new(Vector4.One, 1, 0, -1, 1, 0, default);

    // The clip values count from the middle of the picture down.
    internal static MaterialLook Of(Material material)
    {
        Vector4 tint = new(new Vector3(material["_Factor"]), 1);
        foreach (var color in (ReadOnlySpan<string>)["_MainColor", "_Color", "_TintColor", "_BlendColor"])
            tint *= material[color].Vector;
        return new(
            tint,
            material["_Gray"],
            material["_Falloff"],
            -Math.Min(material["_ClipUp"], material["_ClipUpOther"]),
            -Math.Max(material["_ClipDown"], material["_ClipDownOther"]),
            material["_MainTex"],
            new(material["_FlowLightOffset"], material["_IsOpenFlowLight"])
        );
    }
}
