namespace Laneway;

public sealed partial class HelmetSelectButton
{
    /// <param name="face">The button itself.</param>
    /// <param name="at">What stands above the board: until when it is there, what it will cost, and whether it is lent.</param>
    public static Node Build(out HelmetSelectButton select, UnlockButton face, Vector3 at)
    {
        var clock = Countdown.Build(out var time, default, 220);
        var price = Kit.Fact(out var coin, out var cost, "coin", default, 200);
        var trying = Kit.Fact(out _, out var free, "gift", default, 250);
        free.Node.Add(new LocalisedText { lanKey = nameof(LanguageKey.UI_POPUP_TRY_HOVERBOARD_FREE) });
        var canTry = Kit.Button(
            out var lend, LanguageKey.UI_SCREEN_CHARACTER_SELECT_BUTTON_TRY, "Try", "leaf", default, new(190, 64), 30, "hoverboard");
        select = new()
        {
            face = face,
            trying = trying,
            canTry = canTry,
            timeLbl = time,
            levelPrice = price,
            levelCoinSprite = coin,
            levelPriceLbl = cost,
        };
        var made = select;
        lend.Click = _ => made.OnTryClick();
        return new("Above", at) { clock, price, trying, canTry };
    }
}
