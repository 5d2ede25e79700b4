/*
 * Adds the level-up face to the reward popup: a title with the level, and a button that doubles
 * the gift. Show calls ShowLevelUp for every reward, which hides both for other kinds, and the
 * video button calls Double when its reward is due. Both work on the rewards array that the rest
 * of the class shows and sends off.
 */
namespace Laneway;

/// <summary>The gift of a new level says so, and can be doubled.</summary>
public sealed partial class GetFreeRewardPopup
{
    const string PaidLevel = "LastPayedoutRewardLevel";
    const int ButtonHeight = 930;

    public required Node sharetip;
    public required Label titleLabel;
    public required Node doubleGo;

    void ShowLevelUp(bool isLevelUp)
    {
        sharetip.Active = isLevelUp;
        // Read before the flag may be cleared at the end of this method. When doubling is offered,
        // the take button moves down 130 to make room.
        doubleGo.Active = isLevelUp && !ShopManager.Instance.haveLevelup;
        getButton.LocalPosition = Canvas.At(360, ButtonHeight + (doubleGo.Active ? 130 : 0));
        doubleGo.LocalPosition = Canvas.At(360, ButtonHeight);
        if (!isLevelUp)
            return;
        // Each level-up popup moves the stored level on by one, so several levels gained at once
        // are announced in turn. With nothing stored the first one says 2.
        var level = Prefs.Get(PaidLevel, 1) + 1;
        Prefs.Set(PaidLevel, level);
        titleLabel.Text = Strings.Fill(LanguageKey.UI_POPUP_GET_FREE_REWARD_LEVEL_UP_TITLE, level);
        // The flag stays until the announcements have caught up: at level 5 it survives the popup
        // for 4 and goes with the one for 5.
        if (PlayerInfo.Instance.amountOfLevel <= level)
            ShopManager.Instance.haveLevelup = false;
    }

    /// <summary>All that is shown is paid once more.</summary>
    void Double()
    {
        // Pays the single amounts, so it must precede the doubling below. A gift of 100 pays
        // another 100 and then shows 200.
        FreeRewardManager.GetAwards(null, rewards);
        for (var i = 0; i < rewards.Length; i++)
        {
            if (rewards[i].type == RewardType.coins)
                TasksManager.Instance.PlayerDidThis(TaskTarget.EarnCoin, rewards[i].num);
            rewards[i].num *= 2;
            flyHelper[i].Double(rewards[i].num);
        }
        // Sums the doubled amounts, so that the counters hold back both payments.
        HoldBack();
        doubleGo.Active = false;
        getButton.LocalPosition = Canvas.At(360, ButtonHeight);
        AudioPlayer.Found?.PlaySound("Get_reward_sfx", restart: true);
        PlayerInfo.Instance.SaveIfImmediatelyDirty();
    }
}
