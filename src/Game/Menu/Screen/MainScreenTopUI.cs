/*
 * Repaints the multiplier label only in a frame where the player's multiplier differs from the
 * last one drawn, beginning at 0.
 */
namespace Laneway;

/// <summary>The score multiplier over the menu.</summary>
public sealed class MainScreenTopUI : Component
{
    public required Label numberSprite;
    int old;

    protected override void Step()
    {
        if (old == PlayerInfo.Instance.multiplier)
            return;
        old = PlayerInfo.Instance.multiplier;
        numberSprite.Text = "×" + old.Grouped();
    }
}
