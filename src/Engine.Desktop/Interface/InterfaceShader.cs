/*
 * Holds the GLSL sources of the two programs that ShapeBatch builds: Corners serves both, joined
 * with Pixels for shapes with a texture and PlainPixels for those without. Both write
 * premultiplied colours, which the blend mode in ShapeBatch.Flush relies on.
 */
namespace Engine.Desktop;

/// <summary>Tinted pictures; a tint without red shows them in grey, one below it the light that they reflect.</summary>
static class InterfaceShader
{
    /// <summary>
    /// Places come in pixels and leave as -1 to 1: in a picture 1920 wide, x 480 becomes -.5.
    /// </summary>
    public const string Corners = """
        #version 330
        uniform vec4 picture;   // width, height
        layout(location = 0) in vec2 place;
        layout(location = 1) in vec2 texel;
        layout(location = 2) in vec4 color;
        out vec2 at;
        out vec4 tint;

        void main()
        {
            at = texel;
            tint = color;
            gl_Position = vec4(place / picture.xy * 2.0 - 1.0, 0.0, 1.0);
        }
        """;

    /// <summary>
    /// Alpha multiplies all four channels because the page is premultiplied. Below zero red, the
    /// square of the brightest channel also replaces alpha, so .5 leaves .25 and black vanishes.
    /// </summary>
    public const string Pixels = """
        #version 330
        uniform sampler2D page;
        in vec2 at;
        in vec4 tint;
        out vec4 result;

        void main()
        {
            vec4 color = texture(page, at);
            if (tint.r < 0.0)
            {
                // dark edges and shadows stay dark
                float bright = max(color.r, max(color.g, color.b));
                color = vec4(bright * bright);
            }
            else if (tint.r == 0.0)
                color.rgb = (dot(color.rgb, vec3(0.25, 0.5, 0.1)) + vec3(0.12, 0.15, 0.22) * color.a) * tint.g;
            else
                color.rgb *= tint.rgb;
            result = color * tint.a;
        }
        """;

    /// <summary>Without a picture, which takes most of the time.</summary>
    public const string PlainPixels = """
        #version 330
        in vec4 tint;
        out vec4 result;

        void main()
        {
            result = vec4(tint.rgb * tint.a, tint.a);
        }
        """;
}
