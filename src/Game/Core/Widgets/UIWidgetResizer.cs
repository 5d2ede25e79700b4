/*
 * Sets the background's height from the canvas when turned on and again at each resize, until
 * TurnedOff unsubscribes.
 */
namespace Laneway;

/// <summary>Keeps a background nearly as high as the picture.</summary>
public sealed class UIWidgetResizer : Component
{
    const float _pixelsOutsideTheBackground = 84;
    public required Widget _anchorBackground;
    Canvas? canvas;

    protected override void TurnedOn()
    {
        canvas = Node.GetAbove<Canvas>();
        canvas?.Resized += Fit;
        Fit();
    }

    protected override void TurnedOff() => canvas?.Resized -= Fit;

    void Fit()
    {
        // A canvas 1280 high gives a background of 1196; its width stays.
        if (canvas is not null)
            _anchorBackground.Size = _anchorBackground.Size with { Y = canvas.ActiveHeight - _pixelsOutsideTheBackground };
    }
}
