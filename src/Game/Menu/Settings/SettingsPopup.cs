/*
 * Fills the settings window and runs its sheets for name, gift code and language. Show writes all
 * labels afresh, and between TurnedOn and TurnedOff a changed name refreshes them through
 * RefreshPlayerNameUI. The name and code sheets open with their field chosen; submitting closes
 * the sheet and sends the trimmed text on.
 */
namespace Laneway;

/// <summary>Name, sound, language and gift codes.</summary>
public sealed partial class SettingsPopup : UIBaseScreen
{
    public required Label playerNameLbl;

    /// <summary>Works while the server can hear of a new name.</summary>
    public required Node changeNameCollider;
    public required Label languagelable;
    public required Label version;
    public required TextField inputField;
    public required TextField inputRecodeField;

    // Sheets that lie over the settings while they are in use.
    public required Node changeNamePanel;
    public required Node sendRecodePanel;
    public required Node changLanguagePanel;

    public override void Init()
    {
        // Submitting from the field takes the same path as the public submit methods.
        base.Init();
        inputField.Submitted += _ => SubmitNameClick();
        inputRecodeField.Submitted += _ => SendGiftRecode();
    }

    protected override void TurnedOn() => ServerManager.Instance.RegisterOnPlayerNameChange(RefreshPlayerNameUI);

    /// <summary>
    /// Must name the same method as TurnedOn, or the registration would stay behind.
    /// </summary>
    protected override void TurnedOff() => ServerManager.Instance.UnregisterOnPlayerNameChange(RefreshPlayerNameUI);

    public override void Show()
    {
        base.Show();
        RefreshPlayerNameUI();
        ShowLinks();
        languagelable.Text = Languages.OwnOf(Strings.Language);
        version.Text = Strings.Fill(LanguageKey.SET_VERSION_LAB, typeof(SettingsPopup).Assembly.GetName().Version?.ToString(3));
    }

    void RefreshPlayerNameUI()
    {
        playerNameLbl.Text = ServerManager.Instance.GetPlayerName();
        changeNameCollider.Get<HitBox>()!.Enabled = ServerManager.Instance.CanUploadPlayerName();
        // The face follows the hit box, so a button that looks off takes no clicks.
        var can = changeNameCollider.Get<HitBox>()!.Enabled;
        changeNameCollider.Get<ButtonFace>()!.Off = !can;
        ShowNumber();
    }

    public void OnChangeNameClick()
    {
        changeNamePanel.Active = true;
        inputField.Text = ServerManager.Instance.GetPlayerName();
        inputField.Choose();
    }

    public void SubmitNameClick()
    {
        changeNamePanel.Active = false;
        // Spaces alone send nothing and leave the old name; " Ann " goes out as "Ann".
        if (inputField.Text.Trim() is not "" and var name)
            ServerManager.Instance.UploadPlayerName(name, UISliderInController.Instance.OnNetErrorPickedUp);
    }

    public void OnSendGiftClick()
    {
        sendRecodePanel.Active = true;
        // Starts empty, unlike the name field, which offers the present name for editing.
        inputRecodeField.Text = "";
        inputRecodeField.Choose();
    }

    public void SendGiftRecode()
    {
        sendRecodePanel.Active = false;
        if (inputRecodeField.Text.Trim() is not "" and var code)
            RecodeManager.Instance.SendRecode(code);
    }

    public void OnClickChangeLanguage() => changLanguagePanel.Active = true;

    public void OnCloseLanguagePanel() => changLanguagePanel.Active = false;
}
