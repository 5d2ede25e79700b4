namespace Laneway;

/// <summary>Sun and fog come with the skyline of a city; behind the mine they come as slowly as its sky.</summary>
sealed class CityLight : Component
{
    public required Daylight light;

    Daylight? below;

    protected override void TurnedOn()
    {
        below = World.Daylight.Underground && !light.Underground ? World.Daylight : null;
        Shine();
    }

    protected override void LateStep()
    {
        if (below is not null)
            Shine();
    }

    void Shine()
    {
        var share = InitAssets.Instance.SkyFogRate;
        if (share >= 1)
            below = null;
        World.Daylight = below is null ? light : Daylight.Between(below, light, share);
    }
}
