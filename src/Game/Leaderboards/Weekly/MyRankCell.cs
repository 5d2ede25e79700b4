/*
 * Shows the player's own row for the chosen tab and lets him rename himself in it. While the cell
 * is on, ServerManager reports changes of name, score, rank and country, and each of them redraws
 * the whole row through UpdateUI. ShowInput switches between the words of the row and the text
 * field. Build creates the nodes and wires the buttons, whose static handlers find their cell by
 * going up from the button.
 */
namespace Laneway;

/// <summary>The player's own place, always in sight. His name can be changed where it stands.</summary>
public sealed class MyRankCell : Component
{
    RankRow row = null!;
    Sprite coutrySpr = null!;

    /// <summary>A picture of his own covers the drawn face.</summary>
    readonly Picture picture = new() { Size = new(70) };
    Node changeNameBtn = null!;
    Node inputGo = null!;
    Node words = null!;
    TextField inputField = null!;
    /// <summary>
    /// HighScore, the enum's first value, until RankScreen names a tab; the first redraw in
    /// TurnedOn can therefore do without one.
    /// </summary>
    RankScreen.RankPopupType rankType;

    static ServerManager Me => ServerManager.Instance;

    /// <summary>
    /// Submitting from the field itself takes the same path as the tick button.
    /// </summary>
    protected override void Wake() => inputField.Submitted += _ => SubmitNameClick();

    protected override void TurnedOn()
    {
        // Each of the four registrations has its counterpart in TurnedOff; one left behind would
        // go on redrawing a cell that is off.
        Me.RegisterOnPlayerNameChange(UpdateUI);
        Me.RegisterOnScoreChange(UpdateUI);
        Me.RegisterOnRankIDChange(UpdateUI);
        Me.RegisterOnCountryCodeChange(UpdateUI);
        // Comes first because UpdateUI keeps the input open if it finds it so.
        OnChangeNameCloseClick();
        UpdateUI();
    }

    protected override void TurnedOff()
    {
        Me.UnregisterOnPlayerNameChange(UpdateUI);
        Me.UnregisterOnScoreChange(UpdateUI);
        Me.UnregisterOnRankIDChange(UpdateUI);
        Me.UnregisterOnCountryCodeChange(UpdateUI);
    }

    /// <summary>On his first visit a player is asked what he is called.</summary>
    public void Show()
    {
        // While he may not upload a name the flag stays set, so the question waits for a later
        // visit.
        if (!PlayerInfo.Instance.autoShowChangePlayerName || !Me.CanUploadPlayerName())
            return;
        PlayerInfo.Instance.autoShowChangePlayerName = false;
        OnChangeNameClick();
    }

    public void UpdateUI(RankScreen.RankPopupType type)
    {
        rankType = type;
        UpdateUI();
    }

    void UpdateUI()
    {
        var player = PlayerInfo.Instance;
        var head = NameTools.GetHeadSprite(NameTools.GetHeadID());
        // Place and score must belong to the same board. Friends are compared by highestScore, VIP
        // and the global board by their scores of the week.
        var (place, score) = rankType switch
        {
            RankScreen.RankPopupType.Friends => (FriendsScrollView.OwnPlace, player.highestScore),
            RankScreen.RankPopupType.VIP => (player.VipRank, Me.Score_Vip.Value),
            _ => (player.GlobalRank, Me.Score_Week.Value),
        };
        row.Show(place, head, Me.GetPlayerName(), player.amountOfLevel, score, isPlayer: true, isVip: true);
        coutrySpr.Name = Flags.Of(Me.CountryCode?.Value);
        picture.Image = Me.PictureUrl?.Image;
        // Keeps a name half typed when a new score or rank comes in, yet checks again whether the
        // pencil may show.
        ShowInput(inputGo.Active);
    }

    /// <summary>
    /// Either the words or the field show, never both; the pencil needs the words and permission to
    /// upload a name.
    /// </summary>
    void ShowInput(bool isOpen)
    {
        inputGo.Active = isOpen;
        words.Active = !isOpen;
        changeNameBtn.Active = !isOpen && Me.CanUploadPlayerName();
    }

    public void OnChangeNameClick()
    {
        ShowInput(true);
        // Starts from the present name, so submitting it untouched sends nothing.
        inputField.Text = Me.GetPlayerName();
        inputField.Choose();
    }

    public void SubmitNameClick()
    {
        OnChangeNameCloseClick();
        // Closing only hides the field, so its text can still be read here. Blank and unchanged
        // names are dropped. The row is not written here; it is redrawn when ServerManager reports
        // the new name.
        if (inputField.Text.Trim() is not "" and var name && name != Me.GetPlayerName())
            Me.UploadPlayerName(name, UISliderInController.Instance.OnNetErrorPickedUp);
    }

    public void OnChangeNameCloseClick() => ShowInput(false);

    static void OnFaceClick()
    {
        // Without a score there is nothing to show, and the click does nothing.
        if (BragPopup.Score > 0)
            UIScreenController.Instance.PushPopup(UIPreBragPopupHelper.Name);
    }

    public static Node Build(out MyRankCell cell, float width)
    {
        cell = new();
        var node = RankRow.Build(out cell.row, default, width);
        // Places are measured from the middle of the row: with a width of 672 the face is at -202,
        // the pencil at 118, the tick at 212 and the cross at 288.
        var face = 134 - width / 2;
        cell.inputGo = new Node("Rename", active: false)
        {
            Kit.Field(out cell.inputField, "Name", new(13, 3, 0), width - 358, NameTools.LongestName),
            Kit.Square(out var submit, "Submit", "leaf", "tick", new(width / 2 - 124, 3, 0), 58),
            Kit.Square(out var close, "Close", "coral", "cross", new(width / 2 - 48, 3, 0), 58),
        };
        cell.words = node.Find("Words")!;
        cell.changeNameBtn = Kit.Square(out var change, "ChangeName", "sky", "pencil", new(width / 2 - 218, 3, 0), 58).NotForEnter();
        change.Click = static button => Of(button).OnChangeNameClick();
        submit.Click = static button => Of(button).SubmitNameClick();
        close.Click = static button => Of(button).OnChangeNameCloseClick();
        // his face leads to what he can show his friends
        var brag = new Node("Brag", new(face, 0, 0)) { new HitBox { Size = new(96), Click = static _ => OnFaceClick(), Lead = -1 } };
        return node.With([
            new("Picture", new(face, 3, 0)) { cell.picture },
            brag,
            Kit.Box(out cell.coutrySpr, "", new(face - 34, -27, 0), new(39, 26)),
            cell.changeNameBtn,
            cell.inputGo,
        ]).With(cell);

        // The buttons must stay below the node that carries the cell, or this finds none.
        static MyRankCell Of(Node button) => button.GetAbove<MyRankCell>()!;
    }
}
