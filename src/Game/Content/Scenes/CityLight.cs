namespace Laneway;

/// <summary>Sun and fog come with the skyline of a city.</summary>
sealed class CityLight : Component
{
    public required Daylight light;

    protected override void TurnedOn() => World.Daylight = light;
}
