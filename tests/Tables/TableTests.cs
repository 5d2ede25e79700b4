/*
 * Checks the tables that people edit against the texts the game ships with, and the goods in them
 * against the models. AllTables.Make turns a folder of csv files into texts and a list of
 * mistakes. The first test compares its texts with the files beside the tests, the second loads
 * them as the game does, and the third spoils a copy of the tables, one slip at a time, and looks
 * for the right complaint.
 */
using System.Text;
using Tables;

namespace Tests;

public sealed class TableTests
{
    /// <summary>
    /// Read from beside the built tests, so it is the copy made by the last build that counts.
    /// </summary>
    static readonly string data = Path.Combine(AppContext.BaseDirectory, "data");

    [Fact]
    public void TextsSayWhatTheTablesSay()
    {
        var (texts, mistakes) = AllTables.Make(Path.Combine(data, "tables"));
        // Comes before the comparison: with a mistake in a table its text is not worth comparing,
        // and the mistake says more.
        Assert.Empty(mistakes);
        Assert.All(
            texts.List(),
            name =>
                Assert.True(
                    File.ReadAllText(Path.Combine(data, name)) == Encoding.UTF8.GetString(texts.Read(name)!),
                    $"{name} is older than its table: dotnet run --project tools/Tables"
                )
        );
    }

    /// <summary>What is sold can be shown, and the game reads back what the tables say.</summary>
    [Fact]
    public void EverythingOnSaleHasItsModel()
    {
        using var world = new World(Contents.Catalog);
        // Loading stops at the first that fails, as && goes no further.
        Assert.True(Characters.LoadFile() && CharacterThemes.LoadFile() && Helmets.Load());

        // A character is shown by its modelName, an outfit by its character and its place counted
        // from 1: the second outfit of a character ends in " 2".
        string[] figures =
        [
            .. Characters.characterOrder.Select(character => Characters.characterData[character].modelName!),
            .. CharacterThemes.characterCustomThemes.SelectMany(pair => pair.Value.Select((_, place) => $"{pair.Key} {place + 1}")),
        ];
        // Sorted lists are compared as a whole, so it fails both for goods without a model and for
        // a model that nobody sells. The Guard is left out because he is a figure but not on sale.
        Assert.Equal(
            world.Catalog.Labelled("figures").Concat(world.Catalog.Labelled("outfits")).Except(["Models/Figures/Guard"]).Order(),
            figures.Select(name => "Models/Figures/" + name).Order()
        );
        Assert.Equal(
            world.Catalog.Labelled("boards").Order(),
            Helmets.helmOrder.Select(board => "Models/Boards/" + Helmets.helmData[board].helmModelName).Order()
        );
        Assert.Empty(world.Log.Errors);
    }

    /// <summary>Somebody slips while editing a line.</summary>
    [Theory]
    [InlineData("characters", "frank,", "Frank,", "characters.csv, row HERE, character: \"Frank\" is no CharacterType.")]
    [InlineData("characters", ",1500,", ",l500,", "characters.csv, row HERE, Price: \"l500\" is no whole number.")]
    [InlineData("characters", ",1500,", ",,", "characters.csv, row HERE, Price: a price of 0 means free.")]
    [InlineData("characters", "frank,", "slick,", "characters.csv, row HERE, character: slick stands here twice.")]
    [InlineData("outfits", "vampire,", "witch,", "outfits.csv, row END, character: the game knows 1 outfits of vampire.")]
    [InlineData("loginAwards", "clown", "frank", "loginAwards.csv, row HERE, characterType: frank is not won by coming back.")]
    [InlineData("loginAwards", "Keys,3", "Helmet,3", "loginAwards.csv, row HERE, type: it does not say which Helmet or how many.")]
    [InlineData("upgrades", "UPGRADES_JETPACK,", "UPGRADES_JETPAK,",
        "upgrades.csv, row HERE, name: \"UPGRADES_JETPAK\" is no LanguageKey.")]
    [InlineData("upgrades", "UPGRADES_JETPACK,", "NULL,", "upgrades.csv, row HERE, name: players read it.")]
    [InlineData("levelPrizes", "prizeEntries3,Work", "prizeEntries,Work",
        "levelPrizes.csv, row END, itemType: the game counts on Work in prizeEntries3.")]
    [InlineData("missions", "JumpBarriers,15,", "JumpBus,4,", "deeds.csv, row END, type: JumpBus is missing.")]
    [InlineData("missions", "Jetpack,1,", "Jetpack,6,", "missions.csv, row HERE, pickupGoal: deeds.csv says that it takes too long.")]
    [InlineData("missions", "Run,10000,", "Run,900000,", "missions.csv, row HERE, skillGoal: deeds.csv says that it takes too long.")]
    [InlineData("seasons", "witch,", "clown,", "seasons.csv, row HERE, passRunner: clown is not won by battlepass.")]
    [InlineData("passTiers", "14,10,headstart2000,1,8", "14,10,headstart2000,1,6",
        "passTiers.csv, row HERE, lockedday: it opens no earlier than the tier before it.")]
    [InlineData("passTiers", "bp_helmet", "coins", "passTiers.csv, row HERE, Freereward: tier 20, and no other, pays bp_helmet.")]
    [InlineData("offers", "config,26", "config,29", "offers.csv, row HERE, firstDay: a season has the days 1 to 28.")]
    [InlineData("offers", "config,26", "config,4", "offers.csv, row HERE, firstDay: role_sale runs on the same days.")]
    [InlineData("campaigns", "season,18", "season,16", "campaigns.csv, row HERE, firstDay: 004 runs on the same days.")]
    [InlineData("letters", "PARCEL", "PARCELS", "letters.csv, row HERE, letter: there is no text MAIL_PARCELS.")]
    [InlineData("letters", "3-1", "3", "letters.csv, row HERE, amounts: there is one for each of the goods.")]
    [InlineData("letters", "comeback,28", "comeback,7", "letters.csv, row HERE, firstDay: BACK_7 greets after as many days.")]
    [InlineData("sales", "priest,", "preist,", "sales.csv, row HERE, role: \"preist\" is no CharacterType.")]
    [InlineData("sales", "priest,", "witch,", "sales.csv, row HERE, role: witch is not for sale.")]
    [InlineData("words", "KIWI,", "Kiwi,", "words.csv, row HERE, word: has 4 to 7 letters, all of them capitals.")]
    [InlineData("wordChests", "4,4,Gold", "4,4,View", "wordChests.csv, row HERE, reward: players see a chest of wood, silver or gold.")]
    public void AMistakeIsNamedWithItsRowAndField(string table, string right, string wrong, string mistake)
    {
        // A case works on its own copy, so the real tables stay as they are and cases cannot
        // disturb each other.
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            // All tables are copied, not just the edited one, because they are checked against
            // each other: a slip in missions.csv can be told by deeds.csv.
            foreach (var file in Directory.EnumerateFiles(Path.Combine(data, "tables")))
                File.Copy(file, Path.Combine(folder.FullName, Path.GetFileName(file)));
            var edited = Path.Combine(folder.FullName, table + ".csv");
            var text = File.ReadAllText(edited);
            // Finds the first place where the text stands, so a case has to quote enough of the
            // row to be unique. If a table no longer holds it, IndexOf gives -1 and the slice
            // below throws: an outdated case fails and does not pass unnoticed.
            var at = text.IndexOf(right, StringComparison.Ordinal);
            File.WriteAllText(edited, text[..at] + wrong + text[(at + right.Length)..]);
            // a slip is told with its own row, what is missing with the one after the last
            var here = text[..at].Count(static sign => sign == '\n') + 1;
            // Counts the rows of the table that the message names, which may be another than the
            // edited one. With 20 lines in deeds.csv, something missing there is told with row 21.
            var end = File.ReadLines(Path.Combine(folder.FullName, mistake[..mistake.IndexOf(',')])).Count() + 1;
            // One slip may lead to several mistakes; it is enough that the expected one is among
            // them, word for word.
            Assert.Contains(
                mistake.Replace("HERE", $"{here}").Replace("END", $"{end}"),
                AllTables.Make(folder.FullName).Mistakes.Select(found => found.ToString()));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
