using System.Globalization;

namespace Laneway;

/// <summary>The word of the day, which the player collects letter by letter.</summary>
public sealed partial class DailyWordsData : IService
{
    /// <summary>Places in the list of chests, one digit for each word whose chest the player has not had yet.</summary>
    const string OwedChests = "DailyWordChests";

    /// <summary>The day of the last word that was completed.</summary>
    readonly SavedTime LastGetRewardTime = new("DailyWordsLastGetRewardTime");

    /// <summary>The letters on the track.</summary>
    readonly HashSet<DailyWordPickup> pickups = [];

    public DailyWordsData() => FreshUnlockTime();

    /// <summary>A completed word: its chest comes after the run, in this game or the next.</summary>
    public bool GameOverGetChest => Prefs.Get(OwedChests, "") != "";

    /// <summary>What the word brings today.</summary>
    public OnedailywordsReward Reward => ChestOf(current_dayRewardID);

    public string _dailyWord => Today?.word ?? "";
    public string _dailyQuestion => Today?.question ?? "";

    public bool isDailyWordComplete => _dailyWord != "" && GetNewDailyLetter() == default;

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>Null when a newer game no longer knows it.</summary>
    OneWords? Today
    {
        get
        {
            var id = current_wordID;
            foreach (var word in OneWords.All)
                if (word.id == id)
                    return word;
            return null;
        }
    }

    /// <summary>The first one that the player lacks; none when he has them all.</summary>
    public char GetNewDailyLetter()
    {
        var word = _dailyWord;
        for (var i = 0; i < word.Length; i++)
            if (!HasLetter(i))
                return word[i];
        return default;
    }

    /// <summary>The last letter was found. The profile may be older than that; older games knew only the day.</summary>
    bool IsComplete
    {
        get => Prefs.Get("DailyWordComplete", LastGetRewardTime.Read() == Day ? 1 : 0) == 1;
        set => Prefs.Set("DailyWordComplete", value ? 1 : 0);
    }

    public bool HasLetter(int place) => Player.current_wordGet[place] || IsComplete;

    public void InitializePickup(DailyWordPickup pickup)
    {
        pickups.Add(pickup);
        pickup.Letter = GetNewDailyLetter();
    }

    public void DeactivatePickup(DailyWordPickup pickup) => pickups.Remove(pickup);

    /// <summary>Equal letters count from the first on.</summary>
    public void PickedupLetter(char letter)
    {
        var word = _dailyWord;
        for (var i = 0; i < word.Length; i++)
            if (word[i] == letter && !HasLetter(i))
            {
                Keep(i);
                return;
            }
    }

    /// <summary>All that still lie on the track carry the next letter.</summary>
    public void NotifyPickups()
    {
        foreach (var pickup in pickups)
            pickup.Letter = GetNewDailyLetter();
    }

    /// <summary>The chest is the player's now; null when none is owed.</summary>
    public OnedailywordsReward? TakeChest()
    {
        if (Prefs.Get(OwedChests, "") is not [var first, .. var later])
            return null;
        Prefs.Set(OwedChests, later);
        return ChestOf(first - '0');
    }

    void Keep(int place)
    {
        Player.current_wordGet[place] = true;
        var isLast = isDailyWordComplete;
        if (isLast)
        {
            LastGetRewardTime.Write(Day);
            IsComplete = true;
            Prefs.Set(OwedChests, Prefs.Get(OwedChests, "") + Math.Clamp(current_dayRewardID, 0, OnedailywordsReward.All.Count - 1));
        }
        Save();
        var news = UISliderInController.Found;
        news?.OnLetterTaskShowLetter(place.ToString(CultureInfo.InvariantCulture));
        if (!isLast)
            return;
        news?.OnLetterTaskShowComplete(_dailyWord);
        GameCenter.GameCenterManager.Instance.Unlock(GameCenter.GameCenterManager.WordWhiz);
    }

    /// <summary>
    /// Now, also in a run: letters outlive a game that is cut off, and those of one word are never taken for those of the next.
    /// </summary>
    static void Save()
    {
        Player.SaveIfImmediatelyDirty();
        Player.SaveIfDirty();
    }

    static OnedailywordsReward ChestOf(int wordsInRow) =>
        OnedailywordsReward.All[Math.Clamp(wordsInRow, 0, OnedailywordsReward.All.Count - 1)];
}
