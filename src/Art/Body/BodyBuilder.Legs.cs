namespace Art;

partial class BodyBuilder
{
    /// <summary>Seat and thighs are narrower below a skirt or a coat, or they would come through in a run.</summary>
    float Covered => look.Skirt > 0 || HasTails ? .74f : 1;

    void Legs()
    {
        for (var i = 0; i < 2; i++)
        {
            var x = Sides[i] * hipX;
            var girth = .6f + .4f * bulk;
            On = Bone.LeftThigh + i;
            mesh.Limb(
                new(x, hip, 0), new(x, look.Shorts ? knee + .5f : knee, 0), Covered * girth, .8f * girth, look.TrouserColor, 10, .95f);
            if (look.Shorts)
                ShortsHem(x, girth);
            On = Bone.LeftShin + i;
            if (look.Shorts)
                BareShin(x);
            else
                TrouserLeg(x, girth);
            On = Bone.LeftFoot + i;
            Shoe(x);
        }
        Seat();
    }

    /// <summary>Of shorts, just over the knee.</summary>
    void ShortsHem(float x, float girth)
    {
        mesh.Push(x, knee - .1f, 0);
        mesh.Lathe(12, look.TrouserColor * .9f, 1, 1, false, (.55f, -.3f), (.86f * girth, -.34f), (.9f * girth, 0), (.84f * girth, .3f));
        mesh.Pop();
    }

    void BareShin(float x)
    {
        mesh.Limb(new(x, knee, 0), new(x, ankle, 0), .62f, .46f, look.Skin);
        mesh.Push(x, ankle, 0);
        mesh.Lathe(10, look.SecondColor, 1, 1, false, (.5f, -.1f), (.6f, .1f), (.62f, .78f), (.42f, .82f));
        mesh.Pop();
    }

    void TrouserLeg(float x, float girth)
    {
        mesh.Limb(new(x, knee, 0), new(x, ankle + .55f, 0), .75f * girth, .7f * girth, look.TrouserColor, 10, .88f, .95f);
        mesh.Push(x, ankle, 0);
        mesh.Lathe(
            10, look.TrouserColor * .86f, 1, 1.05f, false,
            (.4f, -.12f), (.74f * girth, -.12f), (.8f * girth, .05f), (.8f * girth, .4f), (.66f * girth, .5f));
        mesh.Pop();
    }

    void Seat()
    {
        On = Bone.Hips;
        var wide = Covered * bulk;
        mesh.Loft(
            16, 2.4f, look.TrouserColor, .96f, 1.02f,
            (hip - .95f, 0, 0, 0),
            (hip - .82f, .5f * wide, .55f * wide, 0),
            (hip - .5f, 1.02f * wide, .84f * wide, 0),
            (hip - .1f, 1.32f * wide, .96f * wide + belly * .2f, 0),
            (hip + .6f, 1.22f * wide, .86f * wide + belly * .3f, 0),
            (hip + .6f, 0, 0, 0));
    }

    /// <summary>The coloured tread is seen at every step.</summary>
    void Shoe(float x)
    {
        mesh.Push(x, 0, 0);
        mesh.Loft(
            12, 2.8f, look.SoleColor, .86f, 1,
            (0, 0, 0, .45f), (0, .7f, 1.42f, .45f), (.14f, .78f, 1.52f, .45f), (.42f, .78f, 1.52f, .45f), (.5f, .7f, 1.4f, .45f));
        mesh.Loft(
            12, 2.5f, look.ShoeColor, .9f, 1.05f,
            (.42f, .7f, 1.38f, .42f), (.75f, .7f, 1.28f, .36f), (1.02f, .62f, .92f, .08f), (1.35f, .58f, .66f, -.12f),
            (1.38f, .4f, .5f, -.12f), (1.38f, 0, 0, -.12f));
        mesh.Box(new(0, .98f, .82f), new(.66f, .16f, .5f), look.SoleColor, .06f);
        mesh.Push(0, 0, .45f);
        mesh.Loft(12, 2.8f, look.ShoeColor, 1, 1, (-.06f, 0, 0, 0), (-.06f, .46f, 1.12f, 0), (.02f, .52f, 1.2f, 0));
        foreach (var along in new[] { -.55f, .05f, .65f })
            mesh.Box(new(0, -.07f, along), new(.8f, .06f, .2f), look.SoleColor);
        mesh.Pop();
        mesh.Pop();
    }
}
