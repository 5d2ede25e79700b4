using Art;

namespace Laneway;

/// <summary>Everything that carries a runner over the tracks.</summary>
static partial class Boards
{
    /// <summary>The dark that stands for black.</summary>
    const int Ink = 0x34305E;
    const int Milk = 0xFFF8EA;

    public static void AddTo(Catalog catalog)
    {
        foreach (var (member, board) in (ReadOnlySpan<(string, Board)>)[.. Classics(), .. Creatures(), .. Nature(), .. Things()])
        {
            catalog.AddPassing("Models/Boards/" + member, board.Build, "boards");
            if (board.Moves)
                BoardClips.AddTo(catalog, "Clips/boards/" + member + "/", board);
        }
    }
}
