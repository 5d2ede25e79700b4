namespace Laneway;

/// <summary>Draws the stage with fewer pixels where the machine cannot keep up in a run; the interface stays sharp.</summary>
public sealed class DynamicResolution : Component
{
    const float Fluent = 55;

    // one bad second may be anybody's
    const int Patience = 3;

    // what gains less than this was not worth the pixels
    const float Gain = 1.05f;
    static readonly float[] rates = [1, .75f, .5f];

    public float updateInterval = 1;

    float timeleft;
    float lastSample;
    int slow;

    /// <summary>How many times the resolution was lowered.</summary>
    int downLevel;

    protected override void Step()
    {
        if (!Game.Instance.IsInRunningMode || Game.Instance.isPaused)
            (timeleft, slow) = (updateInterval, 0);
        else if ((timeleft -= Clock.RealDelta) <= 0)
        {
            timeleft = updateInterval;
            CheckUpdateResoultion(Device.FrameRate);
        }
    }

    public void CheckUpdateResoultion(float fps)
    {
        slow = fps <= Fluent ? slow + 1 : 0;
        if (slow < Patience)
            return;
        slow = 0;
        if (downLevel > 0 && fps < lastSample * Gain)
            UpResoultion();
        else
            DownResolution(fps);
    }

    void DownResolution(float fps)
    {
        if (downLevel == rates.Length - 1)
            return;
        lastSample = fps;
        Device.StageScale = rates[++downLevel];
        World.Log.Info($"{fps:0} pictures a second: the stage is drawn at {Device.StageScale:0%}");
    }

    /// <summary>Pixels are not what takes the time.</summary>
    void UpResoultion()
    {
        Device.StageScale = rates[--downLevel];
        Enabled = false;
    }
}
