namespace Laneway;

/// <summary>Lets a list run out into its ground below, as long as there is more of it.</summary>
public sealed class ListEnd(ScrollView list, Sprite shade) : Component
{
    /// <summary>Units before the end from which on it clears.</summary>
    const float Near = 60;

    protected override void LateStep()
    {
        var rest = list.Node.ActiveInTree ? list.Panel.Window.Min.Y - list.Bounds.Min.Y : 0;
        shade.Alpha = Math.Clamp(rest / Near, 0, 1);
    }

    /// <param name="at">The middle of the window's lower edge.</param>
    /// <param name="ground">The colour on which the list lies.</param>
    public static Node Build(ScrollView list, Vector3 at, float width, Vector4 ground, int depth = 2)
    {
        var shade = new GradientUISprite("patch")
        {
            Size = new(width, 64), Pivot = new(.5f, 0), topColor = ground with { W = 0 }, bottomColor = ground,
        };
        return new("ListEnd", at) { new Panel { Depth = depth }, shade, new ListEnd(list, shade) };
    }
}
