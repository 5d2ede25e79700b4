namespace Laneway;

/// <summary>Red dots on the buttons of a screen, and what lights each of them.</summary>
public sealed class Notification : Component
{
    public required Sprite[] dots;

    /// <summary>A bit for each <see cref="NotificationType"/> that the dot at the same place tells of.</summary>
    public required int[] ids;

    public int[] GetIds() => ids;

    public void SetNotification(int id, bool value) => dots.ElementAtOrDefault(id)?.Enabled = value;
}
