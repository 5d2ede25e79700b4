namespace Art;

partial class BodyBuilder
{
    static readonly Vector3 frameColor = Rgb(0x2B2D42);

    void OverEyes()
    {
        switch (look.Eyewear)
        {
            case Eyewear.Glasses:
                foreach (var side in Sides)
                {
                    mesh.Push(TurnX(90) * Move(side * .66f, 1.64f, 1.6f));
                    mesh.Ring(.52f, .07f, frameColor, 14, 4);
                    mesh.Pop();
                    mesh.Limb(new(side * 1.15f, 1.72f, 1.5f), new(side * 1.6f, 1.7f, .1f), .06f, .06f, frameColor, 4);
                }
                mesh.Limb(new(-.14f, 1.7f, 1.66f), new(.14f, 1.7f, 1.66f), .06f, .06f, frameColor, 4);
                break;
            case Eyewear.Shades:
                mesh.Box(new(0, 1.98f, 1.5f), new(2.9f, .16f, .3f), frameColor, .05f);
                foreach (var side in Sides)
                    mesh.Dome(new(side * .7f, 1.68f, 1.5f), new(.62f, .45f, .22f), frameColor, 16, .9f, 2);
                break;
            case Eyewear.Goggles:
                Goggles();
                break;
            case Eyewear.Mask:
                Mask();
                break;
            case Eyewear.Bars:
                foreach (var y in new[] { .45f, 1.05f })
                    mesh.Tube(
                        [new(-1.7f, y + .2f, .7f), new(-1.1f, y, 1.95f), new(1.1f, y, 1.95f), new(1.7f, y + .2f, .7f)], .11f,
                        look.HatBand, 5);
                mesh.Limb(new(0, .45f, 1.98f), new(0, 1.05f, 1.98f), .11f, .11f, look.HatBand, 5);
                break;
        }
    }

    /// <summary>Pushed up on the forehead, with a strap all round.</summary>
    void Goggles()
    {
        mesh.Push(TurnX(-12) * Stretch(1, 1.4f, .97f) * Move(0, 2.5f, 0));
        mesh.Ring(1.86f, .16f, frameColor, 18, 5);
        mesh.Pop();
        foreach (var side in Sides)
        {
            mesh.Push(TurnX(72) * Move(side * .68f, 2.72f, 1.42f));
            mesh.Lathe(10, look.HatBand, .9f, 1, false, (.62f, 0), (.62f, .36f), (.46f, .4f));
            mesh.Lathe(10, Rgb(0x8FE6FF), 1, 1, false, (.48f, .34f), (0, .42f));
            mesh.Pop();
        }
    }

    void Mask()
    {
        mesh.Push(0, 1.72f, 0);
        mesh.Loft(
            18, 2.25f, look.HatBand, 1, 1,
            (-.42f, 1.5f, 1.45f, 0), (-.4f, 1.67f, 1.6f, 0), (.5f, 1.66f, 1.61f, 0), (.52f, 1.5f, 1.45f, 0));
        mesh.Pop();
        foreach (var side in Sides)
        {
            mesh.Dome(new(side * .64f, 1.7f, 1.46f), new(.36f, .34f, .24f), White, 14);
            mesh.Dome(new(side * .6f, 1.69f, 1.62f), new(.2f, .25f, .13f), look.EyeColor, 12);
        }
    }
}
