namespace Laneway;

/// <summary>The arrow key that does what the runner shall do next.</summary>
public sealed class KeyHint : Component
{
    const float Size = 104;
    static readonly Vector4 ink = Tint.Of(0x14295A);

    public required AlphaTweener fade;
    public required Node arrow;

    /// <summary>In degrees, 0 up and 90 right; none while nothing is to be pressed.</summary>
    public float? Direction { get; private set; }

    public void Show(float direction)
    {
        Direction = direction;
        arrow.LocalRotation = Angles.ToQuaternion(new(0, 0, -direction));
        fade.Forward();
    }

    public void Hide()
    {
        Direction = null;
        fade.Reverse();
    }

    /// <summary>Below the runner, in a wide picture beside him, where nothing comes towards him.</summary>
    public static Node Build()
    {
        var arrow = Kit.Icon(out var sign, "arrow-up", new(0, 3, 0), 70);
        sign.Color = ink;
        var fade = new AlphaTweener(.12f);
        return new("Key", Canvas.At(360, 1130, Side.Bottom))
        {
            new Panel { Alpha = 0 },
            fade,
            new KeyHint { fade = fade, arrow = arrow },
            Kit.Box("card", default, new(Size, Size)),
            arrow,
        };
    }
}
