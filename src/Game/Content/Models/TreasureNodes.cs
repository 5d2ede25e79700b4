/*
 * Registers chest models and prefabs for each chest type and builds the chest that stands in the
 * menu. Build is shared by all of them: it hangs a lid at the hinge of a box, puts the clip player
 * above both, and adds a moving shine if asked. Renderers name their models by key, so AddTo must
 * have filled the catalog before such a node is drawn.
 */
using Art;

namespace Laneway;

/// <summary>Chests that drop in and open before the player's eyes.</summary>
static class TreasureNodes
{
    /// <summary>
    /// Types may share a look, but each still gets keys of its own, made from the name of the enum
    /// member.
    /// </summary>
    static readonly (ChestType Type, ChestLook Look)[] looks =
    [
        (ChestType.Normal, Art.Chest.Wood), (ChestType.Game, Art.Chest.Wood), (ChestType.Sliver, Art.Chest.Silver),
        (ChestType.Gold, Art.Chest.Gold), (ChestType.View, Art.Chest.Leaf), (ChestType.Free, Art.Chest.Leaf),
    ];

    public static void AddTo(Catalog catalog)
    {
        foreach (var (type, look) in looks)
        {
            var model = $"Models/Chests/{type}";
            // "/Bare" is made out of this entry when it is first wanted, so the box must stay
            // registered under this key.
            catalog.Add(model + "/Box", () => Sketch.Model(sketch => Art.Chest.Open(sketch, look)));
            // in a popup there is no ground for its shadow
            catalog.Add(model + "/Bare", () =>
                new([.. catalog.Model(model + "/Box")!.Parts.Where(static part => part.Pass != Pass.Shadow)]));
            catalog.Add(model + "/Lid", () => Sketch.Model(sketch => Art.Chest.Cover(sketch, look)));
            var shines = type is ChestType.Sliver or ChestType.Gold;
            catalog.Add($"Prefabs/chests/{type}", () => Build(model, "/Bare", ChestClips.Large(), shines));
            catalog.Add($"Prefabs/chests/in cells/{type}", () => Build(model, "/Bare", ChestClips.Small(), shines));
        }
    }

    /// <summary>Beside the runner who waits on the platform.</summary>
    public static Node InMenu()
    {
        // This chest stands on a platform, so it takes the box that still has its shadow.
        var box = Build($"Models/Chests/{ChestType.View}", "/Box", ChestClips.Large());
        // The collider belongs to the outer node, not to the box, so the box's scale of .3 does
        // not shrink it. Its centre at half its height puts its lower edge at 0.
        var touch = new BoxCollider { Size = new(4, 4, 3), Center = new(0, 2, 0) };
        box.LocalScale = new(.3f);
        var place = new Node("FreeViewBox", at: new(-5.6f, Station.Height + .3f, -122))
        {
            touch, new FreeViewBox { box = box, touch = touch }, box,
        };
        place.LocalRotation = Angles.ToQuaternion(new(0, -14, 0));
        return place;
    }

    /// <param name="shines">It is of a precious metal.</param>
    static Node Build(string model, string box, ClipPlayer player, bool shines = false)
    {
        const float Reach = 12;
        const float Slant = .45f;
        var below = new Renderer(model + box);
        var above = new Renderer(model + "/Lid");
        var chest = new Node("Chest") { below };
        var lid = new Node("Lid", at: Art.Chest.Hinge) { above };
        if (shines)
        {
            chest.Add(new EffectFlowLoightForMesh(below, Reach));
            // The lid's own coordinates begin at the hinge, so the shine is shifted by the slant
            // times the hinge's height to match the box below. A hinge 2 high would give .9.
            lid.Add(new EffectFlowLoightForMesh(above, Reach, Slant * Art.Chest.Hinge.Y));
        }
        return new("ChestModel") { player, chest.With(lid) };
    }
}
