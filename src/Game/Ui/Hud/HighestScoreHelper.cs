namespace Laneway;

/// <summary>Names the next rival over the run, and the points that are missing to overtake him.</summary>
public sealed class HighestScoreHelper : RunSign
{
    const float _duration = .5f;
    const float Pause = .8f;
    static readonly Vector3 _inPosition = new(0, -240, 0);
    static readonly Vector3 _outPosition = new(0, -425, 0);
    static readonly Vector3 _resetPosition = new(Width, -240, 0);

    TopRun? _topRun;

    /// <summary>The rival's name.</summary>
    public string _playerName => _topRun?.playerName ?? Strings.Get(LanguageKey.INGAME_UI_HIGHSCORE);

    public int _HighestScore => _topRun?.highestScore ?? PlayerInfo.Instance.highestScore;

    /// <summary>Points that are missing to the rival; 0 or less when he is passed.</summary>
    public int Gap => CalculateGapToFriendsScore(_HighestScore, GameStats.Instance.score);

    public static int CalculateGapToFriendsScore(int scoreTo, int score) => scoreTo - score;

    public override void NewGame()
    {
        StopRoutines();
        panel.Alpha = 0;
        _topRun = HighestScoreSystem.Instance.InitNewTopRun();
        if (PlayerInfo.Instance.tutorialStep >= TutorialStep.EndTutorial)
            StartRoutine(Climb());
    }

    protected override Steps Climb()
    {
        // a pause may have come while the last one left
        if (Gap < 0)
            _topRun = HighestScoreSystem.Instance.NextnewTopRun();
        while (_topRun is { } rival)
        {
            scoreType.Text = rival.playerName;
            headsprite.Name = NameTools.GetHeadSprite(rival.headId);
            head.Image = ImageManager.Instance.GetTexture(rival.pictureUrl);
            ShowGap(Gap);
            yield return Wait.For(Move(_resetPosition, _inPosition, _duration));
            while (Gap >= 0)
            {
                ShowGap(Gap);
                yield return Wait.Frame;
            }
            ShowGap(0);
            HighestScoreSystem.Instance.lastBeatenTopRun = rival;
            yield return Wait.Seconds(Pause);
            yield return Wait.For(Move(_inPosition, _outPosition, _duration, isLeaving: true));
            _topRun = HighestScoreSystem.Instance.NextnewTopRun();
        }
    }

    /// <summary>Hangs below the coins, at the right edge.</summary>
    public static Node Build()
    {
        var helper = new HighestScoreHelper();
        var rival = helper.Build("sky");
        rival.LocalPosition = _resetPosition;
        helper.scoreType.Markup = false;
        return new("Rivals", at: Canvas.At(700 - Width / 2, 4, Side.TopRight)) { rival };
    }
}
