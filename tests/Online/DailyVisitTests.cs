/*
 * Plays one player's evenings in a row by opening a new game on the same MemoryFolder with the
 * clock set to each day, so what one evening saves is what the next one finds. The first test taps
 * the pack buttons and compares their popups and the letters' titles with the table of news, then
 * claims and buys, on which the following days depend. The second types gift codes into the
 * settings on chosen days and measures what they pay. Both start through Open, which leaves a
 * taught player on the front screen.
 */
namespace Tests;

/// <summary>Somebody opens the game every evening, and nobody but the game itself answers it.</summary>
public sealed class DailyVisitTests
{
    /// <summary>
    /// Day 1 is this evening and day n lies n - 1 days later, so day 40 is 13 February at the same
    /// hour.
    /// </summary>
    static readonly DateTime firstDay = new(2026, 1, 5, 18, 0, 0, DateTimeKind.Utc);

    /// <summary>By the day on which something new comes: packs in the menu, then letters.</summary>
    static readonly Dictionary<int, string> news = new()
    {
        [1] = " | Hello, runner!",
        [2] = " | You came back!",
        [3] = "NoviePackPopup | ",
        [4] = "NoviePackPopup | Lost and found",
        [6] = "NoviePackPopup | A word for you",
        [8] = "NoviePackPopup SuperComboPopup | One whole week",
        [9] = "NoviePackPopup SuperDiamondPopup | ",
        [10] = "SuperDiamondPopup LimitGlobeGiftPopup | ",
        [12] = "PackPopup LimitGlobeGiftPopup | ",
        [14] = "SuperGisellePeacockPopup | For my fastest friend",
        [15] = "SuperGisellePeacockPopup | Halfway there",
        [18] = "ValueRolePopup | ",
        [19] = "ValueRolePopup HallpweentPackPopup | ",
        [22] = "LimitArabianPrinceGiftPopup | The last week",
        [29] = " | Season 52 is here",
        // what was bought does not come back, except for what is sold in every season
        [34] = " | ",
        [40] = "PackPopup LimitGlobeGiftPopup | ",
    };

    [Fact]
    public void ThereIsSomethingNewAllMonth()
    {
        var folder = new MemoryFolder();
        for (var day = 1; day <= 40; day++)
        {
            using var game = Open(folder, firstDay.AddDays(day - 1));
            var mail = EmailManager.Instance;
            // ToArray fixes the list before the first tap; left lazy, the query would walk the
            // tree while popups open and close.
            var buttons = game.Of("FrontUI").Node.AllBelow<PackHelper>(hidden: true).Where(static button => button.InShow).ToArray();
            List<string> packs = [];
            foreach (var button in buttons)
            {
                Assert.True(game.World.Pointer.Tap(button.Node));
                game.Settle();
                packs.Add(game.Screens.GetCurrentPopupName());
                game.Screens.CloseAllPopups();
                game.Settle();
            }
            // something lies on the track from the second day on
            Assert.Equal(day > 1, game.Of("FrontUI").Node.AllBelow<CollectRoleHelper>(hidden: true).Single().InShow);
            // Days missing from the table are played but not compared. The day stands in both
            // strings so that a failure names it: day 4 must read "4: NoviePackPopup | Lost and
            // found".
            if (news.TryGetValue(day, out var expected))
                Assert.Equal(
                    $"{day}: {expected}",
                    $"{day}: {string.Join(' ', packs)} | {string.Join(", ", mail.All.Select(static email => email.title))}");
            // Day 2 expects a single title, so the letter of day 1 has to be gone by then.
            foreach (var email in mail.All)
                mail.Claim(email);
            PlayerInfo.Instance.amountOfCoins = 5000;
            PlayerInfo.Instance.amountOfKeys = 5000;
            foreach (var title in (string[])["001", "003"])
                if (Pack.Of(title) is { IsInCampaign: true } pack)
                    Assert.True(pack.Buy());
            game.World.Run(1);
            Assert.False(mail.Check() || game.Of("FrontUI").Node.GetBelow<EmailButton>(hidden: true)!.tip.ActiveInTree);
        }
    }

    /// <summary>The codes of the letters, in the settings.</summary>
    [Fact]
    public void EachCodeIsGoodOnceInItsTime()
    {
        // The five visits share this folder: a code used up on day 6 must still count as used on
        // day 7, and one tried too early on day 8 must still pay on day 16.
        var folder = new MemoryFolder();
        Assert.Equal((500, 2), Enter("laneway", 6));
        Assert.Equal((0, 0), Enter("LANEWAY", 7));
        Assert.Equal((0, 0), Enter("HALFWAY", 8));
        Assert.Equal((300, 1), Enter("HALFWAY", 16));
        Assert.Equal((0, 0), Enter("SIDEWAYS", 17));

        (int Coins, int Keys) Enter(string code, int day)
        {
            using var game = Open(folder, firstDay.AddDays(day - 1));
            var coins = PlayerInfo.Instance.amountOfCoins;
            var keys = PlayerInfo.Instance.amountOfKeys;
            game.Screens.PushPopup("SettingsPopup");
            game.Settle();
            var settings = (SettingsPopup)game.Of("SettingsPopup");
            // The result spans both tries, so a code paid twice would show 1000 coins where 500
            // are expected.
            for (var tries = 0; tries < 2; tries++)
            {
                settings.OnSendGiftClick();
                settings.inputRecodeField.Text = code;
                settings.SendGiftRecode();
            }
            game.World.Run(1);
            return (PlayerInfo.Instance.amountOfCoins - coins, PlayerInfo.Instance.amountOfKeys - keys);
        }
    }

    /// <summary>
    /// The clock is given to the game at its start. The three seconds let the login and what
    /// follows it come through before the news is closed, because the callers read the name of the
    /// current popup and need a front screen with nothing over it.
    /// </summary>
    static Interface Open(MemoryFolder folder, DateTime now)
    {
        var game = new Interface(folder: folder, now: now);
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        PlayerInfo.Instance.menuSliderShow = true;
        game.Screens.PushScreen("FrontUI");
        SecondManager.Instance.RequestGuestUserID();
        game.World.Run(3);
        // a new collection greets him by itself
        game.CloseNews();
        return game;
    }
}
