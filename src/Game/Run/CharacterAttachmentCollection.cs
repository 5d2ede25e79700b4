namespace Laneway;

/// <summary>The power-ups that are running now.</summary>
public sealed class CharacterAttachmentCollection
{
    public bool IsActive(ICharacterAttachment modifier) => false;

    public void Update() { }

    public void Resume() { }

    public void Stop() { }

    public void StopWithNoEnding() { }
}
