using Art.Sounds;

namespace Sounds;

/// <summary>Half a minute of a run, mixed as the game would: shows whether anything drowns, jumps out or clips.</summary>
static class RunMix
{
    public static Tape Record(Func<string, Tape> sound, Tape music)
    {
        var tape = new Tape(30 * Synth.Rate, loops: false);
        Play(music, 0, 1);
        Play(sound("ChristmasGameStart"), 0, 1);
        for (var time = 3.0; time < 28; time += 6)
        {
            for (var coin = 0; coin < 24; coin++)
                Play(sound("pavno_Hr_coin"), time + coin * .11, 1);
            foreach (var at in new[] { .4, 1.3, 2.9, 4.1 })
                Play(sound("pavno_Hr_run_dodge"), time + at, 1);
            foreach (var at in new[] { .8, 3.3 })
            {
                Play(sound("pavno_Hr_run_jump"), time + at, 1);
                Play(sound("pavno_Hr_landing"), time + at + .6, 1);
            }
            Play(sound("pavno_Hr_run_roll"), time + 2.2, 1);
            Play(sound("train_pass"), time + 3.5, .4);
        }
        Play(sound("pavno_Hr_powerUp"), 8.2, 1);
        Play(sound("bmx_magnet_on"), 14.1, 1);
        Play(sound("UI_misson_top_complete"), 20.2, 1);
        Play(sound("pavno_Hr_stumble"), 25.6, 1);
        Play(sound("pavno_Hr_death"), 27.5, 1);
        return tape;

        void Play(Tape what, double at, double volume)
        {
            tape.Add(tape.Left, what.Left, (int)(at * Synth.Rate), (float)volume);
            tape.Add(tape.Right, what.Right, (int)(at * Synth.Rate), (float)volume);
        }
    }
}
