using static Laneway.Characters;

namespace Laneway;

/// <summary>Whom the screen shows when it comes next; others decide that.</summary>
public sealed partial class CharacterScreen
{
    static readonly PerWorld<bool> forceRefresh = new();
    static readonly PerWorld<bool> forceSelected = new(static () => true);
    static readonly PerWorld<bool> forceActivity = new();
    static readonly PerWorld<bool> forceBond = new();
    static readonly PerWorld<CharacterType> _bondtype = new();

    /// <summary>The season has ended: what is for sale has changed.</summary>
    public static bool forceRefreshOnCharacterScreen { get => forceRefresh.Value; set => forceRefresh.Value = value; }

    /// <summary>The one who plays.</summary>
    public static bool forceCenterOnCurrentlySelectedCharacter { get => forceSelected.Value; set => forceSelected.Value = value; }

    /// <summary>The character of the day.</summary>
    public static bool forceCenterOnCurrentlyActivityCharacter { get => forceActivity.Value; set => forceActivity.Value = value; }

    /// <summary><see cref="bondtype"/>.</summary>
    public static bool forceCenterOnCurrentlyBondSystemCharacter { get => forceBond.Value; set => forceBond.Value = value; }
    public static CharacterType bondtype { get => _bondtype.Value; set => _bondtype.Value = value; }

    /// <summary>Leads from a popup to somebody.</summary>
    public static void Open(CharacterType who)
    {
        var screens = UIScreenController.Instance;
        forceCenterOnCurrentlyBondSystemCharacter = true;
        bondtype = who;
        screens.ClosePopup();
        if (screens.GetTopScreenName() != nameof(CharacterScreen))
            screens.PushScreen(nameof(CharacterScreen));
    }
}
