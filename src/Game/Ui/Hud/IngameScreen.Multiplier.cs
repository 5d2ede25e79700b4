using System.Globalization;

namespace Laneway;

public sealed partial class IngameScreen
{
    static readonly Vector4 normalColor = Tint.Of(0xFFDB00);
    static readonly Vector4 boosterColor = Tint.Of(0xBFE9FD);
    static readonly Vector4 flashColor = Tint.Of(0x009CFF);

    int shownMultiplier;

    /// <summary>From 0 to 1 through one step of the count after a score booster.</summary>
    float lerpFactor;
    bool isCounting;

    /// <summary>What the number looks like when nothing colours it.</summary>
    public Vector4 MultiplierColor => stats.scoreBooster5Activated ? boosterColor : normalColor;

    /// <summary>The number of points for each metre has changed; after a score booster it counts up.</summary>
    void resetMultiplierLabel()
    {
        isCounting = stats.scoreBooster5Activated && !player.doubleScore && shownMultiplier < player.scoreMultiplier;
        if (!isCounting)
            ShowMultiplier(player.scoreMultiplier);
    }

    void ShowMultiplier(int multiplier)
    {
        if (shownMultiplier == multiplier)
            return;
        shownMultiplier = multiplier;
        multiplierLabel.Text = "×" + multiplier.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>One more every quarter of a second, each with a flash; the last one keeps the booster's colour.</summary>
    void StepMultiplier()
    {
        if (!isCounting)
            return;
        lerpFactor += Clock.Delta * 4;
        var isLast = shownMultiplier >= player.scoreMultiplier;
        multiplierLabel.Color = Vector4.Lerp(Vector4.One, isLast ? boosterColor : flashColor, Math.Min(lerpFactor, 1));
        if (lerpFactor <= 1)
            return;
        lerpFactor = 0;
        isCounting = !isLast;
        if (isCounting)
            ShowMultiplier(shownMultiplier + 1);
    }

    /// <summary>The runner cheers, and a star flies from him to the multiplier, which then grows.</summary>
    void OnLevelChanged()
    {
        if (!start || UIScreenController.Instance.GetCurrentPopupName() == "LevelUp_TaskPopup")
            return;
        UISliderInController.Instance.QueueMessage(Strings.Get(LanguageKey.UI_POPUP_LEVEL_UP_TITILE));
        game.Character.characterModel.PlayLevelup();
        game.CharacterRendering.OnLevelup();
        isCounting = false;
        ShowMultiplier(player.scoreMultiplier - (player.doubleScore ? 2 : 1));
        var pixel = CharacterCamera.Instance.Camera.ToScreen(game.Character.Node.Position + new Vector3(0, 8, 0));
        var from = new Vector3(Canvas.FromPixel(new(pixel.X, pixel.Y)), 0);
        FlyUIControl.Instance.FlyIcon("icon/star", from, _multiplier.Position, Arrive);
    }

    void Arrive()
    {
        AudioPlayer.Found?.PlaySound("UI_MultipilierNumberChange");
        resetMultiplierLabel();
    }
}
