namespace Laneway;

/// <summary>A place in a list or on a podium that shows one board.</summary>
public sealed class BoardStand : Component
{
    static readonly Material light = new("Board");
    static readonly Material shade = new("Not his yet") { ["_Gray"] = .6f, ["_Factor"] = .62f };

    Node? place;
    Helmets.HelmType shown;
    bool isShaded;

    /// <summary>False when it is there already.</summary>
    /// <param name="isShaded">The player does not have it.</param>
    public bool Show(Helmets.HelmType board, bool isShaded = false)
    {
        this.isShaded = isShaded;
        if (board == shown)
        {
            Paint();
            return false;
        }
        MakeRoom(board);
        Node.Add(place = new(board.ToString()));
        shown = board;
        HelmetModelPreviewFactory.Instance.GetHelmetModelForScroll(Helmets.helmData[board].helmModelName!, place, _ => Paint());
        return true;
    }

    /// <summary>Takes any other board away; what is still on its way comes to nothing.</summary>
    public void MakeRoom(Helmets.HelmType board)
    {
        if (board == shown)
            return;
        place?.Active = false;
        place?.Destroy();
        place = null;
        shown = Helmets.HelmType.notset;
    }

    void Paint()
    {
        if (place?.GetBelow<Renderer>() is { } model)
            model.Materials = [isShaded ? shade : light];
    }
}
