namespace Laneway;

/// <summary>Starts the next run after the last; an event first asks for its own preparations.</summary>
public sealed class UIGameOverScreenButton : UIButtonGame
{
    protected override void Send()
    {
        if (CrazyRunner.Instance.InCrazyRunnerGame)
            UIScreenController.Instance.PushPopup(
                TeamWorkData.InTeamWorkGame ? "TeamWorkPreparePopup"
                : MarathonChallengeDatas.InMarathonGame ? "MarethonPopup"
                : CrazyRunner.Instance.Entry
            );
        else
            base.Send();
    }
}
