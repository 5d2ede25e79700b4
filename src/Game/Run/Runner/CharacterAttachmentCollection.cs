namespace Laneway;

/// <summary>The power-ups that are running now, in the order in which they began.</summary>
public sealed class CharacterAttachmentCollection
{
    readonly List<ICharacterAttachment> modifiers = [];

    public bool IsActive(ICharacterAttachment modifier) => modifiers.Contains(modifier);

    /// <summary>Starts it, anew if it is running. Its first step comes with the next update.</summary>
    public void Add(ICharacterAttachment modifier)
    {
        if (IsActive(modifier))
            modifier.Reset();
        else
            modifiers.Add(modifier);
        modifier.Current = modifier.Begain();
    }

    /// <summary>Ends it at once, paused or not.</summary>
    public void End(ICharacterAttachment modifier)
    {
        if (!modifiers.Remove(modifier))
            return;
        // one that has not begun yet forgets the flag
        do
            modifier.Stop = StopFlag.STOP;
        while (modifier.Current!.MoveNext());
    }

    /// <summary>One step of each that is not paused.</summary>
    public void Update()
    {
        var next = 0;
        for (var left = modifiers.Count; left > 0; left--)
            if (modifiers[next] is { Paused: false } modifier && !modifier.Current!.MoveNext())
                modifiers.RemoveAt(next);
            else
                next++;
    }

    /// <summary>A flight or a wall run begins.</summary>
    public void PauseInFlypackMode()
    {
        foreach (var modifier in modifiers)
            if (modifier.ShouldPauseInFlypack)
                modifier.Pause();
    }

    public void Resume()
    {
        foreach (var modifier in modifiers)
            modifier.Resume();
    }

    public void Stop() => StopAll(StopFlag.STOP);

    public void StopWithNoEnding() => StopAll(StopFlag.STOP_NO_ENDING);

    /// <summary>In the mine's cart only magnet and multiplier go on.</summary>
    public void StopWithNoEndinginMineCar()
    {
        foreach (var modifier in modifiers)
            if (modifier is SuperShoes or Raft or Helmet)
                modifier.Stop = StopFlag.STOP_NO_ENDING;
    }

    void StopAll(StopFlag how)
    {
        foreach (var modifier in modifiers)
            modifier.Stop = how;
    }
}
