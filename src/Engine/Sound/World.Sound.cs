namespace Engine;

/// <summary>What is heard of the world.</summary>
public sealed partial class World
{
    internal readonly List<Speaker> Speakers = [];

    /// <summary>Over all speakers, from 0 to 1.</summary>
    public float Volume
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    } = 1;

    /// <summary>Over all speakers but those of music, from 0 to 1. What sounds already follows it at once.</summary>
    public float EffectVolume
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    } = 1;
}
