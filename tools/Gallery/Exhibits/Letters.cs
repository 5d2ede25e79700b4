using System.Text.Json.Nodes;
using Service;

namespace Gallery;

/// <summary>What waits in the mailbox, with gifts and without, as the game itself would write it today.</summary>
static class Letters
{
    public static void Write()
    {
        const int Place = 12;
        var end = DateManager.TranslateDateTimeToTimeStamp(World.Current.Clock.UtcNow.AddDays(13.2));
        var prize = Calendar.Current.Places.First(static prize => prize.last >= Place);
        var letters = new JsonObject();
        foreach (var name in (string[])["HALFWAY", "HELLO", "PLACE", "LAST_WEEK"])
        {
            var gift = Calendar.Current.Letters[name];
            var goods = gift.since == Since.board ? prize.goods : gift.goods;
            var amounts = gift.since == Since.board ? prize.amounts : gift.amounts;
            letters[name] = new JsonObject
            {
                ["emails"] = new JsonObject
                {
                    ["eTitle"] = ServiceStart.Text($"MAIL_{name}_TITLE", Place), ["eContent"] = ServiceStart.Text("MAIL_" + name, Place),
                },
                ["goods"] = new JsonArray([.. goods.Zip(amounts, static (kind, amount) =>
                    new JsonObject { ["goods_id"] = (int)kind, ["goods_num"] = amount })]),
                ["end_time"] = end,
                ["efrom"] = ServiceStart.Text(gift.from, 0),
            };
        }
        Send(letters);
    }

    /// <summary>As other servers may write.</summary>
    /// <param name="gifts">A digit for each.</param>
    public static void WriteLong(string gifts) =>
        Send(new()
        {
            ["long"] = new JsonObject
            {
                ["emails"] = new JsonObject
                {
                    ["eTitle"] = "News of all that has happened on our street since last Monday",
                    ["eContent"] = string.Concat(Enumerable.Repeat(
                        "Nobody knows how the guard lost his left shoe, but everybody has a story about it. ", 20)) + "Ellen",
                },
                ["goods"] = new JsonArray([.. gifts.Select(static gift => new JsonObject { ["goods_id"] = $"{gift}", ["goods_num"] = 500 })]),
            },
        });

    static void Send(JsonObject letters) =>
        EmailManager.Instance.EmailListener(new JsonObject { ["status"] = 1, ["data"] = letters }.ToJsonString());
}
