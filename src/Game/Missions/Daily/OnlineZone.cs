namespace Laneway;

/// <summary>What is given after so many seconds.</summary>
public sealed record OnlineZone(int deadline, (RewardType type, int number)[] rewards);
