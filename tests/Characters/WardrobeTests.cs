/*
 * Checks the figures, outfits and boards that a CharacterModel can show: that the tables and the
 * drawn models match, that unused figures are freed, that companions come and go, and that the
 * last of several requests wins. Figures load with a delay, so the tests step the world after a
 * request and then read customize.Shown or what the callback noted.
 */
namespace Tests;

public sealed class WardrobeTests
{
    [Fact]
    public void EverybodyInTheTablesCanBeDressedAndEveryBoardBeRidden()
    {
        using var world = new World(Contents.Catalog);
        Characters.LoadFile();
        CharacterThemes.LoadFile();
        Helmets.Load();
        var model = world.Catalog.Make("Prefabs/CharacterModel", world.Root)!.Get<CharacterModel>()!;
        var worn = new List<string>();
        foreach (var (who, record) in Characters.characterData)
            for (var outfit = 0; outfit <= (CharacterThemes.TryGetCustomThemesForChar(who)?.Count ?? 0); outfit++)
            {
                // Outfit 0 is tried for everybody and each custom theme adds one, so two themes
                // give 0, 1 and 2. The callback notes what is shown when the change is done.
                model.ChangeCharacterModel(record.modelName!, outfit, superShoes: false, _ => worn.Add(model.customize.Shown));
                world.Step();
            }
        // the guard is nobody to choose
        var drawn = world.Catalog.Labelled("figures").Concat(world.Catalog.Labelled("outfits")).Except(["Models/Figures/Guard"]);
        // Both lists are sorted but keep duplicates, so a model that nobody wears fails the test,
        // and so does one worn twice.
        Assert.Equal(drawn.Order(), worn.Order());
        Assert.Equal(
            Enum.GetValues<Characters.CharacterType>().Except([Characters.CharacterType.none]),
            Characters.characterData.Keys.Order());

        // The factory is put on a node in the world and taken back from it as its first component.
        var factory = (HelmetModelPreviewFactory)world.Add(new Node("Boards") { new HelmetModelPreviewFactory() }).Components[0];
        foreach (var board in Helmets.helmData.Keys)
        {
            factory.ChangeHelmet(board, model, updateAnimation: false);
            world.Step();
            Assert.NotNull(model.currentHelmet!.Get<Renderer>()!.Model);
        }
        Assert.Equal(
            Enum.GetValues<Helmets.HelmType>().Except([Helmets.HelmType.notset, Helmets.HelmType.none]),
            Helmets.helmData.Keys.Order());

        // The boards above were changed without touching the animation. Here it is updated, and
        // this board must make its rider sit.
        factory.ChangeHelmet(Helmets.HelmType.magiccarpet, model, updateAnimation: true);
        world.Run(1);
        Assert.True(model.characterAnimation["sit"]!.Enabled);
        Assert.Empty(world.Log.Errors);
    }

    [Fact]
    public void WhoeverIsNoLongerSeenIsLetGo()
    {
        // A catalog of its own, so that figures built by other tests are not counted.
        var catalog = new Catalog();
        Contents.AddTo(catalog);
        using var world = new World(catalog);
        var model = world.Catalog.Make("Prefabs/CharacterModel", world.Root)!.Get<CharacterModel>()!;
        string[] all = [.. catalog.Labelled("figures").Take(24)];
        foreach (var name in all)
        {
            // The skin goes by the last part of the path: "Models/Figures/yutani" becomes
            // "yutani".
            model.customize.ChangeSkin(name.Split('/')[^1], 0);
            world.Run(.1f);
        }
        // The first collection finds what is unreachable, the wait lets finalizers run, and the
        // second collection frees what they had kept alive.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Assert.True(catalog.IsBuilt(all[^1]));
        // Of 24 figures up to 4 may remain. At least one must, because the last is still worn.
        Assert.InRange(all.Count(catalog.IsBuilt), 1, 4);
    }

    /// <summary>A clown has a ball while he juggles; an explorer's dog stays behind when she runs.</summary>
    [Fact]
    public void WhatBelongsToSomebodyIsThereAtItsTime()
    {
        using var run = new TestRun();
        var model = run.Runner.characterModel;
        run.Game.StartTopMenu();
        UIModelController.Instance.SelectCharacterForPlay(Characters.CharacterType.clown, 0, isInRunning: false);
        run.World.Run(1);
        Assert.NotNull(Seen("Ball"));
        // The ball is there after one second and must be gone after four.
        run.World.Run(3);
        Assert.Null(Seen("Ball"));

        UIModelController.Instance.SelectCharacterForPlay(Characters.CharacterType.explorer, 0, isInRunning: false);
        run.World.Run(1);
        Assert.NotNull(Seen("Dog"));
        run.Game.StartGame();
        run.World.Run(1);
        Assert.Null(Seen("Dog"));

        // Looks only at nodes that carry a clip player, and gives null when none of them has the
        // name.
        Node? Seen(string name) =>
            model.Node.AllBelow<ClipPlayer>().Select(static player => player.Node).FirstOrDefault(node => node.Name == name);
    }

    /// <summary>Who taps quickly gets the last one that he wanted.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OnlyTheLastWishCounts(bool queue)
    {
        var catalog = new Catalog();
        Contents.AddTo(catalog);
        using var world = new World(catalog);
        var model = world.Catalog.Make("Prefabs/CharacterModel", world.Root)!.Get<CharacterModel>()!;
        List<string> told = [];
        // The three requests come without a step between them, so the later ones arrive before the
        // world has moved on.
        foreach (var name in (string[])["frank", "lee", "yutani"])
            model.customize.ChangeSkin(name, 0, () => told.Add(name), queue);
        world.Run(.2f);
        // Single fails if a replaced request calls back too, so in both modes only "yutani" may be
        // told.
        Assert.Equal(("Models/Figures/yutani", "yutani"), (model.customize.Shown, told.Single()));
    }
}
