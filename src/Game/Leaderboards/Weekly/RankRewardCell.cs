namespace Laneway;

/// <summary>What the runners below it win when the week is over.</summary>
public sealed class RankRewardCell : RankCell
{
    public const float Height = 72;
    Label rankID = null!;
    Label keyAmount = null!;
    Label coinAmount = null!;
    Sprite keySpr = null!;

    public override void RefreshUI(object item)
    {
        var reward = (RankReward)item;
        Refresh(reward.min, reward.max, reward.coinReward, reward.keyReward);
    }

    public void Refresh(int min, int max, int coins, int keys)
    {
        rankID.Text =
            min == max ? Strings.Fill(LanguageKey.RANK_REWARD_LAB_01, min)
            : max >= 1 ? Strings.Fill(LanguageKey.RANK_REWARD_LAB_02, max)
            : Strings.Fill(LanguageKey.RANK_REWARD_LAB_03, min);
        keySpr.Enabled = keyAmount.Enabled = keys != 0;
        (coinAmount.Text, keyAmount.Text) = (coins.Grouped(), keys.Grouped());
    }

    public static Node Build(float width)
    {
        var cell = new RankRewardCell();
        return Kit.Box("well", default, new(width, 62))
            .With([
                Kit.Text(out cell.rankID, new(20 - width / 2, 0, 0), 28, TextStyle.Dark, 250, align: 0),
                Kit.Icon("coin", new(width / 2 - 250, 0, 0), 45),
                Kit.Text(out cell.coinAmount, new(width / 2 - 223, 0, 0), 30, room: 110, align: 0),
                Kit.Icon(out cell.keySpr, "key", new(width / 2 - 94, 0, 0), 45),
                Kit.Text(out cell.keyAmount, new(width / 2 - 67, 0, 0), 30, room: 56, align: 0),
            ])
            .With(cell);
    }
}
