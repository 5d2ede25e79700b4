/*
 * Keeps a label at the player's highest score, redrawn whenever ServerManager reports a change
 * while the component is on.
 */
namespace Laneway;

/// <summary>The player's best score, in the menu.</summary>
public sealed class RankHelper : Component
{
    Label scoreLbl = null!;

    protected override void TurnedOn()
    {
        ServerManager.Instance.RegisterOnScoreChange(RefreshScoreUI);
        // Changes that came while it was off were not heard, so it catches up here.
        RefreshScoreUI();
    }

    protected override void TurnedOff() => ServerManager.Instance.UnregisterOnScoreChange(RefreshScoreUI);

    public void RefreshScoreUI() =>
        scoreLbl.Text = Strings.Fill(LanguageKey.DAILY_TASK_RANK_END_DES, PlayerInfo.Instance.highestScore.Grouped());

    public static Node Build(out RankHelper helper, Vector3 at)
    {
        helper = new();
        return Kit.Pill(out helper.scoreLbl, at, 330, 26).With(helper);
    }
}
