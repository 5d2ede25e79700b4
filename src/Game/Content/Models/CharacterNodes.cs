/*
 * Builds the node tree of a person, either for a run or for showing a look. Model and Sample both
 * start from Figure, which loads the skeleton and hands back its AssetCustomize; the catalog gets
 * these two as builders to call later. Runner is called directly: it takes a Model, turns its
 * shadow on, fills its ClipPlayer and adds the palm for high fives. GearNodes.Fit runs at the end
 * of Model, so runners and menus carry the same hidden gear.
 */
using Art;

namespace Laneway;

/// <summary>The figure that runners and menus share; it is dressed as anybody.</summary>
static class CharacterNodes
{
    public static void AddTo(Catalog catalog)
    {
        catalog.Add("Prefabs/CharacterModel", Model);
        catalog.Add("Prefabs/CharacterModelSample", Sample);
    }

    /// <summary>The model with all clips of a run.</summary>
    public static Node Runner()
    {
        const int UpperBody = 2;
        const int Hand = 3;
        var model = Model();
        var player = model.Get<CharacterModel>()!.characterAnimation;
        model.Get<CharacterModel>()!.meshBlobShadow.Active = true;
        // these leave the legs running
        foreach (var name in (string[])["stumble", "stumbleCornerLeft", "stumbleCornerRight"])
            player.Add(name, Clip(name), UpperBody, Skeleton.PathTo(Bone.Chest));
        // A layer of its own above UpperBody, limited to what hangs from the right shoulder, so
        // the arm can hold the magnet while the other clips move the rest.
        player.Add("hold_magnet", Clip("hold_magnet"), Hand, Skeleton.PathTo(Bone.RightShoulder));
        foreach (var name in ClipSets.AllClips)
            player.Add(name, Clip(name));
        AddPalm(model.Get<CharacterModel>()!);
        return model;

        // A missing clip throws here, with its name, while the runner is built and not when the
        // clip is first played.
        static Clip Clip(string name) => Contents.Catalog.Clip("Clips/" + name) ?? throw new ArgumentException($"No clip '{name}'.");
    }

    static void AddPalm(CharacterModel model)
    {
        // The same Particles object goes to the collider, which holds it as its clap, and into the
        // Palm node, which gives it its place at the right hand.
        var clap = new Particles(EffectNodes.Clap) { Auto = false };
        var palm = new RightHandCollider { _characterModel = model, clap = clap };
        palm.OnHi5Pressed += model.avatar.GiveFive;
        model.rightHand.Add(new Node("Palm") { palm, clap });
    }

    static Node Model()
    {
        var figure = Figure(out var customize);
        var levelUp = EffectNodes.LevelUp();
        var shadow = GroundShadow.Build();
        var dizzy = EffectNodes.Dizzy();
        var dust = EffectNodes.Landing();
        figure.Add(new AnimationEventDriver { ps = dust });
        shadow.Active = false;
        Joint(Bone.Head).Add(dizzy);
        // Effects are made once and used twice: a field here lets the model reach them, a node
        // below gives them a place. CompanyNodes.Ball does more than return a pair, as it also
        // hangs a hidden ball on the figure.
        var model = new CharacterModel
        {
            characterAnimation = figure.Get<ClipPlayer>()!,
            customize = customize,
            avatar = figure.Add(new AvatarAnimations { animationPair = [CompanyNodes.Ball(figure)] }),
            headJoint = Joint(Bone.Head),
            rightHand = Joint(Bone.RightHand),
            FX_Vertigo = dizzy,
            levelup = levelUp,
            meshBlobShadow = shadow,
            crazyPs = EffectNodes.Racers(),
            companions = EffectNodes.Companions(),
            FX_Prop_Feixie_Trail = [Trail(Bone.LeftFoot), Trail(Bone.RightFoot)],
        };
        var node = new Node("CharacterModel")
        {
            model,
            figure,
            shadow,
            new Node("LevelUp", at: new(0, 5, 0)) { levelUp },
            new Node("Landing", at: new(0, .4f, 0)) { dust },
            model.crazyPs,
            model.companions.Values,
        };
        // Has to come last: Fit looks up joints through characterAnimation and adds the cart to
        // model.Node, so the model must already sit in a node.
        GearNodes.Fit(model);
        return node;

        Node Joint(Bone bone) => figure.Find(Skeleton.PathTo(bone))!;

        Node Trail(Bone foot)
        {
            var trail = new Node("Trail", active: false)
            {
                new Trail
                {
                    Width = 1.4f, Seconds = .35f, Color = Tint.Of(0xC8FF7A), EndColor = Tint.Of(0xFFE27A, 0),
                },
            };
            Joint(foot).Add(trail);
            return trail;
        }
    }

    static Node Sample()
    {
        var figure = Figure(out var customize);
        return new("Sample")
        {
            new CharacterModelSample
            {
                customize = customize,
                _boneHead = Joint(Bone.Head),
                _boneHelmet = Joint(Bone.Board),
                _boneRightHand = Joint(Bone.RightHand),
            },
            figure,
        };

        Node Joint(Bone bone) => figure.Find(Skeleton.PathTo(bone))!;
    }

    /// <summary>
    /// Model reads a ClipPlayer and a Renderer from the result, and neither is added here, so they
    /// have to come with the skeleton.
    /// </summary>
    static Node Figure(out AssetCustomize customize)
    {
        var figure = Skeleton.Build(Contents.Catalog.Model("Models/Figures/slick")!);
        customize = figure.Add(new AssetCustomize());
        figure.Add(new AvatarEyeAnimation());
        var look = figure.Get<Renderer>()!;
        // not himself before he is dressed, and never shares his light
        look.Enabled = false;
        look.Materials = [new("Figure")];
        return figure;
    }
}
