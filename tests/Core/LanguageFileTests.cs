/*
 * Reads the shipped texts through Strings and checks their numbers, placeholders, references and
 * size on the screen. Speak opens a world with the full catalog and switches the static
 * Strings.Language; the helpers read whatever language is set at that moment. The lists of keys
 * say how many values the game supplies: English is held against them, and each language against
 * English. Wrap and Fit lay texts out in a Label, with sample words for the values. A new locale
 * file joins the tests by its name alone.
 */
using System.Text.RegularExpressions;

namespace Tests;

/// <summary>Every language that comes with the game, in the places where it is shown.</summary>
public sealed partial class LanguageFileTests
{
    // What the game fills in; a mission has its goal besides.
    const string OneValue = """
        BOND_BUFF01 BOND_BUFF02 BOND_BUFF03 BOND_BUFF04 BOND_BUFF_GAMEOVER BP_REWARD03 BP_REWARD04 BP_SEASON
        CELEBRATION_POPUP_CHARACTER_UNLOCK CELEBRATION_POPUP_COINS_AMOUNT CELEBRATION_POPUP_KEYS_AMOUNT CELEBRATION_POPUP_KEY_AMOUNT
        CELEBRATION_POPUP_YOU_UNLOCKED_TROPHY COIN_BUTTON_HELPER_NUMBER_OF_COINS COIN_BUTTON_HELPER_NUMBER_OF_KEYS DAILY_CHALLENGE_DAY
        DAILY_TASK_COIN_TIP_DES DAILY_TASK_RANK_BANNER_LOCK DAILY_TASK_RANK_END_DES DAILY_TASK_RANK_END_TITLE01 DAILY_TASK_RANK_END_TITLE02
        DAILY_TASK_RANK_END_TOP01 DAILY_TASK_RANK_TOP01 DAILY_TASK_SCORE_TIP_DES01 DAILY_TASK_SCORE_TIP_DES02
        EVENT_CRAZY_RUNNER_POPUP_BOTTOM_INFO EVENT_CRAZY_RUNNER_POPUP_CD_INFO EVENT_CRAZY_RUNNER_POPUP_START_BTN
        EVENT_CRAZY_RUNNER_PREPARE_POPUP_TITLE INDAY_PACK_DES NOT_ENOUGH_UNLOCK_TIP PURCHASE_COINS_MULTIPLE_NO_INTERNET
        PURCHASE_COINS_MULTIPLE_NO_INTERNET_NO_BILLING PURCHASE_COINS_ONE_NO_INTERNET PURCHASE_COINS_ONE_NO_INTERNET_NO_BILLING
        PURCHASE_EVENT_COINS_MULTIPLE_NO_INTERNET PURCHASE_EVENT_COINS_ONE_NO_INTERNET PURCHASE_KEYS_MULTIPLE_NO_INTERNET
        PURCHASE_KEYS_MULTIPLE_NO_INTERNET_NO_BILLING PURCHASE_KEYS_ONE_NO_INTERNET PURCHASE_KEYS_ONE_NO_INTERNET_NO_BILLING
        RANK_HONOR_REWARD RANK_HORNOR_SCORE RANK_HORNOR_TIP_MY RANK_HORNOR_TIP_OTHER RANK_REWARD_LAB_01 RANK_REWARD_LAB_02
        RANK_REWARD_LAB_03 RANK_SCREEN_LV_LABEL RANK_SEASON SAVE_DAMAGED_INFO SAVE_FAIL_CLOSED SCORE_CHALLENGE_END
        SCORE_CHALLENGE_END2 SET_VERSION_LAB SLOTS_BOOST_BTN SLOTS_BOOST_TIP_DES
        THEME_UNLOCK_DESCRIPTION UI_POPUP_ACTIVITE_COLLECTION_EXCHANGE_FOR UI_POPUP_ACTIVITY_SCORE_MULTIPLE_TITLE1
        UI_POPUP_ACTIVITY_SCORE_MULTIPLE_TITLE2 UI_SCREEN_RANK_LEFT
        UI_POPUP_GET_FREE_REWARD_LEVEL_UP_TITLE UI_POPUP_GET_FREE_ROLE_TITLE1 UI_POPUP_GET_FREE_ROLE_TITLE2
        UI_POPUP_ONLINE_REWARD_INTERVAL_TIME UI_POPUP_TRY_HOVERBOARD_SKILL1_H UI_POPUP_TRY_HOVERBOARD_SKILL1_R
        UI_SCREEN_CHARACTER_SELECT_BUTTON_LEVELLOCK UNLOCK_NEWSCENE_POPUP_SCENE_DESCRIP UNLOCK_NEWSCENE_POPUP_SCENE_NAME
        METRES UPGRADES_SCOREBOOSTER MAIL_SEASON_TITLE MAIL_PLACE_TITLE MAIL_PLACE
        NUMBER_UNITS DAILY_CHALLENGE_DAY_ON UI_SCREEN_RANK_MEDAL_YOU_HAVE EVENT_CRAZY_RUNNER_PREPARE_POPUP_INFO
        TASK_POPUP_TASK_SET_NUMBER OLD_HIGHSCORE CHALLENGE_PRIZE_DAY
        """;

    /// <summary>
    /// Looked up before the list of single values, so a key that stood in both would count as
    /// taking two.
    /// </summary>
    const string TwoValues = """
        BP_REWARD_TIP CELEBRATION_POPUP_COLLECT_MORE_TOKENS CELEBRATION_POPUP_EVENT_BOARD_TRYOUT DAILY_CHALLENGE_BEAT RANK_TIME_LAB
        SAVE_ME_PK_LAB MAIL_SEASON UI_CELEBRATION_GE LIST_OF_NAMES WORDS_IN_A_ROW CHALLENGE_RULE
        """;

    /// <summary>
    /// Compared as one whole key, not split like the lists above; a second key here would need a
    /// set of its own.
    /// </summary>
    const string ThreeValues = "MAIL_SEASON_FINDS";

    static readonly HashSet<string> one = [.. Keys(OneValue)];
    static readonly HashSet<string> two = [.. Keys(TwoValues)];

    /// <summary>
    /// Found on the disk when the tests are collected: German_locale.txt yields the case "German".
    /// </summary>
    public static TheoryData<string> Languages =>
        [.. Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "data/Text"), "*_locale.txt").Select(LanguageOf)];

    /// <summary>
    /// The short form follows the units of each language. 1,410,000 is 141 times ten thousand in
    /// Japanese and 14.1 times a hundred thousand in Hindi.
    /// </summary>
    [Theory]
    [InlineData("English", "12,345 20% 930K 1.41M")]
    [InlineData("German", "12.345 20 % 930 Tsd. 1,41 Mio.")]
    [InlineData("French", "12 345 20 % 930 k 1,41 M")]
    [InlineData("Turkish", "12.345 %20 930 bin 1,41 mn")]
    [InlineData("Japanese", "12,345 20% 93万 141万")]
    [InlineData("Hindi", "12,345 20% 9.3 लाख 14.1 लाख")]
    public void WritesNumbersAsItsReadersDo(string language, string numbers)
    {
        using var world = Speak(language);
        // No-break and hair spaces become plain ones, so that the expected texts above can be
        // typed and read normally.
        Assert.Equal(
            numbers,
            $"{12345.Grouped()} {20.Percent()} {930_000f.Short()} {1_410_000f.Short()}".Replace('\u00a0', ' ').Replace('\u200a', ' '));
        // Below a thousand there is no unit, and the short form equals the grouped one.
        Assert.Equal(999.Grouped(), 999f.Short());
    }

    [Theory]
    [InlineData("English", "Ellen, Frank, Lee; 2d 3h; 3× Key")]
    [InlineData("Chinese", "艾莲、弗兰克、小李; 2天3小时; 3× 钥匙")]
    public void PutsWordsTogetherAsItsReadersDo(string language, string words)
    {
        using var world = Speak(language);
        var names = Phrases.List(
            Strings.Get(LanguageKey.CHARACTERS_ELLEN), Strings.Get(LanguageKey.CHARACTERS_FRANK), Strings.Get(LanguageKey.CHARACTERS_LEE));
        var keys = Phrases.Count(3, Strings.Get(LanguageKey.UPGRADES_KEY)).Replace('\u00a0', ' ');
        // The time is 2 days and 3 hours; its zero minutes and seconds must not appear.
        Assert.Equal(words, $"{names}; {TimeCoolDown.Text(new(2, 3, 0, 0))}; {keys}");
    }

    [Fact]
    public void TakesTheValuesThatTheGameGives()
    {
        using var world = Speak("English");
        // Enum.GetNames sorts by value, so this leaves out the member with the lowest one.
        foreach (var key in Enum.GetNames<LanguageKey>().Skip(1))
        {
            // The first match decides: three values, then two, then one by list or by the pattern
            // for goals. A key found nowhere must have no placeholder, so a new text with a value
            // fails here until it is listed.
            var given = key == ThreeValues ? 3 : two.Contains(key) ? 2 : one.Contains(key) || Goal().IsMatch(key) ? 1 : 0;
            var taken = ValuesOf(key).Length;
            Assert.True(
                given == taken,
                $"{key} takes {taken} values, and the game gives {given}. "
                    + $"Is the text right? Then put {key} where it belongs among the lists above.");
        }
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void TakesTheSameValuesAsEnglish(string language)
    {
        using var world = Speak("English");
        // ToDictionary runs at once, while English is still set. A lazy query would be evaluated
        // after the switch and compare the language with itself.
        var english = Enum.GetNames<LanguageKey>().Skip(1).ToDictionary(static key => key, ValuesOf);
        Strings.Language = language;
        foreach (var (key, values) in english)
        {
            var text = Strings.Get(key);
            // ValuesOf sorts its result, so a translation may put {1} before {0}, but may neither
            // drop nor add one.
            Assert.True(
                values.SequenceEqual(ValuesOf(key)),
                $"{key} has {string.Join(", ", values)} in English, and in {language}: {text}");
            // With the whole placeholders taken out, none of these marks may be left. A broken one
            // such as "{0" leaves its brace behind and is caught.
            Assert.True(Value().Replace(text, "").IndexOfAny(['{', '}', '[', ']', '_', '\\']) < 0, $"{key}: {text}");
        }
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void SaysWhatTheGameReliesOn(string language)
    {
        using var world = Speak(language);

        // not words but names of drawings
        Assert.All(
            Enum.GetNames<LanguageKey>().Where(key => key.StartsWith("ATLAS_") || key == "INDAY_PACK_TITLE"),
            key => Assert.NotNull(world.Catalog.Drawing(Strings.Get(key)))
        );

        // riddles show their word
        Assert.All(
            Enum.GetNames<LanguageKey>().Where(static key => key.StartsWith("WORD_")),
            static key => Assert.Contains('#', Strings.Get(key)));

        // letters show who has signed them
        Assert.True(Characters.LoadFile());
        // The writers are worked out here, in the language under test, before the next line
        // switches to English. Titles are left out, as only the letters themselves are signed.
        var writers = Enum.GetNames<LanguageKey>().Where(static key => key.StartsWith("MAIL_") && !key.EndsWith("_TITLE"))
            .ToDictionary(static key => key, Writer);
        Strings.Language = "English";
        // The key is on both sides only so that a failure names the letter.
        Assert.All(writers, static mail => Assert.Equal((mail.Key, Writer(mail.Key)), (mail.Key, mail.Value)));
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void FitsItsPlace(string language)
    {
        using var world = Speak(language);
        // Each call stands for one kind of place: font size, width and the texts shown there. A
        // text that moves to a place of another size must move to the matching call.
        Fit(24, 128, "UI_BOTTOM_SHOP_FOOTER_STORE UI_BOTTOM_SHOP_FOOTER_UPGRADES SHOP_BOTTOM_OFFERS UI_BOTTOM_CHARACTER_FOOTER_CHARACTERS");
        Fit(36, 130, "SAVE_ME_POPUP_BUTTON_LABEL3 UI_POPUP_SAVE_ME_BUTTON_FREE UI_SCREEN_SHOP_FREE_GEMS_GET");
        Fit(32, 130, "LEAVING_BTN02", lines: 2);
        Fit(30, 122, "UI_ROLE_VIEW");
        Fit(34, 210, "UI_SCREEN_GAME_OVER_NO_THANKS UI_POPUP_DAILY_BUTTON_GET UI_POPUP_LOTTERY_BUTTON_SPIN_FREE UPGRADE_BTN_LAB");
        Fit(34, 250, "LEAVING_BTN01 BOX_OPEN_SHOW_ALL_REWARD_VIDEO_BTN UI_POPUP_RATE_BUTTON_GOOD UI_POPUP_RATE_BUTTON_BAD");
        Fit(66, 300, "TAP_TO_PLAY");
        Fit(50, 370,
            "UI_SCREEN_GAME_OVER_TITLE TASK_POPUP_MAIN_TITLE UI_POPUP_ACHIEVEMENT_TITLE UI_POPUP_SETTING_TITLE UI_POPUP_DAILY_TITLE");
        Fit(46, 390, "BP_NAME UI_POPUP_LOTTERY_TITLE UI_POPUP_ONLINE_REWARD_TITLE LEAVING_TITLE SAVE_ME_POPUP_BUTTON_LABEL");
        Fit(28, 42, "UI_POPUP_TRY_HOVERBOARD_TIME_D UI_POPUP_TRY_HOVERBOARD_TIME_H UI_POPUP_TRY_HOVERBOARD_TIME_M");
        // The goals are chosen by pattern and joined with spaces, because Fit splits its list
        // again.
        Fit(26, 360, string.Join(' ', Enum.GetNames<LanguageKey>().Where(key => Goal().IsMatch(key))), lines: 2);

        // of these a picture shows only one or two
        Wrap(27, 600, 5, "MAIL_");
        Wrap(23, 560, 2, "WORD_");
        Wrap(34, 460, 2, "CHEER_");
        Wrap(26, 600, 2, "LOADING_TIPS_LAB");
        Wrap(23, 370, 3, "SAVE_FAIL");
    }

    /// <summary>
    /// Gives each placeholder once and in order: "{1} of {0}, {1}" yields {0} and {1}. It reads the
    /// current language, so callers must set that first.
    /// </summary>
    static string[] ValuesOf(string key) => [.. Value().Matches(Strings.Get(key)).Select(static match => match.Value).Distinct().Order()];

    static Characters.CharacterType Writer(string mail) => EmailLine.Sender("", Strings.Get(mail));

    /// <summary>
    /// The keys argument is a prefix, not a list, so later texts that begin alike are checked too.
    /// {0} and # are filled with longish words; any other placeholder is measured as it stands.
    /// </summary>
    static void Wrap(int size, float room, int lines, string keys)
    {
        foreach (var key in Enum.GetNames<LanguageKey>().Where(key => key.StartsWith(keys)))
        {
            var label = new Label(Strings.Get(key).Replace("{0}", "Megalodon").Replace("#", "BANANA"))
            {
                FontSize = size, Size = new(room, 0), Lines = lines
            };
            Assert.True(label.Layout.Fits, $"{key}: {label.Text}");
        }
    }

    // English leaves room for longer languages; those may shrink a little.
    static void Fit(int size, float room, string keys, int lines = 1)
    {
        // English must keep its full size, while others may go down to three quarters: 24 may
        // become 18, and 50 may become 37.5.
        var least = Strings.Language == "English" ? size : size * .75f;
        foreach (var key in Keys(keys))
        {
            var label = new Label(Strings.Get(key).Replace("{0}", "2500")) { FontSize = size, Size = new(room, 0), Lines = lines };
            Assert.True(label.Layout.FontSize >= least, $"{key}: {label.Text}");
        }
    }

    static World Speak(string language)
    {
        var world = new World(Contents.Catalog);
        Strings.Language = language;
        // A language that cannot be used may leave the former one in place. Without this check a
        // test would then pass on the wrong texts.
        Assert.Equal(language, Strings.Language);
        return world;
    }

    static string LanguageOf(string file) => Path.GetFileName(file).Replace("_locale.txt", "");

    /// <summary>
    /// A null separator splits at any white space, line breaks included; the cast picks the
    /// overload. Empty entries from runs of white space are dropped.
    /// </summary>
    static string[] Keys(string list) => list.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// Matches a single digit in braces only; neither {10} nor {0:N} would count as a value.
    /// </summary>
    [GeneratedRegex(@"\{\d\}")]
    private static partial Regex Value();

    /// <summary>
    /// Goals begin with TASK_, but not with TASK_POPUP or TASK_TIP, and do not end in SINGLE. Hence
    /// TASK_POPUP_TASK_SET_NUMBER has to be listed by hand among the texts with one value.
    /// </summary>
    [GeneratedRegex("^TASK_(?!POPUP|TIP)(?!.*SINGLE$)")]
    private static partial Regex Goal();
}
