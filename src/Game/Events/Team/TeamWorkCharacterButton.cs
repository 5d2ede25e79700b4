/*
 * Turns the state of the chosen runner and outfit into one offer on a shared button, or swaps that
 * button for a rest panel. freshButton keeps the choice and hands tone, words, icon and handler to
 * Offer; a tap then runs whichever handler was kept last. The handlers read who and outfit at the
 * tap, so they act on the latest choice. When keys, a cheer or the countdown end a rest, only the
 * callback changed is called, and the caller has to refresh the button.
 */
using static Laneway.Characters;

namespace Laneway;

/// <summary>What the chosen runner of the team can do now: run, end his rest, or be bought.</summary>
public sealed class TeamWorkCharacterButton : Component
{
    /// <summary>One button for all that takes one.</summary>
    UnlockButton face = null!;

    /// <summary>He takes a rest: keys or a cheer end it.</summary>
    Node cdobj = null!;
    Countdown cdtime = null!;
    CharacterType who;
    int outfit;
    Action? click;

    static TeamWorkData Team => TeamWorkData.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;

    public void freshButton(CharacterType who, int outfit)
    {
        this.who = who;
        this.outfit = outfit;
        var model = characterData[who];
        var theme = CharacterThemes.GetThemeForCharacter(who, outfit);
        var way = theme is null ? model.unlockType : theme.unlockType;
        var price = theme is null ? model.Price : theme.price;
        var isThere = Player.IsCollectionComplete(who);
        var isOwned = isThere && Player.IsThemeUnlockedForCharacter(who, outfit);
        // Rest is kept by character, not by outfit, so it holds for all his owned outfits; one not
        // owned still shows its offer while he rests.
        cdobj.Active = isOwned && !Team.IsReady(who);
        face.Node.Active = !cdobj.Active;
        cdtime.End = cdobj.Active ? Team.ReadyAt(who) : default;
        // The order decides: an outfit of a missing runner is locked before any price shows, and
        // level counts only for outfit 0. If the runner asks for level 5, a player at 4 sees the
        // lock, at 5 the price.
        if (isOwned)
            Offer("sun", Strings.Get(LanguageKey.TAP_TO_PLAY), "play", OnClickPlay);
        else if (!isThere && outfit > 0)
            Offer("steel", Strings.Fill(LanguageKey.THEME_UNLOCK_DESCRIPTION, Strings.Get(model.name)), "lock", OnClickLockSkin);
        else if (outfit == 0 && Player.amountOfLevel < model.Level)
            Offer("steel", Strings.Fill(LanguageKey.UI_SCREEN_CHARACTER_SELECT_BUTTON_LEVELLOCK, model.Level), "lock", OnCLickLV);
        else
            Offer(
                "leaf", price.Grouped(), way switch { UnlockType.keys => "key", UnlockType.charge => "event-coin", _ => "coin" },
                OnClickBuy);
    }

    void Offer(string tone, string text, string icon, Action click)
    {
        this.click = click;
        // The tone also decides whether the button looks off, so a new locked offer must use
        // steel.
        face.Show(tone, text, icon, isOff: tone == "steel");
    }

    void OnClickPlay()
    {
        Player.SetLastSelectedTheme(who, outfit);
        // Must be set before the run, since TeamWorkData.CDandAddScore sends LastSelectCharacter
        // to rest.
        Team.LastSelectCharacter = who;
        // in the street of the team he takes his turn at once
        if (CrazyRunner.Instance.InCrazyRunnerGame && TeamWorkData.InTeamWorkGame)
            UIModelController.Instance.Play(who, outfit, isInRunning: false);
        CrazyRunnerLoading.Run(EventMode.Team);
    }

    void OnClickBuy() => CharacterScreenManager.Instance.PurchaseCharacter(who, outfit);

    void OnCLickLV() => UISliderInController.Found?.OnNeedEnoughLevel(characterData[who].Level);

    void OnClickLockSkin() =>
        UISliderInController.Found?.OnErrorMessage(
            Strings.Fill(LanguageKey.THEME_UNLOCK_DESCRIPTION, Strings.Get(characterData[who].name)));

    /// <param name="changed">The runner's rest is over.</param>
    public static Node Build(out TeamWorkCharacterButton button, Vector3 at, Action changed)
    {
        button = new();
        // A lambda cannot capture an out parameter, hence this local.
        var made = button;
        // Reads click at each tap, so Offer can swap it later; before the first offer a tap does
        // nothing.
        var face = UnlockButton.Build(out made.face, default, new(612, 92), () => made.click?.Invoke());
        var keys = Kit.Button(out var pay, out var price, "Keys", "sky", new(-60, 0, 0), new(148, 92), 42, "key");
        price.Text = TeamWorkData.KeysForRest.Grouped();
        pay.Click = _ =>
        {
            if (Team.BuyRest(made.who))
                changed();
        };
        var cheer = Kit.Button(
            out _, LanguageKey.EVENT_CRAZY_RUNNER_PREPARE_POPUP_PLAY_NOW, "Cheer", "sun", new(169, 0, 0), new(274, 92), 36, "cheer")
            .With(new CheckRewardVideo("18", "teamcd")
            {
                Rewarded = () =>
                {
                    Team.EndRest(made.who);
                    changed();
                },
            });
        var wait = Kit.Text(out var time, new(-229, 0, 0), 24, TextStyle.Dark, 154, 2);
        made.cdobj =
            new("Rest") { wait.With(made.cdtime = new(time) { Form = LanguageKey.EVENT_CRAZY_RUNNER_PREPARE_POPUP_INFO }), keys, cheer };
        // Needs no EndRest, because IsReady compares the stored time with the clock.
        made.cdtime.Over = changed;
        return new Node("Ways", at) { face, made.cdobj, made };
    }
}
