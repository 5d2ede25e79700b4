/*
 * Each Update moves Value one frame's step toward Target, and valueSpeed carries the movement over
 * to the next call.
 */
namespace Laneway;

/// <summary>A number that follows its target smoothly.</summary>
public sealed class SmoothDampFloat(float value, float smoothTime)
{
    float valueSpeed;

    public float SmoothTime { get; set; } = smoothTime;
    public float Target { get; set; } = value;
    public float Value { get; set; } = value;

    public void Update()
    {
        var next = SmoothDamp.Next(Value, Target, ref valueSpeed, SmoothTime, World.Current.Clock.Delta);
        // With a SmoothTime of 0 the step is NaN: Value then stays.
        if (!float.IsNaN(next))
            Value = next;
    }
}
