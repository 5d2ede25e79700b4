/*
 * Fills the card at the top of the offers page, which cycles through runners and boards of the
 * season and shows the player's event coins. fresh rebuilds the list of offers; Step moves on by
 * itself and two buttons by hand, both through Turn, which calls Show and so Stand for the model.
 * OnClickGoToPop leaves the offer on show in OffersDatas and opens its popup. After the season the
 * list is empty and a text takes its place. Turn and OnClickGoToPop take a remainder by the length
 * of the list, so fresh must have filled it first.
 */
using static Laneway.Characters;

namespace Laneway;

/// <summary>Turns through the next runner for event coins and what the season lets players win, and leads to each.</summary>
public sealed class RoleOfferCells : Component
{
    /// <summary>Seconds for which one shows, unless somebody is about to press something here.</summary>
    const float Interval = 5;
    const float Size = 17.5f;
    const float Room = 228;
    static readonly Vector3 place = new(-196, -92, 0);

    public required Label nameLabel;
    public required Label words;
    public required Label daibiNum;
    public required Label seasonname;
    public required Bar progress;
    public required UnlockButton View;
    public required Countdown seasonTime;

    /// <summary>Event coins are worth something.</summary>
    public required Node hasSeason;

    /// <summary>What he adds to the score.</summary>
    public required Node scoreSkillGo;
    public required Label skill2ContentLbl;

    Node? figure;
    Offer? shown;
    Offer[] offers = [];
    int turn;
    float time;

    static PlayerInfo Player => PlayerInfo.Instance;

    public void fresh()
    {
        var season = BattlePassManager.Instance;
        // In season the four prizes are there in any case, so the remainder below has a divisor.
        // After it the list is empty; hasSeason then hides the buttons that need one, and Step
        // returns early.
        offers = season.isOver ? [] : [.. Offers()];
        hasSeason.Active = !season.isOver;
        words.Enabled = season.isOver;
        // Off to begin with; Show turns it on for a runner with a bonus, and the branch for a
        // finished season leaves it off.
        scoreSkillGo.Active = false;
        seasonTime.Node.Active = season.IsInBattlePass();
        seasonTime.End = BattlePassManager.ToUtc(season.endPackTime);
        seasonname.Text = Strings.Fill(LanguageKey.BP_SEASON, Season.Current.Number);
        // turn survives a refresh, though the list may have shrunk. If the last runner for sale
        // was bought and five offers became four, turn 4 shows offer 0.
        if (season.isOver)
        {
            Stand(new(RewardType.bp_role, Game.Own));
            nameLabel.Text = Strings.Get(LanguageKey.SEASON_OVER_TITLE);
            words.Text = Strings.Get(LanguageKey.SEASON_OVER_DES);
        }
        else
            Show(offers[turn % offers.Length]);
    }

    /// <summary>The one for event coins is gone when the player has them all.</summary>
    static IEnumerable<Offer> Offers()
    {
        var forSale = characterData.Where(
            static one => one.Value.unlockType == UnlockType.charge && !Player.IsUnlockCharacterType(one.Key));
        // The cheapest runner not yet owned; of equal prices the first in characterData wins, as
        // OrderBy is stable.
        foreach (var (who, _) in forSale.OrderBy(static one => one.Value.Price).Take(1))
            yield return new(RewardType.bp_role, who);
        var prizes = Season.Current.Prizes;
        yield return new(RewardType.bp_role, prizes.passRunner);
        yield return new(RewardType.bp_helmet, helmType: prizes.passBoard);
        yield return new(RewardType.bp_role, prizes.ladderRunner);
        yield return new(RewardType.bp_helmet, helmType: prizes.ladderBoard);
    }

    void Show(Offer offer)
    {
        // A board carries the character type none. The code counts on characterData having no such
        // entry: runner is then null, and the name comes from Helmets.
        var runner = characterData.GetValueOrDefault(offer.characterType);
        var coins = Player.amountOfDaibi;
        Stand(offer);
        nameLabel.Text = Strings.Get(runner?.name ?? Helmets.helmData[offer.helmType].name);
        var isForCoins = runner is { unlockType: UnlockType.charge };
        // Only a runner sold for event coins has a goal: 300 coins towards a price of 600 fill
        // half the bar and read "300 / 600". For other offers the bar is empty and the coins stand
        // alone.
        progress.Value = isForCoins ? (float)coins / runner!.Price : 0;
        daibiNum.Text = isForCoins ? $"{coins.Grouped()} / {runner!.Price.Grouped()}" : coins.Grouped();
        var bonus = runner?.ScoreMultiple(offer.characterType) ?? 0;
        scoreSkillGo.Active = bonus > 0;
        skill2ContentLbl.Text = $"+{bonus}";
        SeasoRoleOrBoardPopup.Face(View, offer.RewardType, offer.characterType, offer.helmType);
    }

    protected override void TurnedOn()
    {
        time = 0;
        turn = 0;
    }

    protected override void Step()
    {
        if (offers.Length < 2)
            return;
        time += Clock.RealDelta;
        // time runs on while the player is busy here, so an overdue turn comes in the first free
        // frame.
        if (time > Interval && !IsBusy)
            Turn(1);
    }

    bool IsBusy => UIScreenController.Instance.isShowingPopup || IsAimedAt(World.Pointer.Over) || IsAimedAt(World.Choice.Marked);

    /// <summary>
    /// True if the box lies somewhere below this card in the tree. With no box the left side is
    /// null, which gives false.
    /// </summary>
    bool IsAimedAt(HitBox? box) => box?.Node.GetAbove<RoleOfferCells>() == this;

    public void Turn(int way)
    {
        // Starting over gives an offer chosen by hand its full five seconds too.
        time = 0;
        // Adding the length keeps the remainder from going negative: from turn 0 one step back
        // among five offers is (0 - 1 + 5) % 5 = 4.
        turn = (turn + way + offers.Length) % offers.Length;
        Show(offers[turn]);
    }

    public void OnClickGoToPop()
    {
        var datas = OffersDatas.Instance;
        var offer = offers[turn % offers.Length];
        datas.A_prop = offer.RewardType;
        datas.A_characterType = offer.characterType;
        datas.A_helmType = offer.helmType;
        UIScreenController.Instance.PushPopup("SeasoRoleOrBoardPopup");
    }

    void Stand(Offer offer)
    {
        // Offer is a record and compares by value. fresh makes new offers each time, yet an equal
        // one keeps its model standing instead of building it again.
        if (shown == offer)
            return;
        shown = offer;
        figure?.Destroy();
        Node.Add(figure = offer.RewardType == RewardType.bp_role
            ? Kit.Runner(characterData[offer.characterType].modelName!, place, Size, "proud", room: Room)
            : Kit.Board(Helmets.helmData[offer.helmType].helmModelName!, place with { Y = 18 }, 15));
    }

    public static Node Build(out RoleOfferCells cell)
    {
        // Declared ahead of the buttons because their handlers capture the variable; it is filled
        // below, before anybody can press them.
        RoleOfferCells? self = null;
        var thin = TextStyle.Loud with { Outline = .26f, Drop = 0 };
        var bar = Kit.Bar(out var progress, "grape", new(130, 8, 0), new(360, 36))
            .With([Kit.Text(out var reached, new(16, 0, 0), 26, thin, 290), Kit.Icon("event-coin", new(-166, 0, 0), 48)]);
        var view = UnlockButton.Build(out var button, new(138, -74, 0), new(344, 96), () => self!.OnClickGoToPop(), fontSize: 38);
        button.press.NotForEnter();
        button.text.MayBreak = true;
        var before = Kit.Turn(-1, new(-298, -100, 0), 54, way => self!.Turn(way)).NotForEnter();
        var next = Kit.Turn(1, new(-94, -100, 0), 54, way => self!.Turn(way)).NotForEnter();
        var score =
            new Node("ScoreSkill", new(-296, 92, 0)) { Kit.Icon("burst", default, 72), Kit.Text(out var bonus, default, 28, thin, 60) };
        var hasSeason = new Node("HasSeason")
        {
            bar, view, before, next, score, Kit.Text(out var season, new(-46, 112, 0), 27, room: 170, align: 0),
        };
        var time = Countdown.Build(out var seasonTime, new(224, 112, 0), 180);
        var star = new Node("Star")
        {
            Kit.Box("view/candy", default, new(672, 280)),
            Kit.Box("podium/grape", new(-196, -98, 0), new(150, 56)),
            Kit.Text(out var name, new(130, 63, 0), 42, room: 360),
            Kit.Text(out var words, new(130, -30, 0), 28, room: 360, lines: 3),
            hasSeason,
            time,
        };
        self = new()
        {
            nameLabel = name, words = words, daibiNum = reached, seasonname = season,
            progress = progress, View = button, seasonTime = seasonTime,
            hasSeason = hasSeason, scoreSkillGo = score, skill2ContentLbl = bonus,
        };
        cell = self;
        return star.With(cell);
    }

    /// <summary>A runner or a board.</summary>
    sealed record Offer(
        RewardType RewardType, CharacterType characterType = CharacterType.none, Helmets.HelmType helmType = Helmets.HelmType.notset);
}
