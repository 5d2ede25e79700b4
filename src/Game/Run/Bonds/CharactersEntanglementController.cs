using static Laneway.Characters;

namespace Laneway;

/// <summary>Knows the bonds between characters, and which of them the player has completed.</summary>
public static class CharactersEntanglementController
{
    const string Key = "characterEntanglementValue";

    /// <summary>From this level on a new character may complete a bond.</summary>
    public const int unlocklevel = 8;

    /// <summary>In the order in which they are completed; a bond's place is its bit in the preferences.</summary>
    public static readonly IReadOnlyList<CharactersEntanglement> charactersEntanglements =
    [
        new(
            LanguageKey.BOND_NAME01, [CharacterType.venice, CharacterType.explorer, CharacterType.princess], LanguageKey.BOND_BUFF01,
            EntanglementAbility.BoardBoost, 20
        ),
        new(
            LanguageKey.BOND_NAME02, [CharacterType.turtlefok, CharacterType.lee, CharacterType.nijia, CharacterType.strong],
            LanguageKey.BOND_BUFF02, EntanglementAbility.GemReviveBoost, 1
        ),
        new(
            LanguageKey.BOND_NAME03, [CharacterType.spike, CharacterType.cricket, CharacterType.rugby, CharacterType.jordan],
            LanguageKey.BOND_BUFF03, EntanglementAbility.CoinBoost, 20
        ),
        new(
            LanguageKey.BOND_NAME04, [CharacterType.frank, CharacterType.mexico, CharacterType.vampire], LanguageKey.BOND_BUFF04,
            EntanglementAbility.ScoreBoost, 10
        ),
    ];

    public static CharactersEntanglement GetEntanglement(EntanglementAbility ability) => charactersEntanglements[Place(ability)];

    /// <summary>How strong the ability is, whether the player has it or not.</summary>
    public static float GetAbilityValue(EntanglementAbility ability) => GetEntanglement(ability).EAbilityValue;

    /// <summary>Whether the bond with this ability is completed: its bonus counts.</summary>
    public static bool GetEntanglementValue(EntanglementAbility ability) => (Prefs.Get(Key, 0) & 1 << Place(ability)) != 0;

    /// <summary>What the ability gives the player: nothing before its bond is completed.</summary>
    public static float BonusOf(EntanglementAbility ability) => GetEntanglementValue(ability) ? GetAbilityValue(ability) : 0;

    /// <summary>Whether the player has all its characters.</summary>
    public static bool GetCharacterUnlock(EntanglementAbility ability) => GetEntanglement(ability).IsCollected;

    /// <summary>Completes the first bond for which a new character was the last one that lacked.</summary>
    public static bool SetEntanglement()
    {
        foreach (var bond in charactersEntanglements)
            if (bond.IsCollected && SetOneEntanglement(bond.EAbility))
            {
                var screens = UIScreenController.Instance;
                if (screens.GetCurrentPopupName() == nameof(BondSystemPopup))
                    BondSystemPopup.Found?.fresh();
                else
                    screens.QueuePopup(nameof(BondSystemPopup));
                return true;
            }
        return false;
    }

    /// <summary>False when the bond was completed before.</summary>
    public static bool SetOneEntanglement(EntanglementAbility ability)
    {
        if (GetEntanglementValue(ability))
            return false;
        Prefs.Set(Key, Prefs.Get(Key, 0) | 1 << Place(ability));
        VantuApp.Instance.Statistics3("charactersEntanglements_" + Strings.Get(GetEntanglement(ability).EDescription));
        BondSystemPopup.a = (int)ability;
        BondSystemPopup.shoudShowAnimation = true;
        return true;
    }

    static int Place(EntanglementAbility ability) => (int)ability - 1;
}
