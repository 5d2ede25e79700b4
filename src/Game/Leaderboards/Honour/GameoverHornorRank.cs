namespace Laneway;

/// <summary>After a run: where it has brought the player in his group.</summary>
public sealed class GameoverHornorRank : Component
{
    const string Passed = "UpRankPersonCount";
    const float Width = 600;
    const float Rim = 12;
    const float Title = 52;

    /// <summary>Seconds for which the end of the first run waits for the group.</summary>
    const float Patience = 2;

    HonourTable table = null!;
    Sprite ground = null!;
    Label title = null!;
    Node NonetTip = null!;
    Routine? filling;

    static HornorScore Honour => HornorScore.Instance;

    /// <summary>Also while it has no place on the screen: who was passed counts all the same.</summary>
    public void Show()
    {
        filling?.Stop();
        filling = World.StartRoutine(FillSoon());
    }

    Steps FillSoon()
    {
        var end = RealTimeTracker.time + Patience;
        NonetTip.Active = false;
        FillTable();
        yield return Wait.Until(() => Honour.GetServerData || RealTimeTracker.time > end);
        NonetTip.Active = !Honour.GetServerData && Honour.toprun.Count == 0;
        FillTable();
    }

    /// <summary>Asks first whether to try again.</summary>
    void AskAgain()
    {
        UIScreenController.Instance.PushPopup("NoNetworkGetPopup");
        StartRoutine(Answered());

        Steps Answered()
        {
            yield return Wait.Until(static () => !UIScreenController.Instance.PopupContains("NoNetworkGetPopup"));
            if (!NoNetworkGetPopup.ToConnect)
                yield break;
            Honour.GetScore();
            Show();
        }
    }

    void FillTable()
    {
        OrderTopRun();
        title.Text = Strings.Fill(LanguageKey.RANK_SEASON, Honour.current_season);
        title.Enabled = Honour.current_season > 0;
        table.Fill(Honour.toprun, Honour.topreward);
    }

    /// <summary>Whoever has been passed for the first time this season counts for the missions.</summary>
    static void OrderTopRun()
    {
        Honour.OrderTopRun();
        var place = Honour.GetMeIndex();
        var below = place < 0 || Honour.toprun.Count < 2 ? 0 : Honour.toprun.Count - 1 - place;
        var before = Prefs.Get(Passed, 0);
        if (below <= before)
            return;
        Prefs.Set(Passed, below);
        TasksManager.Instance.PlayerDidThis(TaskTarget.BeatOwnHighscore, below - before);
    }

    /// <param name="at">The middle.</param>
    /// <param name="hasTitle">There is room to say what this is.</param>
    public void Arrange(Vector3 at, float height, bool hasTitle)
    {
        Node.LocalPosition = at;
        ground.Size = new(Width + 2 * Rim, height);
        title.Node.Active = hasTitle;
        title.Node.LocalPosition = new(0, height / 2 - Title / 2 - 4, 0);
        var top = height / 2 - (hasTitle ? Title : Rim);
        table.Fit(new(0, top, 0), top + height / 2 - Rim);
    }

    public static Node Build(out GameoverHornorRank rank)
    {
        rank = new();
        var tray = Kit.Box(out rank.ground, "tray", default, default);
        rank.ground.Color = Tint.Of(0x14295A, .88f);
        var of = rank;
        rank.NonetTip = new Node("Offline")
        {
            new Panel { Depth = 3 },
            Kit.Text(LanguageKey.UI_TOP_TIP_NET_ERROR, new(-44, 0, 0), 28, room: 320),
            Kit.Square(out var again, "Reconnect", "sky", "retry", new(170, 0, 0), 76),
        };
        again.Click = _ => of.AskAgain();
        return new("Honours")
        {
            rank,
            tray,
            Kit.Text(out rank.title, default, 30, room: Width - 40),
            HonourTable.Build(out rank.table, Width),
            rank.NonetTip,
        };
    }
}
