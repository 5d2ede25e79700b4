namespace Art;

partial class BodyBuilder
{
    void HatOn()
    {
        switch (look.Hat)
        {
            case Hat.Beanie:
                Shell(1.19f, 60, 70, 74, look.HatColor);
                HeadRing(2.5f, 1.8f, .26f, look.HatBand, tilt: -8, height: 1.5f);
                mesh.Ellipsoid(new(0, 4.05f, -.1f), new(.52f, .5f, .52f), look.HatBand, 8);
                break;
            case Hat.Phones:
                Headphones();
                break;
            case Hat.Scarf:
                Headscarf();
                break;
            case Hat.Round:
                StationMaster();
                break;
            case Hat.Brim:
                Brimmed(look.Brim);
                break;
            case Hat.Cap:
                Cap(front: 1);
                break;
            case Hat.CapBack:
                Cap(front: -1);
                break;
            case Hat.Helmet:
                Helmet();
                break;
            case Hat.Hood:
                Shell(1.2f, 47, 112, 142, look.HatColor, 1.1f, 22);
                mesh.Push(TurnX(16) * Stretch(1, 1.3f, 1) * Move(0, .2f, .05f));
                mesh.Ring(1.3f, .36f, look.HatBand, 16, 6);
                mesh.Pop();
                break;
            case Hat.Turban:
                Turban();
                break;
            case Hat.Crown:
                Crown();
                break;
            case Hat.Band:
                HeadRing(2.4f, look.Hair is Hair.Bob or Hair.Long ? 1.9f : 1.72f, .16f, look.HatColor, tilt: -10, height: 2.2f);
                foreach (var side in Sides)
                    mesh.Limb(new(side * .1f, 2.1f, -1.85f), new(side * .75f, .9f, -2.7f), .2f, .34f, look.HatColor, 6);
                break;
            case Hat.Wreath:
                Wreath();
                break;
            case Hat.Veil:
                Veil();
                break;
            case Hat.Mortarboard:
                Mortarboard();
                break;
        }
    }

    void HeadRing(float y, float radius, float thickness, Vector3 color, float tilt, float height)
    {
        mesh.Push(TurnX(tilt) * Stretch(1, height, .98f) * Move(0, y, -.02f));
        mesh.Ring(radius, thickness, color, 18, 5);
        mesh.Pop();
    }

    /// <summary>Straw hat, topper, sombrero, hard hat, witch's hat.</summary>
    void Brimmed(Brim brim)
    {
        mesh.Push(TurnX(-7) * Move(0, 2.55f, -.05f));
        mesh.Lathe(
            18, look.HatColor, .84f, 1.06f, false,
            (1.78f, 0), (Lerp(1.82f, brim.Top, .4f), brim.Height * .55f), (brim.Top, brim.Height), (brim.Top * .8f, brim.Height + .14f),
            (0, brim.Height + .2f));
        mesh.Lathe(18, look.HatBand, 1, 1, false, (1.84f, .08f), (1.9f, .1f), (1.84f, .5f), (1.6f, .52f));
        var curl = brim.Radius > 3.3f ? .75f : .12f;
        mesh.Lathe(
            20, look.HatColor, .84f, 1.04f, false,
            (1.5f, -.1f), (brim.Radius * .86f, -.16f), (brim.Radius, curl), (brim.Radius * .96f, curl + .1f), (brim.Radius * .82f, .02f),
            (1.7f, .14f));
        mesh.Pop();
    }

    void Cap(int front)
    {
        Shell(1.17f, 58, 72, 88, look.HatColor, 1.1f);
        mesh.Push(TurnX(-6) * Move(0, 2.45f, 0));
        Peak(look.HatBand, front);
        mesh.Pop();
        mesh.Ellipsoid(new(0, 3.78f, 0), new(.24f, .16f, .24f), look.HatBand, 7);
    }

    void Peak(Vector3 color, int front)
    {
        mesh.Push(TurnX(14 * front) * Move(0, .06f, 1.05f * front));
        mesh.Ellipsoid(new(0, 0, .36f * front), new(1.3f, .13f, .92f), color, 12, 1, 1.3f);
        mesh.Pop();
    }

    void Helmet()
    {
        Shell(1.24f, 54, 104, 122, look.HatColor, 1.1f, 22);
        mesh.Tube(
            [new(0, 2.95f, 1.65f), new(0, 3.75f, .95f), new(0, 4, 0), new(0, 3.7f, -1.1f), new(0, 2.6f, -1.95f), new(0, 1.4f, -2)], .26f,
            look.HatBand);
        foreach (var side in Sides)
            mesh.Ellipsoid(new(side * 1.92f, 1.6f, .1f), new(.2f, .5f, .5f), look.HatBand, 8);
    }
}
