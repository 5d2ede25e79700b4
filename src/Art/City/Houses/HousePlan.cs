namespace Art;

/// <summary>All that tells one house from its neighbours, so that its near and its far version agree.</summary>
public sealed record HousePlan(float Width, float Height, Vector3 Wall, Vector3 Roof, Vector3 Accent, RoofKind Kind, int Seed)
{
    public const float Depth = 34;
    public const float Floor = 11.5f;

    public const float ShopHeight = 15;
    public int Columns => Math.Max(2, (int)(Width / 9.5f));
    public float Column => Width / Columns;

    /// <summary>A random house of this city; the number of its place in the row keeps neighbours apart.</summary>
    public static HousePlan Next(Palette palette, float width, int place, Dice dice)
    {
        var kind = dice.Pick(palette.RoofKinds);
        // high roofs stand on low houses
        var floors = kind == RoofKind.Tiered ? 1 + dice.Below(2) : 2 + dice.Below(5) + (place % 3 == 1 ? 1 : 0);
        return new(
            width,
            ShopHeight + floors * Floor,
            palette.Walls[(place * 3 + dice.Below(2)) % palette.Walls.Length],
            dice.Pick(palette.Roofs),
            palette.Accents[(place * 2 + dice.Below(2)) % palette.Accents.Length],
            kind,
            dice.Seed());
    }
}
