namespace Laneway;

/// <summary>The pause between two tries: counted in frames, and about twice as long each time.</summary>
struct GrowingWait(int first)
{
    const int _max_interval = 60_000;
    int _interval = first;
    int _factor;

    /// <summary>Once a frame. True when it is time for the next try.</summary>
    public bool IsOver()
    {
        if (_factor < _interval)
        {
            _factor++;
            return false;
        }
        _factor = 0;
        _interval = _interval < _max_interval ? 2 * _interval : _max_interval;
        return true;
    }

    public void Restart() => _factor = 0;
}
