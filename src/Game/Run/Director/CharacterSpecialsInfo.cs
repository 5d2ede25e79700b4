using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>A character that is sold at a discount for some days.</summary>
public sealed record CharacterSpecialsInfo(
    Characters.CharacterType characterType,
    Characters.UnlockType unlockType,
    int price,
    float discount,
    DateTime start_date,
    DateTime end_date
)
{
    const string Config = "GetRemoteConfig 'role_sale'";

    static readonly PerWorld<(DateTime Day, CharacterSpecialsInfo? Sale)> told = new();

    /// <summary>The sale of these days, or the last one; the server is asked anew each day.</summary>
    public static CharacterSpecialsInfo? Current
    {
        get
        {
            var today = World.Current.Clock.UtcNow.Date;
            if (told.Value.Day != today)
                told.Value = (today, GetRemoteConfigCharacterSales() ?? told.Value.Sale);
            return told.Value.Sale;
        }
    }

    static CharacterSpecialsInfo? GetRemoteConfigCharacterSales() =>
        VantuSdk.Instance.GetVantuRemoteConfigString("role_sale") is { Length: > 0 } text ? Parse(text) : null;

    /// <summary>Nobody is given away, nor sold for more than he costs.</summary>
    public bool IsSound =>
        price > 0 && discount is > 0 and <= 1 && unlockType is (Characters.UnlockType.coins or Characters.UnlockType.keys);

    /// <summary>None for a text that makes no sense, which is logged.</summary>
    public static CharacterSpecialsInfo? Parse(string text)
    {
        try
        {
            return ForeignJson.Parse(text) is JsonObject sale ? Read(sale) : null;
        }
        catch (Exception fault) when (fault is JsonException or FormatException or InvalidOperationException or OverflowException)
        {
            World.Current.Log.Error($"{Config} -- {fault.Message}");
            return null;
        }
    }

    /// <summary>Without a first day it has begun, without a last one it is over.</summary>
    static CharacterSpecialsInfo Read(JsonObject sale)
    {
        return new(
            Member<Characters.CharacterType>("role"), Member<Characters.UnlockType>("type"),
            int.Parse(Text("price"), CultureInfo.InvariantCulture), float.Parse(Text("off"), CultureInfo.InvariantCulture),
            FromServer.Date(sale, "start_date", default), FromServer.Date(sale, "end_date", default));

        string Text(string field) => sale[field]?.ToString() ?? "";

        // Numbers and names in other letter case are no names.
        T Member<T>(string field)
            where T : struct, Enum =>
            Enum.TryParse(Text(field), out T member) && member.ToString() == Text(field)
                ? member
                : throw new FormatException($"Parse '{field}' Error, Please Check this config!");
    }
}
