namespace Laneway;

/// <summary>What is seen and heard when the runner takes something.</summary>
public sealed class PickupParticles : Component
{
    /// <summary>Where the sparkle of coins rests, seen from the runner.</summary>
    public static readonly Vector3 coinEfxOffset = new(0, 0, 1.2f);

    const float HighUp = 80;
    const int HighestStep = 16;

    /// <summary>An octave takes so many coins of a flight.</summary>
    const float CoinsPerOctave = 48;

    /// <summary>Coins on the ground and on roofs of cars, buses, trains and stations.</summary>
    static readonly float[] levels = [0, 8.8f, 10, 29, 35];

    public Node CoinEFX = null!;
    public Particles? coinPs;

    /// <summary>Flashes up around the runner.</summary>
    public EffectDetails? powerupEffect;
    public Particles? powerupPs;

    /// <summary>Semitones that are in the key of every song.</summary>
    static readonly float[] climb = [0, 5, 7, 10, 12];

    /// <summary>By how many octaves the coins of a flight rise, of those that their number would make: six to a note.</summary>
    public Func<float, float> compressCurve = static octaves => climb[Math.Min((int)(octaves * 8), climb.Length - 1)] / 12;
    int coinStairway;
    int flyCount;

    protected override void FirstStep()
    {
        powerupEffect?.target.Enabled = false;
        // the next flight begins with the lowest note again
        Flypack.Instance.OnStop += () => flyCount = 0;
    }

    /// <summary>A coin rings higher than the one before while he climbs or flies.</summary>
    public void PickedupCoin(Node coin)
    {
        AudioPlayer.Instance.PlaySound("pavno_Hr_coin", MathF.Pow(2, NextNote(coin.Position.Y)), coin.Position);
        coinPs?.Play();
    }

    public void PickedupPowerUp(string sound = "pavno_Hr_powerUp")
    {
        AudioPlayer.Instance.PlaySound(sound);
        PickedupDefaultPowerUp();
    }

    /// <summary>A power-up is picked up without a sound.</summary>
    public void PickedupDefaultPowerUp()
    {
        powerupPs?.Play();
        StopRoutines();
        if (powerupEffect is not null)
            StartRoutine(Flash(powerupEffect));
    }

    /// <summary>In octaves above the first one.</summary>
    float NextNote(float height)
    {
        if (height > HighUp)
        {
            coinStairway = 0;
            return compressCurve(flyCount++ / CoinsPerOctave);
        }
        flyCount = 0;
        coinStairway = IsLevel(height) ? 0 : Math.Min(coinStairway + 1, HighestStep);
        return coinStairway / 12f;
    }

    static bool IsLevel(float height)
    {
        foreach (var level in levels)
            if (MathF.Abs(height - level) < .05f)
                return true;
        return height < 0;
    }

    Steps Flash(EffectDetails effect)
    {
        var flash = effect.target;
        flash.Node.LocalRotation = Angles.ToQuaternion(new(0, 0, Clock.Frame * 37 % 360));
        flash.Enabled = true;
        for (var share = 0f; share < 1; share += Clock.Delta / effect.duration)
        {
            flash.Materials[0]["_MainColor"] = new Vector4(1, 1, 1, 1 - share * share);
            flash.Node.LocalScale = new(effect.scaleCurve(share));
            yield return Wait.Frame;
        }
        flash.Enabled = false;
    }

    /// <summary>What flashes, for how many seconds, and how large it is over that time.</summary>
    public sealed record EffectDetails(Renderer target, float duration, Func<float, float> scaleCurve);
}
