namespace Laneway;

/// <summary>Copies of one sound, which cut each other off no more than coins do.</summary>
public sealed class AudioSoundRecycle : AbsRecycle<AudioRecycleItem>
{
    /// <summary>The sound that is copied.</summary>
    public required Speaker origGo;

    protected override AudioRecycleItem NewRecycleItem()
    {
        var copy = new Speaker { Sound = origGo.Sound };
        Node.Add(new Node(origGo.Node.Name) { copy });
        return new(copy);
    }

    public void Pause() => recycleItems.ForEach(static item => item.audio.Pause());

    public void Stop() => recycleItems.ForEach(static item => item.Release());
}
