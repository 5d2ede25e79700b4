/*
 * Gives the language checker a German table with one slip at a time and expects the exact message,
 * then expects none for the shipped tables. Each case works in a temporary directory that holds
 * the shipped English table, the German glossary and a German table made of nothing but the given
 * lines. Such a table lacks almost every text and so draws many other messages, which is why the
 * test only looks for its own among them.
 */
namespace Tests;

/// <summary>What the check of the languages finds, and that it finds nothing in ours.</summary>
public sealed class LanguageTableTests
{
    /// <summary>Somebody slips while writing in his language.</summary>
    [Theory]
    [InlineData("[NOT_A_TEXT] Nichts", "German_locale.txt, row 1, NOT_A_TEXT: there is no such text.")]
    [InlineData("[RANK_SEASON] Saison", "German_locale.txt, row 1, RANK_SEASON: has other values or colours than \"Honour season {0}\".")]
    [InlineData("[DAILY_TASK_HELP_DES08] Run! The points of all your runs add up.",
        "German_locale.txt, row 1, DAILY_TASK_HELP_DES08: is still English.")]
    [InlineData("[EVENT_TAP_TIP] Ab 1,000 Punkten", "German_locale.txt, row 1, EVENT_TAP_TIP: writes numbers as others do: 12.345.")]
    [InlineData("[TEMAWORK_TITLE] Lauf\n[EVENT_MARATHON_TITLE] Lauf",
        "German_locale.txt, row 2, EVENT_MARATHON_TITLE: says the same as TEMAWORK_TITLE.")]
    [InlineData("[BOND_BUFF01] Boards halten {0} länger", "German_locale.txt, row 1, BOND_BUFF01: has lost its unit, or found one.")]
    [InlineData("[NUMBER_UNITS] 1000:{0} Tsd.", "German_locale.txt, row 1, NUMBER_UNITS: has a unit missing: 1000:{0}K 1000000:{0}M.")]
    [InlineData(
        "[UI_POPUP_DAILY_BUTTON_GET] Holen", "German_locale.txt, row 1, UI_POPUP_DAILY_BUTTON_GET: is \"abholen\" in the glossary.")]
    [InlineData("[UI_POPUP_SETTING_REDEEM] Code\n[MAIL_WORD] Wähl „Geschenkcode“.",
        "German_locale.txt, row 2, MAIL_WORD: names another button than UI_POPUP_SETTING_REDEEM.")]
    [InlineData("[BOND_BUFF01] Boards halten {0} % länger",
        "German_locale.txt, row 1, BOND_BUFF01: may break its line before a mark: the space there must hold.")]
    [InlineData("[EVENT_TAP_TIP] Sieh nach!", "German_locale.txt, row 0, RANK_SEASON: is missing.")]
    public void TheTableOfALanguageNamesItsMistakes(string line, string mistake)
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            // The reference for the comparison: messages about values, units and untranslated
            // texts depend on what English says.
            File.Copy(Path.Combine(AppContext.BaseDirectory, "data/Text/English_locale.txt"),
                Path.Combine(folder.FullName, "English_locale.txt"));
            // Needed by the case in which a button must be "abholen".
            File.Copy(Path.Combine(AppContext.BaseDirectory, "data/Text/German_glossary.txt"),
                Path.Combine(folder.FullName, "German_glossary.txt"));
            // A line break in the case makes a second row, hence the "row 2" in some messages.
            File.WriteAllText(Path.Combine(folder.FullName, "German_locale.txt"), line);
            // One whole message must equal the expected text, file and row included; a part of it
            // is not enough.
            Assert.Contains(mistake, Tables.LanguageTables.Check(folder.FullName).Select(static found => found.ToString()));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    [Fact]
    public void TheTablesOfAllLanguagesAreSound() =>
        Assert.Empty(Tables.LanguageTables.Check(Path.Combine(AppContext.BaseDirectory, "data/Text")));
}
