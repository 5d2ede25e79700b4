namespace Laneway;

/// <summary>What a run counts for in rankings, and how its runner stands there now.</summary>
public sealed partial class GameOverScreen
{
    GameoverHornorRank gameoverHornorRank = null!;
    bool hasColumn;

    void SubmitScore(int scoreToSubmit)
    {
        if (!IsEvent)
            ScoringChallengeData.Instance.Submit(scoreToSubmit);
        HornorScore.Instance.Submit(scoreToSubmit);
        ServerManager.Instance.UploadScore(scoreToSubmit);
        HornorScore.Instance.IsGameovered = true;
        PlaceHonours();
        gameoverHornorRank.Show();
    }

    /// <summary>
    /// A wide picture has a column for it. In a narrow one only the player's own place fits in, when the word of the day is complete: the
    /// coins make room.
    /// </summary>
    void PlaceHonours()
    {
        gameoverHornorRank.Node.Active = hasColumn || DailyWordsData.Instance.isDailyWordComplete;
        if (hasColumn)
            gameoverHornorRank.Arrange(Canvas.At(360, 660), 800, hasTitle: true);
        else
            gameoverHornorRank.Arrange(Canvas.At(360, 750), 124, hasTitle: false);
        if (hasColumn || !gameoverHornorRank.Node.Active)
            return;
        lower.LocalPosition = new(0, -44, 0);
        dailyKeys.LocalPosition = Canvas.At(90, 612);
    }

    Node BuildHonours() =>
        Kit.Edge(Side.Center, GameoverHornorRank.Build(out gameoverHornorRank))
            .Aside(-Right)
            .With(new Arranged(isWide =>
            {
                hasColumn = isWide;
                PlaceHonours();
            }, columns: 2));
}
