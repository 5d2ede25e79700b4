using static Laneway.Characters;

namespace Tables;

/// <summary>Names of the pictures on buttons.</summary>
static class Faces
{
    /// <param name="outfit">0 is the usual one.</param>
    public static string Of(CharacterType character, int outfit = 0) => outfit == 0 ? $"face/{character}" : $"face/{character} {outfit}";

    /// <summary>Tells how precious somebody is.</summary>
    public static string Ground(Characters.Model model) =>
        model.qualityType switch
        {
            Quality.role_S => "disc/sun",
            Quality.role_A => "disc/grape",
            Quality.role_B => "disc/sky",
            _ => "disc/leaf",
        };
}
