namespace Laneway;

/// <summary>Where the game reports events. Nothing of it leaves the computer.</summary>
public sealed class VantuApp : IService
{
    public void Statistics2(string event3, int number, Action<string>? listener) { }

    public void Statistics3(StatisticsEventOne One, string Two) { }

    public void Statistics3(string One) { }
}
