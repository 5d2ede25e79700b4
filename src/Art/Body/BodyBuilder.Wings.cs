namespace Art;

partial class BodyBuilder
{
    static readonly Vector2[] feathers =
        [new(0, -.6f), new(.8f, -1.5f), new(1.6f, -1.2f), new(2.5f, -.8f), new(3.4f, .2f), new(4, 1.9f), new(2.2f, 1.9f), new(.8f, 1.2f)];
    static readonly Vector2[] bat =
        [new(0, .4f), new(1.6f, 2.4f), new(3.8f, 2.6f), new(3.5f, .4f), new(2.7f, .7f), new(2.2f, -.7f), new(1.4f, 0), new(.6f, -1.3f)];
    static readonly Vector2[] upperButterfly =
        [new(0, 0), new(.95f, 2.2f), new(2.6f, 3.9f), new(4.3f, 3.8f), new(4.7f, 2.2f), new(3.2f, .3f)];
    static readonly Vector2[] lowerButterfly = [new(0, -.4f), new(2.8f, 0), new(3.8f, -1.35f), new(3.1f, -3), new(1.6f, -3)];

    void Wings()
    {
        foreach (var side in Sides)
        {
            mesh.Push(TurnY(22) * Stretch(side, 1, 1) * Move(side * .3f, .4f, -.3f));
            switch (look.Back)
            {
                case Back.Feathers:
                    Wing(feathers);
                    break;
                case Back.BatWings:
                    Wing(bat);
                    break;
                default:
                    Wing(upperButterfly);
                    mesh.Extrude(lowerButterfly, .22f, 0, look.BackSecond, 0, .85f, 1.08f);
                    break;
            }
            mesh.Pop();
        }
    }

    void Wing(Vector2[] outline)
    {
        var center = outline.Aggregate((sum, corner) => sum + corner) / outline.Length;
        mesh.Extrude(outline, .22f, 0, look.BackColor, 0, .85f, 1.08f);
        mesh.Extrude([.. outline.Select(corner => center + (corner - center) * .55f)], .36f, 0, look.BackSecond, 0, 1, 1);
    }

    /// <summary>Samba feathers, parade flags, petals, sails.</summary>
    void FanOfBlades()
    {
        var (count, length, step, root) = look.Fan;
        for (var i = 0; i < count; i++)
        {
            mesh.Push(TurnX(-12) * TurnZ((i - (count - 1) / 2f) * step) * Move(0, root, -.7f - .08f * (i % 2)));
            mesh.Extrude(
                [
                    new(0, 0), new(.7f, length * .66f), new(.66f, length * .88f), new(0, length), new(-.66f, length * .88f),
                    new(-.7f, length * .66f),
                ],
                .16f, 0, i % 2 == 0 ? look.BackColor : look.BackSecond);
            mesh.Pop();
        }
    }

    /// <summary>Hangs on a joint of its own and lifts when its owner runs.</summary>
    void Cape()
    {
        // its end hangs from the hips, too, or it would stand upright in a roll
        mesh.BoneAt = place => (float)Bone.Cape + .5f * Math.Clamp((hip + 1 - place.Y) / 4, 0, 1);
        var length = shoulder - 1.5f;
        foreach (var face in Sides)
            mesh.Surface(
                9, 5, closed: false,
                (i, j) =>
                {
                    var t = j / 4f;
                    var across = face * (i - 4) / 4f;
                    var depth = .3f + .9f * t + .14f * t * (i % 2 == 0 ? 1 : -1);
                    return new(
                        across * Lerp(1.5f, 2.7f, t) * bulk,
                        torso * .42f - length * t,
                        -depth * (1 - .45f * across * across) + face * .03f);
                },
                (_, j) => (face < 0 ? look.BackColor : look.BackSecond) * Lerp(1.03f, .86f, j / 4f));
        mesh.BoneAt = null;
    }
}
