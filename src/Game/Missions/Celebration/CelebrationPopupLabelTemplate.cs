/*
 * Writes the two lines of text below a reward and places them. Each setup method composes its
 * words and passes them to Write, which sets both labels, shows them and stacks the small line
 * under the large one. Setups that pass an alpha of 0 prepare the text unseen, for ShowLabels of
 * the popup to fade in; the others change the words and leave the visibility as it is. Names,
 * prices and tokens already collected come from the character data and PlayerInfo.
 */
using static Laneway.Characters;
using static Laneway.LanguageKey;

namespace Laneway;

/// <summary>Says below a reward what it is, and what it is good for.</summary>
public sealed class CelebrationPopupLabelTemplate : Component
{
    const float Gap = 5;

    public required Label bigLabel;
    public required Label subLabel;
    public required Node normalStateGO;

    /// <summary>How clearly the large line is seen.</summary>
    public float Alpha
    {
        get => bigLabel.Alpha;
        // Leaves the small line alone, so whoever fades both must set subLabel.Alpha as well, as
        // Write and ShowLabels do.
        set => bigLabel.Alpha = Math.Clamp(value, 0, 1);
    }

    protected override void TurnedOn() => normalStateGO.Active = false;

    /// <summary>
    /// Starts empty and unseen; the figure comes through UpdateCoins, which keeps the alpha of that
    /// moment.
    /// </summary>
    public void SetupCoins() => Write("", "", 0);

    public void UpdateCoins(int amount) => Write(Coins(amount));

    public void SetDoubleCions(int amount) => Write(Coins(amount));

    public void SetupKeys(int amount) => Write(Keys(amount), "", 0);

    /// <summary>
    /// Writes the amount as given, so the caller passes the doubled number. SetupDoubleSymbol
    /// differs: it takes the single amount and doubles it itself.
    /// </summary>
    public void SetupDoubleKeys(int amount) => Write(Keys(amount));

    public void SetupPowerup(PropType type, int amount) => Write(Powerup(type, amount), UseOf(type), 0);

    public void SetDoublePowerup(PropType type, int amount) => Write(Powerup(type, amount), UseOf(type));

    /// <summary>Before the tokens are paid.</summary>
    public void SetupSymbol(CharacterType who, int amount) => Write(Tokens(who, amount), Missing(who, amount), 0);

    /// <summary>When the first of them are paid, and the others are not.</summary>
    public void SetupDoubleSymbol(CharacterType who, int amount) => Write(Tokens(who, 2 * amount), Missing(who, amount));

    public void SetupCharacter(string name) => Write(Strings.Fill(CELEBRATION_POPUP_CHARACTER_UNLOCK, name), "", 0);

    public void SetupEventSpecialHelm(string name) => SetupCharacter(name);

    public void SetupCharacterAndHelm(string name, string board) =>
        Write(Strings.Fill(CELEBRATION_POPUP_EVENT_BOARD_TRYOUT, name, board), "", 0);

    /// <summary>
    /// A null alpha keeps both lines as visible as they are, which lets an amount change in full
    /// view.
    /// </summary>
    void Write(string big, string small = "", float? alpha = null)
    {
        normalStateGO.Active = true;
        bigLabel.Text = big;
        subLabel.Text = small;
        if (alpha is { } seen)
        {
            Alpha = seen;
            subLabel.Alpha = seen;
        }
        // a second line makes the first one rise: below it is the button
        bigLabel.Node.LocalPosition = new(0, bigLabel.Layout.Lines.Count > 1 ? bigLabel.Size.Y / 4 : 0, 0);
        subLabel.Node.LocalPosition = bigLabel.Node.LocalPosition - new Vector3(0, (bigLabel.Size.Y + subLabel.Size.Y) / 2 + Gap, 0);
    }

    static string Coins(int amount) => Strings.Fill(CELEBRATION_POPUP_COINS_AMOUNT, amount.Grouped());

    /// <summary>
    /// Zero takes the singular wording too.
    /// </summary>
    static string Keys(int amount) => Strings.Fill(amount < 2 ? CELEBRATION_POPUP_KEY_AMOUNT : CELEBRATION_POPUP_KEYS_AMOUNT, amount);

    static string Powerup(PropType type, int amount)
    {
        // Cut to a whole number and offered to the name of whichever type is asked for, not just
        // the score booster.
        var bonus = (int)PlayerInfo.Instance.GetPowerupDuration(PropType.scorebooster);
        return Phrases.Count(amount, Strings.Fill(Upgrades.upgrades[type].GetName(), bonus));
    }

    static string UseOf(PropType type) => Strings.Get(Upgrades.upgrades[type].mysteryBoxDescription) ?? "";

    static string Tokens(CharacterType who, int amount) => Phrases.Count(amount, Strings.Get(characterData[who].symbolName));

    static string Missing(CharacterType who, int amount)
    {
        var name = Strings.Get(characterData[who].name);
        // The amount counts as not yet collected. At a price of 100 with 40 collected and 10 won,
        // 50 are missing. Once those 10 are paid, the doubled text subtracts only the second 10
        // and says 40.
        var missing = characterData[who].Price - PlayerInfo.Instance.GetCollectedSymbols(who) - amount;
        return missing >= 1
            ? Strings.Fill(CELEBRATION_POPUP_COLLECT_MORE_TOKENS, missing, name)
            : Strings.Fill(CELEBRATION_POPUP_YOU_UNLOCKED_TROPHY, name);
    }

    /// <param name="at">The middle of the large line.</param>
    public static Node Build(out CelebrationPopupLabelTemplate labels, Vector3 at)
    {
        var lines = new Node("Lines")
        {
            Kit.Text(out var big, default, 62, TextStyle.Gold, 660, 2),
            Kit.Text(out var small, default, 32, room: 600, lines: 2),
        };
        labels = new() { bigLabel = big, subLabel = small, normalStateGO = lines };
        // The component sits on the outer node and the lines on a child, so the lines can be
        // hidden while the component stays on.
        return new("Labels", at) { labels, lines };
    }
}
