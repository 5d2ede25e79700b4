namespace Laneway;

/// <summary>When a value may be asked for: not again before the answer, or a while later.</summary>
/// <param name="_interval">Seconds that an answer may take.</param>
public sealed class SynchroniseRule(float _interval)
{
    bool _waitingForRespond;
    float _time = -1;

    /// <summary>Server and game agree.</summary>
    public bool hasGotInitValue { get; set; }

    public bool Check() => !hasGotInitValue && (!_waitingForRespond || RealTimeTracker.time > _time);

    public void Request()
    {
        _waitingForRespond = true;
        _time = RealTimeTracker.time + _interval;
    }

    public void Respond() => _waitingForRespond = false;

    public void Reset()
    {
        hasGotInitValue = false;
        _waitingForRespond = false;
        _time = -1;
    }
}
