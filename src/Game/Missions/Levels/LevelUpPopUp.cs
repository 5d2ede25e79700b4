/*
 * Shows the character whose level has just been reached or, dimmed and with a padlock, the next
 * one ahead, along with skills, the score multiplier and cards for what the level brings. Show
 * picks the character through Choose, fills the labels, starts the level bar and lays out the
 * cards in ShowAwards. The bar calls Rise through its Risen hook, which Build connects. Show also
 * changes state outside the popup, namely the figure on display, leveluping and the global
 * _CharColor, and Hide puts these back.
 */
using static Laneway.Characters;

namespace Laneway;

/// <summary>Shows whom the new level unlocks, or who comes next.</summary>
public sealed partial class LevelUpPopUp : UIBaseScreen
{
    /// <summary>
    /// Kept per world, so listeners of one world are not called for a popup in another.
    /// </summary>
    static readonly PerWorld<Action?> shown = new();

    public required Node unlockBg;
    public required Label levelunlock;
    public required Label characterNameLbl;
    public required Label skillContentLbl;
    public required Label multiplierNum;
    public required LevelBar levels;
    public required Sprite locked;
    public required LevelUpAwardUI[] awards;

    public static event Action LevelupPopShow { add => shown.Value += value; remove => shown.Value -= value; }

    static PlayerInfo Player => PlayerInfo.Instance;

    public override void Show()
    {
        base.Show();
        Player.leveluping = true;
        var (who, isUnlocked) = Choose(Player.amountOfLevel);
        var model = characterData[who];
        UIModelController.Instance.ActivateLevelUpRoleModel(who, 0, isUnlocked);
        // This value is global and not the figure's own, so it stays in force until Hide sets it
        // back to 1.
        World.Globals["_CharColor"] = isUnlocked ? 1 : .5f;
        unlockBg.Active = isUnlocked;
        locked.Enabled = !isUnlocked;
        characterNameLbl.Text = Strings.Get(model.name);
        // Hidden only when the level has unlocked the character and the player already owns him;
        // then there is neither news nor a level to wait for.
        levelunlock.Node.Active = !isUnlocked || !Player.IsUnlockCharacterType(who);
        levelunlock.Text = isUnlocked
            ? Strings.Get(LanguageKey.UI_TOP_TIP_YOU_UNLOCK)
            : Strings.Fill(LanguageKey.UI_SCREEN_CHARACTER_SELECT_BUTTON_LEVELLOCK, model.Level);
        (LanguageKey Name, int Value)[] skills =
        [
            (LanguageKey.UI_POPUP_TRY_HOVERBOARD_SKILL1_H, model.ScoreMultiple(who)),
            (LanguageKey.UI_POPUP_TRY_HOVERBOARD_SKILL1_R, model.freeReviveCount),
        ];
        // A skill with the value 0 is left out of the line, so a character without free revives
        // shows just his multiplier.
        var useful = skills.Where(static skill => skill.Value > 0);
        skillContentLbl.Text = Phrases.List([.. useful.Select(static skill => Strings.Fill(skill.Name, skill.Value))]);
        // Starts one below the new level, so that Rise has something to raise: at level 7 it reads
        // ×6 until the bar reports the new level.
        ShowMultiplier(Player.amountOfLevel - 1);
        StartRoutine(levels.UpLevelSlider());
        ShowAwards(who, isUnlocked);
        shown.Value.Raise();
    }

    void ShowMultiplier(int level) => multiplierNum.Text = "×" + level.Grouped();

    void Rise(int level)
    {
        ShowMultiplier(level);
        StartRoutine(multiplierNum.Node.Beat(.5f));
    }

    /// <summary>What the level brings, side by side. That it raises the score shows above, too, and makes room for what is rarer.</summary>
    void ShowAwards(CharacterType runner, bool isUnlocked)
    {
        // Without a running track there is no city, and its card is simply left out.
        var city = TrackController.Found?.CitiesOnMap().FirstOrDefault(static city => city.lockedTaskSet == Player.amountOfLevel);
        List<LevelUpAwardType> all = [];
        // A character who is still ahead, or already owned, is no award of this level.
        if (isUnlocked && !Player.IsUnlockCharacterType(runner))
            all.Add(LevelUpAwardType.newChar);
        if (city is not null)
            all.Add(LevelUpAwardType.newScreen);
        if (Helmets.helmData.Values.Any(static board => board.level == Player.amountOfLevel))
            all.Add(LevelUpAwardType.newHelmet);
        // Added last and only if a card is free, so the list never outgrows the cards. As there
        // are three cards and at most three other awards, it also never stays empty.
        if (all.Count < awards.Length)
            all.Add(LevelUpAwardType.scoreMultiple);
        for (var i = 0; i < awards.Length; i++)
        {
            // Centres the row on 360 for the number of awards: one stands at 360, two at 253 and
            // 467, three at 146, 360 and 574. Cards beyond the count are switched off below.
            awards[i].Node.LocalPosition = Canvas.At(360 + (i - (all.Count - 1) / 2f) * 214, 1064);
            awards[i].Node.Active = i < all.Count;
            if (i < all.Count)
                awards[i].InitInfo(all[i], runner, city);
        }
    }

    public override void Hide()
    {
        base.Hide();
        UIModelController.Instance.ClearLevelUpPopup();
        Player.leveluping = false;
        World.Globals["_CharColor"] = 1;
    }

    /// <summary>At the top the last of all.</summary>
    static (CharacterType Who, bool IsUnlocked) Choose(int level)
    {
        // Takes the lowest level that is not below the given one. With characters at 5 and 8,
        // level 6 gives the one at 8 as locked, and level 8 gives the same one as unlocked. Equal
        // levels keep the order of characterData.
        var next = characterData.Where(entry => entry.Value.Level >= level).OrderBy(static entry => entry.Value.Level).FirstOrDefault();
        // When nobody is left, the result is an empty pair whose Value is null.
        return next.Value is null ? (CharacterType.princess, true) : (next.Key, next.Value.Level == level);
    }

    /// <summary>The template "Prefabs/popups/LevelUpPopup".</summary>
    public static Node Build()
    {
        var rays = CelebrationBackground.Build(out _, Canvas.At(360, 540), 1000);
        var figure = CharacterScaler.Build(CharacterScaler.ScaleAnchorType.LevelupAnchor, Canvas.At(360, 800), room: 440);
        var burst = Kit.Icon("burst", Canvas.At(572, 300), 150).With(Kit.Text(out var number, new(0, 2, 0), 52, room: 110));
        var bar = LevelBar.Build(out var levels, Canvas.At(316, 300), 330);
        var padlock = Kit.Icon(out var locked, "lock", Canvas.At(360, 640), 120);
        var news = Kit.Text(out var unlock, Canvas.At(360, 862), 34, room: 640);
        var name = Kit.Text(out var nameLabel, Canvas.At(360, 926), 60, TextStyle.Gold, 660);
        var skills = Kit.Text(out var skill, Canvas.At(360, 994), 30, room: 660);
        var popup = new LevelUpPopUp
        {
            unlockBg = rays,
            levelunlock = unlock,
            characterNameLbl = nameLabel,
            skillContentLbl = skill,
            multiplierNum = number,
            levels = levels,
            locked = locked,
            awards = new LevelUpAwardUI[3],
        };
        // Connected after the popup exists, since Rise belongs to it.
        levels.Risen = popup.Rise;
        // ToArray makes the builds run at once. Each puts its component into popup.awards on the
        // way, and ShowAwards relies on those places being filled.
        var cards = popup.awards.Select((_, i) => LevelUpAwardUI.Build(out popup.awards[i])).ToArray();
        var next = Kit.Button(out _, LanguageKey.CELEBRATION_POPUP_CONTINUE, "Close", "sun", Canvas.At(360, 1180), new(320, 108), 42)
            .Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup, "LevelUpPopup");
        return Kit.Popup(
            "LevelUpPopup",
            popup,
            rays,
            Kit.Ribbon(LanguageKey.UI_POPUP_LEVEL_UP_TITILE, Canvas.At(360, 140), new(460, 92)),
            figure,
            burst,
            OwnFace.Build(Canvas.At(92, 300), 88),
            bar,
            padlock,
            news,
            name,
            skills,
            new Node("Awards").With(cards),
            next);
    }
}
