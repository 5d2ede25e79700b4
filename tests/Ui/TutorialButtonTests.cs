using static Laneway.TutorialButton;

namespace Tests;

public sealed class TutorialButtonTests
{
    [Fact]
    public void ThePlayersCardLeadsToTheRunnersWhomHeMeets()
    {
        using var game = new Interface();
        game.Screens.SwitchScreen("CharacterScreen");
        game.Settle();
        game.Screens.PushPopup("PlayerInfo");
        game.Settle();
        Assert.True(game.Tap("PlayerInfo", "Friends"));
        game.World.Run(2);
        Assert.Equal(("FriendsUI", ""), (game.Screens.GetTopScreenName(), game.Screens.GetCurrentPopupName()));
    }

    [Theory]
    [InlineData((int)TutorialPopupType.Helmets, (int)ButtonAction.Ok, "HelmetPopup", 3)]
    [InlineData((int)TutorialPopupType.Helmets, (int)ButtonAction.Cancel, "", 0)]
    [InlineData((int)TutorialPopupType.Tasks2, (int)ButtonAction.Ok, "Task_popup", 0)]
    [InlineData((int)TutorialPopupType.ChangeLog, (int)ButtonAction.Ok, "", 0)]
    public void AYesLeadsToWhatWasExplained(int type, int action, string popup, int boards)
    {
        using var game = new Interface();
        var before = PlayerInfo.Instance.GetUpgradeAmount(PropType.helmet);
        game.Screens.PushPopup("DailyLandingTipPopup");
        game.Settle();
        var button = new TutorialButton { tutorialType = (TutorialPopupType)type, buttonAction = (ButtonAction)action };
        game.Of("DailyLandingTipPopup").Node.Add(new Node("Button") { button });
        button.OnClick();
        game.Settle();
        Assert.Equal((popup, before + boards), (game.Screens.GetCurrentPopupName(), PlayerInfo.Instance.GetUpgradeAmount(PropType.helmet)));
    }
}
