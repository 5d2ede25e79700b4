/*
 * Checks on which days the runner's sale and the gift are open, by setting the clock and asking
 * Pack.Sale and InDayGiftManager. Start builds a world with a given time, install date and, if
 * wanted, remote settings. Shown starts one such world, reads both offers and ends it, so each
 * call is a fresh start of the game. One test keeps a single world instead and only moves its
 * clock.
 */
namespace Tests;

public sealed class OfferCalendarTests
{
    /// <summary>
    /// Day 1 of season 0. A season has 28 days, so season 94, which is 7 * 13 + 3, begins 2632 days
    /// later.
    /// </summary>
    static readonly DateTime firstDay = new(2026, 1, 5, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>Somebody starts the game every day of a season, morning and night.</summary>
    [Theory]
    [InlineData(0, "yoga 7000 Coin")]
    [InlineData(1, "chinaLee 56 Key")]
    [InlineData(6, "bride 14700 Coin")]
    [InlineData(7 * 13 + 3, "americanSinger 70 Key")]
    public void OffersComeAndGoOnTheirDays(int season, string sale)
    {
        for (var day = 1; day <= 28; day++)
            foreach (var hour in (double[])[0, 23.99])
            {
                var now = firstDay.AddDays(season * 28 + day - 1).AddHours(hour);
                // The sale runs from day 2 to day 4 and the gift from day 26, at both ends of each
                // day. The day stands on both sides only so that a failure names it.
                Assert.Equal((day, day is >= 2 and <= 4 ? sale : "", day >= 26), (day, Shown(now, now.AddDays(-7), out var gift), gift));
            }
    }

    [Fact]
    public void NewPlayersAndThoseWithOtherSettingsSeeNone()
    {
        // Day 3, when a sale would be on. Seven days since the install are just enough and 6.9 are
        // not; in the next call it is the setting that hides the sale. The last call moves on to
        // day 27, when the gift would be open.
        var now = firstDay.AddDays(2);
        Assert.Equal("", Shown(now, now.AddDays(-6.9), out _));
        Assert.Equal("", Shown(now, now.AddDays(-7), out _, """{"role_sale":""}"""));
        Assert.Equal("", Shown(now.AddDays(24), now, out var gift, """{"Special_gift_config":""}"""));
        Assert.False(gift);
    }

    /// <summary>Each of the two dates counts by itself.</summary>
    [Theory]
    [InlineData("""{"end_date":"2026-02-01"}""", true, true)]
    [InlineData("""{"start_date":"2026-01-01"}""", false, false)]
    [InlineData("""{"start_date":"2026-01-08","end_date":"2026-02-01"}""", false, false)]
    public void AnOfferNeedsNoFirstDay(string dates, bool isGift, bool isSale)
    {
        // The dates hold one opening brace, so this puts the fields of the sale in front of them
        // within the same object.
        var sale = dates.Replace("{", """{"role":"frank","type":"coins","price":"99","off":"0.5",""");
        var shown = Shown(
            firstDay.AddDays(1), firstDay.AddDays(-9), out var gift, $$"""{"Special_gift_config":{{dates}},"role_sale":{{sale}}}""");
        // On day 2 the calendar has a sale of its own, so only the name frank proves that the one
        // from the settings is shown.
        Assert.Equal((isGift, isSale), (gift, shown.StartsWith("frank")));
    }

    /// <summary>Somebody never closes the game.</summary>
    [Fact]
    public void OffersAlsoComeAndGoWhileTheGameIsOpen()
    {
        // The world is started once, so the offers have to notice the clock without a new start.
        // The days below count from 0: 1 is day 2 of the season and 25 is day 26.
        using var world = Start(firstDay, firstDay.AddDays(-9));
        (double Day, bool IsSale, bool IsGift)[] days =
            [(0, false, false), (1, true, false), (3.9, true, false), (4, false, false), (25, false, true)];
        foreach (var (day, isSale, isGift) in days)
        {
            world.Clock.UtcNow = firstDay.AddDays(day);
            Assert.Equal((day, isSale, isGift), (day, Pack.Sale?.IsOnSale == true, InDayGiftManager.Instance.IsOpen));
        }
    }

    static string Shown(DateTime now, DateTime installed, out bool gift, string? remote = null)
    {
        using var world = Start(now, installed, remote);
        gift = InDayGiftManager.Instance.IsOpen;
        var shown = Pack.Sale is { IsOnSale: true } sale ? $"{sale.Who} {sale.Price.Amount} {sale.Price.Currency}" : "";
        // Settings that hide an offer must not be logged as an error either.
        Assert.Empty(world.Log.Errors);
        return shown;
    }

    /// <summary>
    /// The clock and the settings file come before Init and LoadTables, so that both find them in
    /// place. Without remote text no file is written and the calendar decides. The caller disposes
    /// the world.
    /// </summary>
    static World Start(DateTime now, DateTime installed, string? remote = null)
    {
        var world = new World(Contents.Catalog);
        world.Clock.UtcNow = now;
        if (remote is not null)
            Files.Write(DesktopPlatform.Settings, remote);
        VantuSdk.Instance.Init();
        GlobalInit.LoadTables();
        PlayerInfo.Instance.firstInstallDate = installed;
        return world;
    }
}
