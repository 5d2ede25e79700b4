namespace Laneway;

/// <summary>A column in which hidden entries leave no gap.</summary>
public sealed class DyList : Component
{
    public required Node[] goes;

    /// <summary>How much room each entry takes.</summary>
    public required float[] localPoses;

    protected override void Step()
    {
        var offset = 0f;
        for (var i = 0; i < goes.Length; i++)
            if (goes[i].Active)
            {
                goes[i].LocalPosition = goes[i].LocalPosition with { Y = offset };
                offset -= localPoses[i];
            }
    }
}
