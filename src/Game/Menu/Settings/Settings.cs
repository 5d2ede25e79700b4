/*
 * Keeps the sound switch in Prefs, on when nothing is saved, and sets the volume at each change.
 */
namespace Laneway;

/// <summary>What the player has set.</summary>
public static class Settings
{
    public static bool optionSound
    {
        get => Prefs.Get("OPTION_SOUND", 1) == 1;
        set
        {
            Prefs.Set("OPTION_SOUND", value ? 1 : 0);
            World.Current.Volume = value ? 1 : 0;
        }
    }
}
