namespace Engine.Desktop;

/// <summary>The one finger that the game knows: the mouse, or keys that move it in the middle of the picture.</summary>
sealed class Hand(Pointer pointer)
{
    /// <summary>How far a key swipes, measured in heights of the picture.</summary>
    const float Stroke = .12f;
    readonly Queue<(Vector2 Pixel, bool Down)> moves = [];
    (Vector2 Pixel, bool Down) mouse;
    bool spent;

    static Vector2 Middle => Device.Screen / 2;

    /// <summary>Where the mouse is. Held while a key took over, it counts again once it has been let go.</summary>
    public void Point(Vector2 pixel, bool down)
    {
        mouse = (pixel, down);
        World.Current.Choice.Follow(pixel, down);
        spent &= down;
        if (moves.Count == 0 && !spent)
            pointer.Set(pixel, down);
    }

    /// <summary>A short stroke from the middle.</summary>
    public void Swipe(Vector2 way)
    {
        var end = Middle + way * Stroke * Device.Screen.Y;
        Take((Middle, true), (end, true), (end, false));
    }

    /// <summary>Two taps on the stage: a button in the middle is left to the mouse.</summary>
    public void DoubleTap()
    {
        if (pointer.AllAt(Middle).Count == 0)
            Take((Middle, true), (Middle, false), (Middle, true), (Middle, false));
    }

    void Take(params ReadOnlySpan<(Vector2, bool)> strokes)
    {
        if (mouse.Down && !spent)
            moves.Enqueue((mouse.Pixel, false));
        spent = mouse.Down;
        foreach (var move in strokes)
            moves.Enqueue(move);
    }

    /// <summary>Moves the finger on, once for each step of the world.</summary>
    public void Step()
    {
        if (!moves.TryDequeue(out var move))
            return;
        pointer.Set(move.Pixel, move.Down);
        // the game sees at once where a stroke goes
        if (move.Down && moves.TryPeek(out var next) && next.Down)
            pointer.Set(next.Pixel, true);
    }

    /// <summary>The player has turned away: what is still to do is forgotten.</summary>
    public void Drop()
    {
        moves.Clear();
        spent = mouse.Down;
    }
}
