using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Gift codes. Only the server knows which are good, and what each brings.</summary>
public sealed class RecodeManager : IService
{
    /// <summary>The code that is on its way; the next waits until it is answered.</summary>
    string? asked;
    Good[] goods = [];

    /// <summary>What has become of the last code.</summary>
    public RecodeResult result { get; private set; } = RecodeResult.None;

    /// <summary>What the last good code has brought.</summary>
    public IEnumerable<(RewardType type, int amount)> GetRecodes => goods.Select(static good => (TypeOf(good), good.Amount));

    public void SendRecode(string recode)
    {
        if (asked is not null)
        {
            UISliderInController.Instance.OnErrorMessage(Strings.Get(LanguageKey.UI_TOP_TIP_REDEEM_WAIT));
            return;
        }
        asked = recode.Trim().ToUpperInvariant().Replace(",", "", StringComparison.Ordinal);
        result = RecodeResult.None;
        goods = [];
        VantuApp.Instance.Recode(recode, PlayerInfo.Instance.GetGiftCode(asked), RecodeListener);
    }

    /// <summary>Takes {"status": 200, "data": [{"goods_id": "1", "goods_num": "500"}]}.</summary>
    public void RecodeListener(string text)
    {
        var code = asked;
        asked = null;
        (result, goods) = Read(ServerReply.Read(text));
        var news = UISliderInController.Instance;
        // nobody has said that the code is wrong
        if (result == RecodeResult.None)
            news.OnNetErrorPickedUp();
        else
            news.OnRecodeStatusPickedUp(result == RecodeResult.Success);
        if (result != RecodeResult.Success)
            return;
        GetRecodeGoods(code);
        UIScreenController.Instance.PushPopup("RedeemPopup");
    }

    /// <summary>The code is used up: what it brings is the player's before he sees it.</summary>
    void GetRecodeGoods(string? code)
    {
        if (code is not null)
            PlayerInfo.Instance.CountGiftCode(code);
        foreach (var (type, amount) in GetRecodes)
        {
            FreeRewardManager.PayReward(type, amount);
            if (type == RewardType.coins)
                TasksManager.Instance.PlayerDidThis(TaskTarget.EarnCoin, amount);
        }
        PlayerInfo.Instance.SaveIfDirty();
    }

    static (RecodeResult, Good[]) Read(ServerReply? reply)
    {
        try
        {
            return reply?.Status switch
            {
                200 when reply.Has("data") => (RecodeResult.Success, Array.FindAll(Good.Read(reply.Data?.AsArray()), IsKnown)),
                201 => (RecodeResult.OutTime, []),
                202 => (RecodeResult.Invalid, []),
                203 => (RecodeResult.HadUsed, []),
                _ => (RecodeResult.None, []),
            };
        }
        catch (Exception e) when (e is InvalidOperationException or NullReferenceException)
        {
            World.Current.Log.Warn($"The answer to a gift code cannot be read: {e.Message}");
            return (RecodeResult.None, []);
        }
    }

    static bool IsKnown(Good good) => TypeOf(good) != RewardType.notset && good.Amount > 0;

    /// <summary>Other goods are left to newer games.</summary>
    static RewardType TypeOf(Good good) =>
        good._id switch
        {
            "1" => RewardType.coins,
            "2" => RewardType.keys,
            _ => RewardType.notset,
        };

    /// <summary>What can become of a code.</summary>
    public enum RecodeResult
    {
        Success = 0,

        /// <summary>Its time is over.</summary>
        OutTime = 1,
        Invalid = 2,
        HadUsed = 3,

        /// <summary>There was no answer to it yet, or none that makes sense.</summary>
        None = 4,
    }
}
