namespace Laneway;

/// <summary>Bonds between characters that give the runner a lasting bonus.</summary>
public static class CharactersEntanglementController
{
    /// <summary>Whether the bond with this ability is completed.</summary>
    public static bool GetEntanglementValue(EntanglementAbility ability) => false;

    /// <summary>How strong the ability is.</summary>
    public static float GetAbilityValue(EntanglementAbility ability) => 1;
}
