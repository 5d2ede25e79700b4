namespace Laneway;

/// <summary>Dust that the runner kicks up on the street, more of it the faster he is.</summary>
sealed class HeelDust : Component
{
    const float PuffsEachUnit = .2f;

    /// <summary>Higher up are roofs, which are clean.</summary>
    const float Street = 3;

    /// <summary>Thrown after him with this share of his speed, or it would be gone at once.</summary>
    const float Pull = .74f;

    static readonly Emitter puff = new()
    {
        Loop = true, Life = (.22f, .42f), Towards = new(0, .1f, 1), Spread = 7, Room = new(1.6f, .1f, .4f), Size = (.5f, 1.1f),
        Sizes = [.4f, 1, 1.5f], Colors = [new(1, .97f, .92f, .7f), new(1, .97f, .92f, 0)],
    };

    readonly Particles dust = new(puff);
    Game game = null!;
    Character runner = null!;

    protected override void FirstStep()
    {
        game = Game.Instance;
        runner = Character.Instance;
    }

    protected override void Step()
    {
        var runs = game.CharacterState is Running { Pause: false } && runner.IsGrounded.Value && runner.Node.Position.Y < Street
            && !game.isDead && !Helmet.Instance.IsActive;
        dust.Rate = runs ? PuffsEachUnit * game.currentSpeed : 0;
        dust.StartSpeed = Pull * game.currentSpeed;
    }

    public static Node Build()
    {
        var heels = new HeelDust();
        return new("Heels", at: new(0, .6f, -1)) { heels, heels.dust };
    }
}
