/*
 * Tests the packing of boxes into a square page and the cutting of a bordered picture into slices
 * of which only the middle stretches.
 */
using Engine.Desktop;

namespace Tests;

public sealed class SheetTests
{
    [Fact]
    public void PacksAPageNearlyFullWithoutOverlap()
    {
        const int Side = 512;
        var random = new Random(3);
        var packer = new Packer(Side);
        var owner = new int[Side, Side];
        var area = 0;
        for (var number = 1; ; number++)
        {
            var width = random.Next(4, 60);
            var height = random.Next(4, 60);
            // Add gives null when it finds no room, which ends the loop. Numbers start at 1
            // because 0 marks a free pixel in owner.
            if (packer.Add(width, height) is not var (left, top))
                break;
            area += width * height;
            for (var x = left; x < left + width; x++)
                for (var y = top; y < top + height; y++)
                {
                    Assert.Equal(0, owner[x, y]);
                    owner[x, y] = number;
                }
        }
        Assert.True(area > .8 * Side * Side, $"only {area * 100 / Side / Side} % used");
        Assert.Null(packer.Add(Side + 1, 1));
    }

    /// <summary>A box of 40 painted pixels with 5 around it, half a unit each.</summary>
    [Theory]
    [InlineData(0, 100, 12, "-2.5 6 94 102.5", "0 17 33 50")]
    [InlineData(0, 8, 12, "-2.5 4 4 10.5", "0 17 33 50")]
    [InlineData(10, 30, 0, "7.5 32.5 32.5 32.5", "0 50 0 0")]
    public void StretchesTheMiddleOnly(float from, float to, int border, string places, string texels)
    {
        // In the first case the 5 around become 2.5 units and the border 6, hence -2.5, 6, 94 and
        // 102.5; the texels are 0, 5 + 12, 5 + 40 - 12 and 50. A length of 8 is too short for two
        // borders of 6, so the inner lines meet at 4.
        var slices = Slices.Of(from, to, .5f, 40, 5, border);
        Assert.Equal(places, Show(slices.Places));
        Assert.Equal(texels, Show(slices.Texels));

        static string Show(Vector4 lines) => FormattableString.Invariant($"{lines.X} {lines.Y} {lines.Z} {lines.W}");
    }
}
