using Quality = Laneway.Characters.Quality;

namespace Tables;

/// <summary>Pictures that follow from the data.</summary>
static class Looks
{
    /// <summary>The ground behind a face.</summary>
    public static string Disc(Quality quality) =>
        quality switch
        {
            Quality.role_S => "disc/sun",
            Quality.role_A => "disc/grape",
            Quality.role_B => "disc/sky",
            _ => "disc/leaf",
        };
}
