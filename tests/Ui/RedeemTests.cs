/*
 * Feeds server replies to RecodeManager and checks what is paid and what the player is told. The
 * replies go straight to RecodeListener, so no network is needed.
 */
namespace Tests;

public sealed class RedeemTests
{
    /// <summary>With 100 coins and 10 keys.</summary>
    [Theory]
    [InlineData(
        """{"status":200,"data":[{"goods_id":"1","goods_num":"100"},{"goods_id":"1","goods_num":"50"},{"goods_id":"2","goods_num":"3"}]}""",
        250, 13, LanguageKey.UI_TOP_TIP_REDEEM_SUCCESS)]
    [InlineData("""{"status":200,"data":[{"goods_id":"1","goods_num":"many"},{"goods_id":"5","goods_num":"7"}]}""", 100, 10,
        LanguageKey.UI_TOP_TIP_REDEEM_SUCCESS)]
    [InlineData("""{"status":202}""", 100, 10, LanguageKey.UI_TOP_TIP_REDEEM_CODE_ERROR)]
    [InlineData("""{"status":200}""", 100, 10, LanguageKey.UI_TOP_TIP_NET_ERROR)]
    [InlineData("""{"status":500,"data":[]}""", 100, 10, LanguageKey.UI_TOP_TIP_NET_ERROR)]
    [InlineData("no answer", 100, 10, LanguageKey.UI_TOP_TIP_NET_ERROR)]
    public void AGoodCodePaysOnce(string reply, int coins, int keys, LanguageKey news)
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        player.amountOfCoins = 100;
        player.amountOfKeys = 10;
        var asked = new Asked(TaskType.EarnCoin);
        // In the first case 100 coins grow by 100 and 50 to 250, and 10 keys by 3 to 13. An amount
        // that is no number and goods of id 5 add nothing, though the code still counts as good.
        // The sums are compared before Settle, so payment cannot wait for the popup.
        RecodeManager.Instance.RecodeListener(reply);
        // also for who closes the game now
        Assert.Equal((coins, keys, coins - 100), (player.amountOfCoins, player.amountOfKeys, asked.Progress[0]));
        game.Settle();
        Assert.Contains(game.Screens.Node.AllBelow<Label>(), label => label.Text == Strings.Get(news));
        if (game.Shown != "")
            // it never says nothing at all
            Assert.Contains(((RedeemPopup)game.Of("RedeemPopup")).Node.AllBelow<Label>(), static label =>
                label.Node.ActiveInTree && label.Text.StartsWith('×'));
        // Two taps on Get must not pay again, since the reply has already paid.
        if (game.Shown != "")
            for (var tap = 0; tap < 2; tap++)
                game.Tap("RedeemPopup", "Get");
        Assert.Equal((coins, keys), (player.amountOfCoins, player.amountOfKeys));
    }

    [Fact]
    public void WhoTypesASecondCodeTooSoonIsToldSo()
    {
        using var game = new Interface();
        RecodeManager.Instance.SendRecode("first");
        // Sent with no time in between, so the second code meets the wait of the first.
        RecodeManager.Instance.SendRecode("second");
        Assert.Contains(game.Screens.Node.AllBelow<Label>(), static label => label.Text == Strings.Get(LanguageKey.UI_TOP_TIP_REDEEM_WAIT));
    }
}
