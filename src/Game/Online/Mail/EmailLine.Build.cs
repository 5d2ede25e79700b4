/*
 * Builds the popup for one letter as a tree of nodes and joins it to its EmailLine. Build makes
 * the parts, hands them to the fields of the popup and sets the clicks once that popup exists.
 * Show later moves and resizes picture, text and gifts for each letter, and has Put place the
 * sender.
 */
using static Engine.Canvas;

namespace Laneway;

public sealed partial class EmailLine
{
    /// <summary>
    /// A letter with more goods shows and flies only its first six, yet GetRewards pays them all.
    /// </summary>
    const int Most = 6;
    /// <summary>
    /// ShowText tries the text with this many lines; if it does not fit, the limit is lifted and
    /// the page scrolls.
    /// </summary>
    const int UsualLines = 5;
    const int TitleSize = 46;

    /// <summary>
    /// Show must set the height of pic first, since the stage is placed by it: with gifts 17 * 2.7
    /// - 284 / 2 = -96.1.
    /// </summary>
    void Put(Characters.CharacterType who, float size)
    {
        stage.LocalPosition = new(0, size * 2.7f - pic.Size.Y / 2, 0);
        stage.Put(
            Kit.Box("podium/grape", new(0, -8, 0), new(size * 16.5f, size * 4.6f)),
            Kit.Runner(Characters.characterData[who].modelName!, default, size, "hello"));
    }

    /// <summary>The template "Prefabs/popups/Email_information_Popup".</summary>
    public static Node Build()
    {
        var tiles = new RewardTile[Most];
        var gifts = new Node("Gifts", At(360, 828));
        for (var i = 0; i < Most; i++)
            gifts.Add(RewardTile.Build(out tiles[i], default, new(142, 142)));
        // Both buttons share this place: Show turns on done only without gifts, Refresh turns on
        // claim only for unclaimed gifts.
        var place = At(360, 990);
        var size = new Vector2(400, 108);
        var claim = Kit.Button(out var take, LanguageKey.UI_POPUP_DAILY_BUTTON_GET, "Claim", "leaf", place, size, 46).ForEnter();
        var done = Kit.Button(out var read, LanguageKey.UI_POPUP_SETTING_INPUT_REDEEM_OK, "Read", "sky", place, size, 46).ForEnter();
        var ribbon = Kit.Ribbon(out var title, At(360, 200), new(470, 90), TitleSize);
        // The title is text from the server, so it is shown as written.
        title.Markup = false;
        var text = Kit.Scroll(out var page, out _, default, default, Kit.Text(out var mail, default, 27, TextStyle.Dark, 600));
        var end = ListEnd.Build(page, default, 608, Tint.Of(0xDDEEFF));
        var view = Kit.Box(out var pic, "view/night", default, new(608, 300));
        var stage = new Node("Sender");
        var close = Kit.Close(out var cross, At(676, 212));
        var popup = new EmailLine
        {
            titleLbl = title,
            mailLbl = mail,
            page = page,
            pageEnd = end,
            claimSpr = claim.Get<ButtonFace>()!,
            claimGo = take,
            done = done,
            reward = gifts,
            scoringRewards = tiles,
            purse = null!,
            pic = pic,
            stage = stage,
        };
        // The popup has to exist before its field can be filled here, hence the null above.
        var counters = CoinBoxSizer.Build(out popup.purse);
        take.Click = _ => popup.OnClaimClick();
        read.Click = _ => popup.onClickclose();
        cross.Click = read.Click;
        return Kit.Popup(
            Name,
            popup,
            Kit.Panel(Kit.In(24, 196, 672, 894), new(672, 894), 56),
            view.With(stage),
            ribbon,
            text,
            end,
            gifts,
            claim,
            done,
            close).With(counters);
    }
}
