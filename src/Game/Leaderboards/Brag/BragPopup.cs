/*
 * Makes a card of the player's name, place, points and runner, and copies its words as text. Build
 * creates the labels and hands them to the popup, Show fills them afresh each time, and
 * OnCopyClick joins what they show and passes it on for copying. Score is shared with the popup
 * that asks beforehand, so both name the same number.
 */
namespace Laneway;

/// <summary>The player as he shows himself to friends: his runner, his place and his points, ready to be pasted anywhere.</summary>
public sealed class BragPopup : UIBaseScreen
{
    public required Label nameLabel;
    public required Label placeLabel;
    public required Label scoreLabel;
    public required Label copyLabel;
    public required ButtonFace copyFace;

    /// <summary>Where his runner stands.</summary>
    public required Node stand;

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>His best run of this week; before the first one that of all.</summary>
    public static int Score => ServerManager.Instance.Score_Week.Value is > 0 and var score ? score : Player.highestScore;

    public override void Show()
    {
        base.Show();
        nameLabel.Text = ServerManager.Instance.GetPlayerName();
        // A rank is shown only together with a score of this week. With a weekly score of 0 and a
        // rank of 12 the label speaks of the high score instead, which fits Score, as that then
        // falls back to the best run of all.
        var isOnBoard = ServerManager.Instance.Score_Week.Value > 0 && Player.GlobalRank > 0;
        placeLabel.Text =
            isOnBoard ? Strings.Fill(LanguageKey.RANK_REWARD_LAB_01, Player.GlobalRank) : Strings.Get(LanguageKey.USE_INFO_HIGHSCORE);
        scoreLabel.Text = Score.Grouped();
        // Undoes what OnCopyClick left on the button, so each opening offers the copy again.
        copyLabel.Text = Strings.Get(LanguageKey.SET_COPY_LAB);
        copyFace.Off = false;
        stand.Put(Kit.Runner(WinnersStand.OwnFigure, default, 22, "proud"));
    }

    void OnCopyClick()
    {
        // Reads the labels rather than the data, so the copied text is exactly what stands on the
        // card. The button then stays off until the next Show.
        VantuSdk.Instance.copyTxt(Phrases.List(nameLabel.Text, placeLabel.Text, scoreLabel.Text));
        copyLabel.Text = Strings.Get(LanguageKey.SET_COPIED_LAB);
        copyFace.Off = true;
    }

    /// <summary>The template "Prefabs/popups/BragPopup".</summary>
    public static Node Build()
    {
        var ribbon = Kit.Ribbon(out var name, Canvas.At(360, 244), new(470, 90), 46);
        // A name is free text, so signs in it that look like markup are to appear as they are.
        name.Markup = false;
        var rays = Kit.Box(out var light, "rays", Canvas.At(360, 520), new(560));
        light.Color = Tint.Of(0xFFFFFF, .4f);
        var copy = Kit.Button(out var box, out var label, "Copy", "sun", Canvas.At(360, 968), new(400, 108), 46);
        var popup = new BragPopup
        {
            nameLabel = name,
            placeLabel = Text(Canvas.At(360, 792), 44, TextStyle.Loud, out var place),
            scoreLabel = Text(Canvas.At(360, 858), 62, TextStyle.Gold, out var score),
            copyLabel = label,
            copyFace = copy.Get<ButtonFace>()!,
            stand = new("Runner", Canvas.At(360, 676)),
        };
        // Set only now because the lambda needs the finished popup, while the button had to exist
        // earlier to give the popup its label and face.
        box.Click = _ => popup.OnCopyClick();
        return Kit.Popup(
            "BragPopup",
            popup,
            Kit.Panel(Canvas.At(360, 656), new(672, 832), 56),
            ribbon,
            Kit.Box("view/day", Canvas.At(360, 524), new(608, 440)),
            rays,
            Kit.Box("podium/sun", Canvas.At(360, 684), new(330, 92)),
            popup.stand,
            place,
            score,
            copy.Shines(),
            Kit.Close(out _, Canvas.At(676, 256)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup));
    }

    /// <summary>
    /// Gives back both halves of a text: the popup keeps the label to fill it, and the caller puts
    /// the node among the children.
    /// </summary>
    static Label Text(Vector3 at, int size, TextStyle style, out Node node)
    {
        node = Kit.Text(out var label, at, size, style, 560);
        return label;
    }
}
