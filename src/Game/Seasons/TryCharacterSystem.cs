using static Laneway.Characters;

namespace Laneway;

/// <summary>Whom a player may try for the rest of a run: favourites, and the runners of the season.</summary>
public sealed class TryCharacterSystem : IService
{
    readonly PlayerInfo player = PlayerInfo.Instance;
    int turn;

    static BattlePassManager Pass => BattlePassManager.Instance;

    public TryCharacterSystem() => Refresh();

    public List<OneTryCharacter> TryCharacters { get; } =
    [
        new(CharacterType.yutani, 3),
        new(CharacterType.lee, 3),
        new(CharacterType.nijia, 3),
        new(CharacterType.mexico, 2),
        new(CharacterType.robot, 2),
        new(CharacterType.danceKing, 2),
        new(CharacterType.astra, 1),
    ];

    /// <summary>The runners of the season; they join the others when it begins, and stay.</summary>
    static OneTryCharacter[] SeasonTryCharacters =>
        [new(Season.Current.Prizes.passRunner, 2), new(Season.Current.Prizes.ladderRunner, 1)];

    /// <summary>Those whom the player does not know yet.</summary>
    public IEnumerable<OneTryCharacter> canUseTryCharacters
    {
        get
        {
            if (Pass.SetTryChar && !Pass.isOver)
                Refresh();
            return TryCharacters.Where(entry =>
                entry.character != CharacterScreenManager.Instance.currenCharacterShown && !player.IsUnlockCharacterType(entry.character));
        }
    }

    /// <summary>Who was last proposed by lot.</summary>
    public OneTryCharacter? currentTryCharacters { get; private set; }

    /// <summary>He is not proposed again at once.</summary>
    public CharacterType? LastTryCharacter { get; set; }

    /// <summary>Who ended the last run for the player; null when he did that himself, or has been asked about it.</summary>
    public CharacterType? Tried { get; set; }

    /// <summary>All have been turned down too often: from now on they take turns.</summary>
    public bool InLoopMode { get; private set; }

    /// <summary>Everybody may be turned down anew.</summary>
    void Refresh()
    {
        if (!Pass.isOver)
        {
            Pass.SetTryChar = false;
            TryCharacters.AddRange(SeasonTryCharacters.Where(one => !TryCharacters.Exists(other => other.character == one.character)));
        }
        TryCharacters.ForEach(static one => one.NotUseCount = OneTryCharacter.Uses);
    }

    /// <summary>Proposes one of <see cref="canUseTryCharacters"/>.</summary>
    public CharacterType Choose()
    {
        OneTryCharacter[] known = [.. canUseTryCharacters];
        OneTryCharacter[] lots =
        [
            .. known
                .Where(entry => entry.NotUseCount > 0 && entry.character != LastTryCharacter)
                .SelectMany(static entry => Enumerable.Repeat(entry, entry.pobliProbability)),
        ];
        InLoopMode |= lots.Length == 0;
        if (InLoopMode)
            return known[turn++ % known.Length].character;
        currentTryCharacters = World.Current.Random.GetItems(lots, 1)[0];
        return currentTryCharacters.character;
    }
}
