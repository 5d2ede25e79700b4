namespace Service;

/// <summary>Seasons follow one another: four weeks each from a Monday on, all in UTC.</summary>
public static class SeasonDates
{
    public const int First = 51;
    public const int Days = 28;
    static readonly DateTime firstStart = new(2026, 1, 5, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>The number of the season of a day.</summary>
    public static int At(DateTime utc) => First + (int)Math.Floor((utc - firstStart).TotalDays / Days);

    public static DateTime Start(int season) => firstStart.AddDays((season - First) * Days);
}
