namespace Art;

partial class BodyBuilder
{
    void Collar()
    {
        On = Bone.Chest;
        switch (look.Neck)
        {
            case Neck.Scarf:
                Scarf();
                break;
            case Neck.Ruff:
                Ruff();
                break;
            case Neck.Bow:
                foreach (var side in Sides)
                    mesh.Limb(
                        new(side * .1f, shoulder + .3f, 1.1f * bulk), new(side * .62f, shoulder + .32f, 1.1f * bulk), .16f, .38f,
                        look.NeckColor, 7);
                break;
            case Neck.Garland:
                Garland();
                break;
            case Neck.Collar:
                mesh.Push(0, shoulder, 0);
                mesh.Loft(
                    18, 2.3f, look.NeckColor, .92f, 1.04f,
                    (-.62f, 1.4f * bulk, bulk, 0), (-.6f, 2.12f * bulk, 1.5f * bulk, 0), (-.4f, 2.14f * bulk, 1.5f * bulk, 0),
                    (.2f, 1.5f * bulk, 1.16f * bulk, 0), (.62f, .8f, .78f, 0));
                mesh.Pop();
                break;
        }
    }

    void Ruff()
    {
        mesh.Push(TurnX(6) * Move(0, shoulder + .42f, .05f));
        mesh.Surface(
            24, 4, closed: true,
            (i, j) =>
            {
                var angle = -i * 15 * Degree;
                var isRim = j is 1 or 2;
                var radius = isRim ? 2.1f : .8f;
                var wave = isRim ? (i % 2 == 0 ? .2f : -.2f) : 0;
                return new(radius * MathF.Cos(angle), (j < 2 ? .18f : -.18f) + wave, radius * .9f * MathF.Sin(angle));
            },
            (i, j) => look.NeckColor * (i % 2 == 0 ? 1 : .84f));
        mesh.Pop();
    }

    void Garland()
    {
        for (var i = 0; i < 16; i++)
        {
            var angle = i * 22.5f * Degree;
            var color = i % 2 == 0 ? look.NeckColor : look.BackSecond;
            mesh.Bud(
                new(1.35f * bulk * MathF.Sin(angle), shoulder - .275f * MathF.Cos(angle), 1.32f * bulk * MathF.Cos(angle)), new(.42f),
                color * .85f, color);
        }
    }

    Vector3 Knot => new(.62f, shoulder + .3f, -1.12f);

    /// <summary>Its end hangs on two joints of its own and flies when its owner runs.</summary>
    void Scarf()
    {
        mesh.Push(TurnX(8) * Stretch(1, 1.3f, 1) * Move(0, shoulder + .36f, .04f));
        mesh.Ring(1.06f, .42f, look.NeckColor, 20, 8);
        mesh.Pop();
        mesh.Ellipsoid(Knot, new(.42f, .42f, .34f), look.NeckColor * .9f, 8);

        mesh.Push(TurnY(-42) * Move(Knot.X, Knot.Y, Knot.Z));
        On = Bone.Scarf;
        Cloth(.1f, -1.75f, .4f, .6f, look.NeckColor, .2f);
        On = Bone.ScarfEnd;
        Cloth(-1.6f, -3.35f, .58f, .74f, look.NeckColor * 1.04f, .2f);
        Cloth(-2.75f, -3.05f, .74f, .77f, cream, .24f);
        mesh.Pop();

        void Cloth(float top, float foot, float topWidth, float footWidth, Vector3 color, float thickness) =>
            mesh.Loft(
                8, 5, color, .96f, 1.04f, (foot, 0, 0, 0), (foot, footWidth, thickness, 0), (top, topWidth, thickness, 0), (top, 0, 0, 0));
    }
}
