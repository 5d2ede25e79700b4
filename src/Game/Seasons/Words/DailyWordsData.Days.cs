using System.Globalization;

namespace Laneway;

/// <summary>
/// Each day brings another word: with a start of the game, or with the menu of one that has stood open. It is midnight when it is so in
/// UTC.
/// </summary>
public sealed partial class DailyWordsData
{
    readonly Aside aside = new("DailyWordsAside", "current_dayRewardID");

    /// <summary>When the word of today ends.</summary>
    public DateTimeS freshTime { get; } = new("DailyWordsFreshTime", Now);

    public int current_wordID { get => Prefs.Get("current_wordID", 0); set => Prefs.Set("current_wordID", value); }

    /// <summary>How many words in a row were completed before this one.</summary>
    public int current_dayRewardID { get => Prefs.Get("current_dayRewardID", 0); set => Prefs.Set("current_dayRewardID", value); }

    /// <summary>1 once the player has looked at the word of today.</summary>
    public int dailylettersShowYellowBtn
    {
        get => Prefs.Get("dailylettersShowYellowBtn", 0);
        set => Prefs.Set("dailylettersShowYellowBtn", value);
    }

    static DateTime Now => World.Current.Clock.UtcNow;

    /// <summary>The day that the word belongs to, also when it is completed after midnight.</summary>
    DateTime Day => freshTime.NextFreeDTime.Date.AddDays(-1);

    public static DateTime GetTomorrowZeroTime(DateTime date) => date.Date.AddDays(1);

    /// <summary>The game has stood open: whoever is still at yesterday's word has one more day for it.</summary>
    public void Renew()
    {
        if (isDailyWordComplete || freshTime.NextFreeDTime.AddDays(1) < Now)
            FreshUnlockTime();
    }

    void FreshUnlockTime()
    {
        var end = freshTime.NextFreeDTime;
        if (end.AddDays(1) < Now)
            SetDailyWordsClear();
        else if (end < Now)
            SetDailyWordsContinuity();
        // only the clock was ahead: the last word is of yesterday or today. A row that has grown longer since then holds
        var wordsInRow = current_dayRewardID;
        foreach (var day in (ReadOnlySpan<DateTime>)[Now.Date.AddDays(-1), Now.Date])
            aside.TakeBack(SavedTime.Stamp(day).ToString(CultureInfo.InvariantCulture));
        current_dayRewardID = Math.Max(wordsInRow, current_dayRewardID);
    }

    /// <summary>A whole day was missed: words in a row are counted anew.</summary>
    void SetDailyWordsClear()
    {
        if (IsComplete)
            current_dayRewardID++;
        if (current_dayRewardID > 0)
            aside.Put(LastGetRewardTime.Text);
        Begin(OneWords.All, wordsInRow: 0);
    }

    /// <summary>Another word than yesterday.</summary>
    void SetDailyWordsContinuity()
    {
        if (!IsComplete && current_dayRewardID > 0)
            aside.Put(LastGetRewardTime.Text);
        Begin([.. OneWords.All.Where(word => word.id != current_wordID)], IsComplete ? current_dayRewardID + 1 : 0);
    }

    void Begin(IReadOnlyList<OneWords> words, int wordsInRow)
    {
        dailylettersShowYellowBtn = 0;
        freshTime.SetFreeTime(GetTomorrowZeroTime(Now));
        IsComplete = false;
        if (words.Count > 0)
            current_wordID = words[World.Current.Random.Next(words.Count)].id;
        current_dayRewardID = wordsInRow;
        Player.current_wordGet = 0;
        Save();
    }
}
