namespace Art;

partial class BodyBuilder
{
    void Afro()
    {
        Shell(1.12f, 46, 96, 125, look.HairColor);
        for (var i = 0; i < 15; i++)
        {
            var y = 1 - i / 14f * 1.25f;
            var radius = MathF.Sqrt(MathF.Max(0, 1 - y * y));
            var direction = new Vector3(radius * MathF.Sin(i * 2.4f), y, radius * MathF.Cos(i * 2.4f));
            if (direction is not { Z: > .45f, Y: < .45f })
                Lock(new Vector3(0, HeadMiddle + .42f, -.25f) + direction * new Vector3(1.55f, 1.55f, 1.45f), .92f);
        }
    }

    /// <summary>A cloud of locks from the crown to the shoulders; lions wear it all round the face.</summary>
    void Curls()
    {
        Shell(1.11f, 48, 96, 128, look.HairColor);
        var drop = look.Hat == Hat.Brim ? .75f : 0;
        for (var i = 0; i < (drop > 0 ? 0 : 5); i++)
            Lock(new(-1.3f + .65f * i, 3.3f - .22f * Math.Abs(i - 2), .75f), .62f);
        foreach (var side in Sides)
            for (var i = 0; i < 4; i++)
                Lock(new(side * (1.65f + .13f * i), 2.75f - drop - .85f * i, -.15f - .12f * i), .78f);
        for (var i = 0; i < 4; i++)
            Lock(new(i % 2 == 0 ? -.75f : .75f, 2.3f - drop - 1.1f * (i / 2), -1.65f), 1);
        Lock(new(0, .1f, -1.5f), .9f);
    }

    void Spikes()
    {
        Shell(1.07f, 50, 80, 112, look.HairColor * .8f);
        for (var i = 0; i < 6; i++)
        {
            var angle = (-38 + i * 32) * Degree;
            var direction = new Vector3(0, MathF.Cos(angle), -MathF.Sin(angle));
            var middle = new Vector3(0, HeadMiddle, 0);
            mesh.Limb(middle + direction * 1.55f, middle + direction * (2.75f - .08f * i), .52f, .1f, look.HairColor * 1.1f, 7);
        }
    }

    void Quiff()
    {
        Shell(1.08f, 50, 84, 118, look.HairColor);
        mesh.Limb(new(-.9f, 3.35f, .9f), new(.9f, 3.75f, 1), .7f, .95f, look.HairColor * 1.08f, 10);
        mesh.Limb(new(.2f, 3.6f, .4f), new(.1f, 2.9f, -1.2f), .85f, .6f, look.HairColor);
    }

    void Braids()
    {
        Shell(1.09f, 46, 90, 120, look.HairColor);
        foreach (var side in Sides)
        {
            for (var i = 0; i < 5; i++)
                Lock(new(side * (1.5f + .16f * i - .03f * i * i), 1 - .52f * i, -.35f + .05f * i), .42f - .03f * i);
            mesh.Ellipsoid(new(side * 1.85f, -1.55f, -.2f), new(.26f, .24f, .26f), look.ShoeColor, 6);
        }
    }

    void Plait()
    {
        Shell(1.1f, 46, 92, 126, look.HairColor);
        for (var i = 0; i < 6; i++)
            Lock(new(.16f * (i % 2 * 2 - 1), .75f - .72f * i, -1.75f - .1f * i), .64f - .05f * i);
        mesh.Ellipsoid(new(0, -3.45f, -2.3f), new(.4f, .32f, .4f), look.NeckColor, 7);
    }

    void PonyTail()
    {
        Shell(1.09f, 48, 88, 118, look.HairColor);
        mesh.Ellipsoid(new(0, 3.15f, -1.45f), new(.5f), look.NeckColor, 7);
        mesh.Loft(
            12, 2, look.HairColor, .84f, 1.14f,
            (-.2f, 0, 0, -3.2f), (.3f, .34f, .3f, -3.2f), (1.4f, .76f, .6f, -3.05f), (2.4f, .98f, .74f, -2.65f), (3.1f, .78f, .64f, -2.15f),
            (3.5f, .42f, .42f, -1.75f), (3.6f, 0, 0, -1.6f));
    }

    void Buns()
    {
        Shell(1.09f, 48, 90, 120, look.HairColor);
        foreach (var side in Sides)
        {
            mesh.Ellipsoid(new(side * 1.5f, 3.3f, -.25f), new(.92f, .88f, .88f), look.HairColor * 1.08f, 11);
            mesh.Ellipsoid(new(side * 1.15f, 2.85f, -.2f), new(.6f, .56f, .6f), look.NeckColor, 7);
        }
    }

    void TopBun()
    {
        Shell(1.09f, 48, 90, 118, look.HairColor);
        mesh.Ellipsoid(new(0, 4, -.5f), new(.98f, .85f, .98f), look.HairColor * 1.08f, 11);
        mesh.Push(0, 3.55f, -.42f);
        mesh.Ring(.72f, .2f, look.NeckColor, 12, 5);
        mesh.Pop();
    }
}
