using System.Globalization;

namespace Engine;

/// <summary>The app around the game: the player turns away, comes back, closes it.</summary>
public sealed partial class World
{
    bool wasAway;

    /// <summary>The game as it is played: date, chance and language are the computer's, saved things lie in a folder on disk.</summary>
    public static World Open(Catalog catalog, string folder)
    {
        var world = new World(catalog, new DiskFolder(folder)) { Random = new() };
        world.Clock.GoLive();
        world.Scenes.InBackground = true;
        Device.Language = CultureInfo.CurrentUICulture;
        return world;
    }

    /// <summary>
    /// The window is minimised or has lost the focus. One more frame runs after the game has heard of it; then the world
    /// stands still until this is false again.
    /// </summary>
    public bool Away { get; set; }

    /// <summary>The player only waits: the window plays on as fast as it can.</summary>
    public bool Hurries { get; set; }

    /// <summary>The player must see everything at once. Else the window may take its time.</summary>
    public bool InAction { get; set; }

    /// <summary>The game has asked to be closed: the program ends its loop and disposes the world.</summary>
    public bool Closing { get; private set; }

    public void Quit() => Closing = true;

    /// <summary>Asked when the player closes the window: false keeps it open, and the game says why.</summary>
    public Func<bool> MayClose { get; set; } = static () => true;

    bool StandsStill => Away && wasAway;

    void TellApp()
    {
        if (Away == wasAway)
            return;
        wasAway = Away;
        if (Away)
        {
            Pointer.Cancel();
            TellAll(static part => part.AppFocus(false));
            TellAll(static part => part.AppPause(true));
        }
        else
        {
            TellAll(static part => part.AppPause(false));
            TellAll(static part => part.AppFocus(true));
        }
    }

    void TellAll(Action<Component> call)
    {
        foreach (var part in Root.AllBelow<Component>())
            if (part is { Woken: true, Dead: false })
                Guard(part, call);
    }

    /// <summary>Closes the game: pause and quit are told, then everything is switched off and destroyed, so that savers run.</summary>
    public void Dispose()
    {
        var other = current == this ? before : current;
        current = this;
        if (!wasAway)
            TellAll(static part => part.AppPause(true));
        TellAll(static part => part.AppQuit());
        Root.Active = false;
        End(Root);
        SaveAll();
        Folder.Dispose();
        current = other;
    }

    void SaveAll()
    {
        // a save on its way may fail, and then there is something to save again
        DiskWork.Finish();
        Prefs.SaveOwner();
        DiskWork.Finish();
        Prefs.Save();
        DiskWork.Finish();
    }
}
