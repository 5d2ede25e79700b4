using Art.Sounds;
using Engine;
using Engine.Desktop;
using Gallery;
using Laneway;

namespace Sounds;

/// <summary>What a player hears of a run, from Play on: his board bursts, later he crashes, and goes on.</summary>
sealed class RunSound
{
    const int Frames = 75 * 60;
    const int Ride = 20 * 60;
    const int Carelessness = 24 * 60;
    const int Crash = 45 * 60;
    const int Pairs = Sound.Rate / 60;

    readonly World world = new(Contents.Catalog);
    readonly Mixer mixer = new();
    readonly Tape tape = new(Frames * Pairs, loops: false);

    /// <summary>What began in the same frame, and when.</summary>
    readonly Dictionary<string, List<int>> starts = [];
    HashSet<object> voices = [];

    /// <param name="folder">Gets the recording.</param>
    public static void Write(string city, string folder)
    {
        var run = new RunSound();
        run.Play(city);
        Directory.CreateDirectory(folder);
        var file = Path.Combine(folder, $"run-{city}.wav");
        Wav.Write(file, run.tape);
        run.Tell();
        Console.WriteLine(file);
    }

    void Play(string city)
    {
        // the mixer leaves out what is still recorded
        Parallel.ForEach(Effects.All, effect => _ = world.Catalog.Sound(effect.Name)!.Samples);
        foreach (var song in Songs.All)
            _ = world.Catalog.Sound(song.Name)!.Samples;
        Journey.Load(world, city);
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        // the menu has news
        world.RunUntil(static () => UIScreenController.Instance.GetCurrentPopupName() != "", 5);
        UIScreenController.Instance.ClosePopup();
        world.Run(1);
        var robot = new Robot();
        world.Add(new Node("Robot") { robot });
        Game.Instance.StartGame();
        for (var frame = 0; frame < Frames; frame++)
        {
            if (frame == Ride)
                Game.Instance.Attachment.Add(Helmet.Instance);
            robot.Enabled = frame < Crash ? frame < Carelessness || !Helmet.Instance.IsActive : robot.Crashes > 1;
            if (UIScreenController.Instance.GetCurrentPopupName() == "SaveMePopup" && world.Clock.Frame % 120 == 0)
                ((SaveMePopup)UIScreenController.Instance.GetScreenFromCache("SaveMePopup")!).OnFreeReviveClick();
            world.Step();
            Record(frame);
        }
    }

    void Record(int frame)
    {
        var mix = new float[2 * Pairs];
        mixer.Follow(world);
        var now = mixer.Voices;
        var fresh = now.Where(voice => !voices.Contains(voice)).Select(static voice => voice.Speaker.Node.Name).Order().ToArray();
        voices = [.. now];
        if (fresh.Length > 0)
        {
            var names = string.Join(" + ", fresh);
            starts.TryAdd(names, []);
            starts[names].Add(frame);
        }
        mixer.Fill(mix);
        for (var i = 0; i < Pairs; i++)
        {
            tape.Left[frame * Pairs + i] = mix[2 * i];
            tape.Right[frame * Pairs + i] = mix[2 * i + 1];
        }
    }

    void Tell()
    {
        Console.WriteLine($"{"dB",6}{"times",7}{"first",9}   began together");
        foreach (var (names, frames) in starts.OrderByDescending(start => Loudness(start.Value)))
            Console.WriteLine($"{Loudness(frames),6:0.0}{frames.Count,7}{frames[0] / 60.0,7:0.0} s   {names}");
        Console.WriteLine($"Peak {20 * Math.Log10(tape.Left.Concat(tape.Right).Max(Math.Abs)):0.0} dB");
    }

    /// <summary>Of all that is heard in the half second after it.</summary>
    double Loudness(List<int> frames) => frames.Max(frame =>
    {
        var part = (frame * Pairs)..Math.Min(tape.Length, (frame + 30) * Pairs);
        return Ear.Loudness(new(tape.Left[part], tape.Right[part], loops: false), Effect.Moment);
    });
}
