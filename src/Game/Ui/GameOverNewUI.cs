using System.Globalization;

namespace Laneway;

/// <summary>The lower part of the end of a run: take the coins or double them, then home or on.</summary>
public sealed class GameOverNewUI : Component
{
    static readonly Vector3 below = new(0, -420, 0);

    /// <summary>Takes the run's coins.</summary>
    public required Node claimGo;

    /// <summary>Adds to them for a video, also afterwards.</summary>
    public required Node doubleViewGo;
    public required Label doubleLbl;

    /// <summary>Home and the next run; they come when the coins are taken.</summary>
    public required Node foot_anim;
    public required Spring spring;

    public void Show()
    {
        claimGo.Active = doubleViewGo.Active = foot_anim.Active = false;
        foot_anim.LocalPosition = below;
    }

    public void ShowDownGo(int coins)
    {
        claimGo.Active = doubleViewGo.Active = true;
        doubleLbl.Text = "+" + PlayerInfo.Instance.GetGameoverDoubleCoin(coins).ToString("N0", CultureInfo.InvariantCulture);
    }

    /// <param name="doubled">There is nothing left to double.</param>
    public void showFoot(bool doubled = false)
    {
        claimGo.Active = false;
        doubleViewGo.Active &= !doubled;
        foot_anim.Active = true;
        spring.To(default);
    }
}
