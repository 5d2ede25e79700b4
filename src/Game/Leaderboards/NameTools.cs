using System.Globalization;
using System.Text;

namespace Laneway;

/// <summary>Names and faces of players.</summary>
public static class NameTools
{
    public const int Heads = 24;
    const string Chosen = "HeadSpriteID";
    public const int LongestName = 16;

    static readonly string[] randomNames = (
        "James,Joe,Mary,Alice,John,Juan,Patricia,Julie,Robert,Jack,Linda,Heather,Michael,Albert,Barbara,Teresa,William,"
        + "Jonathan,Elizabeth,Doris,David,Justin,Jennifer,Gloria,Richard,Terry,Maria,Evelyn,Charles,Gerald,Susan,Jean,Joseph,"
        + "Keith,Margaret,Cheryl,Thomas,Samuel,Dorothy,Mildred,Christopher,Willie,Lisa,Katherine,Daniel,Ralph,Nancy,Joan,Paul,"
        + "Lawrence,Karen,Ashley,Mark,Nicholas,Betty,Judith,Donald,Roy,Helen,Rose,George,Benjamin,Sandra,Janice,Kenneth,Bruce,"
        + "Donna,Kelly,Steven,Brandon,Carol,Nicole,Edward,Adam,Ruth,Judy,Brian,Harry,Sharon,Christina,Ronald,Fred,Michelle,Kathy,"
        + "Anthony,Wayne,Laura,Theresa,Kevin,Billy,Sarah,Beverly,Jason,Steve,Kimberly,Denise,Matthew,Louis,Deborah,Tammy,Gary,"
        + "Jeremy,Jessica,Irene,Timothy,Aaron,Shirley,Jane,Jose,Randy,Cynthia,Lori,Larry,Howard,Angela,Rachel,Jeffrey,Eugene,"
        + "Melissa,Marilyn,Frank,Carlos,Brenda,Andrea,Scott,Russell,Amy,Kathryn,Eric,Bobby,Anna,Louise,Stephen,Victor,Rebecca,"
        + "Sara,Andrew,Martin,Virginia,Anne,Raymond,Ernest,Kathleen,Jacqueline,Gregory,Phillip,Pamela,Wanda,Joshua,Todd,Martha,"
        + "Bonnie,Jerry,Jesse,Debra,Julia,Dennis,Craig,Amanda,Ruby,Walter,Alan,Stephanie,Lois,Patrick,Shawn,Carolyn,Tina,Peter,"
        + "Clarence,Christine,Phyllis,Harold,Sean,Marie,Norma,Douglas,Philip,Janet,Paula,Henry,Chris,Catherine,Diana,Carl,Johnny,"
        + "Frances,Annie,Arthur,Earl,Ann,Lillian,Ryan,Jimmy,Joyce,Emily,Roger,Antonio,Diane,Robin"
    ).Split(',');

    /// <summary>
    /// For somebody who has not said what he is called. It may come in the middle of a run, whose own numbers it leaves alone.
    /// </summary>
    public static string SetRandomName() => randomNames[Random.Shared.Next(randomNames.Length)];

    public static int GetHeadIDRandom() => World.Current.Random.Range(1, Heads);

    /// <summary>The player's face: drawn by lot at first, then kept.</summary>
    public static int GetHeadID()
    {
        if (!Prefs.Has(Chosen))
            Prefs.Set(Chosen, GetHeadIDRandom());
        return Prefs.Get(Chosen, 1);
    }

    /// <param name="id">From 1 to 24.</param>
    public static string GetHeadSprite(int id) => $"tx_icon{id:00}";

    /// <summary>As others send it, who may send anything.</summary>
    public static string GetHeadSprite(string id) => GetHeadSprite(int.TryParse(id, out var head) && head is > 0 and <= Heads ? head : 1);

    /// <summary>Somebody whose face nobody has told has always the same.</summary>
    public static int GetHeadOf(string userId)
    {
        var sum = 0;
        foreach (var letter in userId)
            sum = (sum * 31 + letter) % 65521;
        return 1 + sum % Heads;
    }

    /// <summary>People call themselves what they like: no line breaks and the like, and no longer than the field for it.</summary>
    public static string Fitting(string name)
    {
        // a letter may be several characters long, though not without end
        var text = string.Concat(name.EnumerateRunes().Where(static letter => !Rune.IsControl(letter)).Take(4 * LongestName));
        return StringInfo.ParseCombiningCharacters(text) is { Length: > LongestName } letters ? text[..letters[LongestName]] : text;
    }
}
