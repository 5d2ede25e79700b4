/*
 * Taps through popups in a simulated game and checks what reaches the outside and what stays on
 * the screen. ScriptedPlatform gives fixed answers to the game's questions and counts its calls,
 * and Mailbox stands in for the server that takes letters, refusing them until it is opened. Open
 * puts a popup on the stack and lets it settle before it is tapped.
 */
using System.Net;

namespace Tests;

/// <summary>Popups that ask or tell: what they say has happened.</summary>
public sealed class AskingPopupTests
{
    [Fact]
    public void WhoLikesTheGameIsLedToItsPageAndRemembered()
    {
        var platform = new ScriptedPlatform();
        using var game = new Interface(platform);
        Open(game, "RatingPopup");
        Assert.True(game.Tap("RatingPopup", "Good"));
        Assert.True(game.Tap("RatingPopup", "Close"));
        game.Settle();
        // Saying that the game is good and then closing leads nowhere yet: the page is opened by
        // Rate alone.
        Assert.Equal(0, platform.Count("rate"));

        Open(game, "RatingPopup"); // the question is answered
        Assert.True(game.Tap("RatingPopup", "Rate"));
        // A tap on the popup right after Rate must neither open the page twice nor keep the popup
        // from closing.
        game.World.Pointer.Tap(game.Of("RatingPopup").Node);
        game.Settle();
        Assert.Equal((1, 1, ""), (platform.Count("rate"), Prefs.Get("5stars", 0), game.Screens.GetCurrentPopupName()));
    }

    [Fact]
    public void ALetterStaysUntilItHasArrived()
    {
        using var game = new Interface(new ScriptedPlatform { Answers = { ["api_server"] = "https://makers.example" } });
        var server = new Mailbox();
        // From here on requests end in the mailbox, so it has to be in place before anything is
        // submitted.
        Web.Use(server);
        Open(game, "RatingPopup");
        Assert.True(game.Tap("RatingPopup", "Bad"));
        var popup = (RatingPopup)game.Of("RatingPopup");
        Assert.True(game.Tap("RatingPopup", "Submit"));
        game.Settle();
        Assert.Empty(server.Letters); // nothing is written yet

        popup.Email_Field.Text = "a@b.example";
        popup.Suggestion_Field.Text = "More boards & hats";
        Assert.True(game.Tap("RatingPopup", "Submit"));
        // The closed mailbox answers with an error: a notice appears, and the popup stays with the
        // text still in it, so that he can send it again.
        Assert.True(game.World.RunUntil(() => popup.noticeLbl.Text != ""));
        Assert.Equal(("RatingPopup", "More boards & hats"), (game.Screens.GetCurrentPopupName(), popup.Suggestion_Field.Text));

        server.IsOpen = true;
        Assert.True(game.Tap("RatingPopup", "Submit"));
        // A second tap while the letter is on its way. There must be two letters in all, the
        // refused one and the one that arrived.
        game.Tap("RatingPopup", "Submit");
        Assert.True(game.World.RunUntil(() => game.Screens.GetCurrentPopupName() == ""));
        Assert.Equal(2, server.Letters.Count);
        // The text is encoded as a form: a space becomes + and & becomes %26, or the words after
        // it would be read as another field.
        Assert.EndsWith("email=a%40b.example&response=More+boards+%26+hats", server.Letters[1]);
    }

    [Fact]
    public void WhereNobodyReadsLettersNoneIsAskedFor()
    {
        // The platform names a store page but no server for letters. Rating is possible at first,
        // but after a "Bad" the popup closes without asking for a letter and is not possible
        // again.
        using var game = new Interface(new ScriptedPlatform { Answers = { ["store_page"] = "https://shop.example" } });
        Assert.True(RatingPopup.IsPossible);
        Open(game, "RatingPopup");
        Assert.True(game.Tap("RatingPopup", "Bad"));
        game.Settle();
        Assert.Equal(("", false), (game.Screens.GetCurrentPopupName(), RatingPopup.IsPossible));
    }

    [Fact]
    public void ANoteThatLeavesByItselfTakesNothingElseAlong()
    {
        using var game = new Interface();
        Open(game, "NoNetworkPopup");
        game.Screens.PushPopup("ExitPopup");
        // The note goes by itself within 2.5 s. It lies under the other popup by then, so it must
        // take itself off the stack and not whatever is on top.
        game.World.Run(2.5f);
        Assert.Equal("ExitPopup*", game.Shown);
    }

    static void Open(Interface game, string popup)
    {
        game.Screens.PushPopup(popup);
        game.Settle();
    }

    sealed class Mailbox : HttpMessageHandler
    {
        public bool IsOpen { get; set; }
        /// <summary>
        /// Refused letters are kept too, as they are added before the answer is chosen.
        /// </summary>
        public List<string> Letters { get; } = [];

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
        {
            Assert.Equal("https://makers.example/api/Response/addResponse", request.RequestUri!.ToString());
            Letters.Add(await request.Content!.ReadAsStringAsync(cancel).ConfigureAwait(false));
            return new(IsOpen ? HttpStatusCode.OK : HttpStatusCode.BadGateway) { Content = new StringContent("ok") };
        }
    }
}
