namespace Engine;

/// <summary>What the values of a <see cref="Material"/> come to.</summary>
/// <param name="Tint">Multiplies the colour and its alpha.</param>
/// <param name="Gray">1 leaves the colour, 0 takes it all.</param>
/// <param name="Falloff">How far away it has faded to nothing; 0 never fades.</param>
/// <param name="Foot">The lowest height at which it shows, in half heights of the picture from its middle.</param>
/// <param name="Top">The greatest such height.</param>
/// <param name="Slide">By how many lengths a part that repeats is moved along.</param>
public readonly record struct MaterialLook(Vector4 Tint, float Gray, float Falloff, float Foot, float Top, float Slide)
{
    public static readonly MaterialLook Plain = new(Vector4.One, 1, 0, -1, 1, 0);

    internal static MaterialLook Of(Material material)
    {
        float brightness = material["_Factor"];
        var tint = material["_MainColor"].Vector * material["_Color"].Vector * material["_TintColor"].Vector * material["_BlendColor"].Vector;
        return new(
            tint * new Vector4(new Vector3(brightness), 1),
            material["_Gray"],
            material["_Falloff"],
            Math.Max(material["_ClipDown"], material["_ClipDownOther"]),
            Math.Min(material["_ClipUp"], material["_ClipUpOther"]),
            material["_MainTex"]
        );
    }
}
