namespace Art;

partial class BodyBuilder
{
    void Arms()
    {
        for (var i = 0; i < 2; i++)
        {
            var x = Sides[i] * shoulderX;
            var girth = .7f + .3f * bulk;
            var isShort = look.Top is Top.Tee or Top.Dress;
            On = Bone.LeftArm + i;
            mesh.Limb(
                new(x, shoulder - .05f, 0), new(x, Elbow + (isShort ? .75f : 0), 0), .74f * girth, (isShort ? .72f : .6f) * girth,
                ShirtColor, 10, .95f);
            if (isShort)
                mesh.Limb(new(x, shoulder - .5f, 0), new(x, Elbow, 0), .46f, .42f, look.Skin, 9, .96f);
            if (look.Top == Top.Jacket)
                Cuff(x, Elbow + .62f, look.SecondColor, (.5f, 0), (.7f * girth, 0), (.73f * girth, .42f), (.5f, .42f));
            if (look.Pads)
                mesh.Ellipsoid(new(x + Sides[i] * .05f, shoulder + .12f, 0), new(1.12f, .82f, 1.1f), look.SecondColor);

            On = Bone.LeftForearm + i;
            mesh.Limb(
                new(x, Elbow, 0), new(x, Elbow - 1.35f, 0), (isShort ? .39f : .55f) * girth, (isShort ? .36f : .5f) * girth,
                isShort ? look.Skin : ShirtColor, 10, .9f, .96f);
            if (!isShort)
                Cuff(
                    x, Elbow - 1.62f, ShirtColor * .82f,
                    (.3f, 0), (.54f * girth, 0), (.58f * girth, .1f), (.58f * girth, .34f), (.48f * girth, .42f));
            if (look.Top == Top.Robe)
                Cuff(x, Elbow - 1.62f, look.SecondColor, (.4f, .1f), (1, 0), (1.02f, .3f), (.6f, 1.3f));
            for (var ring = 0; ring < (look.Bangles ? 3 : 0); ring++)
            {
                mesh.Push(x, Elbow - .75f - .36f * ring, 0);
                mesh.Ring(.56f, .15f, ring == 1 ? look.BackSecond : look.NeckColor, 9, 5);
                mesh.Pop();
            }

            On = Bone.LeftHand + i;
            Hand(x, Sides[i]);
        }
        InHand(new(shoulderX, Elbow - 2.05f, 0));
    }

    void Cuff(float x, float y, Vector3 color, params (float, float)[] rings)
    {
        mesh.Push(x, y, 0);
        mesh.Lathe(10, color, 1, 1, false, rings);
        mesh.Pop();
    }

    /// <summary>A mitten with a thumb towards the front.</summary>
    void Hand(float x, int side)
    {
        mesh.Ellipsoid(new(x, Elbow - 2.02f, .04f), new(.42f, .56f, .5f), look.Skin, 9);
        mesh.Limb(new(x - side * .1f, Elbow - 1.85f, .32f), new(x - side * .12f, Elbow - 2.15f, .52f), .17f, .15f, look.Skin, 6);
    }
}
