using static Laneway.Characters;

namespace Laneway;

/// <summary>The next runner for event coins, and how far the player's have come.</summary>
public sealed class RoleOfferCells : Component
{
    const float Size = 17.5f;
    static readonly Vector3 place = new(-196, -92, 0);

    public required Label nameLabel;
    public required Label words;
    public required Label price;
    public required Label daibiNum;
    public required Bar progress;
    public required Node View;
    public required Countdown seasonTime;

    /// <summary>Event coins are worth something.</summary>
    public required Node hasSeason;

    Node? figure;
    CharacterType shown = CharacterType.none;
    CharacterType characterType;

    public void fresh()
    {
        var (season, player) = (BattlePassManager.Instance, PlayerInfo.Instance);
        var forSale = characterData.Where(static one => one.Value.unlockType == UnlockType.charge).OrderBy(static one => one.Value.Price);
        characterType = forSale.Select(static one => one.Key).FirstOrDefault(one => !player.IsUnlockCharacterType(one), CharacterType.none);
        var isOver = season.isOver || characterType == CharacterType.none;
        hasSeason.Active = !isOver;
        words.Enabled = isOver;
        seasonTime.Node.Active = season.IsInBattlePass();
        seasonTime.End = BattlePassManager.ToUtc(season.endPackTime);
        if (isOver)
        {
            Stand(Game.Own);
            nameLabel.Text = Strings.Get(season.isOver ? LanguageKey.SEASON_OVER_TITLE : LanguageKey.OFFERS_TITLE01);
            words.Text = Strings.Get(season.isOver ? LanguageKey.SEASON_OVER_DES : LanguageKey.COIN_TASK_GET);
            return;
        }
        var model = characterData[characterType];
        Stand(characterType);
        (nameLabel.Text, price.Text) = (Strings.Get(model.name), model.Price.Grouped());
        progress.Value = (float)player.amountOfDaibi / model.Price;
        daibiNum.Text = $"{player.amountOfDaibi.Grouped()} / {model.Price.Grouped()}";
    }

    public void OnClickGoToPop(Node tapped)
    {
        var offers = OffersDatas.Instance;
        (offers.A_prop, offers.A_characterType, offers.A_helmType) = (RewardType.bp_role, characterType, Helmets.HelmType.notset);
        UIScreenController.Instance.PushPopup("SeasoRoleOrBoardPopup");
    }

    void Stand(CharacterType who)
    {
        if (shown == who)
            return;
        shown = who;
        figure?.Destroy();
        Node.Add(figure = Kit.Runner(characterData[who].modelName!, place, Size, "proud"));
    }

    public static Node Build(out RoleOfferCells cell)
    {
        var thin = TextStyle.Loud with { Outline = .26f, Drop = 0 };
        var bar = Kit.Bar(out var progress, "grape", new(130, 22, 0), new(360, 36)).With(Kit.Text(out var reached, default, 26, thin, 340));
        var view = Kit.Button(out var look, out var price, "View", "leaf", new(130, -64, 0), new(360, 96), 42, "event-coin");
        var hasSeason = new Node("HasSeason") { bar, view };
        var time = Countdown.Build(out var seasonTime, new(228, 104, 0), 180);
        var star = new Node("Star")
        {
            Kit.Box("view/candy", default, new(672, 290)),
            Kit.Box("podium/grape", new(-196, -98, 0), new(226, 68)),
            Kit.Text(out var name, new(130, 76, 0), 46, room: 360),
            Kit.Text(out var words, new(130, -30, 0), 28, room: 360, lines: 3),
            hasSeason,
            time,
        };
        cell = new()
        {
            nameLabel = name, words = words, price = price, daibiNum = reached, progress = progress, View = view, seasonTime = seasonTime,
            hasSeason = hasSeason,
        };
        look.Click = cell.OnClickGoToPop;
        return star.With(cell);
    }
}
