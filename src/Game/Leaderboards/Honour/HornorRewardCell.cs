using System.Globalization;

namespace Laneway;

/// <summary>A line of an honour table: the title of a level, or a runner.</summary>
public sealed partial class HornorRewardCell : Component
{
    Sprite headbg = null!;
    Sprite HornorSpr = null!;
    Sprite RewardSpr = null!;
    Sprite CountrySpr = null!;
    Sprite Line = null!;

    /// <summary>The prize of a place in the scoring challenge; nothing else has one.</summary>
    Sprite? BoxSpr;
    Label name = null!;
    Label score = null!;
    Label RewardNum = null!;
    RankRow row = null!;

    /// <summary>A picture of his own covers the drawn face.</summary>
    Picture headtopTex = null!;

    /// <summary>Who it shows; none for a title.</summary>
    public HornorRankInfo? Runner { get; private set; }

    /// <summary>Explains the cell when its icon is tapped.</summary>
    InfoBubble? bubble;

    /// <summary>Of a title: the place among the levels, from 0 on.</summary>
    int levelint;

    /// <summary>Of a runner: what the last season has made of him, -1 for nothing.</summary>
    int LastSeasonHornor = -1;
    bool IsMe;
    int rankindex;

    static HornorScore Honour => HornorScore.Instance;

    /// <summary>The title of a level.</summary>
    public void Refresh(RankReward band, int index)
    {
        levelint = index;
        var level = index + 1;
        var (type, amount) = band.Gain;
        Line.Name = Honours.DiscOf(level);
        headbg.Name = Honours.IconOf(level);
        name.Text = Honours.NameOf(level);
        score.Text = level < Honours.Levels ? Terms(index) : Strings.Get(LanguageKey.RANK_NO_RANK_LAB);
        RewardSpr.Enabled = amount > 0;
        RewardNum.Enabled = amount > 0;
        RewardSpr.Name = RewardIcons.GetIconByRewardType(type);
        RewardNum.Text = amount.Grouped();
    }

    /// <summary>What a level takes.</summary>
    static string Terms(int band) =>
        band == 0
            ? Strings.Get(LanguageKey.HONOR_NO1_REWARD)
            : Strings.Fill(LanguageKey.RANK_HORNOR_SCORE, Honour.topreward[band].min.Grouped());

    /// <summary>A runner.</summary>
    /// <param name="place">From 1 for the best.</param>
    public void Refresh(HornorRankInfo runner, int place)
    {
        Runner = runner;
        IsMe = runner.IsME;
        var head = IsMe ? NameTools.GetHeadSprite(NameTools.GetHeadID()) : NameTools.GetHeadSprite(runner.headiconID);
        var level = IsMe ? PlayerInfo.Instance.amountOfLevel
            : int.TryParse(runner.playerLvl, CultureInfo.InvariantCulture, out var known) ? known
            : 1;
        row.Show(
            place, head, IsMe ? ServerManager.Instance.GetPlayerName() : runner.playerName, level, runner.score, IsMe,
            IsMe || runner.subscription != "no");
        CountrySpr.Name = IsMe ? Flags.OfPlayer(ServerManager.Instance.CountryCode?.Value) : Flags.OfRival(runner.country);
        headtopTex.Image = ImageManager.Instance.GetTexture(IsMe ? ServerManager.Instance.PictureUrl?.Value ?? "" : runner.pictureUrl);
        rankindex = place;
        if (BoxSpr is not null)
        {
            BoxSpr.Node.Active = Prizes.Length > 0;
            BoxSpr.Name =
                place switch { 1 => "icon/chest-gold", 2 or 3 => "icon/chest-silver", <= 10 => "icon/chest-wood", _ => "icon/gift" };
            return;
        }
        LastSeasonHornor = Honour.GetLastSeasonHornor(runner);
        HornorSpr.Node.Active = LastSeasonHornor != -1;
        HornorSpr.Name = Honours.DiscOf(LastSeasonHornor);
        headbg.Name = Honours.IconOf(LastSeasonHornor);
    }

    (RewardType Type, int Amount)[] Prizes => ScoringChallengeData.Instance.PrizeOf(rankindex);

    void onClickBox() =>
        bubble?.Show(BoxSpr!.Node, Strings.Fill(LanguageKey.RANK_REWARD_LAB_01, rankindex), "", Prizes);

    void onClickHornorIcon() =>
        bubble?.Show(
            HornorSpr.Node,
            Strings.Get(LanguageKey.RANK_LAST_WEEK),
            Strings.Fill(IsMe ? LanguageKey.RANK_HORNOR_TIP_MY : LanguageKey.RANK_HORNOR_TIP_OTHER, Honours.NameOf(LastSeasonHornor)));

    void onClickTitleIcon()
    {
        if (Honour.topreward[levelint].Gain is { Amount: > 0 } gain)
            bubble?.Show(
                headbg.Node, Strings.Fill(LanguageKey.RANK_HONOR_REWARD, Honours.NameOf(levelint + 1)), Terms(levelint), gain);
    }
}
