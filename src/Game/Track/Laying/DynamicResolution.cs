namespace Laneway;

/// <summary>Draws the stage with fewer pixels while the machine cannot keep up in a run; the interface stays sharp.</summary>
public sealed class DynamicResolution : Component
{
    const float Fluent = 55;

    // one bad second may be anybody's
    const int Patience = 3;

    // after so many good ones a finer picture is tried; each failure makes the next attempt twice as rare
    const int Trust = 8;
    const int MostTrust = 128;

    // what gains less than this was not worth the pixels
    const float Gain = 1.05f;
    static readonly float[] rates = [1, .75f, .5f];

    public float updateInterval = 1;

    float timeleft;
    float lastSample;
    int slow;
    int fluent;
    int trust = Trust;

    /// <summary>The picture has just become finer and has to prove itself.</summary>
    bool isTrying;

    /// <summary>Pixels are not what takes the time.</summary>
    bool isInVain;

    /// <summary>How many times the resolution was lowered.</summary>
    int downLevel;

    protected override void Wake()
    {
        Device.Resized += Renew;
        var device = DeviceInfo.Instance;
        var level = DevicePerformanceUtil.GetDevicePerformanceLevel();
        World.Log.Info($"{device.deviceModel}, {Environment.ProcessorCount} cores, {device.dpi:0} dots an inch: class {level} of 0 to 2");
    }

    protected override void Destroyed() => Device.Resized -= Renew;

    protected override void Step()
    {
        if (!Game.Instance.IsInRunningMode || Game.Instance.isPaused)
        {
            timeleft = updateInterval;
            slow = 0;
            return;
        }
        timeleft -= Clock.RealDelta;
        if (timeleft > 0)
            return;
        timeleft = updateInterval;
        CheckUpdateResoultion(Device.FrameRate);
    }

    /// <summary>What was true of another window need not be true of this one.</summary>
    void Renew()
    {
        timeleft = updateInterval;
        slow = 0;
        fluent = 0;
        trust = Trust;
        isInVain = false;
        UpResoultion();
    }

    public void CheckUpdateResoultion(float fps)
    {
        if (fps > Fluent)
        {
            slow = 0;
            if (++fluent < trust)
                return;
            fluent = 0;
            isTrying = false;
            isInVain = false;
            UpResoultion();
            return;
        }
        fluent = 0;
        if (++slow < Patience || isInVain)
            return;
        slow = 0;
        if (isTrying)
        {
            trust = Math.Min(trust * 2, MostTrust);
            DownResolution(fps);
        }
        else if (downLevel > 0 && fps < lastSample * Gain)
        {
            UpResoultion();
            isInVain = true;
        }
        else
            DownResolution(fps);
    }

    void DownResolution(float fps)
    {
        isTrying = false;
        if (downLevel == rates.Length - 1)
            return;
        lastSample = fps;
        Device.StageScale = rates[++downLevel];
        World.Log.Info($"{fps:0} pictures a second: the stage is drawn at {Device.StageScale:0%}");
    }

    void UpResoultion()
    {
        if (downLevel == 0)
            return;
        Device.StageScale = rates[--downLevel];
        isTrying = true;
    }
}
