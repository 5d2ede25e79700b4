/*
 * Starts the built game as a process, mostly on a virtual display, steers it with xdotool and
 * signals, and judges it by its exit code, its output and the files it leaves. OpenDisplay comes
 * first, then StartGame with the display's name, then Control for keys and mouse, and End to wait
 * for the result. Processes are made by Start, which points them to a temporary home and lists
 * them, so that Dispose can end them before it deletes that home.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Tests;

/// <summary>The built program, as a player starts it.</summary>
public sealed partial class ProgramTests : IDisposable
{
    /// <summary>
    /// Signal numbers as Linux has them on x86 and ARM; they go to libc's kill as they are.
    /// </summary>
    const int Terminate = 15;
    const int Continue = 18;
    const int Halt = 19;
    readonly DirectoryInfo home = Directory.CreateTempSubdirectory();
    readonly List<Process> started = [];

    string Saved => Path.Combine(home.FullName, "Laneway", "window");

    [WindowFact]
    public void TheBackKeyAsksWhoLeavesAndTheWindowIsRemembered()
    {
        var display = OpenDisplay();
        var game = StartGame(display);
        // With --sync the search waits until the window is there. Commands after it in the same
        // call act on the window found, which %1 names.
        string[] window = ["search", "--sync", "--onlyvisible", "--name", "^Laneway$"];
        Control(display, [.. window, "windowsize", "--sync", "400", "700", "mousemove", "--window", "%1", "126", "402"]);
        // the menu may still be loading; the click then meets nothing, later the button that leaves
        for (var tries = 0; tries < 100 && !game.WaitForExit(400); tries++)
            Start("xdotool", ["search", "--name", "^Laneway$", "click", "1", "key", "Escape"], display).WaitForExit();
        // The loop above ignores how xdotool ended, since the window may vanish under it; only the
        // game's own end counts.
        Assert.Equal((0, ""), End(game));
        Assert.Contains("400 700", File.ReadAllText(Saved));
    }

    [WindowFact]
    public void ATerminatedGameSavesFirstAndStillFillsTheScreen()
    {
        // The file gets two blanks beforehand, so one blank at the end proves that the game has
        // written it and not just left it alone.
        const string full = "100 100 540 960 full";
        Directory.CreateDirectory(Path.GetDirectoryName(Saved)!);
        File.WriteAllText(Saved, full.Replace(" full", "  full")); // the game writes one blank
        var display = OpenDisplay();
        var game = StartGame(display);
        Control(display, "search", "--sync", "--onlyvisible", "--name", "^Laneway$");
        Kill(game.Id, Terminate);
        Assert.Equal((0, ""), End(game));
        Assert.Equal(full, File.ReadAllText(Saved));
    }

    [WindowFact]
    public void WhoseComputerSleepsInARunFindsItPaused()
    {
        var display = OpenDisplay();
        var game = StartGame(display);
        // The game's output is read on another thread, which sets this event for the waiting test.
        using var paused = new ManualResetEventSlim();
        game.OutputDataReceived += (_, line) =>
        {
            if (line.Data == "AppPause False")
                paused.Set();
        };
        game.BeginOutputReadLine();
        Control(display, "search", "--sync", "--onlyvisible", "--name", "^Laneway$");
        for (var tries = 0; tries < 5 && !paused.Wait(1000); tries++)
        {
            // leads into the run as soon as the menu is there
            Control(display, "key", "--repeat", "20", "--repeat-delay", "500", "Return");
            // A halted process cannot notice the signal; it only finds 3.1 s gone when it
            // continues, as after a sleep. If the game was not yet in a run, the line does not
            // come and the next try starts over.
            Kill(game.Id, Halt);
            Thread.Sleep(3100);
            Kill(game.Id, Continue);
        }
        Assert.True(paused.Wait(1000));
    }

    [WindowFact]
    public void AWindowSaysWhyTheGameCannotStart()
    {
        var display = OpenDisplay();
        // A plain file where the game needs its folder keeps it from saving.
        var data = Path.Combine(home.FullName, "Laneway");
        File.WriteAllText(data, "no folder");
        Assert.StartsWith("Laneway cannot save in", Said());

        File.Delete(data);
        Directory.CreateDirectory(data);
        // FileShare.None locks the file until the test ends, so the game cannot open it.
        using var save = new FileStream(Path.Combine(data, "playerdata.3"), FileMode.Create, FileAccess.Write, FileShare.None);
        Assert.StartsWith($"Laneway cannot open {save.Name}", Said()); // another program has it

        // The words are taken from standard error, once Escape has closed the window and the game
        // has ended with code 1.
        string Said()
        {
            var game = StartGame(display);
            Control(display, "search", "--sync", "--onlyvisible", "--name", "^Laneway$", "windowfocus", "--sync");
            Control(display, "key", "Escape"); // to whoever has the focus: the window is gone before the key is up again
            var (code, said) = End(game);
            Assert.Equal(1, code);
            return said;
        }
    }

    [Theory]
    [InlineData("")]
    [InlineData(":987")]
    public void WithoutADisplayItSaysSo(string display)
    {
        // On other systems the test passes without starting anything. It is a plain Theory because
        // it needs neither Xvfb nor xdotool.
        if (!OperatingSystem.IsLinux())
            return;
        var (code, said) = End(StartGame(display));
        Assert.Equal(1, code);
        Assert.Equal("The window cannot open: there is no display. Start the game on a desktop.", said.Trim());
    }

    /// <summary>
    /// With -displayfd 1, Xvfb picks a free number and writes it to its output once it accepts
    /// connections. ReadLine therefore also waits until the display is ready; 5 becomes ":5".
    /// </summary>
    string OpenDisplay()
    {
        var server = Start("Xvfb", ["-displayfd", "1", "-screen", "0", "1280x1100x24", "-nolisten", "tcp"]);
        return ":" + server.StandardOutput.ReadLine();
    }

    Process StartGame(string display) => Start(Path.Combine(AppContext.BaseDirectory, "Laneway"), [], display);

    /// <summary>
    /// Fails the test if xdotool reports an error or writes one.
    /// </summary>
    void Control(string display, params string[] actions) => Assert.Equal((0, ""), End(Start("xdotool", actions, display)));

    Process Start(string program, string[] words, string display = "")
    {
        var start = new ProcessStartInfo(program, words) { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment["DISPLAY"] = display;
        start.Environment["XDG_DATA_HOME"] = home.FullName;
        var process = Process.Start(start)!;
        started.Add(process);
        return process;
    }

    static (int Code, string Said) End(Process process)
    {
        // Reading starts before the wait: a process that fills the pipe would otherwise block and
        // never end.
        var said = process.StandardError.ReadToEndAsync();
        Assert.True(process.WaitForExit(TimeSpan.FromMinutes(1)), $"{process.StartInfo.FileName} does not end.");
        return (process.ExitCode, said.Result);
    }

    public void Dispose()
    {
        // Terminate comes first and leaves 5 s to close. Kill follows if the signal could not be
        // sent or had no effect, as with a game that is still halted. The home goes last, since a
        // running game could still write there.
        foreach (var process in started)
            using (process)
                if (!process.HasExited && (Kill(process.Id, Terminate) != 0 || !process.WaitForExit(5000)))
                    process.Kill();
        home.Delete(recursive: true);
    }

    [LibraryImport("libc", EntryPoint = "kill")]
    private static partial int Kill(int process, int signal);
}
