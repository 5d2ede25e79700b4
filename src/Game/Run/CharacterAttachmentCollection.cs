namespace Laneway;

/// <summary>The power-ups that are running now.</summary>
public sealed class CharacterAttachmentCollection
{
    public bool IsActive(ICharacterAttachment modifier) => false;

    /// <summary>Starts it, anew if it is running.</summary>
    public void Add(ICharacterAttachment modifier) { }

    public void Update() { }

    public void Resume() { }

    public void Stop() { }

    public void StopWithNoEnding() { }
}
