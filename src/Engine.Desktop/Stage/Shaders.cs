namespace Engine.Desktop;

/// <summary>
/// One family: the world is lit in its corners; characters and what stands in the interface in each pixel, with a bright rim.
/// All places count from the eye.
/// </summary>
static class Shaders
{
    const string Light = """
        uniform vec3 sunDirection, sunColor, skyLight, groundLight, horizon, rimColor;
        uniform vec4 fog;      // near, far, power, max
        uniform vec4 mode;     // colours (0 lit, 1 raw, 2 raw and lost in the fog), rim strength, grey (1 none), falloff

        vec3 light(vec3 color, vec3 normal, float glow)
        {
            // squared here, square root at the end: cheap gamma
            color *= color;
            float sun = clamp(dot(normal, sunDirection) * 0.82 + 0.18, 0.0, 1.0);
            vec3 ambient = mix(groundLight, skyLight, normal.y * 0.5 + 0.5);
            return mix(color * (ambient + sunColor * sun), color * 1.25, glow);
        }

        vec4 finish(vec4 color, vec3 lit, vec4 tint, float away)
        {
            float mist = clamp((away - fog.x) / (fog.y - fog.x), 0.0, 1.0);
            // as good as a power just above 1, and much faster
            mist *= fog.w * mix(1.0, mist, fog.z - 1.0);
            color.rgb = (mode.x > 0.5 ? color.rgb : sqrt(lit)) * tint.rgb;
            color.rgb = mix(vec3(dot(color.rgb, vec3(0.3, 0.6, 0.1))), color.rgb, mode.z);
            if (mode.x < 0.5)
                color.rgb = mix(color.rgb, horizon, mist);
            color.a *= tint.a * (mode.x > 1.5 ? 1.0 - mist : 1.0);
            color.a *= mode.w > 0.0 ? clamp(3.0 - 3.0 * away / mode.w, 0.0, 1.0) : 1.0;
            return color;
        }

        """;

    const string Corners = """
        uniform mat4 view;
        uniform vec3 bend;     // start, down, aside
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec3 normal;
        layout(location = 2) in vec4 color;
        layout(location = 3) in vec2 extra;   // bone, glow
        layout(location = 4) in vec4 rowX;
        layout(location = 5) in vec4 rowY;
        layout(location = 6) in vec4 rowZ;
        layout(location = 7) in vec4 tint;

        vec4 project(vec3 place)
        {
            float beyond = max(0.0, place.z - bend.x);
            return view * vec4(place.x + bend.z * beyond * beyond, place.y - bend.y * beyond * beyond, place.z, 1.0);
        }

        void stand(vec4 x, vec4 y, vec4 z, out vec3 place, out vec3 side)
        {
            vec4 p = vec4(position, 1.0);
            place = vec3(dot(x, p), dot(y, p), dot(z, p));
            side = vec3(dot(x.xyz, normal), dot(y.xyz, normal), dot(z.xyz, normal));
        }

        """;

    const string Version = "#version 330\n";

    public const string World =
        Version
        + Light
        + Corners
        + """
            out vec4 shade;

            void main()
            {
                vec3 place, side;
                stand(rowX, rowY, rowZ, place, side);
                shade = finish(color, light(color.rgb, normalize(side), extra.y), tint, length(place));
                gl_Position = project(place);
            }
            """;

    public const string WorldPixels =
        Version
        + """
            in vec4 shade;
            out vec4 result;

            void main()
            {
                result = shade;
            }
            """;

    /// <summary>Already where it is seen: x and y from -1 to 1, behind everything.</summary>
    public const string Flat =
        Version
        + """
            layout(location = 0) in vec3 position;
            layout(location = 2) in vec4 color;
            out vec4 shade;

            void main()
            {
                shade = color;
                gl_Position = vec4(position.xy, 1.0, 1.0);
            }
            """;

    const string CharacterStart = """
        out vec3 seenPlace, seenSide;
        out vec4 seenColor, seenTint;
        out float seenGlow, seenAlong;

        void show(vec4 x, vec4 y, vec4 z)
        {
            stand(x, y, z, seenPlace, seenSide);
            seenColor = color;
            seenTint = tint;
            seenGlow = extra.y;
            seenAlong = position.x + 0.45 * position.y;
            gl_Position = project(seenPlace);
        }

        """;

    public const string Character =
        Version
        + Corners
        + CharacterStart
        + """
            void main()
            {
                show(rowX, rowY, rowZ);
            }
            """;

    /// <summary>A figure is moved by its bones; a corner between two of them by both.</summary>
    public const string Figure =
        Version
        + Corners
        + CharacterStart
        + """
            uniform vec4 bones[192];   // three rows for each

            void main()
            {
                int row = int(extra.x) * 3;
                float next = fract(extra.x);
                show(
                    mix(bones[row], bones[row + 3], next),
                    mix(bones[row + 1], bones[row + 4], next),
                    mix(bones[row + 2], bones[row + 5], next));
            }
            """;

    public const string CharacterPixels =
        Version
        + Light
        + """
            in vec3 seenPlace, seenSide;
            in vec4 seenColor, seenTint;
            in float seenGlow, seenAlong;
            uniform vec3 gleam;    // where light passes, half its width
            out vec4 result;

            void main()
            {
                vec3 side = normalize(seenSide);
                float away = length(seenPlace);
                float rim = smoothstep(0.55, 1.0, 1.0 - max(dot(side, -seenPlace / away), 0.0));
                // most of the rim light falls from above
                rim *= 0.35 + 0.65 * clamp(side.y * 0.6 + 0.5, 0.0, 1.0);
                vec3 lit = light(seenColor.rgb, side, seenGlow) + rimColor * rim * mode.y * (1.0 - seenGlow);
                result = finish(seenColor, lit, seenTint, away);
                if (gleam.y > 0.0)
                    result.rgb += 0.5 * (1.0 - smoothstep(0.0, gleam.y, abs(seenAlong - gleam.x)));
            }
            """;
}
