using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>A file with records one after another, read once for all games.</summary>
sealed class RecordTable<T>(string resource)
    where T : class
{
    readonly Func<byte[], T[]?> parse = static file => TableFields.Rows(file, static text => RecordText.Read<T>(text));

    /// <summary>In the order of the file.</summary>
    /// <exception cref="InvalidDataException">It is missing or damaged.</exception>
    public T[] Rows =>
        World.Current.Catalog.Read(resource, parse) is [_, ..] rows ? rows : throw new InvalidDataException($"{resource} is missing.");

    public void Save(IEnumerable<T> rows) =>
        Files.Write(resource + ".txt", new JsonArray([.. rows.Select(static row => (JsonNode)RecordText.Write(row))]).ToText());
}
