/*
 * Reads a save into three dictionaries that a test may change, and writes them back. The payload
 * is the number 1, then texts, amounts and tiers, each block a count followed by names and values.
 * Open and Save must keep to that same order, because the reader only moves forward.
 */
namespace Tests;

/// <summary>A save file as it lies on disk, opened with no help of the game, to do to it what the game would not.</summary>
sealed class SavedProfile(byte[] payload)
{
    readonly BinaryReader reader = new(new MemoryStream(payload));

    public Dictionary<string, string> Texts { get; private set; } = [];
    public Dictionary<string, int> Amounts { get; private set; } = [];
    public Dictionary<string, int> Tiers { get; private set; } = [];

    public static SavedProfile Open()
    {
        var saved = new SavedProfile(FileUtil.Load(PlayerInfo.GetSavePath(), PlayerInfo.Salt));
        Assert.Equal(1, saved.reader.ReadInt32());
        saved.Texts = saved.Block(saved.reader.ReadString);
        saved.Amounts = saved.Block(saved.reader.ReadInt32);
        saved.Tiers = saved.Block(saved.reader.ReadInt32);
        return saved;
    }

    /// <summary>
    /// The count is read first, then each name before its value. ToDictionary reads the whole block
    /// before it returns, which leaves the reader at the next one; a name that occurs twice throws.
    /// </summary>
    Dictionary<string, T> Block<T>(Func<T> read) =>
        Enumerable.Range(0, reader.ReadInt32()).Select(_ => KeyValuePair.Create(reader.ReadString(), read())).ToDictionary();

    public void Save()
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(1);
        Block(writer, Texts, writer.Write);
        Block(writer, Amounts, writer.Write);
        Block(writer, Tiers, writer.Write);
        Save(stream.ToArray());
    }

    /// <summary>
    /// Takes any bytes, so a test can also store a payload that is no valid profile.
    /// </summary>
    public static void Save(byte[] payload) => FileUtil.Save(PlayerInfo.GetSavePath(), payload, PlayerInfo.Salt, 0, -1, 1, 5);

    static void Block<T>(BinaryWriter writer, Dictionary<string, T> block, Action<T> write)
    {
        writer.Write(block.Count);
        foreach (var (name, value) in block)
        {
            writer.Write(name);
            write(value);
        }
    }
}
