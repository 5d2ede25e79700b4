using static Laneway.Characters;

namespace Laneway;

/// <summary>
/// The friends of a bond in the pose that is theirs; who is still missing stands in the shade. A tap on one leads to him.
/// </summary>
public sealed class BondSystem : Component
{
    const float Size = 18;
    const int Most = 4;
    readonly Node[] friends = new Node[Most];
    BondAnimation[] BondAnimations = [];

    /// <summary>Somebody was dragged aside.</summary>
    public event Action<SwipeDir>? Swiped;

    public void startEntanglementAnimations(CharactersEntanglement bond)
    {
        BondAnimations = BondAnimation.Of(bond);
        var last = BondAnimations.Length - 1;
        for (var i = 0; i < Most; i++)
        {
            friends[i].Active = i <= last;
            if (i > last)
                continue;
            // those in the middle stand a little farther ahead
            friends[i].LocalPosition = new((i - last / 2f) * 142, i == 0 || i == last ? 14 : 0, 0);
            friends[i].Find("Stand")!.Put(Friend(BondAnimations[i]));
        }
    }

    static Node Friend(BondAnimation friend)
    {
        var figure = Kit.Runner(characterData[friend.characterType].modelName!, default, Size, friend.animClipKey);
        if (friend.animOtherKey != "")
            World.Current.Catalog.Make(friend.animOtherKey, figure);
        if (!PlayerInfo.Instance.IsCollectionComplete(friend.characterType))
            Kit.Shade(figure);
        return figure;
    }

    /// <summary>Goes to him on the runners' screen.</summary>
    public static void OnPointerClick(CharacterType who) => CharacterScreen.Open(who);

    /// <param name="at">Where the feet are.</param>
    public static Node Build(out BondSystem stage, Vector3 at)
    {
        stage = new();
        var made = stage;
        var row = new Node("Friends", at) { stage };
        for (var i = 0; i < Most; i++)
        {
            var place = i;
            var drag = new UIDrag();
            drag.onHandleDir += way => made.Swiped.Raise(way);
            var box = new HitBox
            {
                Size = new(136, 240), Center = new(0, 110), Click = _ => OnPointerClick(made.BondAnimations[place].characterType),
            };
            row.Add(made.friends[i] = new("Friend" + i) { new Node("Stand"), box, drag });
        }
        return row;
    }
}
