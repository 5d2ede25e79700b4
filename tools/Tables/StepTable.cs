namespace Tables;

/// <summary>The points that a day, a team and a marathon ask for, and what they pay.</summary>
static class StepTable
{
    /// <summary>The pages have a row for each.</summary>
    static readonly Dictionary<StepWay, int> counts =
        new() { [StepWay.day] = 6, [StepWay.team] = TeamWorkData.Steps, [StepWay.marathon] = MarathonChallengeDatas.Steps };

    public static void Make(Source source)
    {
        var steps = source.Read<StepWay, OneDailyChallengeReward>("scoreSteps");
        foreach (var way in Enum.GetValues<StepWay>())
        {
            var rows = steps.FindAll(row => row.Key == way);
            if (rows.Count != counts[way])
                steps.Miss("way", $"the {way} has {counts[way]} steps.");
            foreach (var (i, row) in rows.Index().Skip(1))
            {
                var before = rows[i - 1].Value.minLevelA;
                var now = row.Value.minLevelA;
                row.Check(i == ScoreLadder.ForVideo ? now == before : now > before, "minLevelA",
                    "rises, except to the second step, which takes a cheer.");
            }
        }
        foreach (var row in steps)
        {
            row.Check(row.Value.minLevelA > 0, "minLevelA", "asks for some points.");
            row.Check(row.Value.Rewards is [_, ..] rewards && rewards.All(static reward => reward.Amount > 0), "num1", "pays something.");
            foreach (var (type, _) in row.Value.Rewards)
                row.Check(type is not (RewardType.NormalChest or RewardType.SliverChest or RewardType.collect), "reward1",
                    $"{type} cannot be had here.");
        }
        var marathon = steps.FindAll(static row => row.Key == StepWay.marathon);
        foreach (var (step, row) in steps.Select(row => (marathon.IndexOf(row), row)))
        {
            var types = row.Value.Rewards.Select(static reward => reward.Type).ToList();
            row.Check(
                types.Contains(RewardType.bp_helmet) == (step == MarathonChallengeDatas.BoardStep)
                    && types.Contains(RewardType.bp_role) == (step == MarathonChallengeDatas.RunnerStep),
                "reward1",
                "board and runner have places of their own in the marathon.");
        }
        OneDailyChallengeReward.Save(steps.Select(static row => row.Value with { way = row.Key }));

        var marathons = source.Read<string, MarathonPrizes>("marathonPrizes");
        marathons.CheckKeys([]);
        foreach (var row in marathons)
        {
            row.Check(
                Characters.characterData.GetValueOrDefault(row.Value.runner)?.unlockType is Characters.UnlockType.marathon, "runner",
                $"{row.Value.runner} is not won in a marathon.");
            row.Check(
                Helmets.helmData.GetValueOrDefault(row.Value.board).unlockType is Helmets.UnlockType.marathon, "board",
                $"{row.Value.board} is not won in a marathon.");
        }
        MarathonPrizes.Save(marathons.Select(static row => row.Value with { key = row.Key }));
    }
}
