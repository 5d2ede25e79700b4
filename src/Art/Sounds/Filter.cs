namespace Art.Sounds;

/// <summary>What a voice keeps of its sound: all, what lies below or above a frequency, or what lies around it.</summary>
public enum Filter
{
    None,
    Low,
    High,
    Band,
}
