namespace Laneway;

/// <summary>A prize on the wheel.</summary>
/// <param name="icon">A sprite.</param>
/// <param name="probability">Its weight in the draw.</param>
public readonly record struct WheelReward(WheelRewardType type, string icon, int count, float probability)
{
    const int MaxLevel = 30;

    public RewardType Kind => FreeRewardManager.TypeOf(type);

    /// <summary>What it is for this player: who has all that tokens buy gets keys, and experience ends at the last level.</summary>
    public WheelReward Now() =>
        type switch
        {
            WheelRewardType.LeeSymbol => Token(Characters.CharacterType.lee),
            WheelRewardType.TurtlefokSymbol => Token(Characters.CharacterType.turtlefok),
            WheelRewardType.VampireSymbol => Token(Characters.CharacterType.vampire),
            WheelRewardType.WorkSymbol => Token(Characters.CharacterType.constructionWorker),
            WheelRewardType.SEB or WheelRewardType.MEB or WheelRewardType.LEB when PlayerInfo.Instance.amountOfLevel >= MaxLevel =>
                this with { type = WheelRewardType.Coin, icon = "icon/coin", count = 5 * count },
            _ => this,
        };

    WheelReward Token(Characters.CharacterType of) =>
        PlayerInfo.Instance.CheckSymbol(of) ? this with { type = WheelRewardType.Key, icon = "icon/key" } : this;
}
