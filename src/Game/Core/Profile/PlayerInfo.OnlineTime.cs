namespace Laneway;

/// <summary>Time played, and the rewards for it.</summary>
public sealed partial class PlayerInfo
{
    int _onlineTotalSeconds;
    DateTime _openAppInNewDayStartDateTime;
    bool[] _onlineRewardPayedOut = [];

    /// <summary>Seconds in all, counted up to now.</summary>
    public int GetOnlineTime()
    {
        CalcOnlineTotalSeconds();
        return _onlineTotalSeconds;
    }

    // Time alone is no reason to save: total and date tell the same later. When the clock was set back, counting goes on from its new time.
    void CalcOnlineTotalSeconds()
    {
        var seconds = (long)(Clock.UtcNow - _openAppInNewDayStartDateTime).TotalSeconds;
        if (seconds == 0)
            return;
        _onlineTotalSeconds = (int)Math.Min(_onlineTotalSeconds + Math.Max(seconds, 0), int.MaxValue);
        _openAppInNewDayStartDateTime = _openAppInNewDayStartDateTime.AddSeconds(seconds);
        _dirty |= seconds < 0;
    }

    public bool GetOnlineZonePayedOut(int index) => _onlineRewardPayedOut.ElementAtOrDefault(index);

    public void SetOnlineZonePayedOut(int index, bool value)
    {
        if (index >= 0 && index < _onlineRewardPayedOut.Length)
            Change(ref _onlineRewardPayedOut[index], value);
    }

    public bool AllOnlineZonePayedOut() => Array.TrueForAll(_onlineRewardPayedOut, static paid => paid);
}
