/*
 * Settles a draw and then plays it back as a light on the ring. Draw calls TryDraw, which has Data
 * take the tickets and pay, and only then starts ShowDraws; in auto mode that routine calls
 * TryDraw again for each further draw. ShowDraw runs one light to the field drawn and, after a
 * prop, one or two more to what it led to. coinsOnWay and keysOnWay hold back from the counters
 * what is paid but has not yet flown in.
 */
using static Laneway.SLotState;
using static Laneway.SlotRewardType;

namespace Laneway;

/// <summary>How a draw is shown: a light runs round the ring and stops at what was drawn.</summary>
public sealed partial class SlotsPopup
{
    /// <summary>Full turns before the light stops.</summary>
    const int loopTimes = 6;

    /// <summary>Seconds on a field at full speed.</summary>
    const float runDuration = .02f;

    /// <summary>Seconds on a field while nothing is drawn.</summary>
    const float idleHighLightDuration = 1;

    /// <summary>Seconds on each of the first fields.</summary>
    static readonly float[] speedUpDuratioinList = [.2f, .14f, .1f, .07f, .05f, .03f];

    /// <summary>Seconds on each of the last fields.</summary>
    static readonly float[] slowDownDuratioinList = [.03f, .05f, .08f, .12f, .18f, .26f, .36f];

    /// <summary>Where the light is.</summary>
    int _currentIndex;

    /// <summary>The player has them, but they still fly.</summary>
    int coinsOnWay;
    int keysOnWay;

    void Draw()
    {
        if (TryDraw())
            StartRoutine(ShowDraws());
    }

    /// <summary>Everything is paid here, before anything moves.</summary>
    bool TryDraw()
    {
        // Taken before StartTheDraw, which adds the drawn stars and sets their count to 0 when
        // they win the great prize. The differences below give what the draw has paid.
        var stars = Data.GetCollectStar();
        var coins = Player.amountOfCoins;
        var keys = Player.amountOfKeys;
        if (!Data.StartTheDraw())
        {
            SetAuto(false);
            OnBuyTicketBtn();
            return false;
        }
        _currentUIStar = stars;
        coinsOnWay = Player.amountOfCoins - coins;
        keysOnWay = Player.amountOfKeys - keys;
        purse.Show(coinsOnWay, keysOnWay);
        // Set only after StartTheDraw has read it; otherwise the first draw would take a random
        // field instead of the settled one.
        Prefs.Set(SlotDataManager.IsTaught, 1);
        tutorial.Active = false;
        RefreshTicketLabel();
        return true;
    }

    Steps ShowDraws()
    {
        // The first draw is paid before this routine starts, and the condition pays for each
        // further one. With auto mode off, TryDraw is not reached and no ticket is taken. The list
        // is copied because the next StartTheDraw clears it.
        do
            yield return Wait.For(ShowDraw([.. Data.currentDrawSlotItemDatas], Data.GetBet()));
        while (_isAutoMode && TryDraw());
        ShowIdleCellHighlightAni();
    }

    Steps ShowDraw(SlotItemData[] results, int bet)
    {
        SetSLotState(Run);
        PutOut();
        yield return Wait.For(DrawUIAni(results[0], bet));
        if (results[0].rewardType is prop_x3 or prop_x7)
            yield return Wait.For(ShowBoostAni(results[0].rewardType == prop_x3 ? 3 : 7));
        if (results is [_, var next, ..])
        {
            yield return Wait.For(WaitForStars());
            PutOut();
            // the second prize has a light of its own, which runs the other way
            var other = results.Length > 2 ? StartRoutine(DrawUIAni(results[2], bet, isSpecial: true, isBack: true)) : null;
            yield return Wait.For(DrawUIAni(next, bet, isSpecial: true));
            if (other is not null)
                yield return Wait.For(other);
        }
        yield return Wait.For(WaitForStars());
        // Left until now because the marks of ×3 or ×7 must outlast PutOut, which runs before the
        // second light.
        foreach (var cell in SlotCells)
            cell.ResetBoost();
    }

    /// <summary>What the last light has won is no longer marked.</summary>
    void PutOut()
    {
        foreach (var cell in SlotCells)
            cell.Reset();
    }

    /// <summary>The last of them may win the great prize, which is celebrated before anything goes on.</summary>
    Steps WaitForStars()
    {
        yield return Wait.Until(() => starsOnWay == 0 && _sLotState == Run);
    }

    Steps DrawUIAni(SlotItemData target, int bet, bool isSpecial = false, bool isBack = false)
    {
        lightAni.Play("Slots_light_go");
        var place = _currentIndex;
        // Going on by 13 of 14 fields is one field back, without a negative remainder.
        var way = isBack ? SlotCells.Length - 1 : 1;
        // From field 11 to field 2 this gives -9 + 84 = 75 steps, and 75 fields on from 11 is 2
        // again. The loop makes 74 of them; the last is the landing below it.
        var steps = GetTotalMoveStep(target.id, place, isBack);
        var due = Clock.RealNow;
        for (var i = 1; i < steps; i++)
        {
            place = (place + way) % SlotCells.Length;
            if (!isBack)
                _currentIndex = place;
            var seconds = GetCurrentStepDuration(steps, i - 1, out var isSlowing);
            SlotCells[place].LightUp(seconds, hasTrail: !isSlowing);
            PlayGoAudio(seconds == runDuration, isSpecial);
            // Times add up from the start and not from the current frame, so a slow frame does not
            // lengthen the run: one of .05 seconds lets the light pass two or three fields.
            due += seconds;
            while (Clock.RealNow < due)
                yield return Wait.Frame;
        }
        if (!isBack)
            _currentIndex = target.id;
        StopGoAudio();
        lightAni.Play("Slots_light_hit");
        var cell = SlotCells[target.id];
        cell.PlayHitAni(isSpecial, bet);
        FlyStarAni(target.star, cell.Node.Position);
        yield return Wait.RealSeconds(.5f);
        if (!target.IsProp)
            yield return Wait.For(FlyRewardAni(target, cell));
    }

    int GetTotalMoveStep(int target, int current, bool reverse) =>
        (reverse ? current - target : target - current) + loopTimes * SlotCells.Length;

    float GetCurrentStepDuration(int steps, int i, out bool isSlowing)
    {
        // The place in slowDownDuratioinList, negative before slowing begins: with 75 steps it
        // reaches 0 at i = 68. The shortest run has 71 steps, so the first six fields and the slow
        // ones never meet.
        var last = i - steps + slowDownDuratioinList.Length;
        isSlowing = !_isAutoMode && last >= 0;
        return _isAutoMode ? runDuration
            : i < speedUpDuratioinList.Length ? speedUpDuratioinList[i]
            : isSlowing ? slowDownDuratioinList[last]
            : runDuration;
    }

    static void PlayGoAudio(bool isFast, bool isSpecial)
    {
        AudioPlayer.Found?.PlayLoop(isSpecial ? "Sound_Slots_goSpecial" : "Sound_Slots_go", isFast);
        if (!isFast)
            AudioPlayer.Found?.PlaySound(isSpecial ? "Sound_Slots_goSingle" : "Sound_Slots_go_Short", restart: true);
    }

    static void StopGoAudio()
    {
        AudioPlayer.Found?.StopSound("Sound_Slots_go");
        AudioPlayer.Found?.StopSound("Sound_Slots_goSpecial");
    }

    /// <summary>Three or seven times as much, for whatever comes next.</summary>
    Steps ShowBoostAni(int boost)
    {
        AudioPlayer.Found?.PlaySound("UI_upgrades_props_line", restart: true);
        boostLabel.Text = "×" + boost;
        BoostTween.Node.Active = true;
        BoostTween.Play("Slots_Boost");
        StartRoutine(Dim(0));
        yield return Wait.RealSeconds(BoostTween["Slots_Boost"].Length);
        BoostTween.Node.Active = false;
        AudioPlayer.Found?.PlaySound("prop_boom", restart: true);
        // Props are left out, since what follows a prop is drawn from fields that are none.
        for (var i = 0; i < SlotCells.Length; i++)
            if (!SlotDataManager.SlotItemDatas[i].IsProp)
            {
                SlotCells[i].PlayBoostAni(boost);
                yield return Wait.RealSeconds(.04f);
            }
        yield return Wait.RealSeconds(.4f);
        StartRoutine(Dim(.5f));
    }

    Steps FlyRewardAni(SlotItemData item, SlotCell cell)
    {
        var type = SlotDataManager.GetRewardTypeBySlotRewardType(item.rewardType);
        // The same number is taken off what is on its way, so the cell must show what was paid: 50
        // coins at a bet of 10 and ×3 make 1500.
        var amount = cell.Amount;
        var hasLanded = false;
        AudioPlayer.Found?.PlaySound(type == RewardType.coins ? "coins_fly" : "reward_fly", restart: true);
        Screens.SpawnCollectText(cell.Node.Position, "+" + amount.Grouped());
        FlyUIControl.Instance.FlyIconNew(type, cell.Node.Position, purse.PlaceOf(type), amount, () => hasLanded = true);
        yield return Wait.Until(() => hasLanded);
        if (type == RewardType.coins)
            coinsOnWay -= amount;
        else if (type == RewardType.keys)
            keysOnWay -= amount;
        purse.CountTo(coinsOnWay, keysOnWay);
    }

    /// <summary>The counters show all that the player has.</summary>
    void Release()
    {
        if ((coinsOnWay, keysOnWay) != (0, 0))
            purse.CountTo();
        coinsOnWay = 0;
        keysOnWay = 0;
    }
}
