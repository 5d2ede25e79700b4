namespace Laneway;

public sealed partial class Character
{
    // slimmer than what feels for him, or he would stop before a wall that he never touches
    const float LowRadius = 1.5f;

    readonly VariableBool squeezeCollider = new();
    (float Radius, float Height, Vector3 Center) standingBody;
    (float Height, Vector3 Center) standingTouch;
    bool inSleeping;

    /// <summary>When he last stood up, and what his capsule filled before and after.</summary>
    (long Frame, Bounds Low, Bounds High) grown;

    public bool IsRolling { get; private set; }

    /// <summary>In the air a roll pulls him down.</summary>
    public void Roll()
    {
        if (IsRolling)
            return;
        superShoesJump = null;
        // the last wish counts
        inAirJump = false;
        squeezeCollider.Add(this);
        verticalSpeed = running.transitionFromHeight ? -250 : -CalculateJumpVerticalSpeed();
        IsRolling = true;
        NotifyOnRoll();
    }

    /// <summary>Called when the clip of the roll has ended.</summary>
    public void EndRoll()
    {
        squeezeCollider.Remove(this);
        IsRolling = false;
    }

    /// <summary>Keeps the runner low, or lets him stand; rolls change nothing as long as he is kept low.</summary>
    public void Sleep(bool squeeze)
    {
        if (inSleeping == squeeze)
            return;
        inSleeping = squeeze;
        if (!IsRolling)
            Squeeze(squeeze);
    }

    void DelegateSqueeze(bool squeeze)
    {
        if (!inSleeping)
            Squeeze(squeeze);
    }

    void Squeeze(bool squeeze)
    {
        var before = characterCollider.Bounds;
        var body = characterController;
        body.Radius = squeeze ? LowRadius : standingBody.Radius;
        body.Height = squeeze ? 4 : standingBody.Height;
        body.Center = squeeze ? standingBody.Center with { Y = 2 } : standingBody.Center;
        characterCollider.Height = squeeze ? 4 : standingTouch.Height;
        characterCollider.Center = squeeze ? standingTouch.Center with { Y = 4 } : standingTouch.Center;
        grown = (Clock.Frame, before, characterCollider.Bounds);
    }

    /// <summary>He did not run into the thing: it was there when he stood up.</summary>
    bool HasGrownInto(Collider thing) =>
        Clock.Frame <= grown.Frame + 1 && grown.High.Meets(thing.Bounds) && !grown.Low.Meets(thing.Bounds);
}
