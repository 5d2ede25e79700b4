/*
 * Keeps the list of rewards still to be celebrated, and turns it into text and back.
 * AddPendingReward keeps at most one new high score and leaves it at the end. RemovePendingReward
 * looks for the reward itself first and then settles for another chest of the same kind.
 */
namespace Laneway;

/// <summary>Rewards that wait for their celebration. A new high score comes last.</summary>
public sealed partial class PlayerInfo
{
    List<CelebrationReward> _pendingRewards = [];

    public List<CelebrationReward> pendingRewards { get => _pendingRewards; set => Keep(ref _pendingRewards, value); }
    public CelebrationReward? lastAddedReward { get; set; }

    public void AddPendingReward(CelebrationReward reward)
    {
        // Set before the test for duplicates, so it names this reward even when the list already
        // holds it.
        lastAddedReward = reward;
        if (pendingRewards.Exists(reward.Find))
            return;
        // A waiting high score marks the place: a newer one replaces it, anything else goes in
        // before it. Chest, score and then a gift become chest, gift, score.
        var score = pendingRewards.FindIndex(static waiting => waiting.CelebrationRewardOrigin == CelebrationRewardOrigin.NewHighScore);
        if (score < 0)
            pendingRewards.Add(reward);
        else if (reward.CelebrationRewardOrigin == CelebrationRewardOrigin.NewHighScore)
            pendingRewards[score] = reward;
        else
            pendingRewards.Insert(score, reward);
        _dirty = true;
    }

    public void RemovePendingReward(CelebrationReward reward)
    {
        var index = pendingRewards.FindIndex(reward.Find);
        // Super chests stand in only for super chests, chests only for chests, and the first one
        // waiting is taken.
        if (index < 0 && FindSuperChest(reward))
            index = pendingRewards.FindIndex(FindSuperChest);
        if (index < 0 && FindChest(reward))
            index = pendingRewards.FindIndex(FindChest);
        if (index < 0)
            return;
        // Compared before the removal, while the index still points at this reward.
        if (lastAddedReward?.Uid == pendingRewards[index].Uid)
            lastAddedReward = null;
        pendingRewards.RemoveAt(index);
        _dirty = true;
    }

    public static bool FindChest(CelebrationReward mbr) => mbr.CelebrationRewardOrigin == CelebrationRewardOrigin.Chest;

    public static bool FindSuperChest(CelebrationReward mbr) => mbr.CelebrationRewardOrigin == CelebrationRewardOrigin.SuperChest;

    /// <summary>
    /// The semicolon separates rewards, so the text of a single reward must not contain one.
    /// </summary>
    public static string GetStringFromRewards(List<CelebrationReward> rewards) => string.Join(';', rewards);

    /// <summary>Leaves out what cannot be read.</summary>
    public static List<CelebrationReward> GetRewardsFromString(string text)
    {
        List<CelebrationReward> rewards = [];
        foreach (var piece in text.Split(';', StringSplitOptions.RemoveEmptyEntries))
            if (new CelebrationReward() is var reward && reward.PopulateFromString(piece) && reward.IsKnown)
                rewards.Add(reward);
            else
                World.Current.Log.Warn($"A reward that waits cannot be read and is left out: {piece}");
        return rewards;
    }
}
