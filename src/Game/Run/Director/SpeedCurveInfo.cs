using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>The speed curve as it can be set for all players: {"normal":{"time":200,"maxspeed":220},"advanced":{...}}.</summary>
public readonly record struct SpeedCurveInfo(
    int normal_Max,
    int normal_RampUpDuration,
    bool advanced_Enable,
    int advanced_Max,
    int advanced_RampUpDuration
)
{
    public static readonly SpeedCurveInfo Default = new(220, 200, false, 260, 60);

    // slower nobody runs, and faster nobody sees what comes
    const int Slowest = 30;
    const int Fastest = 1000;

    bool IsSound =>
        IsPlayable(normal_Max) && normal_RampUpDuration > 0
        && (!advanced_Enable || IsPlayable(advanced_Max) && advanced_RampUpDuration > 0);

    /// <summary>What the text leaves out has its default; so has all of it when that gives no speed to run with.</summary>
    public static SpeedCurveInfo Parse(string text)
    {
        if (text.Length == 0)
            return Default;
        try
        {
            if (Read(ForeignJson.Parse(text)) is { IsSound: true } curve)
                return curve;
            World.Current.Log.Warn($"No speed curve: {text}");
        }
        catch (Exception fault) when (fault is JsonException or FormatException or InvalidOperationException or OverflowException)
        {
            World.Current.Log.Warn($"No speed curve: {text}: {fault.Message}");
        }
        return Default;
    }

    static SpeedCurveInfo Read(JsonNode? curve)
    {
        var normal = curve?["normal"];
        var advanced = curve?["advanced"];
        return new(
            Number(normal?["maxspeed"], Default.normal_Max),
            Number(normal?["time"], Default.normal_RampUpDuration),
            advanced?["enable"] is { } enable && bool.Parse(enable.ToString()),
            Number(advanced?["maxspeed"], Default.advanced_Max),
            Number(advanced?["time"], Default.advanced_RampUpDuration)
        );
    }

    static bool IsPlayable(int speed) => speed is >= Slowest and <= Fastest;

    static int Number(JsonNode? number, int otherwise) =>
        number is null ? otherwise : checked((int)double.Parse(number.ToString(), CultureInfo.InvariantCulture));

    /// <summary>This curve from the start speed of another.</summary>
    public SpeedInfo From(SpeedInfo start) =>
        start with
        {
            max = normal_Max,
            rampUpDuration = normal_RampUpDuration,
            advanced_enable = advanced_Enable,
            advanced_max = advanced_Max,
            advanced_rampUpDuration = advanced_RampUpDuration,
        };
}
