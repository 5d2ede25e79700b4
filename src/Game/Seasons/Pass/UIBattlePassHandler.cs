namespace Laneway;

/// <summary>The tabs of the season and of the weekly challenge, which lie side by side.</summary>
public sealed class UIBattlePassHandler : Component
{
    static readonly FooterTab[] tabs =
    [
        new(BattlePassPopup.Name, "crown", LanguageKey.BP_NAME, UIButtonChangeScreen.ScreenChangeType.ChangePopup),
        new("ScoringChallengeScreen", "trophy", LanguageKey.CHALLENGE_TITLE, UIButtonChangeScreen.ScreenChangeType.ChangePopup),
    ];

    /// <summary>The challenge is worth a look.</summary>
    public required Node tipgo;

    protected override void TurnedOn() => tipgo.Active = ScoringChallengeData.Instance.IsWorthALook;

    /// <param name="selected">1 the season, 2 the challenge.</param>
    public static Node Build(int selected)
    {
        var row = FooterTab.Row(selected, out var dots, tabs);
        return Kit.Foot(row).With(new UIBattlePassHandler { tipgo = dots[1] });
    }
}
