using System.Text.Json;

namespace Laneway;

/// <summary>A city: how long it is, what it looks like and what may happen there.</summary>
public sealed class City
{
    public required string cityName;

    /// <summary>What stands behind the world.</summary>
    public required string sceneName;

    /// <summary>How the world bends, aside and down.</summary>
    public Vector4 distort;
    public required SubScene[] subScenes;
    public Keepsake[] keepsakes = [];

    /// <summary>Portals come after so much of the city.</summary>
    public int minLength;

    /// <summary>Portals come at least so far apart.</summary>
    public int minIntervalLength;

    /// <summary>Portals come at most so far apart.</summary>
    public int maxIntervalLength;

    public bool allowSnow;
    public bool flower;

    /// <summary>The runner may splash here.</summary>
    public bool allowWaterPs;

    /// <summary>The first city has 0; portals name their target by it.</summary>
    public int order;

    /// <summary>Open from this level on.</summary>
    public int lockedTaskSet;

    public string levelCityIcon = "";
    public string cityImage = "";

    public Vector4 fogGradientTop;
    public Vector4 fogGradientBottom;
    public Vector4 fogSilhouetteColor;
    public float fogGradientOffset;

    /// <summary>No text for places that only event runs and mines know.</summary>
    public LanguageKey CityName => Enum.TryParse<LanguageKey>(cityName, out var key) ? key : LanguageKey.NULL;

    internal static City Parse(byte[] file)
    {
        using var document = JsonDocument.Parse(file);
        var record = document.RootElement;
        return new()
        {
            cityName = record.Text("cityName")!,
            sceneName = record.Text("sceneName")!,
            distort = Vector(record, "distort"),
            subScenes = record.List("subScenes", ParseSubScene),
            keepsakes = record.List("keepsakes", keepsake => Keepsake.Parse(keepsake, record.Text("cityName")!)),
            minLength = record.Number("minLength"),
            minIntervalLength = record.Number("minIntervalLength"),
            maxIntervalLength = record.Number("maxIntervalLength"),
            allowSnow = record.Flag("allowSnow"),
            flower = record.Flag("flower"),
            allowWaterPs = record.Flag("allowWaterPs"),
            order = record.Number("order"),
            lockedTaskSet = record.Number("lockedTaskSet"),
            levelCityIcon = record.Text("levelCityIcon") ?? "",
            cityImage = record.Text("cityImage") ?? "",
            fogGradientTop = Vector(record, "fogGradientTop"),
            fogGradientBottom = Vector(record, "fogGradientBottom"),
            fogSilhouetteColor = Vector(record, "fogSilhouetteColor"),
            fogGradientOffset = record.Real("fogGradientOffset"),
        };
    }

    static SubScene ParseSubScene(JsonElement record) =>
        new()
        {
            order = record.Number("order"),
            mainMusic = record.Text("mainMusic")!,
            minLength = Length(record, "minLength"),
            maxLength = Length(record, "maxLength"),
            allowCityEnd = record.Flag("allowCityEnd"),
            allowFlypack = record.Flag("allowFlypack"),
        };

    // -1 stands for no end
    static int Length(JsonElement record, string field) => record.Number(field) is var length and not -1 ? length : int.MaxValue;

    static Vector4 Vector(JsonElement record, string field) =>
        record.List(field, static value => value.GetSingle()) is [var x, var y, var z, var w] ? new(x, y, z, w) : default;
}
