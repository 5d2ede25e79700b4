/*
 * Checks what the service keeps, whom it believes and where it sends requests. A MemoryFolder that
 * outlives its World stands for the disk, so a second World over the same folder shows what
 * survives a restart. Other tests damage that folder, sign requests for the wrong player, or set
 * up real sockets on this computer to see whether anything reaches them.
 */
using Service;

namespace Tests;

public sealed class InGameServiceTests
{
    [Fact]
    public void WhatAPlayerStoresIsThereAfterAKill()
    {
        var folder = new MemoryFolder();
        using (var world = new World(folder: folder))
        {
            var player = new ServiceClient();
            // A key that was never stored is answered with the JSON value false, not with a
            // missing field.
            Assert.Equal("false", player.Envelope("/Gameappdata/get", ("rk", "playerName"))["data"]!.ToJsonString());
            Assert.Equal(
                1,
                (int)player.Envelope("/Gameappdata/commit", ("rk", "playerName"), ("rv", "Mära & Co"), ("expire", "25290000"))["status"]!);
            Assert.Equal(1, (int)player.Envelope("/Gameappdata/hcommit", ("rk", "Toskel"), ("json", """{"country":"DE"}"""))["status"]!);
        }
        using var later = new World(folder: folder);
        // The same default device logs in again, and the stored values are found under the id it
        // is given.
        var again = new ServiceClient();
        Assert.Equal("Mära & Co", (string)again.Envelope("/Gameappdata/get", ("rk", "playerName"))["data"]![again.Id]!);
        Assert.Equal("DE", (string)again.Envelope("/Gameappdata/hgetall", ("rk", "Toskel"))["data"]![again.Id]!["country"]!);
    }

    /// <summary>Else he could not log in any more, or a letter would bring its gift again.</summary>
    [Theory]
    [InlineData("service.json")]
    [InlineData("service.copy")]
    public void AWrongByteInItsMemoryCostsNothing(string file)
    {
        var folder = new MemoryFolder();
        using (new World(Contents.Catalog, folder))
            new ServiceClient().Delete("HELLO");
        var sound = folder.Read(file)!;
        // Each round writes a fresh copy with one wrong bit, so damage to this file does not add
        // up. Flipping the lowest bit turns a digit 0 into 1, for instance, which is still valid
        // JSON: parsing alone would not notice it.
        for (var place = 0; place < sound.Length; place += 5)
        {
            var damaged = sound.ToArray();
            damaged[place] ^= 1;
            folder.Write(file, damaged);
            using var world = new World(Contents.Catalog, folder);
            Assert.False(new ServiceClient().Letters().ContainsKey("HELLO"));
        }
    }

    [Fact]
    public void OnlyThePlayerHimselfMayChangeWhatIsHis()
    {
        using var world = new World();
        var victim = new ServiceClient("dev1");
        var thief = new ServiceClient("dev2");
        Assert.Equal(1, Rename());

        var own = thief.Id;
        // Token is computed anew from the borrowed id and his own device, so the signature itself
        // fits. The refusal must therefore come from the device not belonging to that id.
        thief.Id = victim.Id; // known to everybody who has seen him on a board
        Assert.Equal(0, Rename());
        // His own id comes back first, so that the old stamp is the only reason left for the next
        // refusal.
        thief.Id = own;
        thief.Stamp = "1767000000"; // more than two days ago
        Assert.Equal(0, Rename());
        thief.Stamp = "-1";
        Assert.Equal(1, Rename());

        int Rename() => (int)thief.Envelope("/Gameappdata/commit", ("rk", "playerName"), ("rv", "Thief"))["status"]!;
    }

    [Fact]
    public void ADamagedFileIsKeptAsideAndTheServiceBeginsAnew()
    {
        var folder = new MemoryFolder();
        folder.Write("service.json", "{\"abc\": {\"Device\": "u8);
        using var world = new World(folder: folder);
        List<string> lines = [];
        // The sink must be in place before the client starts the service, or the line about the
        // damage would be missed.
        world.Log.Sink = lines.Add;
        var player = new ServiceClient();
        Assert.Equal(1, (int)player.Envelope("/Gameappdata/commit", ("rk", "playerName"), ("rv", "Mara"))["status"]!);
        Assert.Contains(lines, static line => line.Contains("service.json is damaged"));
        Assert.Equal(["service.copy", "service.damaged.json", "service.json"], folder.List());
    }

    /// <summary>A login holds the secret by which a player is known.</summary>
    [Fact]
    public void ALoginGoesToTheServerThatWasSetAndNowhereElse()
    {
        using var world = new World();
        using var other = new ServiceOverHttp(new(ServiceClient.App, ServiceClient.Word, HasServer: false));
        using var server = new ServiceOverHttp(new(ServiceClient.App, ServiceClient.Word, HasServer: false)) { NewAddress = other.Address };
        var player = new ServiceClient(server: server.Address);
        // Set only now, because the client's constructor already needs proper answers from this
        // server. A temporary redirect keeps method and body, so following it would hand the login
        // to the other server, which would answer; null shows that nobody followed.
        server.Next = ServiceOverHttp.Fault.Moved;
        Assert.Null(player.Ask("/Gameuser/myid"));
    }

    [Fact]
    public void NothingLeavesTheComputerUnlessAServerIsSet()
    {
        using var world = new World();
        // Port 0 lets the system choose a free port.
        using var socket = new System.Net.Sockets.TcpListener(System.Net.IPAddress.Loopback, 0);
        socket.Start();
        List<string> lines = [];
        world.Log.Sink = lines.Add;
        Web.Use(new InGameService(new("", "", HasServer: false)));
        Web.Get($"http://{socket.LocalEndpoint}/json/", static _ => { });
        world.Step();
        Assert.EndsWith("No server is set.", Assert.Single(lines));
        // A connection shows as pending without being accepted. When all is well, this waits the
        // full 200 milliseconds.
        Assert.False(SpinWait.SpinUntil(socket.Pending, 200));
    }
}
