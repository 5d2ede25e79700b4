namespace Art;

/// <summary>A small round animal on four legs, 11 high and 10 long.</summary>
sealed class AnimalBuilder(AnimalLook look, bool simplified)
{
    /// <summary>The body's joint stands so high.</summary>
    public const float Height = 5.4f;
    const float Knee = 2.4f;
    readonly MeshBuilder mesh = new() { Simplified = simplified };

    /// <summary>Corners around a round part: 1 for the body, less for small parts.</summary>
    int Corners(float share) => (int)((simplified ? 7 : 12) * share);

    public MeshBuilder Build()
    {
        Body();
        Head();
        Tail();
        foreach (var leg in new[] { AnimalBone.FrontLeft, AnimalBone.FrontRight, AnimalBone.BackLeft, AnimalBone.BackRight })
            Leg(leg);
        return mesh;
    }

    void Body()
    {
        mesh.Bone = (float)AnimalBone.Body;
        if (look.Wool)
        {
            mesh.Puff(new(0, 6, -.2f), new(3.3f, 3, 4), Mix(look.Coat, Rgb(0xC86FA8), .25f), Mix(look.Coat, White, .35f), 5, .08f);
            return;
        }
        mesh.Ellipsoid(new(0, 5.8f, -.2f), new(2.7f, 2.5f, 3.8f), look.Coat, Corners(1));
        mesh.Ellipsoid(new(0, 5.1f, .5f), new(2.3f, 2.1f, 3.4f), look.Belly, Corners(.8f));
    }

    void Head()
    {
        mesh.Bone = (float)AnimalBone.Neck;
        mesh.Limb(new(0, 6.2f, 2.4f), new(0, 7.6f, 3), 1.5f, 1.4f, look.Coat, Corners(.6f));
        mesh.Push(TurnX(-62) * Move(0, 6.9f, 2.9f));
        mesh.Ring(1.62f, .36f, look.Collar, Corners(1), 4);
        mesh.Pop();
        mesh.Ellipsoid(new(0, 8.4f, 3.4f), new(2.25f, 2, 2), look.Wool ? look.Face : look.Coat, Corners(1));
        mesh.Ellipsoid(new(0, 7.8f, 4.9f), new(1.35f, 1, 1.2f), look.Face, Corners(.7f));
        mesh.Ellipsoid(new(0, 8.3f, 5.95f), new(.5f, .4f, .35f), Rgb(0x3A3060), Corners(.5f));
        foreach (var side in Sides)
        {
            mesh.Ellipsoid(new(side * .95f, 8.9f, 4.95f), new(.42f, .52f, .3f), look.Eyes, Corners(.6f));
            if (!simplified)
                mesh.Ellipsoid(new(side * .95f - .12f, 9.1f, 5.2f), new(.14f), White, 4);
            Ear(side);
            if (look.Horns)
                mesh.Tube(
                    [new(side * .8f, 9.8f, 3.2f), new(side * 1.2f, 11.2f, 2.8f), new(side * 1.7f, 11.4f, 1.4f)], .48f, Rgb(0xB9844A),
                    Corners(.5f), .12f);
        }
        if (look.Wool)
            mesh.Puff(new(0, 10, 3), new(1.5f, .9f, 1.3f), look.Coat, Mix(look.Coat, White, .4f), 2, .08f);
        mesh.Bone = (float)AnimalBone.Jaw;
        mesh.Ellipsoid(new(0, 7.2f, 4.7f), new(1, .55f, 1), look.Face, Corners(.5f));
        if (look.Horns)
            mesh.Limb(new(0, 6.9f, 4.9f), new(0, 5.9f, 5), .35f, .12f, look.Belly, 4);
    }

    void Ear(int side)
    {
        if (look.Alert)
        {
            mesh.Push(TurnZ(side * -16) * Move(side * 1.35f, 9.6f, 3.1f));
            mesh.Lathe(5, look.Coat, .9f, 1.05f, flat: false, (.85f, 0), (.6f, .9f), (0, 2));
            mesh.Pop();
        }
        else
            mesh.Limb(new(side * 1.9f, 9.2f, 3), new(side * 3.2f, 8.1f, 3), .5f, .65f, look.Wool ? look.Face : look.Coat, Corners(.5f));
    }

    void Tail()
    {
        mesh.Bone = (float)AnimalBone.Tail;
        var root = new Vector3(0, 7, -3.4f);
        var length = 1 + 3.4f * look.Tail;
        mesh.Tube(
            [root, root + new Vector3(0, .6f * length, -.4f * length), root + new Vector3(0, 1.05f * length, -.2f * length)],
            .7f - .22f * look.Tail,
            look.Coat, Corners(.5f), .4f);
    }

    void Leg(AnimalBone leg)
    {
        var hip = Joint(leg);
        var foot = leg + 4;
        mesh.Bone = (float)leg;
        var knee = Joint(foot);
        mesh.Limb(hip, knee, .95f, .72f, look.Wool ? look.Face : look.Coat, Corners(.5f));
        mesh.Bone = (float)foot;
        mesh.Limb(knee, knee with { Y = .95f }, .7f, .68f, look.Wool ? look.Face : look.Coat, Corners(.5f));
        mesh.Ellipsoid(new(knee.X, .7f, knee.Z + .25f), new(.85f, .7f, 1.05f), look.Feet, Corners(.5f));
    }

    public static Vector3 Joint(AnimalBone bone) =>
        bone switch
        {
            AnimalBone.Body => new(0, Height, 0),
            AnimalBone.Neck => new(0, 6.4f, 2.4f),
            AnimalBone.Jaw => new(0, 7.4f, 3.9f),
            AnimalBone.Tail => new(0, 7, -3.3f),
            AnimalBone.FrontLeft => new(-1.55f, 4.7f, 2),
            AnimalBone.FrontRight => new(1.55f, 4.7f, 2),
            AnimalBone.BackLeft => new(-1.55f, 4.7f, -2.3f),
            AnimalBone.BackRight => new(1.55f, 4.7f, -2.3f),
            _ => Joint(bone - 4) with { Y = Knee },
        };
}
