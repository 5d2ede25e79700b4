using static Laneway.Characters;

namespace Laneway;

/// <summary>The friends of a bond side by side; who is still missing stands in the shade. A tap on one leads to him.</summary>
public sealed class BondSystem : Component
{
    const int Most = 4;
    readonly Onlooker[] friends = new Onlooker[Most];
    readonly Node[] boxes = new Node[Most];

    /// <summary>Somebody was dragged aside.</summary>
    public event Action<SwipeDir>? Swiped;

    public void startEntanglementAnimations(CharactersEntanglement bond)
    {
        var count = bond.characterType.Length;
        for (var i = 0; i < Most; i++)
        {
            friends[i].Node.Active = boxes[i].Active = i < count;
            if (i >= count)
                continue;
            // those in the middle stand a little farther ahead
            var isOutside = i == 0 || i == count - 1;
            var place = new Vector3((i - (count - 1) / 2f) * 142, isOutside ? 14 : 0, 0);
            (friends[i].Node.LocalPosition, boxes[i].LocalPosition) = (place, place + new Vector3(0, 110, 0));
            friends[i].Show(bond.characterType[i]);
        }
    }

    /// <summary>Goes to him on the runners' screen.</summary>
    public static void OnPointerClick(CharacterType who) => CharacterScreen.Open(who);

    /// <param name="at">Where the feet are.</param>
    public static Node Build(out BondSystem stage, Vector3 at)
    {
        var made = stage = new();
        var row = new Node("Friends", at) { stage };
        for (var i = 0; i < Most; i++)
        {
            var place = i;
            var drag = new UIDrag();
            drag.onHandleDir += way => made.Swiped.Raise(way);
            made.boxes[i] = new("Friend" + i) { new HitBox { Size = new(136, 240), Click = _ => OnPointerClick(made.friends[place].Who) }, drag };
            row.Add([Onlooker.Build(out made.friends[i], size: 18), made.boxes[i]]);
        }
        return row;
    }
}
