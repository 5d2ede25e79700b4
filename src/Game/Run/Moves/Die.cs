namespace Laneway;

/// <summary>The run is over, unless the player goes on: then the director leaves this state.</summary>
public sealed class Die : CharacterState
{
    const float LongestFall = 1;
    const float Pause = .5f;
    const int MostKeys = 5;

    /// <summary>Seconds until the result shows by itself.</summary>
    public float waitTimeBeforeScreen = 3;

    /// <summary>The player has declined to go on.</summary>
    public bool SkipRevive { get; set; }

    public override bool PauseActiveModifiers => true;

    bool HasTapped => Pointer.Touch is { Phase: TouchPhase.Ended or TouchPhase.Cancelled };

    public override Steps Begin()
    {
        SkipRevive = false;
        character.characterModel.SetStumbleActive(false);
        var isWater = game.HitType == Character.CriticalHitType.FallIntoWater;
        for (var time = 0f; !isWater && time < LongestFall && !character.characterController.Grounded; time += Clock.Delta)
        {
            character.MoveWithGravity();
            Follow();
            yield return Wait.Frame;
        }
        for (var left = isWater ? 2 * Pause : Pause; left > 0; left -= Clock.Delta)
        {
            Follow();
            yield return Wait.Frame;
        }

        var isOffered = OfferToGoOn();
        // whoever pulls the plug now finds all of it at the next start
        PlayerInfo.Instance.SaveIfDirty();
        for (var time = 0f; time < waitTimeBeforeScreen && !HasTapped && !SkipRevive; time += Clock.Delta)
            yield return Wait.Frame;
        while (isOffered && !SkipRevive)
            yield return Wait.Frame;

        character.touchWater = false;
        StartRoutine(DelayGameOverScreen(game));
        game.NormalPlayerRunDuration(false);
    }

    void Follow() => characterCamera.UpdatePosition(character.Node.Position, Quaternion.Identity, Clock.Delta, true, false);

    bool OfferToGoOn()
    {
        var sdk = PelkoSdk.Instance;
        if (sdk.GetRemoteConfigInt("Show_revive_time_one_run_config") != 2 || SaveMeManager.numberOfUsedKeysInCurrentRun < MostKeys)
        {
            UIScreenController.Instance.QueuePopup("SaveMePopup");
            return true;
        }
        if (sdk.getAdConfigJson("Saveme", ["show", "interval"], [0, 2]) is [1, var interval]
            && !CrazyRunner.Instance.InCrazyRunnerGame && game.intervalAdd <= 0 && !game.alreadyWatchTryRole)
            game.intervalAdd = interval + 1;
        return false;
    }

    /// <summary>Shows how the run went, on the menu's stage; after an ad, if there is one.</summary>
    public static Steps DelayGameOverScreen(Game game)
    {
        const string Status = "IsNewPlayerStatus";
        if (Prefs.Get(Status, 0) == 1)
        {
            game.NewPlayerRunDuration();
            Prefs.Set(Status, 2);
        }
        AdManager.Instance.ShowGameOverFullAd();
        Note("Before");
        do
            yield return Wait.Frame;
        while (game.closePopupOnAdEvent);
        Note("After");
        // who left in the pause is there already
        if (game.IsInGame.Value)
            game.StartTopMenu();
        UIScreenController.Instance.GameOverTriggered();

        void Note(string when) =>
            game.World.Log.Info($"DelayGameOverScreen{when}:{game.closePopupOnAdEvent}, Time:{game.World.Clock.Frame}");
    }
}
