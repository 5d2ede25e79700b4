using static Laneway.Characters;

namespace Laneway;

/// <summary>Somebody who stands still beside others, in the shade while the player does not have him.</summary>
public sealed class Onlooker : Component
{
    static readonly Material light = new("Figure");
    static readonly Material shade = new("Not his yet") { ["_Gray"] = .6f, ["_Factor"] = .62f };
    CharacterModelSample? sample;

    public CharacterType Who { get; private set; } = CharacterType.none;

    public void Show(CharacterType who, int outfit = 0)
    {
        Who = who;
        var factory = CharacterModelSampleFactory.Instance;
        if (sample is null)
        {
            sample = factory.BuildCharacterModelSample(who.ToString(), outfit);
            Node.Add(sample.Node);
            sample.Node.SetLayer(Node.Layer);
        }
        else
            factory.ChangeCharacterModelSkin(sample.Node, who.ToString(), outfit);
        sample.customize.Node.Get<Renderer>()!.Materials = [PlayerInfo.Instance.IsCollectionComplete(who) ? light : shade];
    }

    /// <param name="at">Where he stands.</param>
    /// <param name="size">How many units one of his is large; he is about 13 high.</param>
    public static Node Build(out Onlooker who, Vector3 at = default, float size = 1) =>
        new Node("Onlooker", at) { LocalScale = new(size), LocalRotation = Angles.ToQuaternion(new(-6, 162, 0)) }.With(who = new());
}
