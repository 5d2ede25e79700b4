using System.Text;

namespace Gallery;

/// <summary>Popups of the daily life around the run in their other states.</summary>
static class DailyExhibits
{
    static readonly Exhibit[] all =
    [
        Of("popup-PlayerInfo-star", "PlayerInfo", static () =>
        {
            var player = PlayerInfo.Instance;
            player.highestScore = 128450;
            Prefs.Set("HighDis", 6420f);
            Prefs.Set("TolHighDis", 412600f);
            foreach (var who in Characters.characterData.Keys.Take(18))
                player.Grant(who, 0);
            player.currentCharacter = (int)Characters.CharacterType.yutani;
        }),
        Of("popup-LevelUp_TaskPopup-six-cities", "LevelUp_TaskPopup", static () =>
        {
            var city = World.Current.Catalog.Bytes("City/Bangkok")!;
            foreach (var (i, level) in ((int[])[35, 45]).Index())
                TrackController.Instance.AddCity(
                    "More " + i,
                    City.Parse(Encoding.UTF8.GetBytes(Encoding.UTF8.GetString(city)
                        .Replace("\"order\": 1,\n", $"\"order\": {20 + i},\n", StringComparison.Ordinal)
                        .Replace("\"lockedTaskSet\": 5", $"\"lockedTaskSet\": {level}", StringComparison.Ordinal))));
        }),
        Of("popup-OnlineRewardsPopup-ready", "OnlineRewardsPopup", static () =>
        {
            PlayerInfo.Instance.GetOnlineTime();
            World.Current.Clock.UtcNow += TimeSpan.FromSeconds(940);
            OnlineRewardManager.Instance.GetRewards();
        }),
        Of("popup-NewUpdatePopup-offer", "NewUpdatePopup", static () => NewUpdatePopup.ShowUpdate = true),
        Of("popup-PromotionInfoPopup-games", "PromotionInfoPopup", static () => PromotionGameInfoManager.Instance.Analysis(
            """
            {"open":true,"A":{"cover":"http://x/1","icon":"http://x/2"},"B":{"cover":"http://x/3","icon":"http://x/4"},
            "C":{"cover":"http://x/5"}}
            """)),
        Of("popup-RatingPopup-like", "RatingPopup", static () => Prefs.Set("LIKEOURGAME", 0)),
        Of("popup-RatingPopup-idea", "RatingPopup", static () => Prefs.Set("LIKEOURGAME", -1)),
    ];

    static Exhibit Of(string name, string popup, Action prepare) =>
        new(name, world => ScreenExhibits.Stage(world, popup, shown =>
        {
            prepare();
            UIScreenController.Instance.PushPopup(shown);
        }), Seconds: .8f, Scale: 1);
}
