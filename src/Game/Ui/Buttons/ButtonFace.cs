namespace Laneway;

/// <summary>Gives a button its tone, sinks while it is pressed, and turns to steel when it is out of use.</summary>
public sealed class ButtonFace(Sprite face, string shape, string tone, Node content) : Component
{
    const float Depth = 6;
    readonly Vector3 place = content.LocalPosition;
    bool down;
    HitBox? box;

    public bool IsRound => shape == "round";

    /// <summary>Icon and words.</summary>
    public Node Content => content;

    /// <summary>What the button means; see the names in the sprite sheet.</summary>
    public string Tone
    {
        get;
        set
        {
            field = value;
            Show();
        }
    } = tone;

    /// <summary>Looks as if it cannot be used; clicks come all the same.</summary>
    public bool Off
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    protected override void Wake()
    {
        box = Node.Get<HitBox>();
        if (Node.Get<CheckRewardVideo>() is null)
            box?.IsPriced ??= ShowsPrice;
        Show();
    }

    /// <summary>Who shows money beside his words takes it.</summary>
    bool ShowsPrice()
    {
        for (var i = 0; i < content.Children.Count; i++)
            if (content.Children[i] is { Active: true } part && part.Get<Sprite>() is { Enabled: true } icon && Price.IsMoney(icon.Name))
                return true;
        return false;
    }

    protected override void TurnedOff() => Sink(false);

    protected override void Pressed(bool down) => Sink(down);

    void Sink(bool down)
    {
        this.down = down;
        Show();
    }

    void Show()
    {
        face.Name = $"{shape}/{(Off ? "steel" : Tone)}{(down ? "/pressed" : "")}";
        // the next step is a sun; who gave the box a number of his own knows better
        if (box is { Lead: HitBox.OutOfUse or 0 or 1 })
            box.Lead = Off || Tone == "steel" ? HitBox.OutOfUse : Tone == "sun" ? 1 : 0;
        content.LocalPosition = down ? place - new Vector3(0, Depth, 0) : place;
    }
}
