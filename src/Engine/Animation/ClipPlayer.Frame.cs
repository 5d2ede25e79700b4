namespace Engine;

/// <summary>One frame: the clips move on, are mixed into one pose, and end.</summary>
public sealed partial class ClipPlayer
{
    List<Action<Node>> passed = [];

    internal bool IsListed { get; set; }

    internal void Advance()
    {
        if (IsPlaying())
        {
            var delta = RealTime ? Clock.RealDelta : Clock.Delta;
            foreach (var state in states)
                if (state.Enabled)
                    state.Advance(delta, passed);
            Mix();
            foreach (var state in states)
                if (state.IsOver)
                    state.End();
        }
        // a body goes on from where it stopped
        else if (!IsBody)
            pose++;
        for (var i = 0; i < queue.Count; i++)
        {
            var (next, fade) = queue[i];
            if (IsBusy(this[next].Layer))
                continue;
            queue.RemoveAt(i--);
            Begin(this[next], fade);
        }
    }

    /// <summary>Whether anything plays on a layer.</summary>
    public bool IsBusy(int layer)
    {
        foreach (var state in states)
            if (state.Enabled && state.Layer == layer)
                return true;
        return false;
    }

    internal void TellEvents()
    {
        foreach (var call in passed)
            try
            {
                call(Node);
            }
            catch (Exception e)
            {
                World.Log.Error($"{Node} {nameof(ClipPlayer)}: {e}");
            }
        passed.Clear();
    }
}
