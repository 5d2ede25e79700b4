namespace Laneway;

/// <summary>The way to the gifts for time; it leaves when all are claimed.</summary>
public sealed class OnlineButton : IFrontUiPosContoller
{
    public required Sprite tip;

    public override bool check() => true;

    public override bool getActive() => PlayerInfo.Instance is { tutorialCompleted: true } player && !player.AllOnlineZonePayedOut();

    protected override void Step() => tip.Enabled = OnlineRewardManager.Instance.PayedOut > 0;
}
