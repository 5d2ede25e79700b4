using System.Text.Json.Nodes;

namespace Service;

public sealed partial class InGameService
{
    const int Accepted = 200;
    const int Expired = 201;
    const int Unknown = 202;
    const int Used = 203;

    /// <summary>
    /// Each code is good once, or once in each season. Who asks again without having received anything has lost the reply.
    /// </summary>
    string Redeem(Form form)
    {
        var player = Welcome(form["uid"]);
        var code = form["redcode"].Trim().ToUpperInvariant();
        if (!Calendar.Current.Codes.TryGetValue(code, out var gift))
            return Redeemed(Unknown);
        var (span, season) = gift.Last(Now, player.Born.Date);
        if (!span.Has(Now))
            return Redeemed(span.Start > Now ? Unknown : Expired);
        var received = form.Number("received");
        if (player.Codes.TryGetValue($"{code}-{season}", out var before) && before != received)
            return Redeemed(Used);
        player.Codes[$"{code}-{season}"] = received;
        store.Keep();
        return Redeemed(Accepted, GoodsOf(gift.goods, gift.amounts));
    }

    static string Redeemed(int status, JsonArray? goods = null) =>
        new JsonObject { ["status"] = status, ["data"] = goods ?? [] }.ToJsonString();
}
