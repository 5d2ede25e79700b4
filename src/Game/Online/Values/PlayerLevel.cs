using System.Globalization;

namespace Laneway;

/// <summary>The player's level as others see it.</summary>
public sealed class PlayerLevel : StringKeyValue
{
    public PlayerLevel(string userId)
        : base("playerLevel", "Network_PlayerLevel_" + userId, static () => Now)
    {
        if (IsNew)
            Keep(Value);
        UploadKeyValue(Now, force: false);
    }

    static string Now => PlayerInfo.Instance.amountOfLevel.ToString(CultureInfo.InvariantCulture);
}
