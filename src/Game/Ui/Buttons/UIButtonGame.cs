/*
 * Starts the run, then shows its screen and resets SaveMeManager for it; without a game it logs an
 * error and stops.
 */
namespace Laneway;

/// <summary>Starts a run.</summary>
public class UIButtonGame : UIBasicButton
{
    protected override void Send()
    {
        if (Game.Found is not { } game)
        {
            World.Log.Error("UIButtonGame:Send");
            return;
        }
        game.StartNewRun(duel: false, tryRole: false);
        UIScreenController.Instance._PushScreen("IngameUI");
        SaveMeManager.ResetSaveMeForNewRun();
    }
}
