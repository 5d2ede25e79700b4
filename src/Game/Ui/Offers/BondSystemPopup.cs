/*
 * Pages through the bonds and leads to the first runner that a bond still lacks. The page and the
 * mark for a fresh completion are kept per world, not in the popup, so they can be set before it
 * opens. Show, and Turn after each change of page, call fresh, which fills everything anew from
 * the bond and the player's collection. Go looks up Missing again when the button is pressed.
 */
namespace Laneway;

/// <summary>Shows the bonds between runners, one at a time: who belongs to it, what it brings, and who is still missing.</summary>
public sealed partial class BondSystemPopup : UIBaseScreen
{
    static readonly PerWorld<int> shown = new(static () => 1);
    static readonly PerWorld<bool> isNew = new();
    public required BondSystem stage;
    public required Label EntanglementTitle;
    public required Label AttribuateDescription;
    public required Label countLbl;
    public required Sprite icon;
    public required Sprite[] dots;
    public required Label goLbl;
    public required ButtonFace go;

    /// <summary>Who is missing, on the button that leads to him.</summary>
    public required Sprite goFace;
    public required Particles confetti;

    /// <summary>Over a bond that brings nothing yet.</summary>
    public required Node lockobj;
    public required ClipPlayer unlockAnimatoin;

    /// <summary>Says what bonds are.</summary>
    public required Bubble TipSprTween;

    /// <summary>The bond that it shows, from 1 on.</summary>
    public static int a { get => shown.Value; set => shown.Value = value; }

    /// <summary>The bond that it shows has just been completed.</summary>
    public static bool shoudShowAnimation { get => isNew.Value; set => isNew.Value = value; }

    static IReadOnlyList<CharactersEntanglement> Bonds => CharactersEntanglementController.charactersEntanglements;

    /// <summary>
    /// The page counts from 1 and the list from 0, so a has to stay between 1 and the number of
    /// bonds.
    /// </summary>
    static CharactersEntanglement Bond => Bonds[a - 1];

    /// <summary>
    /// The first in the order of the bond, or null when all are there; FindIndex gives -1 then.
    /// </summary>
    static Characters.CharacterType? Missing =>
        Array.FindIndex(Bond.characterType, static who => !PlayerInfo.Instance.IsCollectionComplete(who)) is >= 0 and var place
            ? Bond.characterType[place]
            : null;

    public override void Show()
    {
        base.Show();
        PlayerInfo.Instance.EntanglementIsAlreadyTeached = true;
        fresh();
    }

    void TipClick() => TipSprTween.Open();

    public void fresh()
    {
        var bond = Bond;
        // his friends may have come together before the player knew of bonds
        if (bond.IsCollected)
            CharactersEntanglementController.SetOneEntanglement(bond.EAbility);
        stage.startEntanglementAnimations(bond);
        EntanglementTitle.Text = Strings.Get(bond.Ename);
        AttribuateDescription.Text = Strings.Fill(bond.EDescription, bond.EAbilityValue);
        countLbl.Text = $"{bond.characterType.Count(PlayerInfo.Instance.IsCollectionComplete)} / {bond.characterType.Length}";
        icon.Name = "icon/" + bond.EAbility switch
        {
            EntanglementAbility.BoardBoost => "hoverboard",
            EntanglementAbility.GemReviveBoost => "key",
            EntanglementAbility.CoinBoost => "coins",
            _ => "burst",
        };
        for (var i = 0; i < dots.Length; i++)
        {
            dots[i].Size = new(i == a - 1 ? 22 : 16);
            dots[i].Color = Tint.Of(i == a - 1 ? 0x2F97F2u : 0x9CC3EC);
        }
        // With nobody missing, the button says OK, hides the face and closes the popup; otherwise
        // it bears the name and face of the one it leads to.
        var friend = Missing is { } who ? Characters.characterData[who] : null;
        goLbl.Text = Strings.Get(friend?.name ?? LanguageKey.UI_POPUP_SETTING_INPUT_REDEEM_OK);
        goFace.Enabled = friend is not null;
        goFace.Name = "face/" + friend?.modelName;
        go.Tone = friend is null ? "sun" : "leaf";
        // The clip is stopped before the scale is set back, for it may still be running from the
        // page before or have left the lock at 0.
        unlockAnimatoin.Stop();
        lockobj.LocalScale = Vector3.One;
        // A bond just completed shows its lock once more, so that the clip has something to open.
        lockobj.Active = shoudShowAnimation || !CharactersEntanglementController.GetEntanglementValue(bond.EAbility);
        if (!shoudShowAnimation)
            return;
        // The mark is used up here, so turning the page or opening the popup again doesn't repeat
        // the celebration.
        shoudShowAnimation = false;
        unlockAnimatoin.Play("bond_unlocked");
        confetti.Play();
        AudioPlayer.Found?.PlaySound("show_reward");
    }

    void OnHandleDir(SwipeDir way)
    {
        // Drags up and down are ignored; one to the right goes to the next bond, as way 1 does.
        if (way is SwipeDir.Left or SwipeDir.Right)
            Turn(way == SwipeDir.Right ? 1 : -1);
    }

    void Turn(int way)
    {
        // Goes round at both ends. With 5 bonds, back from 1 gives (0 - 1 + 5) % 5 + 1 = 5, and on
        // from 5 gives (4 + 1 + 5) % 5 + 1 = 1. Without the added count, the remainder would be
        // negative in the first case.
        a = (a - 1 + way + Bonds.Count) % Bonds.Count + 1;
        fresh();
    }

    void Go()
    {
        if (Missing is { } who)
            BondSystem.OnPointerClick(who);
        else
            UIScreenController.Instance.ClosePopupplus(nameof(BondSystemPopup));
    }
}
