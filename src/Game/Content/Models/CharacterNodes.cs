using Art;

namespace Laneway;

/// <summary>The figure that runners and menus share; it is dressed as anybody.</summary>
static class CharacterNodes
{
    public static Node Model()
    {
        var figure = Skeleton.Build(Contents.Catalog.Model("Models/Figures/slick")!);
        var customize = figure.Add(new AssetCustomize());
        // not himself before he is dressed
        figure.Get<Renderer>()!.Enabled = false;
        Bone(Art.Bone.Head).Add(Dizzy(out var dizzy));
        var model = new CharacterModel
        {
            characterAnimation = figure.Get<ClipPlayer>()!,
            customize = customize,
            headJoint = Bone(Art.Bone.Head),
            rightHand = Bone(Art.Bone.RightHand),
            FX_Vertigo = dizzy,
        };
        var node = new Node("CharacterModel") { model, figure };
        GearNodes.Fit(model);
        return node;

        Node Bone(Bone bone) => figure.Find(Skeleton.PathTo(bone))!;
    }

    /// <summary>The same with all clips of a run.</summary>
    public static Node Runner()
    {
        const int UpperBody = 2;
        const int Hand = 3;
        var model = Model();
        var player = model.Get<CharacterModel>()!.characterAnimation;
        // these leave the legs running
        foreach (var name in (string[])["stumble", "stumbleCornerLeft", "stumbleCornerRight"])
            player.Add(name, Clip(name), UpperBody, Skeleton.PathTo(Art.Bone.Chest));
        player.Add("hold_magnet", Clip("hold_magnet"), Hand, Skeleton.PathTo(Art.Bone.RightShoulder));
        foreach (var name in ClipSets.AllClips)
            player.Add(name, Clip(name));
        return model;

        static Clip Clip(string name) => Contents.Catalog.Clip("Clips/" + name) ?? throw new ArgumentException($"No clip '{name}'.");
    }

    static Node Dizzy(out Node stars) => stars = new("Dizzy", at: new(0, 4.4f, 0), active: false);
}
