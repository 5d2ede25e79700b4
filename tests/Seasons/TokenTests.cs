/*
 * Checks how tokens of the battle pass are counted and how many of them lie on a way. The first
 * test picks up one token by hand and reads the counter on the ingame screen; the second activates
 * one slot again and again at growing distances and adds up what it shows. Both wait until the
 * battle pass is running before they touch the counter or the slot.
 */
namespace Tests;

public sealed class TokenTests
{
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void ATokenOfTheTrackFillsTheTierBeforeThePlayersEyes(bool isDouble, int each)
    {
        using var run = new TestRun();
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        var stats = GameStats.Instance;
        var counter = IngameScreen.Instance.collectFlyHelper;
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
            // The second call for the same token must add nothing: with 2 for each, the first
            // round stands at 2, not 4.
            token.NotifyPickup(run.Runner.CharacterPickupParticleSystem);
            Assert.Equal(i * each, stats.BattlePassCollectNum);
            run.World.Run(.8f);
            Assert.Equal(($"{i * each} / 4", i * each / 4f), (counter.collectLabel.Text, counter.bar.Value));
        }
        // A full tier shows 4 / 4 first and gives way to an empty one within two more seconds.
        run.World.Run(2);
        Assert.Equal("0 / 4", counter.collectLabel.Text);
        var screen = IngameScreen.Instance;
        Assert.Equal((isDouble, isDouble), (screen.battlepassX2Buff.Active, screen.battlepassX2BuffTime.Text != ""));
        Assert.Empty(run.World.Log.Errors);
    }

    /// <summary>Places for them are so far apart. Whoever is ahead of the calendar finds fewer.</summary>
    [Theory]
    [InlineData(900, 0, 7)]
    [InlineData(1700, 0, 7)]
    [InlineData(900, 300, 6)]
    public void SoManyTokensLieOnAWayOf35000UnitsWhereverThereIsRoom(int apart, int owned, int tokens)
    {
        using var run = new TestRun();
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        GameStats.Instance.BattlePassCollectNum = owned;
        run.World.Clock.UtcNow = Season.Current.Start.AddHours(1);
        Assert.True(run.World.RunUntil(static () => BattlePassManager.Instance.IsInBattlePass()));
        GameStats.Instance.Reset();
        var slot = run.World.Add(PickupNodes.SeasonSlot(new(0, -500, 0)));
        var found = 0;
        // One slot stands for all places: 900 apart gives 39 of them, 1700 apart gives 21, and
        // both must bring the same 7 tokens.
        for (var way = 0; way <= 35_000; way += apart)
        {
            GameStats.Instance.meters = way / run.Game.distancePerMeter;
            slot.Get<BattlePassTrackObj>()!.OnActivate();
            found += slot.AllBelow<BattlePassPickup>().Count();
        }
        Assert.Equal(tokens, found);
    }
}
