using System.Text;

namespace Laneway;

/// <summary>Reads rows of fields between commas; a field in quotes may hold commas, quotes (doubled) and line breaks.</summary>
public sealed class CSVReader(byte[]? bytes)
{
    readonly byte[] mBuffers = bytes ?? [];
    readonly List<string> mTemp = [];
    int mOffset;

    public bool canRead => mOffset < mBuffers.Length;

    /// <summary>The fields of the next row, in a list that is used again for the one after it; null at the end.</summary>
    public List<string>? ReadLine()
    {
        mTemp.Clear();
        var line = "";
        var start = 0;
        var quoted = false;
        while (canRead)
        {
            if (ReadLine(skipEmptyLines: !quoted)?.Replace("\\n", "\n") is not { } more)
                return null;
            var at = quoted ? line.Length + 1 : 0;
            line = quoted ? line + "\n" + more : more;
            for (; at < line.Length; at++)
                if (!quoted && line[at] == ',')
                {
                    mTemp.Add(line[start..at]);
                    start = at + 1;
                }
                else if (!quoted && line[at] == '"')
                {
                    quoted = true;
                    start = at + 1;
                }
                else if (line[at] == '"')
                {
                    if (at + 1 < line.Length && line[at + 1] == '"')
                    {
                        at++;
                        continue;
                    }
                    mTemp.Add(line[start..at].Replace("\"\"", "\""));
                    if (at + 1 == line.Length)
                        return mTemp;
                    quoted = false;
                    if (line[at + 1] == ',')
                        at++;
                    start = at + 1;
                }
            if (quoted)
                continue;
            if (start < line.Length)
                mTemp.Add(line[start..]);
            return mTemp;
        }
        return null;
    }

    /// <summary>The next line without its end; null when there is none.</summary>
    public string? ReadLine(bool skipEmptyLines)
    {
        while (skipEmptyLines && canRead && mBuffers[mOffset] < ' ')
            mOffset++;
        if (!canRead)
            return null;
        var rest = mBuffers.AsSpan(mOffset);
        var length = rest.IndexOfAny((byte)'\r', (byte)'\n');
        if (length < 0)
            length = rest.Length;
        var line = ReadLine(mOffset, length);
        mOffset += length + 1;
        return line;
    }

    public string ReadLine(int index, int count) => Encoding.UTF8.GetString(mBuffers, index, count);
}
