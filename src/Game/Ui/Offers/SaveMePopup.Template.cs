/*
 * Builds the popup's tree and places its buttons. Build sets the usual offer and the trial side by
 * side as two nodes, gives their parts to one SaveMePopup and then wires the clicks to it.
 * PlaceButtons runs later, from ShowButtons at each showing of the usual offer, and moves the keys
 * and the close button to suit what is visible.
 */
namespace Laneway;

public sealed partial class SaveMePopup
{
    /// <summary>
    /// The size for the leading place at height 782; small is for keys in the row below.
    /// </summary>
    static readonly Vector2 large = new(516, 112);
    static readonly Vector2 small = new(332, 92);

    /// <summary>Without a video the keys take its place.</summary>
    void PlaceButtons(bool keysLead)
    {
        // UseKeysBtn.Active must be settled before this. Close moves aside to 537 only when keys
        // share its row, else it stands in the middle at 360. For a free revive keysLead is true
        // as well, but the keys are hidden then.
        var hasTwo = UseKeysBtn.Active && !keysLead;
        UseKeysBtn.LocalPosition = keysLead ? Canvas.At(360, 782) : Canvas.At(268, 908);
        UseKeysBtn.Get<Sprite>()!.Size = keysLead ? large : small;
        UseKeysBtn.Get<ButtonFace>()!.Tone = keysLead ? "sun" : "leaf";
        // The picture and the area that takes taps have separate sizes; changing one alone would
        // let them drift apart.
        UseKeysBtn.Get<HitBox>()!.Size = keysLead ? large : small;
        CloseBtn.LocalPosition = Canvas.At(hasTwo ? 537 : 360, 908);
    }

    /// <summary>The template "Prefabs/popups/SaveMePopup".</summary>
    public static Node Build()
    {
        var clock = Kit.Box("ring", Canvas.At(360, 530), new(258))
            .With(Kit.Box(out var time, "ring/time", default, new(258)))
            .With(Kit.Text(out var seconds, default, 104));
        time.FillKind = FillKind.Clock;
        var rival = Kit.Box("well", Canvas.At(360, 665), new(430, 62)).With(Kit.Text(out var rivalLabel, default, 26, TextStyle.Dark, 396));
        // The line may hold another player's name, whose signs must show as typed and not be read
        // as markup.
        rivalLabel.Markup = false;
        // Video and free share this place, as ShowButtons never shows both; keys move here when
        // there is no video.
        var lead = Canvas.At(360, 782);
        var video = Kit.Button(out var watch, LanguageKey.UI_POPUP_SAVE_ME_AD_REVIVE_TIP, "Video", "sun", lead, large, 38, "cheer", 76);
        var free = Kit.Button(out var go, LanguageKey.UI_POPUP_SAVE_ME_BUTTON_FREE, "Free", "sun", lead, large, 44, "play");
        var keys = Kit.Button(out var pay, out var price, "Keys", "leaf", Canvas.At(268, 908), small, 40, "key", 62);
        var no = LanguageKey.UI_POPUP_TRY_ROLE_BUTTON_NO_THANKS;
        var close = Kit.Button(out var leave, no, "End", "sky", Canvas.At(537, 908), new(162, 92), 28);
        var bonus = new Node("Bonus", Canvas.At(602, 740))
        {
            Kit.Box("disc/sky", default, new(80)),
            Kit.Icon(out var icon, "magnet", default, 54),
            Kit.Text(out var plus, new(-34, 26, 0), 38, TextStyle.Gold),
        };
        plus.Text = "+";
        var normal = new Node("Normal")
        {
            Kit.Panel(Kit.In(64, 268, 592, 734), new(592, 734)),
            Kit.Ribbon(LanguageKey.SAVE_ME_POPUP_BUTTON_LABEL, Canvas.At(360, 272), new(470, 96)),
            clock,
            rival,
            video,
            free,
            keys,
            close,
            bonus,
            CoinBoxSizer.Build(coins: false),
        };
        var trial = SaveMe_TryRole.Build(out var tryRole);
        var popup = new SaveMePopup
        {
            Normal = normal,
            TryRolePop = tryRole,
            clockSprite = time,
            timeLabel = seconds,
            saveMePrice = price,
            propIcon = icon,
            propAnim = bonus,
            WatchVideoBtn = video,
            UseKeysBtn = keys,
            FreeBtn = free,
            CloseBtn = close,
            clock = clock,
            closeLook = close.Add(new Panel()),
            RankPkLab = rivalLabel,
        };
        watch.Click = _ => popup.WatchVideoOnClick();
        go.Click = _ => popup.OnFreeReviveClick();
        pay.Click = _ => popup.OnKeysClick();
        leave.Click = _ => popup.OnCloseClick();
        // SaveMe_TryRole.Build leaves its buttons without an action, because OnTry and
        // OnTrialClose here also decide whether the run goes on.
        tryRole.saveBtu.Add(new CheckRewardVideo("27", "saveme_try")
        {
            tip = LanguageKey.UI_SCREEN_GAME_OVER_AD_TRY_TIP,
            Asked = static () => SaveMe_TryRole.Report("click"),
            Rewarded = popup.OnTry,
        });
        tryRole.closeBtu.Get<HitBox>()!.Click = _ => popup.OnTrialClose();
        var screen = Kit.Popup("SaveMePopup", popup, normal, trial);
        // the clock counts from the first moment on
        popup.tween = null;
        return screen;
    }
}
