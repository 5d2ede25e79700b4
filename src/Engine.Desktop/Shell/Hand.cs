namespace Engine.Desktop;

/// <summary>The one finger that the game knows: the mouse, or keys that move it in the middle of the picture.</summary>
sealed class Hand(Pointer pointer)
{
    /// <summary>How far a key swipes, measured in heights of the picture.</summary>
    const float Stroke = .12f;
    readonly List<(Vector2 Pixel, bool Down)> moves = [];
    (Vector2 Pixel, bool Down) mouse;
    bool spent;

    // where the first jump or roll begins that has come since the last step
    int? upright;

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

    /// <summary>A short stroke from the middle. A change of lanes ends a roll, so it goes first when both come at once.</summary>
    public void Swipe(Vector2 way)
    {
        var end = Middle + way * Stroke * Device.Screen.Y;
        ReadOnlySpan<(Vector2, bool)> stroke = [(Middle, true), (end, true), (end, false)];
        if (way.X != 0 && upright is { } first)
        {
            moves.InsertRange(first, stroke);
            upright = first + stroke.Length;
            return;
        }
        Take(stroke);
        if (way.Y != 0)
            upright ??= moves.Count - stroke.Length;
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
            moves.Add((mouse.Pixel, false));
        spent = mouse.Down;
        foreach (var move in strokes)
            moves.Add(move);
    }

    /// <summary>Moves the finger on, once for each step of the world.</summary>
    public void Step()
    {
        upright = null;
        if (moves.Count == 0)
            return;
        var move = moves[0];
        moves.RemoveAt(0);
        pointer.Set(move.Pixel, move.Down);
        // the game sees at once where a stroke goes
        if (move.Down && moves.Count > 0 && moves[0].Down)
            pointer.Set(moves[0].Pixel, true);
    }

    /// <summary>The player has turned away: what is still to do is forgotten.</summary>
    public void Drop()
    {
        moves.Clear();
        upright = null;
        spent = mouse.Down;
    }
}
