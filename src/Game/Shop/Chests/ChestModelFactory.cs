namespace Laneway;

/// <summary>Chests as things: large ones that open before the player's eyes, and small ones for the cells of the shop.</summary>
public static class ChestModelFactory
{
    /// <summary>Its clips are "Appear", "wait", "down", "Open" and "up"; none for a kind that has no chest.</summary>
    public static Node? GetChestForOpen(ChestType type, Node parent) => World.Current.Catalog.Make($"Prefabs/chests/{type}", parent);

    /// <summary>Its clip is "Video_box_can_open".</summary>
    public static Node? GetChestInCell(ChestType type, Node parent) =>
        World.Current.Catalog.Make($"Prefabs/chests/in cells/{type}", parent);
}
