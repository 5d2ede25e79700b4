namespace Laneway;

/// <summary>Comes in another lane each time.</summary>
public sealed partial class SelectorOffset : Component
{
    public RandomOffsets randomOffsets = new();

    public void ChooseRandomOffset()
    {
        Span<float> lanes = stackalloc float[3];
        var count = 0;
        if (randomOffsets.left)
            lanes[count++] = -TrackController.LaneWidth;
        if (randomOffsets.mid)
            lanes[count++] = 0;
        if (randomOffsets.right)
            lanes[count++] = TrackController.LaneWidth;
        if (count > 0)
            Node.LocalPosition = Node.LocalPosition with { X = lanes[World.Random.Next(count)] };
    }
}
