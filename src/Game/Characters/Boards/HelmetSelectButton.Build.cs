namespace Laneway;

public sealed partial class HelmetSelectButton
{
    /// <param name="face">The button itself.</param>
    /// <param name="at">What stands above the board: until when it is there, what it will cost, and whether it is lent.</param>
    public static Node Build(out HelmetSelectButton select, UnlockButton face, Vector3 at)
    {
        var clock = Pill(out _, out var time, "clock", 220);
        var price = Pill(out var coin, out var cost, "coin", 200);
        var trying = Pill(out _, out var free, "gift", 250);
        free.Node.Add(new LocalisedText { lanKey = nameof(LanguageKey.UI_POPUP_TRY_HOVERBOARD_FREE) });
        var canTry = Kit.Button(
            out var lend, LanguageKey.UI_SCREEN_CHARACTER_SELECT_BUTTON_TRY, "Try", "leaf", default, new(190, 64), 30, "hoverboard");
        var made = select = new()
        {
            face = face,
            trying = trying,
            canTry = canTry,
            clockGo = clock,
            timeLbl = time,
            levelPrice = price,
            levelCoinSprite = coin,
            levelPriceLbl = cost,
        };
        lend.Click = _ => made.OnTryClick();
        return new("Above", at) { clock, price, trying, canTry };
    }

    static Node Pill(out Sprite icon, out Label text, string sign, float width)
    {
        var pill = Kit.Timer(out text, default, width);
        icon = pill.AllBelow<Sprite>(hidden: true).First(static sprite => sprite.Name == "icon/clock");
        icon.Name = "icon/" + sign;
        return pill;
    }
}
