namespace Laneway;

/// <summary>One of the friends of a bond, as he stands among them.</summary>
/// <param name="animClipKey">The pose that they have together.</param>
/// <param name="animOtherKey">Who comes along with him; empty for nobody.</param>
public sealed record BondAnimation(Characters.CharacterType characterType, string animClipKey, string animOtherKey)
{
    /// <summary>All friends of a bond, from left to right. On the right they stand the other way round.</summary>
    public static BondAnimation[] Of(CharactersEntanglement bond)
    {
        var last = bond.characterType.Length - 1;
        return [.. bond.characterType.Select((who, i) =>
        {
            var place = i == 0 ? "left" : i == last ? "right" : 2 * i > last ? "middle right" : "middle";
            var other = "Prefabs/Others/" + Characters.characterData[who].modelName;
            return new BondAnimation(who, $"bonds/{bond.EAbility}/{place}", World.Current.Catalog.Has(other) ? other : "");
        })];
    }
}
