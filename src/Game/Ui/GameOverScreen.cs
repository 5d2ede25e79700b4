using System.Globalization;

namespace Laneway;

/// <summary>How the run went.</summary>
public sealed class GameOverScreen : UIBaseScreen
{
    public required Label scoreLabel;

    /// <summary>The shop of upgrades was opened from here.</summary>
    public bool clickUpgrade;

    public override void Show()
    {
        base.Show();
        scoreLabel.Text = GameStats.Instance.score.ToString("N0", CultureInfo.InvariantCulture);
    }

    /// <summary>Goes on when the celebrations and chests are over.</summary>
    public void SetupAfterChest() { }

    /// <summary>The template "Prefabs/screens/GameoverUI".</summary>
    public static Node Build()
    {
        var ribbon = Kit.Ribbon(LanguageKey.UI_SCREEN_GAME_OVER_TITLE, Canvas.At(360, 164), new(500, 92));
        var score = Kit.Text(out var scoreLabel, Canvas.At(360, 282), 124, TextStyle.Gold);
        var home = Kit.Square(out _, "Home", "sky", "home", Canvas.At(200, 1120), 112).Leads(UIButtonChangeScreen.ScreenChangeType.PushScreen, "FrontUI");
        var again = Kit.Square(out _, "Again", "sun", "retry", Canvas.At(420, 1120), 112).With(new UIGameOverScreenButton());
        return Kit.Screen("GameoverUI", new GameOverScreen { scoreLabel = scoreLabel }, ribbon, score, home, again);
    }
}
