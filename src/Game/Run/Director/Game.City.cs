namespace Laneway;

public sealed partial class Game
{
    /// <summary>Numbers of the city in which the runner is, and of the one before.</summary>
    public float curCityType { get; private set; }
    public float preCityType { get; private set; }

    /// <summary>How often the piece that comes once in a city was laid in this one.</summary>
    public float cityOnceShowCount;

    public void SetCurrentCityType(float cityType)
    {
        preCityType = curCityType;
        curCityType = cityType;
        cityOnceShowCount = 0;
    }
}
