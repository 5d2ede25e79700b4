/*
 * Holds the models and the layout of streets and trains to the sizes that play relies on. Measure
 * compares the solid part of a model with a width, a lowest and a highest point and a limit of
 * triangles, both for single things and for what Dress gives each stretch. Two more tests read
 * positions directly: the vertices of floors and houses must stay out of the space over the
 * tracks, and blocks and trains must fill the length they were asked for.
 */
namespace Tests;

public sealed class StreetModelTests
{
    /// <summary>Who sees a thing must know whether he clears it, so it is drawn as large as it is solid.</summary>
    [Theory]
    [InlineData("Buses/Coming", 17, 0, 28, 2800)]
    [InlineData("Soft/Power boxes", 16, 0, 8, 500)]
    [InlineData("Signals/Lane", 9, 0, 22, 500)]
    [InlineData("Trains/Teal 152", 17, 0, 28, 2800)]
    [InlineData("Trains/Express 152", 17, 0, 28, 2800)]
    [InlineData("Ramps/Teal", 17, 0, 28, 500)]
    [InlineData("Coin", 5, -2.5f, 2.5f, 230)]
    public void ThingsInTheLanesAreAsLargeAsTheyAreSolidAndCheapToDraw(string name, float width, float low, float top, int triangles) =>
        Measure("Models/" + name, width, low, top, triangles);

    [Theory]
    [InlineData("Paris")]
    [InlineData("Paris/Yard")]
    [InlineData("Paris/Arcades")]
    [InlineData("Bangkok")]
    [InlineData("Bangkok/Quay")]
    [InlineData("NewYork")]
    [InlineData("NewYork/Elevated")]
    [InlineData("Candy")]
    [InlineData("Mine")]
    public void SoAreTheObstaclesInTheDressOfEachStretch(string stretch)
    {
        var dress = Dress.Of(stretch);
        Measure(dress.Jump, 17, 0, 11, 500);
        Measure(dress.Roll, 17, 0, 25, 600);
        Measure(dress.Either, 17, 0, 12, 600);
        // For the Mine only the three obstacles above are measured.
        if (stretch == "Mine")
            return;
        Measure("Models/Walls/" + dress.Wall, 17, 0, 45, 1200);
        Measure(dress.Soft, 16, 0, 8, 500);
        Measure(dress.High, 17, 0, 15, 600);
        Measure(dress.FlowerBed, 17, 0, 10, 600);
        Measure(dress.Bus, 17, 0, 28, 2000);
        Measure(dress.ComingCar, 13, 0, 10, 1600);
        foreach (var car in dress.Cars)
            Measure(car, 13, 0, 10, 1200);
    }

    /// <summary>
    /// Width may be off by just under 2.1 and the top by 1, while the bottom may lie 0.5 too low or
    /// 1 too high. For the coin that allows a bottom from -3 to -1.5 and a top from 1.5 to 3.5.
    /// </summary>
    static void Measure(string name, float width, float low, float top, int triangles)
    {
        var mesh = Contents.Catalog.Model(name)!.Parts.First(part => part.Pass == Pass.Solid).Mesh;
        // eaves may reach out high above the runner
        var wide = 2 * mesh.Vertices.ToArray().Where(vertex => vertex.Position.Y < 28.5f).Max(vertex => MathF.Abs(vertex.Position.X));
        Assert.True(MathF.Abs(wide - width) < 2.1f, $"{name} is {wide} wide");
        Assert.True(
            mesh.Low.Y >= low - 0.5f && mesh.Low.Y <= low + 1 && MathF.Abs(mesh.High.Y - top) <= 1,
            $"{name} goes from {mesh.Low.Y} to {mesh.High.Y}");
        Assert.True(mesh.Triangles <= triangles, $"{name} has {mesh.Triangles} triangles");
    }

    /// <summary>Runners jump from roofs: up to 70 nothing of a city may hang over the tracks.</summary>
    [Theory]
    [InlineData("Paris")]
    [InlineData("Paris/Yard")]
    [InlineData("Paris/Boulevard")]
    [InlineData("Paris/Arcades")]
    [InlineData("Bangkok")]
    [InlineData("Bangkok/Quay")]
    [InlineData("Bangkok/Water")]
    [InlineData("NewYork")]
    [InlineData("NewYork/Elevated")]
    [InlineData("Candy")]
    [InlineData("Candy/Railway")]
    public void TheAirOverTheTracksIsFree(string stretch)
    {
        // A vertex offends only if it is both less than 28.5 from the middle and between 2 and 70
        // high; floors up to 2 and house fronts from 28.5 outwards pass.
        string[] names = ["Floor", .. Enumerable.Range(1, 5).Select(i => "Houses " + i)];
        foreach (var name in names)
            foreach (var vertex in Solid($"{stretch}/{name}").Vertices)
                Assert.False(MathF.Abs(vertex.Position.X) < 28.5f && vertex.Position.Y is > 2 and < 70, $"{name}: {vertex.Position}");
    }

    [Fact]
    public void StreetsAndTrainsOfAnyLengthHaveNoGaps()
    {
        // Blocks are 80 long and get stretched to fill the street. 120 is the tightest case: one
        // block would need a scale of 1.5, so it takes two at 0.75, the lowest allowed.
        for (var length = 120f; length < 1100; length += 7.5f)
        {
            var end = 0f;
            foreach (var block in StreetNodes.Of("Paris", length))
            {
                // Each block has to begin where the one before ended, and after the loop the last
                // end has to be the length of the street.
                Assert.Equal(end, block.LocalPosition.Z, 0.01f);
                Assert.InRange(block.LocalScale.Z, 0.75f, 1.34f);
                end += 80 * block.LocalScale.Z;
            }
            Assert.Equal(length, end, 0.01f);
        }
        using var world = new World(Contents.Catalog);
        foreach (var length in new[] { 40, 87.5f, 180, 260 })
        {
            var train = world.Add(TrainNodes.Train("Blue", length));
            var mesh = train.Get<Renderer>()!.Model!.Parts[0].Mesh;
            // Trains are stretched as well, so the far end of the mesh counts only after scaling;
            // it may miss the length by 1.
            Assert.Equal(length, mesh.High.Z * train.LocalScale.Z, 1f);
        }
    }

    static Mesh Solid(string name) => Contents.Catalog.Model("Models/" + name)!.Parts.First(part => part.Pass == Pass.Solid).Mesh;
}
