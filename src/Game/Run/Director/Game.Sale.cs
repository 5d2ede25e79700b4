namespace Laneway;

public sealed partial class Game
{
    public CharacterSpecialsInfo? characterSpecialsInfo { get; private set; }

    public bool canGetRemoteConfigCharacterSales => characterSpecialsInfo is not null;

    void GetRemoteConfigCharacterSales()
    {
        var text = VantuSdk.Instance.GetVantuRemoteConfigString("role_sale");
        characterSpecialsInfo = text.Length == 0 ? null : CharacterSpecialsInfo.Parse(text);
    }
}
