/*
 * Draws one time zone's row: its minutes, its state and its two gifts. Build must come before
 * RefreshSign, which reads the zone by index and can be repeated as time passes.
 */
namespace Laneway;

/// <summary>A gift for time in its popup: when it comes, and what it holds.</summary>
sealed class OnlineRewardLine(int index)
{
    /// <summary>
    /// Two tiles, as Build places; a zone with a third reward would run past the array.
    /// </summary>
    readonly RewardTile[] rewardHelpers = new RewardTile[2];
    Sprite ground = null!;
    Sprite box = null!;
    Label timeLbl = null!;

    OnlineZone Zone => OnlineRewardManager.Instance.Zones[index];

    /// <summary>Where its gifts begin to fly.</summary>
    public Vector3 PlaceOf(int gift) => rewardHelpers[gift].Node.Position;

    public void RefreshSign(int onlineTime)
    {
        var isPaid = PlayerInfo.Instance.GetOnlineZonePayedOut(index);
        var isReached = onlineTime >= Zone.deadline;
        // Paid is tested first, because a paid zone has been reached too.
        var state = isPaid ? RewardState.Taken : isReached ? RewardState.Ready : RewardState.Coming;
        ground.Name = isPaid ? "cell/done" : "cell";
        box.Name = isPaid ? "icon/tick" : "icon/gift";
        box.Color = isReached ? Vector4.One : Tint.Of(0x8FA3C8);
        // The deadline is in seconds: 300 reads as 5 minutes.
        timeLbl.Text = Strings.Fill(LanguageKey.UI_POPUP_ONLINE_REWARD_INTERVAL_TIME, Zone.deadline / 60);
        foreach (var (i, (type, number)) in Zone.rewards.Index())
            rewardHelpers[i].Show(RewardIcons.GetIconByRewardType(type), number.Grouped(), state);
    }

    public Node Build(Vector3 at) =>
        Kit.Box(out ground, "cell", at, new(612, 138))
            .With([
                Kit.Icon(out box, "gift", new(-238, 3, 0), 92),
                Kit.Text(out timeLbl, new(-172, 3, 0), 36, TextStyle.Dark, 190, align: 0),
                RewardTile.Build(out rewardHelpers[0], new(88, 4, 0), new(122, 112)),
                RewardTile.Build(out rewardHelpers[1], new(226, 4, 0), new(122, 112)),
            ]);
}
