namespace Art;

/// <summary>A crocodile with a long jaw, 10 high and 26 long.</summary>
sealed class CrocodileBuilder(bool simplified)
{
    /// <summary>The body's joint stands so high.</summary>
    public const float Height = 4;
    static readonly Vector3 green = Rgb(0x3FAE7A);
    static readonly Vector3 belly = Rgb(0xE8F0B0);
    readonly MeshBuilder mesh = new() { Simplified = simplified };

    /// <summary>Corners around a round part: 1 for the body, less for small parts.</summary>
    int Corners(float share) => (int)((simplified ? 7 : 12) * share);

    public MeshBuilder Build()
    {
        Body();
        Head();
        foreach (var leg in new[] { AnimalBone.FrontLeft, AnimalBone.FrontRight, AnimalBone.BackLeft, AnimalBone.BackRight })
            Leg(leg);
        return mesh;
    }

    void Body()
    {
        mesh.Bone = (float)AnimalBone.Body;
        mesh.Ellipsoid(new(0, 4.4f, -1), new(4.2f, 2.9f, 6.4f), green, Corners(1));
        mesh.Ellipsoid(new(0, 3.6f, -.6f), new(3.8f, 2.4f, 5.8f), belly, Corners(.8f));
        for (var i = 0; i < 4; i++)
            foreach (var side in Sides)
                Spike(new(side * 1.3f, 6.9f - MathF.Abs(i - 1.5f) * .3f, 2.4f - i * 2.3f));
        mesh.Bone = (float)AnimalBone.Tail;
        mesh.Limb(new(0, 4.4f, -6), new(0, 3.4f, -14), 2.4f, .5f, green, Corners(.7f));
        for (var i = 0; i < 3; i++)
            Spike(new(0, 6.3f - i * .75f, -7.4f - i * 2.2f));
    }

    void Spike(Vector3 place)
    {
        mesh.Push(place.X, place.Y, place.Z);
        mesh.Lathe(4, green * .78f, 1, 1.3f, flat: true, (.8f, 0), (0, 1.5f));
        mesh.Pop();
    }

    void Head()
    {
        mesh.Bone = (float)AnimalBone.Neck;
        mesh.Ellipsoid(new(0, 5.6f, 5.6f), new(3.2f, 2.2f, 3), green, Corners(1));
        Snout(5.3f, 1.3f, green, -1);
        foreach (var side in Sides)
        {
            mesh.Ellipsoid(new(side * 1.6f, 7.7f, 5.8f), new(1.15f, 1.2f, 1.1f), green * 1.06f, Corners(.7f));
            mesh.Ellipsoid(new(side * 1.7f, 7.9f, 6.6f), new(.75f, .85f, .5f), White, Corners(.6f));
            mesh.Ellipsoid(new(side * 1.7f, 7.9f, 7), new(.34f, .5f, .25f), Rgb(0x2F2C48), Corners(.5f));
            mesh.Ellipsoid(new(side * .9f, 6.5f, 12.6f), new(.6f, .5f, .6f), green * 1.06f, Corners(.4f));
        }
        mesh.Bone = (float)AnimalBone.Jaw;
        Snout(3.9f, .9f, belly, 1);
    }

    /// <summary>One half of the jaws with a row of teeth.</summary>
    void Snout(float y, float half, Vector3 color, int teeth)
    {
        mesh.Push(TurnX(90) * Move(0, y, 0));
        mesh.Loft(
            Corners(1), 3, color, 1, 1, (5, 2.7f, half, 0), (9, 2.1f, half * .9f, 0), (12.4f, 2, half * .85f, 0),
            (13.6f, 1.1f, half * .5f, 0), (13.6f, 0, 0, 0));
        mesh.Pop();
        for (var i = 0; i < 4 && !simplified; i++)
            foreach (var side in Sides)
            {
                mesh.Push(
                    TurnX(teeth < 0 ? 180 : 0) * Move(
                        side * (2.1f - i * .08f), y + teeth * half * .5f, 7.4f + i * 1.6f + (teeth < 0 ? .8f : 0)));
                mesh.Lathe(4, White, 1, 1, flat: true, (.45f, 0), (0, 1));
                mesh.Pop();
            }
    }

    void Leg(AnimalBone leg)
    {
        var hip = Joint(leg);
        var knee = Joint(leg + 4);
        mesh.Bone = (float)leg;
        mesh.Limb(hip, knee, 1.2f, .95f, green, Corners(.5f));
        mesh.Bone = (float)(leg + 4);
        mesh.Limb(knee, knee with { Y = .9f }, .9f, .8f, green, Corners(.5f));
        mesh.Ellipsoid(new(knee.X, .6f, knee.Z + .6f), new(1.2f, .6f, 1.5f), green * .9f, Corners(.5f));
    }

    public static Vector3 Joint(AnimalBone bone) =>
        bone switch
        {
            AnimalBone.Body => new(0, Height, 0),
            AnimalBone.Neck => new(0, 5, 4),
            AnimalBone.Jaw => new(0, 4.4f, 5.4f),
            AnimalBone.Tail => new(0, 4.4f, -6),
            AnimalBone.FrontLeft => new(-3.4f, 3.6f, 2.6f),
            AnimalBone.FrontRight => new(3.4f, 3.6f, 2.6f),
            AnimalBone.BackLeft => new(-3.4f, 3.6f, -4.2f),
            AnimalBone.BackRight => new(3.4f, 3.6f, -4.2f),
            AnimalBone.FrontLeftFoot or AnimalBone.BackLeftFoot => Joint(bone - 4) + new Vector3(-1.3f, -1.7f, 0),
            _ => Joint(bone - 4) + new Vector3(1.3f, -1.7f, 0),
        };
}
