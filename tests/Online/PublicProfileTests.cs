/*
 * Plays the player's name, number and country against a cable that stands in for the servers. The
 * cable answers each path from Answers, breaks it as Faults says, and keeps the forms that were
 * sent. Requests are only answered while the world runs, so a test sets the cable, acts, runs the
 * world and then compares. What the player holds is read through ServerManager, SecondManager and
 * CountryCodeUpdate, and what others would get is read from the forms sent to /hcommit.
 */
using System.Text.Json.Nodes;
using static Tests.Cable;

namespace Tests;

/// <summary>What others see of the player.</summary>
public sealed class PublicProfileTests
{
    static ServerManager Profile => ServerManager.Instance;

    [Fact]
    public void AnewNameCountsWhenTheServerHasItAndThenEverywhere()
    {
        using var game = new OnlineGame();
        game.LogIn();
        var first = Profile.GetPlayerName();
        // Counts the calls of the name listener. It has to stay at 0 through all five faults and
        // reach 1 with the first name that is taken.
        var heard = 0;
        Profile.RegisterOnPlayerNameChange(() => heard++);
        foreach (var fault in (Fault[])[Fault.Pulled, Fault.Lost, Fault.Missing, Fault.Page, Fault.Refused])
        {
            game.Cable.Faults["/commit"] = fault;
            var failures = 0;
            Profile.UploadPlayerName("Nobody hears", () => failures++);
            game.World.Run(.2f);
            // After each fault the old name stands, the listener has heard nothing, and the
            // failure callback has run exactly once.
            Assert.Equal((first, 0, 1), (Profile.GetPlayerName(), heard, failures));
        }
        game.Cable.Faults.Clear();
        // two in flight: each counts only if it has been taken itself
        Profile.UploadPlayerName("Zoë");
        // No frame runs between the two uploads, and the fault is set after the first. So it meets
        // only Mallory: Zoë is taken, and the later refusal must not undo her or call the listener
        // a second time.
        game.Cable.Faults["/commit"] = Fault.Refused;
        Profile.UploadPlayerName("Mallory");
        game.World.Run(.2f);
        Assert.Equal(("Zoë", 1), (Profile.GetPlayerName(), heard));
        // The name also has to reach the record sent to /hcommit, not only the single value sent
        // to /commit.
        Assert.Contains("\"playerName\":\"Zoë\"", game.Cable.To("/hcommit").Last()["json"]);
    }

    /// <summary>A server may hold anything; what makes no sense leaves the player as he is.</summary>
    [Theory]
    [InlineData("Zoë", "FR", "Zoë", "FR")]
    [InlineData("a name as long as a street\n\n", "fr", "a name as long a", "FR")]
    [InlineData("श्रीनिवास रामानुजन्", "france", "श्रीनिवास रामानुजन्", "DE")]
    [InlineData("\u0007", "", null, "DE")]
    public void WhatTheServerHoldsOfThePlayerHasToMakeSense(string name, string country, string? shownName, string shownCountry)
    {
        // The long name is cut to its first 16 characters and loses its line breaks. The Indian
        // name has 19 UTF-16 units and still stays whole, so the limit cannot be counted in those.
        using var game = new OnlineGame();
        game.LogIn();
        // The country is settled as DE before the server is read, so a row that expects DE shows
        // that the server's answer was turned down.
        game.Cable.Answers["/json/"] = """{"countryCode":"DE"}""";
        Assert.True(game.World.RunUntil(static () => Profile.CountryCode!.Value == "DE", 60));
        var before = Profile.GetPlayerName();
        foreach (var (value, told) in ((StringKeyValue, string)[])[(Profile.PlayerName!, name), (Profile.CountryCode!, country)])
        {
            // Name and country are both read from this path, so the answer is replaced before each
            // read. The value has to lie under the player's own number to be found.
            game.Cable.Answers["/Gameappdata/get"] =
                new JsonObject { ["status"] = 1, ["data"] = new JsonObject { [SecondManager.Instance.userId] = told } }.ToJsonString();
            value.GetStringValue();
            game.World.Run(.2f);
        }
        // A null name in the row means that the one from before the reading must remain, as with
        // the lone control character.
        Assert.Equal((shownName ?? before, shownCountry), (Profile.GetPlayerName(), Profile.CountryCode!.Value));
    }

    [Fact]
    public void ThePlayerIsHimselfFromTheFirstFrameOfEachGame()
    {
        var folder = new MemoryFolder();
        string name, number;
        // The first game has to be closed before the second opens the same folder. The folder is
        // all that the test hands from one to the other.
        using (var game = new OnlineGame(folder))
        {
            game.LogIn();
            Profile.UploadPlayerName("Zoë");
            game.World.Run(2);
            name = Profile.GetPlayerName();
            number = SecondManager.Instance.userId;
        }
        using var later = new OnlineGame(folder);
        // A single frame, without a login: name and number must come from what was kept. Uploading
        // has to wait for the login, which in turn must not change either of them.
        later.World.Step();
        Assert.Equal((name, number), (Profile.GetPlayerName(), SecondManager.Instance.userId));
        Assert.False(Profile.CanUploadPlayerName());
        later.LogIn();
        Assert.Equal((name, number), (Profile.GetPlayerName(), SecondManager.Instance.userId));
        Assert.True(Profile.CanUploadPlayerName());
    }

    [Fact]
    public void TheCountryIsToldAsSoonAsItIsKnownAndOthersHearNothingElse()
    {
        using var game = new OnlineGame();
        // Nothing, broken JSON, a list, a null, signs that are no letters, and two characters of
        // which one is a digit: none may become a country.
        string[] answers = ["", "{", "[]", """{"countryCode":null}""", """{"countryCode":"../"}""", """{"countryCode":"é1"}"""];
        foreach (var answer in answers)
        {
            game.Cable.Answers["/json/"] = answer;
            CountryCodeUpdate.Instance.RequestCountryCode();
            game.World.Run(.1f);
            Assert.Equal("", CountryCodeUpdate.Instance.Code);
        }
        game.LogIn();
        // While no country is known the login must not send one either.
        Assert.DoesNotContain(game.Cable.To("/commit"), static form => form["rk"] == "countryCode");
        // The test asks for nothing itself from here on, so the game has to ask again on its own.
        // The small letters also have to come out as DE.
        game.Cable.Answers["/json/"] = """{"countryCode":"de"}""";
        Assert.True(game.World.RunUntil(static () => Profile.CountryCode!.Value == "DE", 60));
        game.World.Run(1);
        Assert.Contains("\"country\":\"DE\"", game.Cable.To("/hcommit").Last()["json"]);
    }

    [Fact]
    public void TheLogTellsNeitherWhoThePlayerIsNorHowHeProvesIt()
    {
        using var game = new OnlineGame();
        foreach (var fault in Enum.GetValues<Fault>())
        {
            game.Cable.Faults[""] = fault;
            game.World.Run(12);
            Profile.UploadPlayerName("Secretive");
            ScoreRankRequest.Instance.UploadHornorScore(1, null);
            game.World.Run(1);
        }
        // An empty log would pass the search below without proving anything.
        Assert.NotEqual("", game.Log);
        foreach (var secret in (string[])[NetworkConnect.Instance.Uid(), SecondManager.Instance.userId + "!", Cable.Word, "Secretive"])
            Assert.DoesNotContain(secret, game.Log);
    }
}
