/*
 * Looks up CharacterSpecialsInfo.Current on each access and reports whether there is one.
 */
namespace Laneway;

public sealed partial class Game
{
    public CharacterSpecialsInfo? characterSpecialsInfo => CharacterSpecialsInfo.Current;

    public bool canGetRemoteConfigCharacterSales => characterSpecialsInfo is not null;
}
