/*
 * Flies won stars to the jackpot bar, fills it star by star and plays the prize scene once it is
 * full. FlyStarAni adds the stars to starsOnWay and hands over DoBigRewardAni to run as they land;
 * the last one to finish on a full bar starts CompleteBigReward. RefreshBigReward has to load
 * round, board and _currentUIStar before a star flies, because the later steps read them.
 */
using static Laneway.SLotState;

namespace Laneway;

/// <summary>Stars fill the bar of the great prize; the last one wins it.</summary>
public sealed partial class SlotsPopup
{
    /// <summary>The round that the bar shows; a draw may have won it already.</summary>
    SlotBigRewardData round = SlotDataManager.SlotBigRewardDatas[0];
    Helmets.HelmType board;
    int _currentUIStar;

    /// <summary>They fly, or the bar still follows them.</summary>
    int starsOnWay;

    /// <summary>
    /// Copies the current round and its board into fields, so the prize scene keeps showing the old
    /// prize until this runs again.
    /// </summary>
    void RefreshBigReward(int stars)
    {
        round = Data.CurrentBigReward;
        board = Data.CurrentHelmet;
        _currentUIStar = stars;
        var isBoard = round.rewardType == SlotBigRewardType.helmet;
        BigRewardGemRoot.Active = !isBoard;
        BigRewardHelmetRoot.Active = isBoard;
        if (isBoard)
            BigRewardHelmetRoot.Put(Kit.Board(Helmets.helmData[board].helmModelName!, default, 9.6f, 66));
        ShowStars(stars);
    }

    /// <summary>
    /// Takes a float so that the bar can glide between whole stars: 3.5 of 10 sets the bar to .35,
    /// while the label cuts it down to "3 / 10".
    /// </summary>
    void ShowStars(float stars)
    {
        BigRewardSlider.Value = stars / round.needStar;
        BigRewardSliderLabel.Text = $"{(int)stars} / {round.needStar}";
    }

    void FlyStarAni(int count, Vector3 from)
    {
        if (count == 0)
            return;
        starsOnWay += count;
        AudioPlayer.Found?.PlaySound("show_reward", restart: true);
        SlotFlyStar.FlyStar(count, from, BigRewardStar.Position, () => StartRoutine(DoBigRewardAni()));
    }

    Steps DoBigRewardAni()
    {
        var before = _currentUIStar;
        // Moved on before the wait, so a star that lands meanwhile starts from the new value. The
        // cap holds the surplus: at 9 of 10, two stars give 10 and 10.
        _currentUIStar = Math.Min(before + 1, round.needStar);
        AudioPlayer.Found?.PlaySound("Sound_Slots_gem_Drop", restart: true);
        StartRoutine(BigRewardStar.Beat(.35f));
        yield return Wait.For(myTween.RealtimeTo(.5f, before, _currentUIStar, ShowStars));
        // Counted down after the bar has moved, so the scene waits for the last star. This needs
        // one run for each star that FlyStarAni added, or the count does not reach 0.
        if (--starsOnWay == 0 && _currentUIStar == round.needStar)
            StartRoutine(CompleteBigReward());
    }

    Steps CompleteBigReward()
    {
        SetSLotState(GetBigReward);
        var isBoard = round.rewardType == SlotBigRewardType.helmet;
        AudioPlayer.Found?.PlaySound(isBoard ? "Sound_Slots_helm" : "Sound_Slots_gemExplode", restart: true);
        lightAni.Play("Slots_light_hit");
        BigRewardTween.Node.Active = true;
        bigPrize.Put(isBoard ? Kit.Board(Helmets.helmData[board].helmModelName!, default, 30, 40) : Kit.Icon("key", default, 250));
        var clip = isBoard ? "big_helm" : "big";
        BigRewardTween.Play(clip);
        confetti.Play();
        yield return Wait.RealSeconds(BigRewardTween[clip].Length);
        yield return Wait.For(myTween.RealtimeTo(.15f, 0, 1, share => flash.Alpha = share));
        BigRewardTween.Node.Active = false;
        if (isBoard)
            Screens.ShowUnlockAnimationForHelmet(board, queueChest: false);
        else
            FreeRewardManager.SetRewardTypeOnlyShow(RewardType.keys, round.rewardNum, null);
        yield return Wait.For(myTween.RealtimeTo(.3f, 1, 0, share => flash.Alpha = share));
        yield return Wait.Until(() => onFocus);
        if (!isBoard)
        {
            keysOnWay -= round.rewardNum;
            purse.Show(coinsOnWay, keysOnWay);
        }
        SetAuto(false);
        // Comes after the keys are taken off keysOnWay, because it replaces round and with it the
        // rewardNum used there.
        RefreshBigReward(0);
        // whatever else the draw has won comes now
        SetSLotState(Run);
    }
}
