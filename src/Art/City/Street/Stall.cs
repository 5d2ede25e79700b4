/*
 * Builds the stall in the transform the caller has pushed, from x 0 to 14. The seed decides the
 * colour and depth of the fruit, so the same seed lays out the same goods.
 */
namespace Art;

/// <summary>A market stall: goods on a table below a striped cloth and lanterns. It looks towards +z, 14 wide.</summary>
public static class Stall
{
    static readonly Vector3[] goods = [Rgb(0xFFC83A), Rgb(0xF2545B), Rgb(0x8FD14F), Rgb(0xFF9F4A), Rgb(0xC86DD7)];

    public static void Draw(MeshBuilder mesh, Palette palette, Vector3 color, int seed)
    {
        var dice = new Dice(seed);
        mesh.Box(new(7, 2, 0), new(13, 4, 3.6f), Rgb(0xA8623F), 0.2f);
        // A simplified mesh ends the loop before the first fruit. Otherwise six lie at x 2 to 12,
        // on a table that spans 0.5 to 13.5.
        for (var i = 0; i < 6 && !mesh.Simplified; i++)
        {
            var fruit = dice.Pick(goods);
            mesh.Bud(new(2 + i * 2, 4.4f, dice.Between(-0.6f, 0.8f)), new(1.2f, 1, 1.2f), fruit * 0.85f, fruit);
        }
        foreach (var x in new[] { 0.8f, 13.2f })
            mesh.Box(new(x, 5.5f, -1.6f), new(0.6f, 11, 0.6f), palette.Metal);
        Shop.Awning(mesh, 0, 14, 12, 4.6f, color, palette.Trim);
        for (var i = 0; i < 3; i++)
            StiltHouse.Lantern(mesh, new(2.5f + i * 4.5f, 7.4f, 3.6f));
    }
}
