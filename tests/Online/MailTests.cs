/*
 * Sends letters from a PostOffice through the real popups and checks that a gift is paid once,
 * within its limits, and that the list follows the server. A claim takes two taps: the one in
 * EmailPopup opens the letter, and the one in Email_information_Popup sends the request. Trouble
 * disturbs only that request, while login and the list of letters go on working; this is how the
 * tests make server and game disagree. EmailManager.Request then fetches the list again, from
 * which the game can tell what became of a claim.
 */
using Gallery;
using static Tests.PostOffice;

namespace Tests;

public sealed class MailTests
{
    /// <summary>500 coins, and of every other kind as many as its number says.</summary>
    static readonly string Gift =
        """{"goods_type":"1","goods_id":"1","goods_num":"500"},"""
        + string.Concat(Enumerable.Range(2, 10).Select(static kind => $$"""{"goods_id":"{{kind}}","goods_num":"{{kind}}"},"""))
        + """{"goods_id":"1","goods_num":"many"}""";

    /// <param name="kill">The game is killed right after the claim has failed.</param>
    [Theory]
    [InlineData((int)Fault.Refused, false)]
    [InlineData((int)Fault.Refused, true)]
    [InlineData((int)Fault.Dropped, false)]
    [InlineData((int)Fault.Dropped, true)]
    [InlineData((int)Fault.AnswerLost, false)]
    [InlineData((int)Fault.AnswerLost, true)]
    public void AGiftArrivesOnceWhateverBecomesOfItsClaim(int fault, bool kill)
    {
        var office = new PostOffice { Letters = { ["7"] = Letter(Gift) }, Trouble = (Fault)fault };
        var folder = new MemoryFolder();
        var game = Open(folder, office);
        // Made before the first claim and kept over the restart, so that it measures everything
        // gained by both games together.
        var purse = new Purse();
        Assert.True(game.Tap("EmailPopup", "Claim"));
        game.Settle();
        Assert.True(game.Tap("Email_information_Popup", "Claim"));
        game.Settle();
        // After a failed claim nothing is paid, the letter is still counted and it stays open for
        // another try.
        Assert.Equal(
            ("", 1, "Email_information_Popup"),
            (purse.Gained, EmailManager.Instance.Count, game.Screens.GetCurrentPopupName()));

        office.Trouble = Fault.None;
        if (kill)
        {
            var saved = folder.Copy();
            game.Dispose();
            game = Open(saved, office);
            // After AnswerLost the office no longer has the letter, so the new game may have
            // nothing left to claim. The button is tapped only where there is one.
            if (game.Of("EmailPopup").Node.AllBelow<HitBox>().Any(static box => box.Node is { Name: "Claim", ActiveInTree: true }))
            {
                Assert.True(game.Tap("EmailPopup", "Claim"));
                game.Settle();
                game.Tap("Email_information_Popup", "Claim");
            }
        }
        else
            Assert.True(game.Tap("Email_information_Popup", "Claim"));
        game.Settle();
        EmailManager.Instance.Request();
        game.World.Run(3);
        // Kinds 2 to 11 each bring as many as their number, such as 6 daibi for kind 6. The last
        // entry, whose amount is "many", adds nothing and does not spoil the others.
        Assert.Equal(
            "coins 500, keys 2, daibi 6, helmet 3, headstart2000 5, scorebooster 4, leeSymbol 9, turtlefokSymbol 8, vampireSymbol 11, "
                + "workerSymbol 10, experience 7",
            purse.Gained);
        Assert.Equal((0, false, "EmailPopup"), (office.Letters.Count, EmailManager.Instance.Check(), game.Screens.GetCurrentPopupName()));
        game.Dispose();
    }

    /// <summary>Who asked before may be refused because the letter is gone: then it was taken for him.</summary>
    [Theory]
    [InlineData((int)Fault.AnswerLost, 500)]
    [InlineData((int)Fault.Dropped, 0)]
    public void ARefusalAfterALostAnswerIsLookedInto(int fault, int paid)
    {
        // AnswerLost removes the letter and then answers with an error; Dropped fails before
        // anything is removed. To the game both are a claim without a good answer.
        var office = new PostOffice { Letters = { ["7"] = Letter(Gift) }, Trouble = (Fault)fault };
        using var game = Open(new(), office);
        var coins = PlayerInfo.Instance.amountOfCoins;
        Assert.True(game.Tap("EmailPopup", "Claim"));
        game.Settle();
        Assert.True(game.Tap("Email_information_Popup", "Claim"));
        game.Settle();
        office.Trouble = Fault.Refused;
        // The fresh list makes the difference: after AnswerLost the letter is missing from it and
        // the 500 coins are paid, after Dropped it is still there and nothing is paid yet.
        EmailManager.Instance.Request();
        game.World.Run(3);
        Assert.Equal(coins + paid, PlayerInfo.Instance.amountOfCoins);
        office.Trouble = Fault.None;
        // The letter that was never taken can still be claimed from the popup left open, so both
        // cases end with 500 coins.
        if (paid == 0)
            Assert.True(game.Tap("Email_information_Popup", "Claim"));
        game.World.Run(3);
        Assert.Equal((coins + 500, false), (PlayerInfo.Instance.amountOfCoins, EmailManager.Instance.Check()));
    }

    /// <summary>However much a server gives, and until whenever: nothing overflows and the mail opens.</summary>
    [Theory]
    [InlineData("1000000", 3000, 1_000_000)]
    [InlineData("2147483647", 1, 0)]
    [InlineData("-2000", 1, 0)]
    public void AGiftHasLimits(string amount, int times, int paid)
    {
        // 3000 times a million is more than an int holds, and a million is what may be paid of it.
        // A single amount of 2147483647 or -2000 pays no coins at all. The three keys at the end
        // keep the gift from being empty in those cases.
        var goods = string.Join(',',
            Enumerable.Repeat($$"""{"goods_id":"1","goods_num":"{{amount}}"}""", times).Append("""{"goods_id":"2","goods_num":"3"}"""));
        // The end of the letter's time becomes the largest long, which must not keep the mail from
        // opening.
        var office = new PostOffice { Letters = { ["7"] = Letter(goods).Replace("4000000000", "9223372036854775807") } };
        using var game = Open(new(), office);
        var player = PlayerInfo.Instance;
        // Coins before and after. With 2,000,000,000 the purse is full: another million would
        // still fit an int, but must not be added.
        foreach (var (coins, after) in ((int, int)[])[(600, 600 + paid), (2_000_000_000, 2_000_000_000)])
        {
            player.amountOfCoins = coins;
            // The same goods come first as the answer to a typed code and further down as a
            // letter, and both ways must keep the same limits.
            RecodeManager.Instance.RecodeListener($$"""{"status":200,"data":[{{goods}}]}""");
            game.Settle();
            Assert.Equal(after, player.amountOfCoins);
            game.Screens.ClosePopup();
            game.Settle();
        }
        player.amountOfCoins = 600;
        Assert.True(game.Tap("EmailPopup", "Claim"));
        game.Settle();
        Assert.True(game.Tap("Email_information_Popup", "Claim"));
        game.World.Run(3);
        Assert.Equal(600 + paid, player.amountOfCoins);
    }

    /// <summary>A letter without a gift is read when it is closed; until the next start it can be read again.</summary>
    [Fact]
    public void LettersThatComeWhileTheListIsOpenFillIt()
    {
        // Holds back the list but not the login, so the popup can be seen while it is still
        // loading.
        var opening = new TaskCompletionSource();
        var office = new PostOffice { Letters = { ["7"] = Letter("", "Place {rank}, week {week}: type LANEWAY") }, Opening = opening.Task };
        using var game = Open(new(), office);
        var popup = (EmailPopup)game.Of("EmailPopup");
        Assert.Equal((true, false), (popup.loading.Active, popup.noEmailObj.Active));
        opening.SetResult();
        // the answer takes its way through another thread
        Assert.True(SpinWait.SpinUntil(() => game.World.RunUntil(() => !popup.loading.Active, .1f), TimeSpan.FromMinutes(2)));
        game.Settle();
        Assert.True(game.Tap("EmailPopup", "View"));
        game.Settle();
        // Placeholders without a value vanish, braces and all, and the text around them stays.
        Assert.Equal("Place , week : type LANEWAY", ((EmailLine)game.Of("Email_information_Popup")).mailLbl.Text);
        Assert.True(EmailManager.Instance.Check());
        Assert.True(game.Tap("Email_information_Popup", "Close"));
        game.Settle();
        // Closing has removed the letter from the server and nothing is waiting any more, yet the
        // list still counts it.
        Assert.Equal((false, 0, 1), (EmailManager.Instance.Check(), office.Letters.Count, EmailManager.Instance.Count));
        Assert.Equal("EmailPopup", game.Screens.GetCurrentPopupName());

        // he has chosen another language
        Strings.Language = languageInit.Chinese.Name;
        EmailManager.Instance.Request();
        game.Settle();
        // Takes the one character after "lid=" from each request for the list: 4 before the change
        // of language, 1 after it.
        Assert.Equal(
            ["4", "1"],
            office.Requests.Where(static one => one.Path == "/api/Email/getEmailInfo")
                .Select(static one => one.Form.Split("lid=")[1][..1]));
        // The uid is the "abc" that the office gave out at the login. Fetching and deleting must
        // both end in a stamp and a token of 32 hex digits.
        Assert.All(office.Requests.Where(static one => one.Path.StartsWith("/api/Email/", StringComparison.Ordinal)), static one =>
            Assert.Matches("^appid=laneway&uid=abc&.*&stamp=-1&token=[0-9a-f]{32}$", one.Form));
    }

    /// <summary>
    /// The office must be in place before the user id is requested, as the login has to be answered
    /// by it too. The popup is opened last and asks for the letters; the caller disposes the game.
    /// </summary>
    static Interface Open(MemoryFolder folder, PostOffice office)
    {
        var game = new Interface(folder: folder);
        Web.Use(office);
        SecondManager.Instance.RequestGuestUserID();
        game.Screens.SwitchScreen("OffersUI_shop");
        game.Settle();
        game.Screens.PushPopup("EmailPopup");
        game.Settle();
        return game;
    }
}
