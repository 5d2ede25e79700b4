namespace Laneway;

/// <summary>Names the next rival over the run, and the points that are missing to overtake him.</summary>
public sealed class HighestScoreHelper : Component
{
    const float _duration = .5f;
    const float Pause = .8f;
    static readonly Vector3 _inPosition = new(0, -240, 0);
    static readonly Vector3 _outPosition = new(0, -425, 0);
    static readonly Vector3 _resetPosition = new(240, -240, 0);

    public required Panel panel;
    public required Label points;
    public required Label scoreType;
    public required Sprite headsprite;

    TopRun? _topRun;
    int shown = -1;

    /// <summary>The rival's name.</summary>
    public string _playerName => _topRun?.playerName ?? Strings.Get(LanguageKey.INGAME_UI_HIGHSCORE);

    public int _HighestScore => _topRun?.highestScore ?? PlayerInfo.Instance.highestScore;

    /// <summary>Who is ahead now: the one after him, while a rival who was passed takes his leave.</summary>
    public TopRun? Ahead => Gap > 0 ? _topRun : HighestScoreSystem.Instance.NextAfter;

    /// <summary>Points that are missing to the rival; 0 or less when he is passed.</summary>
    public int Gap => CalculateGapToFriendsScore(_HighestScore, GameStats.Instance.score);

    public static int CalculateGapToFriendsScore(int scoreTo, int score) => scoreTo - score;

    protected override void TurnedOn()
    {
        Game.Instance.OnGameStarted += NewGame;
        // the pause has hidden him and ended his climb
        if (Game.Instance.isPaused && panel.Alpha > 0)
            StartRoutine(Climb());
    }

    protected override void TurnedOff() => Game.Found?.OnGameStarted -= NewGame;

    /// <summary>A run begins.</summary>
    public void NewGame()
    {
        StopRoutines();
        panel.Alpha = 0;
        _topRun = HighestScoreSystem.Instance.InitNewTopRun();
        if (PlayerInfo.Instance.tutorialStep > 0)
            StartRoutine(Climb());
    }

    Steps Climb()
    {
        while (_topRun is { } rival)
        {
            (scoreType.Text, headsprite.Name) = (rival.playerName, NameTools.GetHeadSprite(rival.headId));
            ShowGap();
            panel.Alpha = 1;
            yield return Wait.For(Move(_resetPosition, _inPosition, static _ => { }));
            while (Gap >= 0)
            {
                ShowGap();
                yield return Wait.Frame;
            }
            points.Text = "0";
            HighestScoreSystem.Instance.lastBeatenTopRun = rival;
            yield return Wait.Seconds(Pause);
            yield return Wait.For(Move(_inPosition, _outPosition, share => panel.Alpha = 1 - share));
            _topRun = HighestScoreSystem.Instance.NextnewTopRun();
        }
    }

    Steps Move(Vector3 from, Vector3 to, Action<float> show)
    {
        for (var share = 0f; share < 1; share += Clock.Delta / _duration)
        {
            Node.LocalPosition = Vector3.Lerp(from, to, Ease.Out(share));
            show(share);
            yield return Wait.Frame;
        }
        Node.LocalPosition = to;
        show(1);
    }

    void ShowGap()
    {
        if (shown == Gap)
            return;
        shown = Gap;
        points.Text = shown.Grouped();
    }

    /// <summary>Hangs below the coins, at the right edge.</summary>
    public static Node Build()
    {
        var pill = Kit.Box(out var back, "pill", default, new(230, 62));
        back.Color = Tint.Of(0x14295A, .6f);
        var panel = new Panel { Alpha = 0 };
        var rival = new Node("Rival", at: _resetPosition)
        {
            panel,
            pill,
            Kit.Box("square/sky", new(-88, 0, 0), new(56)),
            Kit.Box(out var head, "", new(-88, 3, 0), new(48)),
            Kit.Text(out var name, new(-52, 13, 0), 20, room: 150, align: 0),
            Kit.Text(out var points, new(-52, -13, 0), 24, TextStyle.Gold, 150, align: 0),
        };
        name.Markup = false;
        rival.Add(new HighestScoreHelper { panel = panel, points = points, scoreType = name, headsprite = head });
        return new("Rivals", at: Canvas.At(584, 4, Side.TopRight)) { rival };
    }
}
