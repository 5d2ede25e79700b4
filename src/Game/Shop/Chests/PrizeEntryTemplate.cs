namespace Laneway;

/// <summary>How a kind of prize looks, and what it is worth.</summary>
public sealed record PrizeEntryTemplate
{
    public LanguageKey description { get; init; }
    public string? bg_small { get; init; }
    public string? bg_large { get; init; }
    public string? icon { get; init; }

    /// <summary>Tokens of <see cref="characterType"/>.</summary>
    public bool isSymbol { get; init; }
    public Characters.CharacterType characterType { get; init; }

    /// <summary>Goes to the stock of <see cref="propType"/>.</summary>
    public bool isProp { get; init; }
    public PropType propType { get; init; }

    /// <summary>Each gives <see cref="ExpPoint"/> points of experience.</summary>
    public bool isExp { get; init; }
    public int ExpPoint { get; init; }

    /// <summary>Tokens that the player has; -1 when there are none of this prize.</summary>
    public int Have => isSymbol ? PlayerInfo.Instance.GetCollectedSymbols(characterType) : -1;

    /// <summary>Tokens for the character, or for his next outfit; -1 when nothing is left.</summary>
    public int Total
    {
        get
        {
            var player = PlayerInfo.Instance;
            if (!isSymbol)
                return -1;
            if (!player.IsUnlockCharacterType(characterType))
                return Characters.characterData[characterType].Price;
            var themes = CharacterThemes.TryGetCustomThemesForChar(characterType) ?? [];
            return themes.Where((_, i) => !player.IsThemeUnlockedForCharacter(characterType, i + 1)).FirstOrDefault()?.price ?? -1;
        }
    }

    public void PayoutReward(int amount)
    {
        var player = PlayerInfo.Instance;
        if (isSymbol)
            player.CollectSymbol(characterType, amount);
        else if (isProp)
            player.IncreaseUpgradeAmount(propType, amount);
        else if (isExp)
        {
            player.amountOfExp += amount * ExpPoint;
            if (player.hadLevelup)
                UIScreenController.Found?.ClosePopupplus("BattlePassPopup");
        }
    }

    public static PrizeEntryTemplate Parse(string text) => RecordText.Read<PrizeEntryTemplate>(text);

    public string ToJson() => RecordText.Write(this);
}
