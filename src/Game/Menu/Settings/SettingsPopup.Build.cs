/*
 * Builds the main page of the settings and three sheets for the name, the gift code and the
 * language. A sheet that is turned on hides the main page and one that is turned off brings it
 * back, so code elsewhere only has to switch the sheet. The nodes come first, then the popup that
 * holds them, and last the language cells and button actions that need the popup.
 */
namespace Laneway;

/// <summary>How the settings look.</summary>
public sealed partial class SettingsPopup
{
    const float RowWidth = 528;
    /// <summary>
    /// The longest gift code that the field takes.
    /// </summary>
    const int CodeLength = 32;

    /// <summary>The template "Prefabs/popups/SettingsPopup".</summary>
    public static Node Build()
    {
        var rename = Kit.Button(out var change, LanguageKey.UI_POPUP_SETTING_NAME, "Name", "sky", new(168, 3, 0), new(164, 72), 28);
        var player = Kit.Box("cell", Canvas.At(360, 424), new(528, 116))
            .With([
                OwnFace.Build(new(-202, 3, 0), 88),
                Kit.Text(out var name, new(-140, 3, 0), 30, TextStyle.Dark, 212, align: 0),
                rename,
            ]);
        // The player chooses this name, so signs in it that look like markup must appear as plain
        // text.
        name.Markup = false;
        var language = Kit.Button(out var choose, out var own, "Language", "sky", new(128, 3, 0), new(244, 72), 28);
        var gift = Kit.Button(
            out var enter, LanguageKey.UI_POPUP_SETTING_REDEEM, "Gift", "grape", Canvas.At(360, 850), new(340, 92), 34, "gift");

        var identity = Identity(out var number, out var copy, out var copied);
        // whoever reports a fault needs it
        var version = StringSelectionLabel.Over(Kit.Text(out var versionLabel, Canvas.At(360, 1016), 22, TextStyle.Soft), new(400, 40));

        // The panel reaches from 674 - 396 = 278 to 674 + 396 = 1070. The ribbon therefore sits on
        // its upper edge, and the version at 1016 is still inside.
        var main = new Node("Main")
        {
            Kit.Panel(Canvas.At(360, 674), new(592, 792)),
            Kit.Ribbon(LanguageKey.UI_POPUP_SETTING_TITLE, Canvas.At(360, 278), new(400, 92), 44),
            Kit.Close(out _, Canvas.At(648, 294)).ForEnter().Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup),
            SoundButton.Build(Canvas.At(72, 294)),
            player,
            SoundSwitches.Build(Canvas.At(360, 540), Canvas.At(360, 638), RowWidth),
            Kit.Option(LanguageKey.SET_LANGUAGE_LAB, Canvas.At(360, 736), RowWidth, language, 244),
            gift,
            identity,
            version,
        };
        var nameSheet = Sheet(
            main,
            LanguageKey.UI_POPUP_SETTING_INPUT_NAME_TITLE,
            Kit.Field(out var nameField, "NameField", new(0, 10, 0), 480, NameTools.LongestName),
            Kit.Button(out var submit, LanguageKey.UI_POPUP_SETTING_INPUT_NAME_SUBMIT, "SubmitName", "sun", new(0, -100, 0), new(260, 92)),
            300
        );
        var codeSheet = Sheet(
            main,
            LanguageKey.UI_POPUP_SETTING_INPUT_REDEEM_TITLE,
            Kit.Field(out var codeField, "CodeField", new(0, 10, 0), 480, CodeLength),
            Kit.Button(out var send, LanguageKey.UI_POPUP_SETTING_INPUT_REDEEM_OK, "SendCode", "sun", new(0, -100, 0), new(260, 92)),
            300
        );
        // Stays empty for now: its cells need the popup, which in turn needs the sheet around this
        // list.
        var list = new Node("Languages");
        var languageSheet = Sheet(
            main,
            LanguageKey.SET_LANGUAGE_LAB,
            list,
            Kit.Button(out var done, LanguageKey.UI_POPUP_SETTING_INPUT_REDEEM_OK, "Done", "sun", new(0, -340, 0), new(260, 92)),
            780
        );

        // The links and the popup need each other. The lambdas below capture the variable and not
        // its present null, and read it only at a tap, when it has long been set.
        SettingsPopup popup = null!;
        // The order counts: the popup takes these by index as privacy, terms and page.
        Node[] links =
        [
            Link(LanguageKey.UI_POPUP_SUBSCRIBE_URL_PRIVACY_POLICY, "Privacy", 150, () => popup.URL_Fb_private()),
            Link(LanguageKey.UI_POPUP_SUBSCRIBE_URL_TERMS_OF_USE, "Terms", 360, static () => Device.OpenLink(PageOf("terms_url"))),
            Link(LanguageKey.UI_POPUP_SETTING_FOLLOW, "Page", 570, () => popup.URL()),
        ];
        main.With(links);
        popup = new()
        {
            uuidShowLab = number,
            identity = identity,
            changeNameCollider = rename,
            copyTipObj = copied,
            privatlab = links[0],
            termlab = links[1],
            pagelab = links[2],
            playerNameLbl = name,
            languagelable = own,
            version = versionLabel,
            inputField = nameField,
            inputRecodeField = codeField,
            changeNamePanel = nameSheet,
            sendRecodePanel = codeSheet,
            changLanguagePanel = languageSheet,
        };
        // The place of a cell comes from the number of its language, not from the order in which
        // it is added.
        foreach (var key in Enum.GetValues<languageInit>())
            list.Add(Language(key, popup));
        copy.Click = _ => popup.OnClickCopyUId();
        change.Click = _ => popup.OnChangeNameClick();
        submit.Click = _ => popup.SubmitNameClick();
        enter.Click = _ => popup.OnSendGiftClick();
        send.Click = _ => popup.SendGiftRecode();
        choose.Click = _ => popup.OnClickChangeLanguage();
        done.Click = _ => popup.OnCloseLanguagePanel();

        return Kit.Popup("SettingsPopup", popup, main, nameSheet, codeSheet, languageSheet);
    }

    /// <summary>Takes the place of the settings until one of its buttons is tapped.</summary>
    static Node Sheet(Node main, LanguageKey title, Node content, Node button, float height)
    {
        // The panel is 80 higher than the given height, so its upper edge lies at height / 2 + 40,
        // where the ribbon is centred. For 300 that is 190, with the cross at 180; for 780 it is
        // 430 and 420.
        var close = Kit.Close(out var cross, new(284, height / 2 + 30, 0));
        // The cross must be a direct child of the sheet, for it turns off its own parent. What was
        // typed is neither read nor sent.
        cross.Click = static button => button.Parent!.Active = false;
        return new("Sheet", active: false)
        {
            new InPlaceOf(main),
            Kit.Panel(default, new(592, height + 80)),
            Kit.Ribbon(title, new(0, height / 2 + 40, 0), new(460, 84), 38),
            close,
            content,
            button,
        };
    }

    /// <summary>
    /// Keeps the other node in the opposite state to its own. The buttons that open the sheets lie
    /// on the main page and vanish with it, so a second sheet cannot be opened from there while one
    /// is up.
    /// </summary>
    sealed class InPlaceOf(Node other) : Component
    {
        protected override void TurnedOn() => other.Active = false;

        protected override void TurnedOff() => other.Active = true;
    }

    /// <summary>A cell of the list, two in a row; a language without texts is pale.</summary>
    static Node Language(languageInit language, SettingsPopup popup)
    {
        // Two cells to a row, by whole division: number 5 gives row 2 and column 1, which is x 132
        // and y 112. The numbers should run from 0 without gaps, or holes appear in the list.
        // Seven rows fit: row 6 lies at -224, but row 7 at -308 would cover the button at -340.
        var row = (int)language / 2;
        var column = (int)language % 2;
        var mark = Kit.Icon(out var tick, "tick", new(102, 3, 0), 44);
        var cell = Kit.Box("cell", new(column * 264 - 132, 280 - row * 84, 0), new(252, 76))
            .With([Kit.Text(out var label, new(-108, 3, 0), 26, TextStyle.Dark, 176, align: 0), mark]);
        label.Text = language.Own;
        label.MayBreak = true;
        cell.Name = language.Name;
        cell.Add(new HitBox());
        // All cells name the same group, and each brings its own tick as the mark.
        cell.Add(new Toggle { Group = "language", Mark = tick });
        cell.Add(new languageToggle { languagekey = language, settingsPopup = popup });
        return cell;
    }
}
