namespace Laneway;

public sealed partial class Character
{
    /// <summary>The way up of a jump in super shoes: where it begins, how long it is, where it ends, from what height.</summary>
    public readonly record struct JumpCurveData(float z_start, float z_length, float z_end, float y_start);
}
