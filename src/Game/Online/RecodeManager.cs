using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Gift codes. Only a server knows which are good, and what each brings.</summary>
public sealed class RecodeManager : IService
{
    const int Accepted = 200;

    /// <summary>What the last good code has brought.</summary>
    public IReadOnlyList<(RewardType type, int amount)> GetRecodes { get; private set; } = [];

    /// <summary>There is no server yet.</summary>
    public void SendRecode(string code) => RecodeListener("");

    /// <summary>Takes {"status": 200, "data": [{"goods_id": "1", "goods_num": "500"}]}.</summary>
    public void RecodeListener(string reply)
    {
        var goods = Read(reply);
        GetRecodes = goods ?? [];
        UISliderInController.Instance.OnRecodeStatusPickedUp(goods is not null);
        if (goods is null)
            return;
        GetRecodeGoods();
        UIScreenController.Instance.PushPopup("RedeemPopup");
    }

    /// <summary>The code is used up: what it brings is the player's before he sees it.</summary>
    void GetRecodeGoods()
    {
        foreach (var (type, amount) in GetRecodes)
        {
            FreeRewardManager.PayReward(type, amount);
            if (type == RewardType.coins)
                TasksManager.Instance.PlayerDidThis(TaskTarget.EarnCoin, amount);
        }
        PlayerInfo.Instance.SaveIfDirty();
    }

    /// <summary>Null for a code that was refused.</summary>
    static (RewardType, int)[]? Read(string reply)
    {
        try
        {
            return reply != "" && ForeignJson.Parse(reply) is JsonObject answer && (int?)answer["status"] == Accepted
                ? [.. answer["data"]!.AsArray().Select(static good => Good(good!)).Where(static good => good.Amount > 0)]
                : null;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or FormatException or NullReferenceException)
        {
            World.Current.Log.Warn($"The answer to a gift code cannot be read: {e.Message}");
            return null;
        }
    }

    /// <summary>Other goods are left to newer games.</summary>
    static (RewardType Type, int Amount) Good(JsonNode good) =>
        ((string?)good["goods_id"], int.TryParse((string?)good["goods_num"], CultureInfo.InvariantCulture, out var amount)) switch
        {
            ("1", true) => (RewardType.coins, amount),
            ("2", true) => (RewardType.keys, amount),
            _ => default,
        };
}
