/*
 * Tells friends of the highest score by way of the popups: Brag opens BragPopup, Copy leaves a
 * text on the clipboard that ends with the grouped number, and Close leaves nothing open.
 */
namespace Tests;

public sealed class BragTests
{
    [Fact]
    public void WhatIsToldToFriendsCanBePastedAnywhere()
    {
        using var game = new Interface();
        PlayerInfo.Instance.highestScore = 128_450;
        game.Screens.PushPopup(UIPreBragPopupHelper.Name);
        game.Settle();
        Assert.True(game.Tap(UIPreBragPopupHelper.Name, "Brag"));
        game.Settle();
        Assert.Equal("BragPopup*", game.Shown);
        Assert.True(game.Tap("BragPopup", "Copy"));
        Assert.EndsWith("128,450", Device.Clipboard);
        Assert.True(game.Tap("BragPopup", "Close"));
        game.Settle();
        Assert.Equal("", game.Shown);
    }
}
