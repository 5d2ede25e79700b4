/*
 * Puts the wild race's screen together: the purse, the hero on top, the scrolling targets and
 * three nodes for the bottom. The parts are built first and hand out their labels and buttons; the
 * popup is then made from these, and the clicks are attached last. Refresh later shows one of the
 * three bottom nodes, as the player's state asks.
 */
namespace Laneway;

public sealed partial class CrazyRunnerPopup
{
    /// <summary>The template "Prefabs/popups/CrazyRunnerPopup".</summary>
    public static Node Build()
    {
        // The callbacks for the rewards capture this variable, not its value, so they find the
        // popup once it is assigned below. None of them may run before that.
        CrazyRunnerPopup? popup = null;
        var wallet = CoinBoxSizer.Build(out var purse, funds: true);
        var hero = EventHero.Build(out var top, "dawn");
        var video = new CheckRewardVideo("11", "crazy") { Rewarded = () => popup!.GetReward(CrazyRunner.VideoTarget) };
        var targets = EventPage.Rows(
            out var rows, out var view, CrazyRunner.Targets, static target => Race.S(target), target => popup!.GetReward(target), video);
        var last = rows[^1].Node.LocalPosition;
        // The bar with the final prize hangs one row height below the last row, so it follows when
        // the number of rows changes.
        targets.Add(
            Kit.Box("hero/grape", last - new Vector3(0, EventPage.RowHeight, 0), new(656, 72))
                .With([Kit.Text(out var prize, new(0, 3, 0), 30, room: 620), Kit.Box("", default, new(656, EventPage.RowHeight))]));

        var play = Kit.Button(out var race, LanguageKey.EVENT_CRAZY_RUNNER_BTN_ENTRY, "Race", "sun", default, new(440, 112), 50, "play")
            .Beckons();
        var skip = Kit.Button(out var open, out var price, "Open", "sky", new(180, 0, 0), new(220, 100), 40, "key");
        // Written once, because the price of a stage is a constant.
        price.Text = CrazyRunner.StagePrice.Grouped();
        var cd = new Node("Wait", default)
        {
            Kit.Text(out var info, new(-110, 26, 0), 30, room: 330), Countdown.Build(out var timeLeft, new(-110, -24, 0), 210), skip,
        };
        var end = Kit.Button(out _, out var endText, "Over", "steel", default, new(440, 100), 40);
        popup = new()
        {
            hero = top, superRunnerCells1 = rows, view = view, upcoinBoxSizer = purse, play = play, cd = cd, end = end, info = info,
            endText = endText, description = prize, timeLeft = timeLeft,
        };
        race.Click = _ => popup.OnStartClick();
        open.Click = _ => popup.OnCdClick();
        top.Help.Click = static _ => HowToPlaypopup.Open(HowToPlaypopup.Page.Race);
        return EventPage.Build(Name, LanguageKey.EVENT_CRAZY_RUNNER_TITLE, popup, hero, targets, view, wallet, play, cd, end);
    }
}
