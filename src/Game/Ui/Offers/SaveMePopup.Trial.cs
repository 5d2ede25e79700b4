namespace Laneway;

/// <summary>The other offer: to go on as somebody new. It is not made to everybody, nor in every run.</summary>
public sealed partial class SaveMePopup
{
    Offer mode;

    /// <summary>Runs without it once it was turned down.</summary>
    int interval;

    static bool IsTrialDue => Game.intervalAdd <= 0 && !Game.alreadyWatchTryRole;

    static bool CanTry =>
        !CrazyRunner.Instance.InCrazyRunnerGame
        && !Game.IsTestChar
        && Player.tutorialStep >= TutorialStep.AfterShopClick
        && Globals.GetVideoState() == Globals.RewardVideoState.Hasvideo
        && TryCharacterSystem.Instance.canUseTryCharacters.Any();

    void ShowFirstOffer()
    {
        var settings = PelkoSdk.Instance.getAdConfigJson("Saveme", ["show", "interval"], [(int)Offer.Second, 2]);
        mode = CanTry ? (Offer)settings[0] : Offer.Never;
        interval = settings[1];
        if (mode == Offer.First && IsTrialDue || mode == Offer.InTurns && Game.TryOrVideo_3 == 1)
            ShowTrial();
        else
            NormalShow();
    }

    void ShowTrial()
    {
        Normal.Active = false;
        TryRolePop.show();
    }

    /// <summary>The player does not go on by the usual means.</summary>
    void CloseSaveMe()
    {
        TutorialController.Report(TutorialStep.EndTutorial, "nosaveme", run: 1);
        if (mode == Offer.Second && IsTrialDue)
        {
            ShowTrial();
            return;
        }
        if (mode == Offer.First && IsTrialDue)
            Game.intervalAdd = interval + 1;
        else if (mode == Offer.InTurns && !Game.alreadyWatchVideo)
            Game.TryOrVideo_3 = 1;
        GameOver();
    }

    void OnTry()
    {
        if (isAnswered)
            return;
        TryRolePop.OnTry();
        GoOn();
    }

    void OnTrialClose()
    {
        if (isAnswered)
            return;
        TryRolePop.OnClose();
        if (mode == Offer.First)
        {
            NormalShow();
            return;
        }
        if (mode == Offer.Second)
            Game.intervalAdd = interval + 1;
        else
            Game.TryOrVideo_3 = 0;
        GameOver();
    }

    /// <summary>When somebody new is offered.</summary>
    enum Offer
    {
        /// <summary>After the usual offer was turned down.</summary>
        Second,
        First,
        Never,

        /// <summary>At the crash after one at which no video was watched.</summary>
        InTurns,
    }
}
