namespace Laneway;

/// <summary>A bond: characters that give every runner a lasting bonus once the player has them all.</summary>
public sealed record CharactersEntanglement(
    LanguageKey Ename,
    Characters.CharacterType[] characterType,
    LanguageKey EDescription,
    EntanglementAbility EAbility,
    float EAbilityValue
)
{
    public bool IsCollected => Array.TrueForAll(characterType, PlayerInfo.Instance.IsCollectionComplete);
}
