/*
 * Checks how InitAssets and its neighbours treat the sky, the skyline, the materials of models and
 * the shadow of the runner. Stage builds the scene that the tests share, with a camera, skylines,
 * a mine cart and InitAssets, and steps the world once so that all of it is awake. The tests then
 * read the outcome from the global shader values, the nodes or the renderers.
 */
namespace Tests;

public sealed class InitAssetsTests
{
    const string SkyTop = "_SkyGradientTopColor";

    static InitAssets Stage(World world)
    {
        var assets = new InitAssets { cloneSourceMaterials = ["Lamp"], chestBoxs = [], glowGold = "Glow" };
        world.Add(new("Eye") { new ClipPlayer(), new Camera(), new CharacterCamera(), Skylines.Build() });
        world.Add(new("Cart") { new MineCar() });
        world.Add(new("InitAssets") { assets });
        world.Step();
        return assets;
    }

    [Fact]
    public void AnotherCityBringsItsSkyAndSkyline()
    {
        using var world = new World();
        var assets = Stage(world);
        assets.SetDifferentSky(
            new() { cityName = "Candy", sceneName = "Candy", subScenes = [], fogGradientTop = new(.2f, .4f, .8f, 1) }, .5f);
        // The rate of .5 scales all four parts of the colour, alpha included: (.2, .4, .8, 1)
        // becomes (.1, .2, .4, .5).
        Assert.Equal(new(.1f, .2f, .4f, .5f), world.Globals[SkyTop].Vector);
        var skylines = world.FindObject<Skylines>()!.Node;
        Assert.Equal(["Candy"], skylines.Children.Where(skyline => skyline.Active).Select(skyline => skyline.Name));
        assets.RetSetSihouette();
        Assert.DoesNotContain(skylines.Children, skyline => skyline.Active);
    }

    /// <summary>Others may have changed the sky while the game was away; a mine is dark and stays so.</summary>
    [Theory]
    [InlineData(false, .5f)]
    [InlineData(true, 0)]
    public void TheSkyIsBackAfterAPause(bool inMine, float alpha)
    {
        using var world = new World();
        Stage(world).ApplySkyFogRate(.5f);
        MineCar.Instance.isActive = inMine;
        // Plays the part of whoever changed the sky. Only a real restore can bring alpha back to
        // .5; in the mine it has to stay 0.
        world.Globals[SkyTop] = Vector4.Zero;
        world.Away = true;
        // Both changes of Away get a run of their own, so that leaving and returning are each
        // noticed.
        world.Run(.1f);
        world.Away = false;
        world.Run(.1f);
        Assert.Equal(alpha, world.Globals[SkyTop].Vector.W);
    }

    [Fact]
    public void AModelMayChangeOnlyItsOwnMaterial()
    {
        using var world = new World();
        var assets = Stage(world);
        Renderer Show(string material) =>
            world.Add(new Node { new InitMaterials(), new Renderer("") { Material = material } }).Get<Renderer>()!;
        Renderer[] lamps = [Show("Lamp"), Show("Lamp")];
        Renderer[] glows = [Show("Glow"), Show("Glow")];
        Renderer[] walls = [Show("Wall"), Show("Wall")];
        world.Step();

        // "Lamp" is listed in cloneSourceMaterials, so each lamp has its own copy. Both glows
        // share one copy that differs from the catalog's material, and walls share theirs until
        // one is clipped.
        Assert.NotSame(lamps[0].Materials[0], lamps[1].Materials[0]);
        Assert.Equal("clone_Lamp", lamps[0].Materials[0].Name);
        Assert.Same(glows[0].Materials[0], glows[1].Materials[0]);
        Assert.Equal((200, 0), ((float)glows[0].Materials[0]["_Falloff"], (float)world.Material("Glow")["_Falloff"]));
        Assert.Same(walls[0].Materials[0], walls[1].Materials[0]);

        // a window of 600 units whose middle lies 100 above that of a picture of 1000
        InitAssets.SetClipMaterial(walls[0], new(new(0, 100), new(700, 600)), 1000, 0, 0);
        // The window reaches from -200 to 400 around the picture's middle. Divided by half the
        // picture, 500, that is -.4 to .8, and the material holds both with the opposite sign.
        Assert.Equal((.4f, -.8f), ((float)walls[0].Materials[0]["_ClipUp"], (float)walls[0].Materials[0]["_ClipDown"]));
        Assert.Equal(1, (float)walls[1].Materials[0]["_ClipUp"]);
    }

    [Fact]
    public void TheShadowLiesOnRoofsAndElseOnTheGround()
    {
        using var world = new World();
        var assets = Stage(world);
        var runner = world.Add(new("Runner", new(0, 40, 0)) { GroundShadow.Build() });
        // Lets the shadow move before its height is read, and rounds away any small lift above the
        // surface.
        float Height() { world.Run(.05f); return MathF.Round(runner.Find("Shadow")!.Position.Y); }

        Assert.Equal(40, Height());
        assets.SetCharacterShadowLight(1);
        Assert.Equal(1, Height());
        // A box 20 high around height 10 has its top at 20, where the shadow must now lie instead
        // of near the ground at 1.
        world.Add(new("Roof", new(0, 10, 0)) { new BoxCollider { Size = new(20, 20, 20) } });
        Assert.Equal(20, Height());
    }
}
