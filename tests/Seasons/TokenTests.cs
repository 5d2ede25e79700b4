namespace Tests;

public sealed class TokenTests
{
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void ATokenOfTheTrackFillsTheTierBeforeThePlayersEyes(bool isDouble, int each)
    {
        using var run = new TestRun();
        PlayerInfo.Instance.tutorialStep = 6;
        var (stats, counter) = (GameStats.Instance, IngameScreen.Instance.collectFlyHelper);
        if (isDouble)
            OffersDatas.Instance.SetBPX2FromAD();
        Assert.True(run.World.RunUntil(static () => BattlePassManager.Instance.IsInBattlePass()));
        counter.Init();
        Assert.Equal("0 / 4", counter.collectLabel.Text);
        var token = BattlePassPool.Instance.GetBattlePassPickup().Node.Get<BattlePassPickup>()!;
        for (var i = 1; i <= 4 / each; i++)
        {
            token.Activate();
            token.NotifyPickup(run.Runner.CharacterPickupParticleSystem);
            token.NotifyPickup(run.Runner.CharacterPickupParticleSystem);
            Assert.Equal(i * each, stats.BattlePassCollectNum);
            run.World.Run(.8f);
            Assert.Equal($"{i * each} / 4", counter.collectLabel.Text);
        }
        run.World.Run(2);
        Assert.Equal("0 / 4", counter.collectLabel.Text);
        Assert.Empty(run.World.Log.Errors);
    }
}
