/*
 * Checks that letters with gifts arrive in measure, that each gift is given once, and that codes
 * can be redeemed only in their time. A letter counts as taken when the service has agreed to
 * delete it, so most tests delete one, disturb the clock, the line or the disk, and look again. A
 * new ServiceClient for the same device starts a new service, which shows what was really
 * remembered. Deleting or redeeming twice must be harmless, since the game repeats a request whose
 * reply it lost.
 */
using System.Text.Json.Nodes;
using Service;

namespace Tests;

public sealed class LetterTests
{
    [Fact]
    public void GiftsComeOneADayAndEachOnce()
    {
        using var world = new World(Contents.Catalog);
        var born = SeasonDates.Start(60).AddDays(3).AddHours(20);
        world.Clock.UtcNow = born;
        var player = new ServiceClient(born: born);
        Assert.Equal(["HELLO"], Gifts());
        Assert.Equal(1, (int)player.Delete("HELLO")["status"]!);
        Assert.Equal(1, (int)player.Delete("HELLO")["status"]!); // the first reply may have been lost
        Assert.Empty(Gifts());

        // a holiday leaves no pile, and setting the clock back brings nothing again
        world.Clock.UtcNow = born.AddDays(7);
        // A week away brings a single gift. It is left unread here, so it still stands beside the
        // next day's letter.
        player = new(born: born);
        Assert.Equal(["BACK_7-60"], Gifts());
        world.Clock.UtcNow = born.AddDays(8);
        Assert.Equal(["AGAIN", "BACK_7-60"], Gifts());
        player.Delete("AGAIN");
        world.Clock.UtcNow = born;
        // Both were deleted at a later or equal time of the clock, so they must stay away although
        // the clock now shows the first day again.
        Assert.DoesNotContain("HELLO", Gifts());
        Assert.DoesNotContain("AGAIN", Gifts());

        // Letters without goods are left out, and sorting makes the comparison independent of the
        // reply's order.
        IEnumerable<string> Gifts() =>
            player.Letters().Where(static letter => letter.Value!["goods"]!.AsArray().Count > 0)
                .Select(static letter => letter.Key).Order();
    }

    /// <summary>Somebody else's server may keep the boards only. Letters still come from the game, and what was read stays so.</summary>
    [Fact]
    public void LettersComeAlsoToWhoHasLoggedInElsewhere()
    {
        using var world = new World(Contents.Catalog);
        Assert.Equal(1, (int)new ServiceClient().Delete("HELLO")["status"]!);
        world.Clock.UtcNow = world.Clock.UtcNow.AddDays(2);
        // This client has the same device but a fixed id from elsewhere. What was deleted under
        // one id must be gone under the other, in both directions.
        var player = new ServiceClient(isElsewhere: true);
        Assert.Equal((false, true), (player.Letters().ContainsKey("HELLO"), player.Letters().ContainsKey("AGAIN")));
        Assert.Equal(1, (int)player.Delete("AGAIN")["status"]!);
        Assert.False(new ServiceClient().Letters().ContainsKey("AGAIN"));
    }

    /// <summary>Whatever the line does, a letter goes when the service has heard of it, and asking again is safe.</summary>
    [Theory]
    [InlineData(ServiceOverHttp.Fault.Dropped, false)]
    [InlineData(ServiceOverHttp.Fault.NotFound, false)]
    [InlineData(ServiceOverHttp.Fault.Empty, false)]
    [InlineData(ServiceOverHttp.Fault.NotJson, false)]
    [InlineData(ServiceOverHttp.Fault.Refused, false)]
    [InlineData(ServiceOverHttp.Fault.Slow, true)]
    [InlineData(ServiceOverHttp.Fault.ReplyLost, true)]
    public void ALetterIsNeitherLostNorDoubledByABadLine(object fault, bool isDone)
    {
        using var world = new World(Contents.Catalog);
        using var server = new ServiceOverHttp(new(ServiceClient.App, ServiceClient.Word, HasServer: false));
        var player = new ServiceClient(server: server.Address);
        Assert.True(player.Letters().ContainsKey("HELLO"));
        // The parameter is an object because a public method may not name a type nested in an
        // internal class. The fault is set after the first look at the letters, which needs a
        // working line.
        server.Next = (ServiceOverHttp.Fault)fault;
        // Ask is used because most of these faults leave no reply that could be parsed.
        player.Ask("/api/Email/delEmailInfo", ("uid", player.Id), ("id", "HELLO"));
        server.Next = ServiceOverHttp.Fault.None;
        Assert.Equal(!isDone, player.Letters().ContainsKey("HELLO"));
        // Where isDone is true this is the second deletion, and it must succeed like the first.
        Assert.Equal(1, (int)player.Delete("HELLO")["status"]!);
        Assert.False(player.Letters().ContainsKey("HELLO"));
    }

    /// <summary>What the service agrees to, it still knows after a kill.</summary>
    [Fact]
    public void OnAFullDiskNoLetterIsGivenAway()
    {
        var folder = new MemoryFolder();
        using var world = new World(Contents.Catalog, folder);
        var player = new ServiceClient();
        folder.Trouble = new IOException("There is no room left.");
        // The deletion must be stored before it is confirmed. As storing fails, no reply may come,
        // or the game would hand out a gift that the letter offers again after a restart.
        Assert.Null(player.Ask("/api/Email/delEmailInfo", ("uid", player.Id), ("id", "HELLO")));
        folder.Trouble = null;
        Assert.True(new ServiceClient().Letters().ContainsKey("HELLO"));
        Assert.Equal(1, (int)player.Delete("HELLO")["status"]!);
        Assert.False(new ServiceClient().Letters().ContainsKey("HELLO"));
    }

    [Fact]
    public void ACodeIsGoodOnceInItsTime()
    {
        using var world = new World(Contents.Catalog);
        world.Clock.UtcNow = SeasonDates.Start(60);
        var player = new ServiceClient();
        Assert.Equal((202, 0), Redeem("FREEKEYS"));
        Assert.Equal((201, 0), Redeem("HALFWAY")); // of the season before
        // The leading space and the small letters must not matter.
        Assert.Equal((200, 2), Redeem(" laneway"));
        Assert.Equal((200, 2), Redeem("LANEWAY")); // the reply was lost
        // The number received tells a lost reply from a second try: with 0 the game has got
        // nothing yet and the goods are sent again, with 1 it is refused.
        Assert.Equal((203, 0), Redeem("LANEWAY", received: 1));
        // The code returns each season and the count goes on. In season 60 it is good with 0
        // received and refused with 1; in season 61 it is good with 1 and refused with 2.
        foreach (var received in new[] { 0, 1 })
        {
            world.Clock.UtcNow = SeasonDates.Start(60 + received).AddDays(20);
            Assert.Equal((200, 2), Redeem("HALFWAY", received));
            Assert.Equal((203, 0), Redeem("HALFWAY", received + 1));
        }

        (int, int) Redeem(string code, int received = 0)
        {
            // This form names the player by his device, not by his id. A refusal must carry an
            // empty array, as AsArray would throw on anything else.
            var reply = player.Post("/api/Redcode/authRedCode", ("uid", player.Device), ("redcode", code), ("received", $"{received}"));
            return ((int)reply["status"]!, reply["data"]!.AsArray().Count);
        }
    }
}
