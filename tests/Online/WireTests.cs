/*
 * Pins down the forms that the game sends: their paths, their field names in order, their token
 * and their sealed part. The table of commands pairs each path with the fields expected and an
 * action that sends it, and one test walks through the table in a single logged-in game. The other
 * two build forms directly from NetworkConnect, one to see which usual values are left out, the
 * other to see that only the right word opens the ciphertext.
 */
using System.Text.Json.Nodes;
using Service;

namespace Tests;

/// <summary>What goes over the wire.</summary>
public sealed class WireTests
{
    /// <summary>
    /// Ends with a space, because each row adds its own fields directly behind it. The order
    /// counts, since the names are compared as one joined text.
    /// </summary>
    const string Envelope = "app_id debug version user_id ciphertext uuid stamp token ";

    /// <summary>
    /// A new request needs a row with its full path, its field names in the order of sending, and
    /// an action. The action must send that request first, as only the first form on the cable is
    /// looked at.
    /// </summary>
    static readonly (string Path, string Fields, Action Send)[] commands =
    [
        ("/index/gettime", "", static () => ServeTimeUpdate.Instance.RequestServerTime()),
        ("/json/", "", static () => CountryCodeUpdate.Instance.RequestCountryCode()),
        ("/Gameuser/myid", "app_id debug version ciphertext uuid v_api", static () => SecondManager.Instance.RequestGuestUserID()),
        ("/Gameappdata/commit", Envelope + "rk rv expire v_api", static () => ServerManager.Instance.UploadPlayerName("Zoë & Co")),
        ("/Gameappdata/hcommit", Envelope + "rk json expire v_api", static () => ServerManager.Instance.UpdateMedals()),
        ("/Gameappdata/get", Envelope + "rk v_api", static () => ServerManager.Instance.PlayerName!.GetStringValue()),
        ("/Gameappdata/hgetall", Envelope + "rk v_api", static () => _ = new Medals()),
        (
            "/Gameappdata/getRankList",
            Envelope + "rank_tag rank_type date order v_api",
            static () => Requests.GetRankList_Server_AES(
                "allrank", RankType.week, ServeTimeUpdate.Instance.Date, 100, RankOrder.Desc, Ignore)
        ),
        (
            "/Gameappdata/getRankList_withScore",
            Envelope + "rank_tag num start_score end_score order v_api",
            static () => Requests.RequestRankListWithScore_AES("allrank", RankOrder.Asc, 500, 10_500, 1, Ignore)
        ),
        (
            "/Gameappdata/getScore",
            Envelope + "rank_tag rank_type date v_api",
            static () => Requests.GetUserScore(new("allrank", RankType.week, ServeTimeUpdate.Instance.Date), Ignore)
        ),
        ("/Gameappdata/getLevel", Envelope + "rank_tag rank_type date v_api", static () => ServerManager.Instance.RankID_VIP.Request()),
        ("/api/campaign/getCampaignInfo", "appid lid", static () => Requests.RequestGetCampaignInfo(static _ => { })),
        ("/api/Groupcompete/pullGroupCompeteData", "appid uid", static () => Requests.RequestGroupCompeteData(Ignore)),
        ("/api/Groupcompete/pushGroupCompeteData", "appid uid level score uinfo stamp token",
            static () => Requests.UploadHornorScore(7, null)),
        ("/api/battlepass/getInfo", "appid version", static () => Requests.RequestBattlePassDataAES(static _ => { })),
        ("/api/Challengecompete/pullData", "appid uid level", static () => Requests.RequestScoringChallengeData(Ignore)),
        ("/api/Challengecompete/pushData", "appid uid score uinfo stamp token", static () => Requests.UploadScoringChallengeScore(7, null)),
        (
            "/api/campaign/getCampaignCommon",
            "appid lid",
            static () => NetworkRequest.Instance.Request(
                NetworkConnect.RequestCommand.GetCampaignCommon, NetworkConnect.Instance.GetRequestGetCampaignInfoDict(), static _ => { })
        ),
    ];

    /// <summary>
    /// Looked up at each use: the table is built once, while its actions have to reach the instance
    /// that is current when they run.
    /// </summary>
    static ScoreRankRequest Requests => ScoreRankRequest.Instance;

    static void Ignore(int code, JsonNode? data) { }

    [Theory]
    [InlineData(1000, 0, 10, 10, "num=1&start_score=10&order=2", "score=12.5")]
    [InlineData(6000, 100, 10, 20, "start_score=10&end_score=20&order=2", "score=12.5&max_len=5000")]
    [InlineData(0, 5000, -3, 20, "num=1000&start_score=-3&end_score=20&order=2", "score=12.5")]
    public void WhatIsUsualNeedNotBeSaid(int length, int count, int from, int to, string between, string score)
    {
        using var game = new OnlineGame();
        var list = new RankList("viprank", IsSealed: false);
        // Equal bounds of 10 and 10 go out as start_score alone, while 10 and 20 send both. A
        // count of 100 is left out, 0 goes out as num=1, and 5000 is held down to num=1000.
        Assert.Equal(
            $"rank_tag=2&{between}",
            Own(NetworkConnect.Instance.GetRequestRankListBetweenScoresDict("me", list, RankOrder.Asc, from, to, count)));
        // Lengths of 1000 and 0 are not mentioned, while 6000 is held down to max_len=5000.
        Assert.Equal($"rank_key=viprank&{score}", Own(NetworkConnect.Instance.GetSubmitScoreFixedLengthDict("me", list, 12.5, length)));

        // Drops the first five fields and the last one, which these rows do not test, and joins
        // the rest in the order of the form.
        static string Own(OrderedDictionary<string, string> form) =>
            string.Join('&', form.Skip(5).SkipLast(1).Select(static field => $"{field.Key}={field.Value}"));
    }

    /// <summary>Whoever runs a server can give it a word of its own.</summary>
    [Fact]
    public void ASealedFormSaysNothingToOthers()
    {
        var folder = new MemoryFolder();
        // Has to be written before the game is built on this folder, so that the word is there
        // when the settings are read.
        folder.Write(DesktopPlatform.Settings, "{\"data_key\":\"a word for both\"}"u8);
        using var game = new Interface(folder: folder);
        // The same login is sealed twice. The two texts must differ, or an onlooker could tell
        // that the same thing was sent again.
        string[] forms =
            [.. Enumerable.Range(0, 2).Select(static _ => NetworkConnect.Instance.GetUserLoginDict(PlatFormType.guest, "")["ciphertext"])];
        Assert.NotEqual(forms[0], forms[1]);
        Assert.Contains(NetworkConnect.Instance.Uid(), AesHelper.Decrypt(forms[0], "a word for both"));
        // A wrong word may fail while decrypting or only when the result is read as JSON, so any
        // exception will do.
        Assert.ThrowsAny<Exception>(() => JsonNode.Parse(AesHelper.Decrypt(forms[0], "another word")));
        // The login must also succeed with the changed word, not just the sealing by itself.
        SecondManager.Instance.RequestGuestUserID();
        game.World.Run(1);
        Assert.True(SecondManager.Instance.hasInited);
    }

    [Fact]
    public void EachRequestHoldsItsFieldsAndATokenThatTheServiceTakes()
    {
        using var game = new OnlineGame();
        game.LogIn();
        foreach (var (path, fields, send) in commands)
        {
            // The login and the rows before have left forms on the cable. Without this the first
            // form would not be the one just sent.
            game.Cable.Sent.Clear();
            send();
            var form = game.Cable.Sent[0];
            Assert.Equal((path, fields), (form.Path, string.Join(' ', form.Fields.Keys)));
            // A form with a token names the player either as user_id or as uid, so only one of the
            // two adds to the hashed text. The token is compared before the world runs on, because
            // the server time is part of it.
            if (form.Fields.ContainsKey("token"))
                Assert.Equal(
                    VantuSdk.CalculateMD5Hash(
                        form["user_id"] + form["uid"] + Cable.Word + "laneway" + NetworkConnect.Instance.Uid()
                            + ServeTimeUpdate.Instance.ServerTime),
                    form["token"]);
            game.World.Run(.1f);
            // Here the service itself judges the form: no answer, an empty one or a status of 0
            // means that it was turned down. The path in the message tells which row it was.
            Assert.False(
                game.Cable.LastAnswer is null or "" || game.Cable.LastAnswer.Contains("\"status\":0"),
                $"{path}: {game.Cable.LastAnswer}");
        }
    }
}
