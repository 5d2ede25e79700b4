namespace Laneway;

/// <summary>What the player is told as long as nothing that he earns reaches the disk.</summary>
public static class SaveTrouble
{
    /// <summary>Null while saving works.</summary>
    public static string? Text =>
        Fault switch
        {
            null => null,
            var fault when Files.IsFull(fault) => Strings.Get(LanguageKey.SAVE_FAIL_FULL),
            UnauthorizedAccessException => Strings.Fill(LanguageKey.SAVE_FAIL_CLOSED, Globals.GetUserDataPath()),
            _ => Strings.Get(LanguageKey.SAVE_FAIL),
        };

    /// <summary>A new one for each try that fails.</summary>
    public static Exception? Fault =>
        (PlayerInfo.Instance.SaveFault ?? Prefs.SaveFault) is { } fault ? fault.InnerException ?? fault : null;

    /// <summary>Who closes the window is asked once whether he really wants to lose what was not saved.</summary>
    public static bool MayClose()
    {
        var screens = UIScreenController.Instance;
        if (Fault is null || screens.GetCurrentPopupName() == "ExitPopup")
            return true;
        screens.PopPauseInGame();
        screens.PushPopup("ExitPopup");
        return false;
    }
}
