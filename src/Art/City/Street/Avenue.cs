namespace Art;

/// <summary>Blocks of the tall city: towers of brick, stone and glass.</summary>
public static class Avenue
{
    public static void Floor(Sketch sketch, Palette palette) => Street.Floor(sketch, palette);

    public static void Houses(Sketch sketch, Palette palette, int side, int seed)
    {
        var mesh = sketch.Solid;
        var dice = Street.DiceOf(side, seed);
        var place = seed + (side + 1) / 2;
        Street.Row(mesh, side, 49, dice.Pick<float[]>([26, 28, 26], [30, 24, 26], [44, 36], [24, 26, 30]), width =>
        {
            var color = palette.Walls[(place * 3 + dice.Below(2)) % palette.Walls.Length];
            var accent = palette.Accents[place * 2 % palette.Accents.Length];
            HousePlan Plan(float height) => new(width - 1, height, color, color, accent, RoofKind.Flat, dice.Seed());
            switch (place++ % 4)
            {
                case 1:
                    GlassTower.Draw(mesh, palette, Plan(dice.Between(130, 230)));
                    break;
                case 3:
                    StepTower.Draw(mesh, palette, Plan(dice.Between(120, 210)));
                    break;
                default:
                    Tenement.Draw(mesh, palette, Plan(HousePlan.ShopHeight + HousePlan.Floor * (2 + dice.Below(4)) + 6));
                    break;
            }
        });
        Outskirts.Towers(mesh, palette, side, 100, seed);
        Beside(mesh, palette, side, seed, dice);
        People.Gather(mesh, palette, side, 49, seed);
    }

    static void Beside(MeshBuilder mesh, Palette palette, int side, int seed, Dice dice)
    {
        Sidewalk.Hydrant(mesh, Street.Beside(side, 36.4f, 20));
        Sidewalk.Mailbox(mesh, Street.Beside(side, 37.4f, 46));
        if (seed % 2 == 0)
            Sidewalk.Cart(mesh, palette, Street.Beside(side, 41, 58), dice.Pick(palette.Accents));
        else
            Sidewalk.Underground(mesh, palette, Street.Beside(side, 40.6f, 60));
    }
}
