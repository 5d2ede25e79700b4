using static Laneway.Characters;

namespace Laneway;

/// <summary>A letter: who writes, what he says, and what lies in it.</summary>
public sealed partial class EmailLine : UIBaseScreen
{
    public const string Name = "Email_information_Popup";

    /// <summary>Seconds in which gifts fly to their counters.</summary>
    const float Flight = 1;

    public required Label titleLbl;
    public required Label mailLbl;

    /// <summary>Where a long text moves.</summary>
    public required ScrollView page;
    public required Node pageEnd;
    public required ButtonFace claimSpr;
    public required HitBox claimGo;

    /// <summary>Closes a letter without a gift.</summary>
    public required Node done;
    public required Node reward;
    public required RewardTile[] scoringRewards;
    public required CoinBoxSizer purse;

    /// <summary>Who writes stands on it; without a gift there is more room for him.</summary>
    public required Sprite pic;
    public required Node stage;
    Email email = null!;

    static EmailManager Mail => EmailManager.Instance;

    protected override void TurnedOn()
    {
        Mail.hasGottenReward += Celebrate;
        Mail.Changed += Refresh;
    }

    protected override void TurnedOff()
    {
        Mail.hasGottenReward -= Celebrate;
        Mail.Changed -= Refresh;
    }

    public override void Show()
    {
        base.Show();
        purse.Show(0, 0);
        if (Mail.currentEmail is not { } chosen)
            return;
        email = chosen;
        mailLbl.Text = email.content;
        ShowTitle();
        var hasGifts = email.goods.Length > 0;
        reward.Active = hasGifts;
        done.Active = !hasGifts;
        pic.Size = pic.Size with { Y = hasGifts ? 284 : 420 };
        pic.Node.LocalPosition = Canvas.At(360, hasGifts ? 410 : 478);
        Put(Sender(email.from, email.content), hasGifts ? 17 : 25);
        ShowText(hasGifts ? 560 : 698, hasGifts ? 748 : 926);
        var shown = Math.Min(email.goods.Length, scoringRewards.Length);
        reward.LocalScale = new(Math.Min(1, 3.9f / shown));
        for (var i = 0; i < scoringRewards.Length; i++)
        {
            var tile = scoringRewards[i];
            tile.Node.Active = i < shown;
            tile.Node.LocalPosition = new((i - (shown - 1) / 2f) * 156, 0, 0);
        }
        Refresh();
    }

    /// <summary>One that would become too small has two lines.</summary>
    void ShowTitle()
    {
        titleLbl.Text = email.title;
        titleLbl.FontSize = TitleSize;
        titleLbl.Lines = 1;
        if (titleLbl.Layout.FontSize < TitleSize * .6f)
        {
            titleLbl.FontSize = 30;
            titleLbl.Lines = 2;
        }
    }

    /// <summary>A few lines stand in the middle of their room; more begin at its top and move.</summary>
    void ShowText(float top, float end)
    {
        var room = end - top;
        mailLbl.Lines = UsualLines;
        page.CanMoveY = !mailLbl.Layout.Fits;
        if (page.CanMoveY)
            mailLbl.Lines = int.MaxValue;
        mailLbl.Node.LocalPosition = new(0, -Math.Max(room, mailLbl.Size.Y) / 2, 0);
        page.Node.LocalPosition = Canvas.At(360, top);
        pageEnd.LocalPosition = Canvas.At(360, end);
        page.Panel.Clip = new(new(0, -room / 2), new(608, room));
        page.Panel.ClipOffset = default;
        page.ContentChanged();
    }

    /// <summary>Runners sign with the name that the player knows, at the latest at the end of their letter.</summary>
    internal static CharacterType Sender(string from, string content)
    {
        foreach (var (who, model) in characterData)
            if (Strings.Get(model.name) is var name && (from == name || IsSigned(name)))
                return who;
        return CharacterType.slick;

        // Japanese has two letters more: from whom it is.
        bool IsSigned(string name) =>
            content.LastIndexOf(name, StringComparison.Ordinal) is > 0 and var place
            && place + name.Length + 2 >= content.Length
            && !char.IsLetter(content[place - 1]);
    }

    void Refresh()
    {
        foreach (var (tile, (type, amount)) in scoringRewards.Zip(email.goods))
            tile.Show(RewardIcons.GetIconByRewardType(type), amount.Grouped(), email.IsClaimed ? RewardState.Taken : RewardState.Ready);
        var isReady = !email.IsClaimed && !Mail.IsClaiming(email);
        claimGo.Node.Active = !email.IsClaimed && email.goods.Length > 0;
        claimGo.Enabled = isReady;
        claimSpr.Tone = isReady ? "leaf" : "steel";
    }

    public void OnClaimClick() => Mail.Claim(email);

    /// <summary>All of it is the player's already.</summary>
    void Celebrate(Email claimed)
    {
        if (claimed.Mark != email.Mark || claimed.goods.Length == 0)
            return;
        purse.Show(AmountOf(RewardType.coins), AmountOf(RewardType.keys));
        foreach (var (tile, (type, amount)) in scoringRewards.Zip(claimed.goods))
            FlyUIControl.Instance.Fly_Normal(type, tile.Node.Position, purse.PlaceOf(type), amount, Flight, 100);
        StartRoutine(Leave());

        int AmountOf(RewardType type) => claimed.goods.Where(good => good.type == type).Sum(static good => good.amount);
    }

    Steps Leave()
    {
        yield return Wait.RealSeconds(Flight);
        purse.CountTo();
        yield return Wait.RealSeconds(.5f);
        UIScreenController.Instance.ClosePopupplus(Name);
    }

    /// <summary>A letter without a gift has been read now.</summary>
    public void onClickclose()
    {
        if (email.goods.Length == 0)
            Mail.Claim(email);
        UIScreenController.Instance.ClosePopupplus(Name);
    }
}
