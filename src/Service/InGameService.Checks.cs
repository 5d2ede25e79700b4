using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Service;

public sealed partial class InGameService
{
    static readonly TimeSpan stampLife = TimeSpan.FromHours(48);
    long told = long.MaxValue;

    /// <summary>As times are written: since 1970, in UTC.</summary>
    static long Seconds(DateTime utc) => (long)(utc - DateTime.UnixEpoch).TotalSeconds;

    string Time()
    {
        told = Seconds(Now);
        return told.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>The sender of an envelope, who changes something of his own.</summary>
    Player Writer(Form form)
    {
        CheckSealed(form);
        return store.Players.TryGetValue(form["user_id"], out var player) && player.Device == form["uuid"]
            ? player
            : throw new Refusal("somebody else's");
    }

    /// <summary>The envelope comes from somebody who has logged in; he may ask for others.</summary>
    void CheckSealed(Form form)
    {
        if (form["app_id"] != terms.AppId || !store.Players.ContainsKey(Player.IdOf(form["uuid"])))
            throw new Refusal("log in first");
        CheckToken(form, form["user_id"], form["uuid"]);
    }

    /// <summary>The player of an open form, which may come from anybody.</summary>
    Player Known(Form form) =>
        form["appid"] != terms.AppId ? throw new Refusal("another game")
        : store.Players.TryGetValue(form["uid"], out var player) ? player
        : terms.Device is { } device ? Greet(Welcome(device()))
        : throw new Refusal("log in first");

    /// <summary>The sender of an open form, who tells his id but not his device.</summary>
    Player Sender(Form form)
    {
        var player = Known(form);
        CheckToken(form, form["uid"], player.Device);
        return player;
    }

    void CheckToken(Form form, string id, string device)
    {
        var stamp = form["stamp"];
        if (stamp != "-1" && !(long.TryParse(stamp, CultureInfo.InvariantCulture, out var time) && IsFresh(time)))
            throw new Refusal("ask for the time first");
        if (form["token"] != Token(id, device, stamp))
            throw new Refusal("no valid token");
    }

    /// <summary>The last time that was told is good, however long the computer has slept since.</summary>
    bool IsFresh(long stamp) => stamp >= Math.Min(told, Seconds(Now - stampLife));

    string Token(string id, string device, string stamp) =>
        Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(id + terms.TokenWord + terms.AppId + device + stamp)));
}
