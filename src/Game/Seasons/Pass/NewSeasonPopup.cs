/*
 * Presents a new season with its runner, board, three great prizes and time left. Show reads them
 * afresh from GlobalInit and BattlePassDatas, so nothing is carried over from an earlier season.
 * Both buttons and the end of the countdown lead to close. It clears BattlePassNewSeaon only when
 * the season's screen is open beneath, and there it also starts the ride along the tiers.
 */
using static Engine.Canvas;

namespace Laneway;

/// <summary>Tells once of a new season: who and what it brings, and how long it lasts.</summary>
public sealed class NewSeasonPopup : UIBaseScreen
{
    const string Name = "NewSeasonPopup";
    public required Countdown seasonTime;
    public required Label content;
    public required Node things;
    public required RewardTile[] tiles;

    static GameStats Stats => GameStats.Instance;

    public override void Show()
    {
        base.Show();
        var global = GlobalInit.Instance;
        var tiers = BattlePassDatas.Instance;
        var runner = global.BattlePassCharReward;
        var board = global.BattlePassHelmReward;
        // The models are built anew at each Show, so the old ones must go first. ToList walks a
        // copy, as destroying a node changes the list of children.
        things.Children.ToList().ForEach(static old => old.Destroy());
        things.With([
            Kit.Board(Helmets.helmData[board].helmModelName!, new(128, 60, 0), 17, -16),
            Kit.Runner(runner.ToString(), new(-30, 0, 0), 18, "hello", room: 270),
        ]);
        // The same tiers as prizeTiers in BattlePassPopup; change both together. Zip pairs them
        // with the tiles in order and would drop a tier that has no tile.
        foreach (var (tile, tier) in tiles.Zip((int[])[10, 20, 30]))
        {
            var item = tiers.GetBattlePassItemData(tier)!;
            // The season's own runner and board are shown by name, since an amount would say
            // nothing; other rewards show how many there are.
            tile.Show(
                RewardIcons.GetIconByRewardType(item.Freereward, runner),
                item.Freereward switch
                {
                    RewardType.bp_helmet => Strings.Get(Helmets.helmData[board].name),
                    RewardType.bp_role => Strings.Get(Characters.characterData[runner].name),
                    _ => item.FreerewardNum.Grouped(),
                },
                RewardState.Great);
        }
        FreshUnlockTime();
    }

    void FreshUnlockTime()
    {
        // A finished season has no time left to show, so the clock is hidden.
        seasonTime.Node.Active = BattlePassBtn.btstate != BattlePassBtn.btnState.Finish;
        seasonTime.End = BattlePassManager.ToUtc(BattlePassManager.Instance.endPackTime);
    }

    /// <summary>Who reads it over the season's screen is led past its tiers; elsewhere it comes again.</summary>
    public void close()
    {
        // The countdown may end while the popup is already on its way out; this keeps close from
        // running twice.
        if (isLeaving)
            return;
        if (Stats is { inBattlePassPop: true, BattlePassNewSeaon: true })
        {
            // BattlePassPopup.Instance is touched only here, where inBattlePassPop says that its
            // screen is open.
            BattlePassPopup.Instance.SetPosLerpFirst();
            Stats.BattlePassNewSeaon = false;
        }
        UIScreenController.Instance.ClosePopupplus(Name);
    }

    /// <summary>The template "Prefabs/popups/NewSeasonPopup".</summary>
    public static Node Build()
    {
        var things = new Node("Things", At(360, 536));
        var time = Countdown.Build(out var left, At(566, 302), 180);
        var text = Kit.Text(out var content, At(360, 656), 29, TextStyle.Dark, 570, 3);
        content.Node.Add(new LocalisedText { lanKey = nameof(LanguageKey.NEW_SEASON_DES01) });
        // The popup takes this array while it is empty. The spread below fills it through the out
        // arguments before Build returns, so Show finds three tiles.
        var tiles = new RewardTile[3];
        var go = Kit.Button(out var press, LanguageKey.NEW_SEASON_LAB, "Go", "sun", At(360, 976), new(400, 108), 46).ForEnter();
        var cross = Kit.Close(out var close, At(676, 212));
        var popup = new NewSeasonPopup { seasonTime = left, content = content, things = things, tiles = tiles };
        left.Over = popup.close;
        close.Click = _ => popup.close();
        press.Click = close.Click;
        return Kit.Popup(
            Name, popup,
            [
                Kit.Panel(Kit.In(24, 196, 672, 880), new(672, 880), 56),
                Kit.Box("view/night", At(360, 428), new(608, 320)),
                Kit.Box("podium/grape", At(330, 542), new(280, 78)),
                things, time, text,
                .. tiles.Select((_, i) => RewardTile.Build(out tiles[i], At(192 + i * 168, 808), new(156, 150))),
                Kit.Ribbon(LanguageKey.NEW_SEASON_NAME, At(360, 200), new(470, 90), 46),
                go, cross,
            ]);
    }
}
