/*
 * Keeps the boards and their order in lists, one set for each world, and moves both between memory
 * and two text tables. Load fills the boards first and the order second, sending each name through
 * IsNew, which logs and turns down unknown or repeated names. Save writes enum names as keys,
 * which is what IsNew parses back.
 */
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>All boards, and in which order lists show them.</summary>
public static partial class Helmets
{
    const string path = "Text/Helm";
    static readonly PerWorld<Dictionary<HelmType, Helm>> _helmData = new(static () => []);
    static readonly PerWorld<List<HelmType>> _helmOrder = new(static () => []);

    /// <summary>Empty until the game has loaded it.</summary>
    public static Dictionary<HelmType, Helm> helmData
    {
        get => _helmData.Value;
        set => _helmData.Value = value;
    }

    public static List<HelmType> helmOrder
    {
        get => _helmOrder.Value;
        set => _helmOrder.Value = value;
    }

    /// <summary>Takes the order up to the first mistake, and no boards when there is one among them; false then.</summary>
    public static bool Load()
    {
        helmData = [];
        helmOrder = [];
        try
        {
            // A table that reads as null counts as one without rows, so the check for zero boards
            // ends the load.
            foreach (var (name, helm) in World.Current.Catalog.Read(path, ReadBoards) ?? [])
                if (IsNew(name, helmData.Keys, out var board))
                    helmData.Add(board, helm);
                else
                {
                    // Rows before the mistake are already in the table, so it is emptied again; a
                    // mistake in the order keeps what was read.
                    helmData = [];
                    return false;
                }
            if (helmData.Count == 0)
                return false;
            foreach (var name in World.Current.Catalog.Read(path + "Order", ReadOrder) ?? [])
                if (IsNew(name, helmOrder, out var board))
                    helmOrder.Add(board);
                else
                    return false;
            return helmOrder.Count > 0;
        }
        catch (InvalidDataException fault)
        {
            // Only InvalidDataException becomes a false result; other exceptions reach the caller.
            // Boards loaded before a broken order table stay.
            World.Current.Log.Error(fault.Message);
            return false;
        }
    }

    /// <summary>Writes both tables as <see cref="Load"/> reads them.</summary>
    public static void Save()
    {
        var rows = helmData.Select(static row => KeyValuePair.Create(row.Key.ToString(), (JsonNode?)row.Value.ToJson()));
        Files.Write(path + ".txt", new JsonObject(rows).ToText());
        Files.Write(path + "Order.txt", new JsonArray([.. helmOrder.Select(static board => (JsonNode)board.ToString())]).ToText());
    }

    /// <summary>
    /// The caller passes the very collection it is filling as known, so a second "Elephant" in the
    /// same table is a mistake, while one in each table is not.
    /// </summary>
    static bool IsNew(string name, ICollection<HelmType> known, out HelmType board)
    {
        var mistake =
            !TableFields.TryMember(name, out board) ? "is not a membor of HelmType!"
            : known.Contains(board) ? "has exist!"
            : null;
        if (mistake is not null)
            World.Current.Log.Error($"{name} {mistake}");
        return mistake is null;
    }

    static (string, Helm)[]? ReadBoards(byte[] file) => TableFields.Rows(file, static (name, text) => (name, Helm.Parse(text)));

    static string[]? ReadOrder(byte[] file) => TableFields.Rows(file, static name => name);
}
