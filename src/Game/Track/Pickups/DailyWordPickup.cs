/*
 * Shows one letter and, when taken, scores it and passes it to DailyWordsData. That object is also
 * told of each activation and deactivation. Setting Letter changes both model and visibility, and
 * a completed word blocks pickup.
 */
namespace Laneway;

/// <summary>The next letter that the player lacks of the word of the day.</summary>
public sealed class DailyWordPickup : IPickup
{
    char letter;

    static DailyWordsData Word => DailyWordsData.Instance;

    /// <summary>The letter that it shows; without one it is hidden.</summary>
    public char Letter
    {
        get => letter;
        set
        {
            letter = value;
            World.LoadModel($"Models/Pickups/{char.ToUpperInvariant(value)}", model =>
            {
                // The model may arrive after the letter has changed again, so a result for an
                // outdated letter is dropped.
                if (model is not null && value == letter)
                    meshRenderer?.Model = model;
            });
            SetVisible(value != default);
        }
    }

    public override void OnActivate()
    {
        // Runs first because it makes the pickup visible, which would override an empty Letter set
        // earlier.
        base.OnActivate();
        Word.InitializePickup(this);
    }

    public override void OnDeactivate()
    {
        Word.DeactivatePickup(this);
        base.OnDeactivate();
    }

    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup || Word.isDailyWordComplete)
            return;
        GameStats.Instance.AddScoreForPickup(PropType.letters);
        pickupParticles.PickedupPowerUp("letter");
        Word.PickedupLetter(letter);
        Word.NotifyPickups();
        base.NotifyPickup(pickupParticles);
    }
}
