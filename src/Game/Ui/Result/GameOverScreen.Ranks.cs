namespace Laneway;

/// <summary>What a run counts for in rankings, and how its runner stands there now.</summary>
public sealed partial class GameOverScreen
{
    /// <summary>In a wide picture the table stands so far to the left that the runner looks past it.</summary>
    const float Left = 650;

    /// <summary>Where there is room for three columns, the runner of the menu's stage is seen between them.</summary>
    const float FarLeft = 770;

    GameoverHornorRank gameoverHornorRank = null!;

    void SubmitScore(int scoreToSubmit)
    {
        if (!IsEvent)
            ScoringChallengeData.Instance.Submit(scoreToSubmit);
        HornorScore.Instance.Submit(scoreToSubmit);
        ServerManager.Instance.UploadScore(scoreToSubmit);
        ServerManager.Instance.UploadScoreVip(scoreToSubmit);
        HornorScore.Instance.IsGameovered = true;
        gameoverHornorRank.Show();
    }

    /// <summary>
    /// A wide picture has a column for it. In a narrow one his own place takes that of the word of the day when it is complete.
    /// </summary>
    void PlaceHonours()
    {
        gameoverHornorRank.Node.Active = isWide || !IsCovered;
        if (isWide)
            gameoverHornorRank.Arrange(Canvas.At(360, 623), 718, hasTitle: true);
        else
            gameoverHornorRank.Arrange(Canvas.At(360, 749), 133, hasTitle: false);
    }
}
