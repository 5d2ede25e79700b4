/*
 * Describes one thing to choose in a gift, and answers for its ownership, picture, name and figure
 * by asking the tables of runners or of boards.
 */
using static Laneway.Characters;
using static Laneway.Helmets;

namespace Laneway;

/// <summary>A runner, or else a board.</summary>
public sealed record GiftChoice(CharacterType Runner, HelmType Board)
{
    /// <summary>
    /// Board counts only when Runner is none; beside a runner it is ignored.
    /// </summary>
    bool IsBoard => Runner == CharacterType.none;

    /// <summary>
    /// A board without an entry counts as not owned.
    /// </summary>
    public bool IsOwned =>
        IsBoard ? PlayerInfo.Instance.helmetUnlockStatus.GetValueOrDefault(Board) : PlayerInfo.Instance.IsCollectionComplete(Runner);

    /// <summary>A sprite.</summary>
    public string Icon => IsBoard ? "icon/hoverboard" : "face/" + characterData[Runner].modelName;

    public string Name => Strings.Get(IsBoard ? helmData[Board].name : characterData[Runner].name);

    public Node Stand(Vector3 at) =>
        IsBoard
            ? Kit.Board(Board.ToString(), at + new Vector3(0, 130, 0), 22, -14)
            : Kit.Runner(characterData[Runner].modelName!, at, 21.5f, "proud", room: 290);
}
