namespace Laneway;

public sealed partial class Game
{
    /// <summary>When the run began.</summary>
    double startTime;

    /// <summary>From when on the speed grows.</summary>
    double internalStartTime;

    /// <summary>Seconds of the run that missions know of.</summary>
    int mLastRunSecond;

    /// <summary>Moves the speed curve on by so many seconds.</summary>
    public void ChangeCurrentSpeed(float offset) => internalStartTime -= offset;

    void StartClocks()
    {
        currentLevelSpeed = Speed(0, speed);
        startTime = Clock.Now;
        internalStartTime = Clock.Now;
        mLastRunSecond = 0;
    }

    void StepClocks()
    {
        if (SaveMeManager.IS_PURCHASE_RUNNING_INGAME || trackController.IsRunningOnTutorialTrack)
        {
            startTime += Clock.Delta;
            internalStartTime += Clock.Delta;
            internalHelmStartTime += Clock.Delta;
            return;
        }
        currentLevelSpeed = Speed((float)(Clock.Now - internalStartTime), speed);
        CountSeconds();
        StepBoardSpeed();
    }

    void CountSeconds()
    {
        var seconds = (int)(Clock.Now - startTime);
        if (seconds <= mLastRunSecond || !TasksManager.Instance.inRun)
            return;
        TasksManager.Instance.PlayerDidThis(TaskTarget.TimeDeath, seconds - mLastRunSecond);
        mLastRunSecond = seconds;
    }
}
