/*
 * Holds the flags, dates and counters by which popups, chests, videos and offers decide whether to
 * appear, along with claimed letters, spent finds and used gift codes. Most of it is plain state:
 * the properties pass new values through Change or Keep, and the screens make the decisions. The
 * two dictionaries are different, for they change only by adding to an entry, and their methods
 * set _dirty themselves because no setter does it for them.
 */
namespace Laneway;

/// <summary>Popups and offers that are shown once, or once a day.</summary>
public sealed partial class PlayerInfo
{
    bool _menuSliderShow;
    bool _autoShowChangePlayerName;
    bool _firstGameOverNoRemind;
    bool _hasRated;
    bool _hasFacebookLogin;
    bool _nextBlackFive;
    bool _newDayVideoShop;
    bool _videoShopEveryDayShowTip;
    bool _nextDailyLimit;
    bool _collectPopupShow;
    DateTime _collectPopupClick;
    bool _ignoreSubscriptionPopup;
    DateTime _ignoreSubscriptionNextTime;
    int _openFreeChestCount;
    int _openNormalChestCount;
    int _openFreeViewChestCountPerDay;
    int _clickGameOverChestButtonCountPerDay;
    int _gameOverFullAdCount;
    DateTime _gameOverFullAdLastDate;
    int _watchFreeVideoTime;
    string _emails = "";
    /// <summary>
    /// Keyed by the title of the collection. A title gets its entry with the first spending, and
    /// until then counts as 0.
    /// </summary>
    Dictionary<string, int> spentFinds = [];
    /// <summary>
    /// Keyed by the code exactly as passed in, so two spellings of one code are counted apart.
    /// </summary>
    Dictionary<string, int> giftCodes = [];

    public bool menuSliderShow { get => _menuSliderShow; set => Change(ref _menuSliderShow, value); }
    public bool autoShowChangePlayerName { get => _autoShowChangePlayerName; set => Change(ref _autoShowChangePlayerName, value); }
    public bool firstGameOverNoRemind { get => _firstGameOverNoRemind; set => Change(ref _firstGameOverNoRemind, value); }
    public bool hasRated { get => _hasRated; set => Change(ref _hasRated, value); }
    public bool hasFacebookLogin { get => _hasFacebookLogin; set => Keep(ref _hasFacebookLogin, value); }

    public bool nextBlackFive { get => _nextBlackFive; set => Change(ref _nextBlackFive, value); }
    public bool newDayVideoShop { get => _newDayVideoShop; set => Change(ref _newDayVideoShop, value); }
    public bool videoShopEveryDayShowTip { get => _videoShopEveryDayShowTip; set => Change(ref _videoShopEveryDayShowTip, value); }
    public bool nextDailyLimit { get => _nextDailyLimit; set => Change(ref _nextDailyLimit, value); }

    public bool collectPopupShow { get => _collectPopupShow; set => Change(ref _collectPopupShow, value); }
    public DateTime collectPopupClick { get => _collectPopupClick; set => Change(ref _collectPopupClick, value); }
    public bool ignoreSubscriptionPopup { get => _ignoreSubscriptionPopup; set => Change(ref _ignoreSubscriptionPopup, value); }
    public DateTime ignoreSubscriptionNextTime
    {
        get => _ignoreSubscriptionNextTime;
        set => Change(ref _ignoreSubscriptionNextTime, value);
    }

    /// <summary>
    /// Held at zero from below, so a caller may subtract without looking first: 1 - 3 is stored as
    /// 0.
    /// </summary>
    public int openFreeChestCount { get => _openFreeChestCount; set => Change(ref _openFreeChestCount, Math.Max(value, 0)); }
    public int openNormalChestCount { get => _openNormalChestCount; set => Change(ref _openNormalChestCount, Math.Max(value, 0)); }
    /// <summary>
    /// Unlike the two totals above, this is stored as given, and the setter looks at no date.
    /// Whoever counts has to begin again at 0 on a new day.
    /// </summary>
    public int openFreeViewChestCountPerDay
    {
        get => _openFreeViewChestCountPerDay;
        set => Change(ref _openFreeViewChestCountPerDay, value);
    }
    public int clickGameOverChestButtonCountPerDay
    {
        get => _clickGameOverChestButtonCountPerDay;
        set => Change(ref _clickGameOverChestButtonCountPerDay, value);
    }

    /// <summary>
    /// Count and date are set independently of each other, so a caller that starts a new day has to
    /// write both.
    /// </summary>
    public int gameOverFullAdCount { get => _gameOverFullAdCount; set => Change(ref _gameOverFullAdCount, value); }
    public DateTime gameOverFullAdDate { get => _gameOverFullAdLastDate; set => Change(ref _gameOverFullAdLastDate, value); }

    /// <summary>Free videos left.</summary>
    public int watchFreeVideoTime { get => _watchFreeVideoTime; set => Keep(ref _watchFreeVideoTime, value); }

    /// <summary>Which letters the player has claimed: it is saved in one with what lay in them.</summary>
    public string emails { get => _emails; set => Change(ref _emails, value); }

    /// <summary>How much of what was found for a collection is gone: saved in one with what came in its place.</summary>
    public int GetSpentFinds(string title) => spentFinds.GetValueOrDefault(title);

    /// <summary>
    /// Adds to what is already spent: 30 and then 20 for the same title make 50. Neither the price
    /// nor the finds are checked here, so the caller first compares what was found, less
    /// GetSpentFinds, with the price.
    /// </summary>
    public void SpendFinds(string title, int price)
    {
        spentFinds[title] = GetSpentFinds(title) + price;
        _dirty = true;
    }

    /// <summary>How often a gift code has brought something.</summary>
    public int GetGiftCode(string code) => giftCodes.GetValueOrDefault(code);

    /// <summary>
    /// Call it once the code has brought something, not when it is typed in, since callers read the
    /// number as uses. There is no limit here; compare GetGiftCode with the allowed number
    /// beforehand.
    /// </summary>
    public void CountGiftCode(string code)
    {
        giftCodes[code] = GetGiftCode(code) + 1;
        _dirty = true;
    }
}
