namespace Engine.Desktop;

/// <summary>The world is lit in its corners, characters in each pixel and with a bright rim. All places count from the eye.</summary>
static class Shaders
{
    const string Common = """
        #version 330
        uniform mat4 view;
        uniform vec3 sunDirection, sunColour, skyLight, groundLight, horizon, rimColour;
        uniform vec4 fog;    // near, far, power, max
        uniform vec4 mode;   // bend, bend start, colours (0 lit, 1 raw, 2 raw and lost in the fog), rim strength

        vec3 light(vec3 colour, vec3 normal, float glow)
        {
            // squared here, square root at the end: cheap gamma
            colour *= colour;
            float sun = clamp(dot(normal, sunDirection) * 0.82 + 0.18, 0.0, 1.0);
            vec3 ambient = mix(groundLight, skyLight, normal.y * 0.5 + 0.5);
            return mix(colour * (ambient + sunColour * sun), colour * 1.25, glow);
        }

        float fogAt(float distance)
        {
            return fog.w * pow(clamp((distance - fog.x) / (fog.y - fog.x), 0.0, 1.0), fog.z);
        }

        vec4 project(vec3 place)
        {
            float beyond = max(0.0, place.z - mode.y);
            place.y -= mode.x * beyond * beyond;
            return view * vec4(place, 1.0);
        }

        layout(location = 0) in vec3 position;
        layout(location = 1) in vec3 normal;
        layout(location = 2) in vec4 colour;
        layout(location = 3) in vec2 extra;   // bone, glow

        """;

    public const string World =
        Common
        + """
            layout(location = 4) in vec4 rowX;
            layout(location = 5) in vec4 rowY;
            layout(location = 6) in vec4 rowZ;
            out vec4 shade;

            void main()
            {
                vec4 p = vec4(position, 1.0);
                vec3 place = vec3(dot(rowX, p), dot(rowY, p), dot(rowZ, p));
                vec3 n = normalize(vec3(dot(rowX.xyz, normal), dot(rowY.xyz, normal), dot(rowZ.xyz, normal)));
                float mist = fogAt(length(place));
                if (mode.z > 0.5)
                    shade = vec4(colour.rgb, colour.a * (mode.z > 1.5 ? 1.0 - mist : 1.0));
                else
                    shade = vec4(mix(sqrt(light(colour.rgb, n, extra.y)), horizon, mist), colour.a);
                gl_Position = project(place);
            }
            """;

    public const string WorldPixels = """
        #version 330
        in vec4 shade;
        out vec4 result;

        void main()
        {
            result = shade;
        }
        """;

    public const string Character =
        Common
        + """
            uniform vec4 bones[96];   // three rows for each
            out vec3 place;
            out vec3 side;
            out vec3 tone;
            out float shine;

            void main()
            {
                int row = int(extra.x + 0.5) * 3;
                vec4 p = vec4(position, 1.0);
                place = vec3(dot(bones[row], p), dot(bones[row + 1], p), dot(bones[row + 2], p));
                side = vec3(dot(bones[row].xyz, normal), dot(bones[row + 1].xyz, normal), dot(bones[row + 2].xyz, normal));
                tone = colour.rgb;
                shine = extra.y;
                gl_Position = project(place);
            }
            """;

    public const string CharacterPixels = """
        #version 330
        uniform vec3 sunDirection, sunColour, skyLight, groundLight, horizon, rimColour;
        uniform vec4 fog, mode;
        in vec3 place;
        in vec3 side;
        in vec3 tone;
        in float shine;
        out vec4 result;

        void main()
        {
            vec3 n = normalize(side);
            float away = length(place);
            float rim = smoothstep(0.55, 1.0, 1.0 - max(dot(n, -place / away), 0.0));
            // most of the rim light falls from above
            rim *= 0.35 + 0.65 * clamp(n.y * 0.6 + 0.5, 0.0, 1.0);
            vec3 colour = tone * tone;
            float sun = clamp(dot(n, sunDirection) * 0.82 + 0.18, 0.0, 1.0);
            vec3 lit = mix(colour * (mix(groundLight, skyLight, n.y * 0.5 + 0.5) + sunColour * sun), colour * 1.25, shine);
            lit += rimColour * rim * fog.w * mode.w * (1.0 - shine);
            float mist = fog.w * pow(clamp((away - fog.x) / (fog.y - fog.x), 0.0, 1.0), fog.z);
            result = vec4(mix(sqrt(lit), horizon, mist), 1.0);
        }
        """;
}
