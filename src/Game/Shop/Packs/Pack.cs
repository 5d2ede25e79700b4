using System.Globalization;
using static Laneway.Characters;
using static Laneway.Helmets;

namespace Laneway;

/// <summary>Several things for one price. Each pack can be had once.</summary>
/// <param name="Popup">The name of the popup that sells it.</param>
/// <param name="Rewards">What is in it besides runners and boards.</param>
public sealed partial record Pack(string Popup, LanguageKey Title, string View, Price Price, params (RewardType type, int amount)[] Rewards)
{
    /// <summary>It is there while this campaign runs; one with a number of its own is always in the shop as well.</summary>
    public string Campaign { get; init; } = "";
    public int billId { get; init; }
    public CharacterType Runner { get; init; } = CharacterType.none;
    public HelmType Board { get; init; } = HelmType.notset;

    /// <summary>Another one who comes with it.</summary>
    public CharacterType Friend { get; init; } = CharacterType.none;

    /// <summary>It is there until then without a campaign, in UTC.</summary>
    public DateTime Until { get; init; }

    /// <summary>What it costs on other days; 0 when that is the same.</summary>
    public int FullPrice { get; init; }

    /// <summary>Remembers in its own way that it was bought.</summary>
    public Action? Bought { get; init; }

    /// <summary>Brings a friend along, whom some have already.</summary>
    public bool WithCricket { get; init; }

    /// <summary>Shows a pack that has no runner.</summary>
    public CharacterType Host { get; init; } = CharacterType.slick;

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>The first pack of a campaign that the player may still have.</summary>
    public static Pack? Of(string campaign) => All.FirstOrDefault(pack => pack.Campaign == campaign && pack.IsOnSale);

    /// <summary>The runner that it brings now; one pack has another each day.</summary>
    public CharacterType Who => Campaign == ValueRole.Campaign ? ValueRole.Current : Runner;

    public bool BringsCricket => WithCricket && !Player.IsCollectionComplete(CharacterType.cricket);

    public CollectUpgradeManager.Pack? Running => CollectUpgradeManager.Instance.GetActivePack(Campaign);

    /// <summary>In UTC; none for what is always there.</summary>
    public DateTime? End => Until != default ? Until : Campaign == ValueRole.Campaign ? ValueRole.End : Running?.endPackTime;

    /// <summary>Nobody pays for a runner or a board that he has.</summary>
    public bool IsOnSale =>
        (billId != 0 || Running is not null || Until > World.Current.Clock.UtcNow)
        && !IsBought
        && (Who == CharacterType.none ? Campaign != ValueRole.Campaign : !Player.IsCollectionComplete(Who))
        && !Player.helmetUnlockStatus.GetValueOrDefault(Board);

    /// <summary>The menu offers it.</summary>
    public bool IsInCampaign => Running is not null && IsOnSale;

    /// <summary>By it the game remembers that it was bought: its own, or that of the campaign.</summary>
    int Number => billId != 0 ? billId : Running?.cgId ?? 0;

    // the next runner of the same campaign can be had as well
    bool IsBought => Number != 0 && Campaign != ValueRole.Campaign && Prefs.Has(Mark(Number));

    static string Mark(int number) => string.Create(CultureInfo.InvariantCulture, $"OnePaymentResult_{number}");

    /// <summary>False when it is not to be had, or the player has too little.</summary>
    public bool Buy()
    {
        if (!IsOnSale)
            return false;
        var who = Who;
        var hasCricket = BringsCricket;
        return PurchaseHandler.Instance.PurchasePack(Price, Popup, () => Grant(who, hasCricket), () => Celebrate(who, hasCricket));
    }

    void Grant(CharacterType who, bool hasCricket)
    {
        if (Number != 0)
            Prefs.Set(Mark(Number), 1);
        Bought?.Invoke();
        FreeRewardManager.GetAwards("pack_buy", Rewards);
        Give(who);
        Give(Friend);
        if (hasCricket)
            Give(CharacterType.cricket);
        if (Board == HelmType.notset)
            return;
        Player.UnlockHelmet(Board);
        Player.currentHelmet = Board;
    }

    static void Give(CharacterType who)
    {
        if (who == CharacterType.none)
            return;
        Player.CollectSymbol(who, characterData[who].Price);
        Player.StatisticsRoles(who, 0);
        TasksManager.Instance.PlayerDidThis(TaskTarget.HaveCharacters, 1);
    }

    /// <summary>All of it is the player's already.</summary>
    void Celebrate(CharacterType who, bool hasCricket)
    {
        UIScreenController.Found?.ClosePopupplus(Popup);
        if (Rewards.Length > 0)
            FreeRewardManager.SetAwardsOnlyShow(Welcome, Rewards);
        else
            Welcome();

        void Welcome()
        {
            if (UIScreenController.Found is not { } screens)
                return;
            if (hasCricket)
                screens.ShowUnlockAnimationForCharacter(CharacterType.cricket, 0, popup: false, queueChest: false);
            if (Friend != CharacterType.none)
                screens.ShowUnlockAnimationForCharacter(Friend, 0, popup: false, queueChest: false);
            if (Board != HelmType.notset)
                screens.ShowUnlockAnimationForCharacterAndHelmet(who, 0, Board, popup: false, queueChest: false);
            else if (who != CharacterType.none)
                screens.ShowUnlockAnimationForCharacter(who, 0, popup: false, queueChest: false);
            RewardManager.canShowMultipleQueuedCelebrations |= hasCricket || Friend != CharacterType.none;
            screens.QueueChest(queue: true);
            var next = who != CharacterType.none ? who : hasCricket ? CharacterType.cricket : who;
            if (next != CharacterType.none)
                TutorialController.DoActionIfNotInTheseSetp(
                    TutorialStep.BeforeFirstTask, () => UIModelController.Found?.SelectCharacterForPlay(next, 0, isInRunning: false));
        }
    }
}
