/*
 * Draws one day of the gift calendar. Build makes the nodes and fills the fields, so it must run
 * before Show, which can then be called again whenever the state changes. Show compares its day
 * with today to choose background, tick and texts, and makes a runner still to come clickable,
 * which leads to DailyLandingTipPopup.
 */
using static Laneway.DailyLandingAward;

namespace Laneway;

/// <summary>What a day's visit brings, on the calendar of gifts.</summary>
/// <param name="isGreat">The best gift, for which it is worth coming back.</param>
sealed class DailyLandingHelp(bool isGreat)
{
    Sprite background = null!;
    Sprite icon = null!;
    Sprite checkMskSpr = null!;
    Label dayLbl = null!;
    Label rewardLbl = null!;
    Label scoreLbl = null!;
    HitBox box = null!;

    /// <param name="day">From 1.</param>
    /// <param name="today">The day whose gift waits, or was the last to be taken.</param>
    public void Show(DailyLandingAward? award, int day, int today, bool isTaken)
    {
        // With today at 3 and its gift waiting, days 1 and 2 look taken, 3 is marked and later
        // ones are plain or great. Once taken, day 3 looks like those before it.
        background.Name = day == today && !isTaken ? "day/today" : day <= today ? "day/taken" : isGreat ? "day/great" : "day";
        checkMskSpr.Enabled = day < today || day == today && isTaken;
        dayLbl.Text = day == today
            ? Strings.Get(LanguageKey.DAILY_CHALLENGE_TODAY_2)
            : Strings.Fill(LanguageKey.DAILY_CHALLENGE_DAY, day);
        // Only a runner still ahead can be asked about. A missing award fails the test as well, so
        // its box is off before the early return.
        box.Enabled = award?.type is DailyLandingRewardType.Character && day > today;
        if (award is null)
            return;
        // Counts the gifts before this one. For day 7 with today at 3, that is 4 while today's
        // gift waits (3 to 6) and 3 once it is taken (4 to 6).
        box.Click = _ => DailyLandingTipPopup.Ask(isTaken ? day - today - 1 : day - today, award.characterType, award.characterThemeIndex);
        icon.Name = award.type switch
        {
            DailyLandingRewardType.Keys => "icon/key",
            DailyLandingRewardType.ScoreBooster => "icon/score-booster",
            DailyLandingRewardType.HeadSprint => "icon/head-start",
            DailyLandingRewardType.Helmet => "icon/hoverboard",
            DailyLandingRewardType.Chest => "icon/chest-wood",
            DailyLandingRewardType.Character => "face/" + award.characterType,
            _ => "icon/coin",
        };
        // Reads the icon's name, so it must follow the choice above.
        scoreLbl.Text = RewardIcons.BonusOf(icon.Name);
        rewardLbl.Text = award.type switch
        {
            DailyLandingRewardType.Helmet => Strings.Get(Helmets.helmData[award.helmetType].name),
            DailyLandingRewardType.Character => Strings.Get(
                CharacterThemes.GetThemeForCharacter(award.characterType, award.characterThemeIndex)?.title
                    ?? Characters.characterData[award.characterType].name),
            DailyLandingRewardType.Chest => "",
            _ => award.Amount.Grouped(),
        };
    }

    public Node Build(Vector3 at, Vector2 size)
    {
        var gift = Kit.Icon(out icon, "coin", new(0, 6, 0), 92);
        return Kit.Box(out background, "day", at, size)
            .With(
            [
                Kit.Text(out dayLbl, new(0, 72, 0), 24, TextStyle.Soft, size.X - 30),
                isGreat ? gift.Shines() : gift,
                Kit.Text(out scoreLbl, new(40, -22, 0), 30),
                Kit.Text(out rewardLbl, new(0, -66, 0), 34, room: size.X - 24),
                Kit.Icon(out checkMskSpr, "tick", new(0, 6, 0), 92),
                .. isGreat ? Stars() : [],
            ])
            .With(box = new() { Size = size });
    }

    /// <summary>
    /// Six stars: three on the right, each mirrored on the left. The outermost reach 253 from the
    /// middle, inside the great cell's half width of 272.
    /// </summary>
    static IEnumerable<Node> Stars() =>
        from star in ((float X, float Y, float Size)[])[(122, 22, 62), (186, -14, 46), (236, 34, 34)]
        from side in (int[])[-1, 1]
        select Kit.Icon("star", new(side * star.X, star.Y, 0), star.Size);
}
