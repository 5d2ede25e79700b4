namespace Laneway;

/// <summary>A word as a row of tiles: gold ones are found, the white one is to be found next.</summary>
public sealed class WordTiles : Component
{
    const int Most = 7;
    static readonly Vector4 pale = new(1, 1, 1, .45f);
    readonly Node[] tiles = new Node[Most];
    readonly Sprite[] grounds = new Sprite[Most];
    readonly Label[] letters = new Label[Most];
    float size;
    float room;

    /// <param name="isFound">By place.</param>
    public void Show(string word, Func<int, bool> isFound)
    {
        var step = Math.Min(size * 1.1f, room / Math.Max(word.Length, 1));
        var isNext = true;
        for (var i = 0; i < Most; i++)
        {
            tiles[i].Active = i < word.Length;
            if (i >= word.Length)
                continue;
            var isGold = isFound(i);
            tiles[i].LocalPosition = new((i - (word.Length - 1) / 2f) * step, 0, 0);
            tiles[i].LocalScale = new(Math.Min(1, step / (size * 1.06f)) * (isGold ? 1 : .94f));
            grounds[i].Name = isGold ? "day/today" : isNext ? "day" : "day/taken";
            letters[i].Text = word[i].ToString();
            letters[i].Color = isGold || isNext ? Vector4.One : pale;
            isNext &= isGold;
        }
    }

    /// <summary>One that has just been found.</summary>
    public void Beat(int place) => StartRoutine(tiles[place].Beat(.35f, .5f));

    /// <param name="size">The width of a tile; many letters share <paramref name="room"/>.</param>
    public static Node Build(out WordTiles word, Vector3 at, float size, float room)
    {
        word = new() { size = size, room = room };
        var row = new Node("Word", at) { word };
        for (var i = 0; i < Most; i++)
            row.Add(word.tiles[i] = Kit.Box(out word.grounds[i], "day", default, new(size, size * 1.2f))
                .With(Kit.Text(out word.letters[i], new(0, size * .05f, 0), (int)(size * .66f))));
        return row;
    }
}
