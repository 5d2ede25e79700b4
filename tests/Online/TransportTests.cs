/*
 * Checks which server addresses the game consents to use and what it makes of an answer that is
 * far too long. Both tests send a real request through the game, let the world run until the cable
 * has answered, and then look at what was sent and at the state that the rest of the game reads,
 * such as hasInited and internetReachability.
 */
namespace Tests;

/// <summary>The way to the servers.</summary>
public sealed class TransportTests
{
    [Theory]
    [InlineData("https://ranks.example/", true)]
    [InlineData("http://localhost:8080", true)]
    [InlineData("http://127.0.0.1", true)]
    [InlineData("http://ranks.example", false)]
    [InlineData("ftp://localhost", false)]
    [InlineData("ranks.example", false)]
    public void WhoThePlayerIsLeavesTheComputerOnlyUnderASeal(string address, bool goes)
    {
        using var game = new OnlineGame(settings: $$"""{"ranking_server":"{{address}}","token_word":"{{Cable.Word}}"}""");
        game.Cable.Answers["/myid"] = """{"status":1,"data":"me"}""";
        SecondManager.Instance.RequestGuestUserID();
        game.World.Run(.2f);
        // One flag serves for both: at a refused address no form reaches the cable, and so the
        // player gets no number.
        Assert.Equal((goes, goes), (game.Cable.To("/Gameuser/myid").Any(), SecondManager.Instance.hasInited));
        Assert.Equal(!goes, game.Log.Contains("Only https leaves this computer"));
    }

    [Fact]
    public void AnAnswerWithoutEndIsNone()
    {
        using var game = new OnlineGame();
        game.LogIn();
        // Five million characters must count as no answer: the listener gets an empty text and the
        // game takes itself to be offline.
        game.Cable.Answers["/getInfo"] = new('1', 5_000_000);
        // Starts with a word of its own, so that an empty text proves that the listener was
        // called.
        var heard = "nothing";
        ScoreRankRequest.Instance.RequestBattlePassDataAES(text => heard = text);
        game.World.Run(.2f);
        Assert.Equal(("", false), (heard, GlobalInit.Instance.internetReachability));
        // With the usual answers back, one good request is enough to be online again.
        game.Cable.Answers.Clear();
        ScoreRankRequest.Instance.RequestBattlePassDataAES(text => heard = text);
        game.World.Run(.2f);
        Assert.True(heard.Contains("success") && GlobalInit.Instance.internetReachability);
    }
}
