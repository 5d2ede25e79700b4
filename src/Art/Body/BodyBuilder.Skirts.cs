namespace Art;

partial class BodyBuilder
{
    /// <summary>A bell in tiers of colour that swings with the legs; its lining is seen behind them.</summary>
    void Skirt()
    {
        IReadOnlyList<Tint> colors = look.SkirtColors.Count > 0 ? look.SkirtColors : [look.TopColor];
        var top = hip + .7f;
        var foot = Lerp(hip - .4f, .7f, look.Skirt);
        // three rings for each tier, then two for the lining
        var outer = colors.Count * 3;
        mesh.BoneAt = OnLegs;
        mesh.Surface(
            18, outer + 2, closed: true, Point,
            (i, j) => colors[Math.Min(j / 3, colors.Count - 1)] * (j < outer ? 1.04f - .12f * j / outer : .78f));
        mesh.BoneAt = null;

        Vector3 Point(int i, int j)
        {
            var t = j < outer ? (j / 3 + j % 3 / 2f) / colors.Count : 1;
            var size = (1 + .035f * t * MathF.Cos(i * 120 * Degree)) * (j < outer ? 1 : j == outer ? .93f : .4f);
            var height = j < outer ? Lerp(top, foot, t) : Lerp(foot, top, j == outer ? .02f : .8f);
            var spread = MathF.Pow(t, .6f) * (.55f + 1.35f * look.Skirt) * look.SkirtWidth;
            var angle = -i * 20 * Degree;
            return new(
                (1.56f * bulk + belly * .3f + spread) * size * MathF.Cos(angle),
                height,
                (1.16f * bulk + belly * .6f + spread * 1.1f) * size * MathF.Sin(angle) + belly * .2f);
        }
    }

    /// <summary>Cloth from the hips down goes with the legs: each side with its own, the middle with both.</summary>
    float OnLegs(Vector3 place)
    {
        if (place.Y > hip - .9f)
            return (float)Bone.Hips;
        var right = Math.Clamp(.5f + place.X / (5.2f * bulk), 0, 1);
        return (float)(place.Y > knee - .3f ? Bone.LeftThigh : Bone.LeftShin) + right;
    }

    /// <summary>The station master's: two rows of buttons and a whistle; the skirt is open in front for the knees and swings.</summary>
    void LongCoat()
    {
        foreach (var side in Sides)
            for (var i = 0; i < 4; i++)
                mesh.Dome(new(side * .58f, hip + torso * (.1f + .2f * i), CoatFront(.1f + .2f * i) - .02f), new(.2f, .2f, .12f), cream, 10);
        mesh.Push(TurnX(10) * Move(0, shoulder + .36f, .02f));
        mesh.Lathe(
            18, look.TopColor * .72f, .95f, 1.05f, false,
            (.7f, -.3f), (1.12f * bulk, -.34f), (1.02f * bulk, .34f), (.8f * bulk, .36f), (.74f * bulk, .1f));
        mesh.Pop();
        mesh.Tube(
            [.. Enumerable.Range(0, 6).Select(i => new Vector3(0, hip + torso * .16f * i, CoatFront(.16f * i) - .02f))], .07f,
            look.TopColor * .66f, 4);
        Whistle(new(0, hip + torso * .6f, CoatFront(.6f) + .22f));

        On = Bone.Coat;
        CoatSkirt(1, 1, 1);
        CoatSkirt(-1, .96f, .55f);
        On = Bone.Chest;
    }

    float CoatFront(float height) => 1.1f * bulk + belly * (height < .4f ? 1.2f : Lerp(1.2f, .45f, (height - .4f) / .36f));

    void Whistle(Vector3 at)
    {
        foreach (var side in Sides)
            mesh.Tube(
                [
                    new(side * .7f, shoulder + .42f, .7f * bulk),
                    new(side * .52f, shoulder - .3f, 1.14f * bulk + .1f),
                    at + new Vector3(side * .1f, .3f, 0),
                ],
                .075f, cream, 5);
        mesh.Push(TurnZ(90) * Move(at.X + .18f, at.Y, at.Z));
        mesh.Lathe(12, Rgb(0xDDE6FF), 1, 1, false, (0, 0), (.32f, 0), (.32f, .42f), (0, .42f));
        mesh.Pop();
        mesh.Box(at + new Vector3(.36f, .2f, 0), new(.62f, .22f, .3f), Rgb(0xDDE6FF), .05f);
    }

    void CoatSkirt(int face, float size, float shade) =>
        mesh.Surface(
            15, 4, closed: false,
            (i, j) =>
            {
                var angle = (face > 0 ? 42 + i * 276 / 14f : 318 - i * 276 / 14f) * Degree;
                var t = j / 3f;
                var width = (Lerp(1.28f, 2.06f, t) * bulk + belly * .2f) * size;
                var depth = (Lerp(.86f, 1.66f, t) * bulk + belly * .4f) * size;
                return new(width * MathF.Sin(angle), hip + Lerp(.45f, -2.35f, t), depth * MathF.Cos(angle) + belly * .22f);
            },
            (i, j) => look.TopColor * (shade * Lerp(1, .78f, j / 3f)));
}
