using System.Text.Json.Nodes;

namespace Tests;

/// <summary>What goes over the wire.</summary>
public sealed class WireTests
{
    const string Envelope = "app_id debug version user_id ciphertext uuid stamp token ";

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
            static () => Requests.GetRankList_Server_AES("allrank", RankType.week, ServeTimeUpdate.Instance.Date, 100, RankOrder.Desc, Ignore)
        ),
        (
            "/Gameappdata/getRankList_withScore",
            Envelope + "rank_tag num start_score end_score order v_api",
            static () => Requests.RequestRankListWithScore_AES("allrank", RankOrder.Asc, 500, 10_500, 1, Ignore)
        ),
        ("/api/campaign/getCampaignInfo", "appid lid", static () => Requests.RequestGetCampaignInfo(static _ => { })),
        ("/api/Groupcompete/pullGroupCompeteData", "appid uid", static () => Requests.RequestGroupCompeteData(Ignore)),
        ("/api/Groupcompete/pushGroupCompeteData", "appid uid level score uinfo stamp token", static () => Requests.UploadHornorScore(7, null)),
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

    static ScoreRankRequest Requests => ScoreRankRequest.Instance;

    static void Ignore(int code, JsonNode? data) { }

    [Fact]
    public void EachRequestHoldsItsFieldsAndAValidToken()
    {
        using var game = new OnlineGame();
        game.LogIn();
        foreach (var (path, fields, send) in commands)
        {
            game.Cable.Sent.Clear();
            send();
            var form = game.Cable.Sent[0];
            Assert.Equal((path, fields), (form.Path, string.Join(' ', form.Fields.Keys)));
            if (form.Fields.ContainsKey("token"))
                Assert.Equal(
                    VantuSdk.CalculateMD5Hash(
                        form["user_id"] + form["uid"] + Cable.Word + "laneway" + NetworkConnect.Instance.Uid() + ServeTimeUpdate.Instance.ServerTime),
                    form["token"]);
            game.World.Run(.1f);
        }
    }
}
