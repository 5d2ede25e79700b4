namespace Laneway;

/// <summary>Shows the bonds between runners, one at a time: who belongs to it, what it brings, and who is still missing.</summary>
public sealed class BondSystemPopup : UIBaseScreen
{
    static readonly PerWorld<int> shown = new(static () => 1);
    static readonly PerWorld<bool> isNew = new();
    public required BondSystem stage;
    public required Label nameLbl;
    public required Label buffLbl;
    public required Label countLbl;
    public required Sprite icon;
    public required Sprite[] dots;
    public required Label goLbl;
    public required ButtonFace go;
    public required Particles confetti;

    /// <summary>The bond that it shows, from 1 on.</summary>
    public static int a { get => shown.Value; set => shown.Value = value; }

    /// <summary>That one has just been completed.</summary>
    public static bool shoudShowAnimation { get => isNew.Value; set => isNew.Value = value; }

    static IReadOnlyList<CharactersEntanglement> Bonds => CharactersEntanglementController.charactersEntanglements;

    static CharactersEntanglement Bond => Bonds[a - 1];

    static Characters.CharacterType? Missing =>
        Array.FindIndex(Bond.characterType, static who => !PlayerInfo.Instance.IsCollectionComplete(who)) is >= 0 and var place
            ? Bond.characterType[place]
            : null;

    public override void Show()
    {
        base.Show();
        fresh();
    }

    public void fresh()
    {
        var bond = Bond;
        stage.startEntanglementAnimations(bond);
        nameLbl.Text = Strings.Get(bond.Ename);
        buffLbl.Text = Strings.Fill(bond.EDescription, bond.EAbilityValue);
        countLbl.Text = $"{bond.characterType.Count(PlayerInfo.Instance.IsCollectionComplete)} / {bond.characterType.Length}";
        icon.Name = "icon/" + bond.EAbility switch
        {
            EntanglementAbility.BoardBoost => "hoverboard",
            EntanglementAbility.GemReviveBoost => "key",
            EntanglementAbility.CoinBoost => "coins",
            _ => "burst",
        };
        for (var i = 0; i < dots.Length; i++)
            (dots[i].Size, dots[i].Color) = (new(i == a - 1 ? 22 : 16), Tint.Of(i == a - 1 ? 0x2F97F2u : 0x9CC3EC));
        goLbl.Text = Missing is { } who ? Strings.Get(Characters.characterData[who].name) : Strings.Get(LanguageKey.UI_POPUP_SETTING_INPUT_REDEEM_OK);
        go.Tone = Missing is null ? "sun" : "leaf";
        if (!shoudShowAnimation)
            return;
        shoudShowAnimation = false;
        confetti.Play();
        AudioPlayer.Found?.PlaySound("show_reward");
    }

    void Turn(int way)
    {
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

    /// <summary>The template "Prefabs/popups/BondSystemPopup".</summary>
    public static Node Build()
    {
        var dots = new Sprite[Bonds.Count];
        var pages = new Node("Pages", Canvas.At(360, 886));
        for (var i = 0; i < dots.Length; i++)
            pages.Add(Kit.Box(out dots[i], "pill", new((i - (dots.Length - 1) / 2f) * 34, 0, 0), new(16)));
        var button = Kit.Button(out var go, out var goLabel, "Go", "leaf", Canvas.At(360, 976), new(388, 104), 44, "character").ForEnter();
        var friends = BondSystem.Build(out var stage, Canvas.At(360, 694));
        var name = Kit.Text(out var nameLabel, Canvas.At(360, 330), 46, room: 540);
        var buff = Kit.Box("cell", Canvas.At(360, 796), new(608, 116))
            .With([
                Kit.Icon(out var icon, "coins", new(-242, 3, 0), 92),
                Kit.Text(out var buffLabel, new(-182, 3, 0), 30, TextStyle.Dark, 370, 2, 0),
                Kit.Text(out var countLabel, new(280, 3, 0), 36, TextStyle.Dark, 90, align: 1),
            ]);
        var paper = Confetti.Build(out var confetti, Canvas.At(360, 520));
        var popup = new BondSystemPopup
        {
            stage = stage, nameLbl = nameLabel, buffLbl = buffLabel, countLbl = countLabel, icon = icon, dots = dots, goLbl = goLabel,
            go = button.Get<ButtonFace>()!, confetti = confetti,
        };
        go.Click = _ => popup.Go();
        return Kit.Popup(
            "BondSystemPopup", popup,
            [
                Kit.Panel(Kit.In(24, 180, 672, 900), new(672, 900), 56),
                Kit.Ribbon(LanguageKey.BOND_TITLE, Canvas.At(360, 184), new(470, 90), 46),
                Kit.Box("view/dusk", Canvas.At(360, 496), new(608, 442)),
                friends, name, buff, pages, Side("Before", 100, 0, -1), Side("Next", 620, 180, 1), button,
                Kit.Close(out _, Canvas.At(676, 196)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup),
                paper,
            ]).With(CoinBoxSizer.Build());

        Node Side(string side, float x, float turn, int way)
        {
            var arrow = Kit.Icon("back", default, 50);
            arrow.LocalRotation = Angles.ToQuaternion(new(0, 0, turn));
            var face = Kit.Pressable(out var box, side, "square", "sky", Canvas.At(x, 976), new(84), new("Content", new(0, 4, 0)) { arrow });
            box.Click = _ => popup.Turn(way);
            return face;
        }
    }
}
