namespace Laneway;

/// <summary>How a power-up is asked to end.</summary>
public enum StopFlag
{
    DONT_STOP,
    STOP,
    STOP_NO_ENDING,
}
