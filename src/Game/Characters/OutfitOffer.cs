/*
 * Offers one outfit of one character on a card whose button buys it or, once it is unlocked, puts
 * it on and off. Build makes the card and ties the clicks to the component. TurnedOn and
 * OnWearClick both end in Show, which reads PlayerInfo afresh, so the component keeps no record of
 * its own of what is bought or worn.
 */
using static Laneway.Characters;

namespace Laneway;

/// <summary>Sells a new player his first outfit; then he puts it on and off here.</summary>
public sealed class OutfitOffer : Component
{
    const CharacterType Hero = CharacterType.slick;
    const int Outfit = 1;
    public required Node buy;
    public required Node wear;
    public required Label wearLabel;
    public required Node finger;

    static PlayerInfo Player => PlayerInfo.Instance;

    static bool IsWorn => Player.currentCharacter == (int)Hero && Player.currentThemeIndex == Outfit;

    protected override void TurnedOn() => Show();

    void Show()
    {
        buy.Active = !Player.IsThemeUnlockedForCharacter(Hero, Outfit);
        wear.Active = !buy.Active;
        finger.Active = buy.Active && Player.tutorialStep == 1;
        wearLabel.Text = Strings.Get(IsWorn ? LanguageKey.UICHARACTER_SELECT_BUTTON_SELECTED : LanguageKey.UICHARACTER_SELECT_BUTTON_SELECT);
    }

    /// <summary>
    /// A purchase that succeeds goes on to OnWearClick, which puts the outfit on as long as it is
    /// not worn yet.
    /// </summary>
    public void OnBuyClick()
    {
        TutorialController.GoToTutorialStep(1, 3, static () => UIScreenController.Instance.HideTutorial());
        if (CharacterScreenManager.Instance.PurchaseCharacter(Hero, Outfit))
            OnWearClick();
    }

    /// <summary>
    /// A worn outfit gives way to look 0; otherwise, even when somebody else is chosen, Hero is
    /// selected in it. Show comes last because the label depends on the selection.
    /// </summary>
    public void OnWearClick()
    {
        UIModelController.Found?.SelectCharacterForPlay(Hero, IsWorn ? 0 : Outfit, isInRunning: false);
        Show();
    }

    public static Node Build()
    {
        var theme = CharacterThemes.GetThemeForCharacter(Hero, Outfit)!;
        // Both buttons share this place, as Show leaves just one of them active.
        var (place, size) = (new Vector3(150, 3, 0), new Vector2(230, 92));
        var buy = Kit.Button(out var pay, out var price, "Buy", "leaf", place, size, 38, "coin");
        var wear = Kit.Button(out var change, out var wearLabel, "Wear", "sun", place, size, 32);
        price.Text = theme.price.Grouped();
        var finger = Kit.Finger(new(230, -50, 0));
        var offer = new OutfitOffer { buy = buy, wear = wear, wearLabel = wearLabel, finger = finger };
        pay.Click = _ => offer.OnBuyClick();
        change.Click = _ => offer.OnWearClick();
        return Kit.Box("cell", Canvas.At(360, 950), new(580, 156))
            .With([
                Kit.Box(theme.buttonBgSpriteName!, new(-210, 3, 0), new(124)),
                Kit.Box(theme.buttonIconSpriteName!, new(-210, 3, 0), new(110)),
                Kit.Text(theme.title, new(-132, 3, 0), 30, TextStyle.Dark, 150, 2, 0),
                buy,
                wear,
                finger,
            ])
            .With(offer);
    }
}
