namespace Tests;

/// <summary>Runs where a window can be opened that nobody sees.</summary>
sealed class WindowFactAttribute : FactAttribute
{
    static readonly string[] needed = ["/usr/bin/Xvfb", "/usr/bin/xdotool"];

    public WindowFactAttribute()
    {
        if (!needed.All(File.Exists))
            Skip = "Needs Xvfb and xdotool: ./test installs them.";
    }
}
