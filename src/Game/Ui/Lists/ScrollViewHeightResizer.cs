namespace Laneway;

/// <summary>Gives a list all the height that the fixed parts of its screen leave free.</summary>
public sealed class ScrollViewHeightResizer(ScrollView list) : Component
{
    Canvas? canvas;

    /// <summary>What the fixed parts take.</summary>
    public float Height
    {
        get;
        set
        {
            field = value;
            RearrangeWidgets();
        }
    }

    protected override void TurnedOn()
    {
        canvas = Node.GetAbove<Canvas>();
        canvas?.Resized += RearrangeWidgets;
        RearrangeWidgets();
    }

    protected override void TurnedOff() => canvas?.Resized -= RearrangeWidgets;

    void RearrangeWidgets()
    {
        if (canvas is null || list.Panel.Clip is not { } clip)
            return;
        var size = clip.Size with { Y = canvas.ActiveHeight - Height };
        list.Panel.Clip = new(new(clip.Center.X, -size.Y / 2), size);
        list.Settle();
    }
}
