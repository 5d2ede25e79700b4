/*
 * Makes the gear of a runner once, when his figure is built, and stores it in the fields of
 * CharacterModel. Power-ups then only need to switch nodes on and off, as the visible pieces start
 * inactive. Fit must run once per model: a second call would hang a second set beside the first
 * and overwrite the fields.
 */
using Art;

namespace Laneway;

/// <summary>What power-ups put on a runner and into his hands.</summary>
static class GearNodes
{
    /// <summary>
    /// The empty path means the node that has the player, here the shoe itself. Its light rises
    /// from 1 to 2.2 and back in .3 seconds, and equal ends let it loop smoothly.
    /// </summary>
    static readonly Clip flicker = new(.3f, Wrap.Loop) { Motion.Number("", Shine, (0, 1), (.15f, 2.2f), (.3f, 1)) };

    /// <summary>Hangs it all onto his joints, hidden.</summary>
    public static void Fit(CharacterModel model)
    {
        var figure = model.characterAnimation.Node;
        model.meshSuperShoes = [Shoe(Bone.LeftFoot), Shoe(Bone.RightFoot)];
        model.meshCoinMagnet = Hidden("Magnet", new(0, -2.4f, 0), new Renderer("Models/Magnet"));
        model.meshCoinMagnet.LocalRotation = Angles.ToQuaternion(new(0, 0, 238));
        model.meshCoinMagnet.LocalScale = new(1.35f);
        Joint(Bone.RightHand).Add(model.meshCoinMagnet);
        model.coinMagnetPs = Hidden("MagnetWaves", default, new Renderer("Models/Magnet waves"));
        // A child of the magnet, so the waves show only while both nodes are active.
        model.meshCoinMagnet.Add(model.coinMagnetPs);
        model.mineCar = Hidden("Cart", default, new Renderer("Models/Mine/Cart"));
        model.mineCarLandingParticle = new(CartSparks) { Auto = false };
        model.mineCar.Add(new Node("Landing") { model.mineCarLandingParticle });
        model.meshMineCoinMagnet = Hidden("CartMagnet", new(0, 10.5f, 7.5f), new Renderer("Models/Magnet"));
        model.meshFlypack = Hidden("Flypack", new(0, 1.7f, -2.1f), new Renderer("Models/Worn flypack"));
        model.meshFlypack.LocalScale = new(.9f);
        model.flypackCloudPosition = new("Nozzles", at: new(0, -2.6f, 0));
        model.meshFlypack.Add(model.flypackCloudPosition);
        Joint(Bone.Chest).Add(model.meshFlypack);
        // These two stay empty and active: they mark where a board or a raft is put, and follow
        // the Board bone.
        model.helmetRoot = new("BoardPlace");
        model.raftRoot = new("RaftPlace");
        Joint(Bone.Board).Add([model.helmetRoot, model.raftRoot]);
        // Added to the model's own node and not to a joint, so the cart and its magnet do not sway
        // with the body's clips.
        model.Node.Add([model.mineCar, model.meshMineCoinMagnet]);

        Node Joint(Bone bone) => figure.Find(Skeleton.PathTo(bone))!;

        Node Shoe(Bone foot)
        {
            var shoe = Hidden("SuperShoe", default, new Renderer("Models/Super shoe"));
            shoe.Add(new ClipPlayer { { "flicker", flicker } });
            Joint(foot).Add(shoe);
            return shoe;
        }
    }

    /// <summary>The wheels are back on the rails.</summary>
    static Emitter CartSparks => new()
    {
        Burst = 30,
        Duration = .1f,
        Life = (.2f, .5f),
        Speed = (20, 60),
        Spread = 70,
        Room = new(6, .5f, 8),
        Gravity = new(0, -140, 0),
        Stretch = .05f,
        Size = .35f,
        Colors = [new(1, .9f, .5f, 1), new(1, .45f, .1f, 0)],
    };

    static Node Hidden(string name, Vector3 at, Renderer look) => new(name, at, active: false) { look };

    /// <summary>
    /// Changes the first material only, and needs a Renderer on the very node that the clip
    /// addresses.
    /// </summary>
    static void Shine(Node thing, float light) => thing.Get<Renderer>()!.Materials[0]["_Factor"] = light;
}
