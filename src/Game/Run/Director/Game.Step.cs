/*
 * Runs one frame of the game: saving, clocks, movement, attachments, power-up times, the season
 * and the keys, in that order. Movement is a sequence held in currentThread and advanced by one
 * step per frame. UpdateMeters and LayTrackChunks are not called from Step; they turn the runner's
 * z into recorded distance and laid track.
 */
namespace Laneway;

public sealed partial class Game
{
    bool InBatt;

    protected override void Step()
    {
        player.CheckSave(isInRun: CharacterState is not null && !Paused && !isPaused);
        StepClocks();
        foreach (var actor in PointsManagers)
            actor.OnUpdate();
        // a way to move that has ended has not moved him: the next one does so in the same frame
        if (CharacterState is not null && currentThread?.MoveNext() == false)
            currentThread?.MoveNext();
        if (CharacterState is not null && !Paused && !isPaused)
            Attachment.Update();
        stats.UpdatePowerupTimes(Clock.Delta);
        WatchSeason();
        if (Keys.Pressed(Key.Escape))
            GoBack();
        if (Keys.Pressed(Key.Pause))
            PauseOrResume();
    }

    /// <summary>When the season ends, its characters and boards leave the screens.</summary>
    void WatchSeason()
    {
        var isRunning = BattlePassManager.Instance.IsInBattlePass();
        // Acts only in the frame in which the season turns from running to ended. InBatt starts as
        // false, so a season already over at launch refreshes nothing.
        if (InBatt && !isRunning)
        {
            CharacterScreen.forceRefreshOnCharacterScreen = true;
            HelmScreen.forceRefreshOnHelmetScreen = true;
        }
        InBatt = isRunning;
    }

    void GoBack()
    {
        if (UIScreenController.Found is not { } screens)
            return;
        // Read before screens.GoBack is called, which may change what is on top. Pausing and the
        // exit popup get their turn only when GoBack returns false.
        var top = screens.GetTopScreenName();
        if (screens.GetCurrentPopupName() == "PlayerLevelPopup")
            screens.ClosePopup();
        else if (screens.GoBack())
            return;
        else if (IsInGame.Value && top != "PauseUI")
            screens.PopPauseInGame();
        else if (!IsInGame.Value && top == "FrontUI" && !screens.IsChanging && !screens.isShowingPopup)
        {
            AdManager.Instance.ExitAppShowAd();
            screens.PushPopup("ExitPopup");
        }
    }

    void PauseOrResume()
    {
        if (UIScreenController.Found is not { } screens)
            return;
        if (screens.GetTopScreenName() == "PauseUI")
            screens.GoBack();
        else if (IsInGame.Value)
            screens.PopPauseInGame();
    }

    public void UpdateMeters()
    {
        var meters = MathF.Round(Character.z / distancePerMeter);
        // With a distancePerMeter of 10, a z of 1234 gives 123 meters; if 120 were recorded, 3 are
        // added to the total. If z has fallen, more is negative and the total sinks with it, while
        // HighDis keeps its maximum.
        var more = meters - stats.meters;
        if (more == 0)
            return;
        stats.meters = meters;
        Prefs.Set("HighDis", Math.Max(meters, Prefs.Get("HighDis", 0f)));
        // a whole number, for a float stands still at 16,777,216; older games have saved one
        Prefs.Set("TolHighDis", Prefs.Get("TolHighDis", (int)Prefs.Get("TolHighDis", 0f)) + (int)more);
    }

    public void LayTrackChunks()
    {
        trackController.ChangeBackgroundMusic(Character.z);
        // Prepare lays the first pieces from 0; from here on the runner's z is passed.
        trackController.LayTrackPieces(Character.z);
    }
}
