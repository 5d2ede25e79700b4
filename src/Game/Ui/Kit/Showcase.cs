using static Laneway.Characters;
using static Laneway.Helmets;
using static Laneway.UIModelController.ModelScreen;

namespace Laneway;

/// <summary>Somebody who is celebrated: he stands in a popup, or rides his board there.</summary>
public sealed class Showcase : Component
{
    /// <summary>Units below the score of a record.</summary>
    const float BelowScore = 560;
    CharacterScaler place = null!;

    /// <param name="on">Without a board he stands.</param>
    /// <param name="cheers">There is a record to celebrate.</param>
    public void Show(CharacterType who, int theme = 0, HelmType on = HelmType.notset, bool isNew = false, bool cheers = false)
    {
        var models = UIModelController.Instance;
        models.DeactivateCelebrationPopupModels();
        place.Room = cheers ? BelowScore : float.MaxValue;
        if (on == HelmType.notset)
            models.ShowCharacterInCelebration(who, theme, cheers ? CelebrationHighScore : CelebrationCharacterUnlock);
        else
            models.ShowCharacterAndHelmetInCelebration(who, theme, on, CelebrationCharacterHelmetUnlock);
    }

    protected override void Wake() => place = Node.GetBelow<CharacterScaler>()!;

    protected override void TurnedOff() => UIModelController.Found?.DeactivateCelebrationPopupModels();

    /// <param name="at">Where he stands.</param>
    /// <param name="size">How many units one of his is large; he is about 13 high.</param>
    public static Node Build(out Showcase stage, Vector3 at, float size) =>
        new Node("Showcase", at) { CharacterScaler.Build(CharacterScaler.ScaleAnchorType.CelebrationPopupAnchor, default, size / 42) }
            .With(stage = new());
}
