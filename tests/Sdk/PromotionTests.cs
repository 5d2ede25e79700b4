namespace Tests;

public sealed class PromotionTests
{
    [Fact]
    public void OtherGamesAreShownByPriority()
    {
        using var world = new World();
        var games = PromotionGameInfoManager.Instance;
        Assert.False(games.Analysis("""{"Late":{"priority":1}}"""));
        Assert.False(games.Analysis("""{"open":"""));
        Assert.Empty(games.Packs);
        Assert.True(games.Analysis("""{"open":true,"Late":{"priority":2},"Early":{"priority":1,"app":"https://shop.example/app?id=early.game"}}"""));
        Assert.Equal(["Early", "Late"], games.Packs.Select(static game => game.key));
        Assert.Equal("early.game", games.Packs[0].package);
    }
}
