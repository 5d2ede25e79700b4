/*
 * Ties two toggles to the volumes of AudioPlayer. Turning on copies the volumes into the toggles;
 * after that a change of a toggle writes its volume, 1 or 0. Switching on what was at 0 also sets
 * Settings.optionSound, which ends a silence of the whole game.
 */
namespace Laneway;

/// <summary>Turns the music and all other sounds off and on.</summary>
public sealed class SoundSwitches : Component
{
    public required Toggle musicToggle;
    public required Toggle soundToggle;

    protected override void Wake()
    {
        musicToggle.Changed += _ => OnChangeMusicStatus();
        soundToggle.Changed += _ => OnChangeSoundStatus();
    }

    protected override void TurnedOn()
    {
        // A volume other than 0 shows as on, so .4 does too.
        musicToggle.On = AudioPlayer.MusicVolume != 0;
        soundToggle.On = AudioPlayer.EffectVolume != 0;
    }

    public void OnChangeMusicStatus()
    {
        // Asked before the volume is written, as it needs the old one: from 0 to on is new, from 1
        // to on is not.
        Listen(musicToggle.On && AudioPlayer.MusicVolume == 0);
        AudioPlayer.MusicVolume = musicToggle.On ? 1 : 0;
    }

    public void OnChangeSoundStatus()
    {
        Listen(soundToggle.On && AudioPlayer.EffectVolume == 0);
        AudioPlayer.EffectVolume = soundToggle.On ? 1 : 0;
    }

    /// <summary>Whoever switches something on wants to hear it, also when the whole game was silent.</summary>
    static void Listen(bool isNew)
    {
        if (isNew)
            Settings.optionSound = true;
    }

    public static Node Build(Vector3 music, Vector3 sound, float width, int fontSize = 30)
    {
        var first = Kit.Switch(out var musicToggle, "Music", default);
        var second = Kit.Switch(out var soundToggle, "Sound", default);
        return new("Sounds")
        {
            Kit.Option(LanguageKey.UI_POPUP_SETTING_MUSIC, music, width, first, 104, fontSize),
            Kit.Option(LanguageKey.SET_SOUND_LAB, sound, width, second, 104, fontSize),
            new SoundSwitches { musicToggle = musicToggle, soundToggle = soundToggle },
        };
    }
}
