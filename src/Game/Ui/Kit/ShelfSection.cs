namespace Laneway;

/// <summary>A part of a long page, placed by the middle of its upper edge.</summary>
/// <param name="Column">Where it stands in a wide window: -1 left, 0 in the middle, 1 right.</param>
/// <param name="IsShown">Whether there is anything in it, in a wide window or in a narrow one; without it there always is.</param>
public sealed record ShelfSection(Node Node, float Height, int Column, Func<bool, bool>? IsShown = null)
{
    /// <summary>In a wide window it stands at the top, and all that follows begins on one line.</summary>
    public bool IsHead { get; init; }

    /// <summary>Somebody who fills a free column of a wide window; he comes when there is room for him.</summary>
    public static ShelfSection Company(Node place, string who, string clip, float size, int column) =>
        new(place, 20 * size, column, isWide =>
        {
            if (isWide && place.Children.Count == 0)
                place.Add(new Node("Place", new(0, -17.7f * size, 0)) { Kit.Company(who, clip, size) });
            return isWide;
        });
}
