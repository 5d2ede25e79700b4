namespace Engine;

/// <summary>
/// The button on which the keyboard stands. Enter and Space press it, arrows and Tab go on to another. What covers a button from the
/// pointer keeps the keys from it, too.
/// </summary>
public sealed class Choice(World world)
{
    /// <summary>Frames that a button is held down at least, so that a press is seen.</summary>
    const int Hold = 5;

    /// <summary>Seconds that the steering hand goes on after a run has stopped.</summary>
    const double Calm = .5;

    /// <summary>Pixels: less is a push against the table.</summary>
    const float Jolt = 6;

    HitBox? held;

    /// <summary>Where he stood last: the mark is there while nothing leads, or comes back with an arrow.</summary>
    HitBox? stood;
    int left;
    long waitsUntil;
    bool isShown;
    bool isKnown;
    bool isMoved;

    /// <summary>He has gone to a price, and not pressed it yet.</summary>
    bool willPay;
    double steered = double.MinValue;
    Vector2 mouse;

    /// <summary>None while nothing calls for Enter and the player has not looked for a button.</summary>
    public HitBox? Box { get; private set; }

    /// <summary>While this panel hears, arrows and Space belong to the stage behind it.</summary>
    public Panel? Stage { get; set; }

    /// <summary>While this panel is on, keys reach what lies on it, and nothing else.</summary>
    public Panel? Lifted { get => Boxes.Lifted; set => Boxes.Lifted = value; }

    /// <summary>Where the player sees that he stands; none while he steers a run or the mouse.</summary>
    public HitBox? Marked { get; private set; }

    bool IsWaiting => world.Clock.Frame <= waitsUntil;

    bool Steers => Stage is { IsOn: true, Deaf: false };

    HitList Boxes => world.Pointer.Boxes;

    /// <summary>Whether buttons would hear the key; otherwise it is a stroke on the stage.</summary>
    public bool Hears(Key key) => key is Key.Escape or Key.Pause || (Steers ? key == Key.Enter : Boxes.HasButton());

    /// <summary>For the window: the player uses the keyboard.</summary>
    public void Show() => isShown = true;

    /// <summary>For the window: where the mouse is.</summary>
    public void Follow(Vector2 pixel, bool down)
    {
        if (!down && Vector2.Distance(pixel, mouse) < Jolt)
            return;
        mouse = pixel;
        isShown = false;
        isMoved = false;
        stood = null;
    }

    /// <summary>Called in each frame in which what Enter is to press next is still on its way.</summary>
    public void Wait() => waitsUntil = world.Clock.Frame + 1;

    internal void Step()
    {
        if (Steers)
            steered = world.Clock.RealNow;
        LetGo();
        if (!isShown && !Keys.Any)
        {
            Marked = null;
            isKnown = false;
            return;
        }
        if (!isMoved || Free(Box) is not { } there || (there.Costs && !willPay))
        {
            Box = IsWaiting ? null : Boxes.Leading() ?? Last;
            isMoved = false;
        }
        if (Keys.Any)
            Read();
        Marked = !Steers && Box is not null && Boxes.IsInSight(Box) ? Box : null;
        isKnown = !Steers && Box is not null;
    }

    void Read()
    {
        var isSteering = world.Clock.RealNow - steered < Calm;
        if (Keys.Pressed(Key.Enter) || (Keys.Pressed(Key.Space) && !isSteering))
            Press();
        else if (!isSteering)
            Move();
        isShown = true;
    }

    void Press()
    {
        if (held is not null)
            return;
        if (Box is null)
        {
            // nobody presses what he has not seen
            if (!Steers && !IsWaiting && Boxes.First() is { } first)
                if (first.Costs)
                    Stand(first);
                else
                    stood = first;
            return;
        }
        if (!Boxes.IsInSight(Box))
        {
            Reveal(Box);
            return;
        }
        held = Box;
        left = Hold;
        world.Pointer.Press(Box, true);
    }

    void LetGo()
    {
        if (held is null || --left > 0 || Keys.IsHeld)
            return;
        var box = held;
        held = null;
        world.Pointer.Press(box, false);
        willPay = false;
        if (Free(box) is not null)
            world.Pointer.ClickMiddle(box);
    }

    void Move()
    {
        var way = new Vector2(
            (Keys.Pressed(Key.Right) ? 1 : 0) - (Keys.Pressed(Key.Left) ? 1 : 0),
            (Keys.Pressed(Key.Up) ? 1 : 0) - (Keys.Pressed(Key.Down) ? 1 : 0)
        );
        var turn = (Keys.Pressed(Key.Next) ? 1 : 0) - (Keys.Pressed(Key.Previous) ? 1 : 0);
        if (way == default && turn == 0)
            return;
        TextField.Chosen?.Leave();
        if (Box is null || !isKnown)
            // the first key shows where he stands
            Stand(Box ?? Free(stood) ?? Boxes.First() ?? Boxes.Largest());
        else if (turn != 0)
            Stand(Boxes.Following(Box, turn));
        else if (Boxes.ListBefore(Box, way, out var next) is { } list)
            list.Push(way);
        else
            Stand(next);
    }

    /// <summary>Where he stood, unless another press there would cost something or do nothing.</summary>
    HitBox? Last => Free(stood) is { Costs: false, Lead: > HitBox.OutOfUse } last ? last : null;

    HitBox? Free(HitBox? box) => box.Exists() && Boxes.IsFree(box) ? box : null;

    void Stand(HitBox? box)
    {
        if (box is null)
            return;
        Box = box;
        stood = box;
        isMoved = true;
        willPay = box.Costs;
        Reveal(box);
        box.Node.Get<TextField>()?.Choose();
    }

    static void Reveal(HitBox box) => box.Node.GetAbove<ScrollView>()?.Reveal(box.Place);
}
