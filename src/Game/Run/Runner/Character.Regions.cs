namespace Laneway;

public sealed partial class Character
{
    readonly HashSet<Collider> underpassColliders = [];
    readonly HashSet<Collider> quorvelColliders = [];
    readonly HashSet<Collider> onewayColliders = [];
    readonly HashSet<Collider> speedupColliders = [];
    readonly Wall?[] walls = new Wall?[2];

    /// <summary>The lane of the passage that he has entered.</summary>
    int onewayId;

    /// <summary>Where the passage ends towards which a side bound has pushed him.</summary>
    float onewayEnd;

    /// <summary>A side bound has pushed him towards a passage: he may not leave its lane.</summary>
    public bool forceToOneway;

    /// <summary>How high the camera may go in the covered stretch that he has entered last.</summary>
    public float quorvelMaxY;

    /// <summary>Where that stretch ends.</summary>
    public float quorvelEnd;

    /// <summary>No jumps here.</summary>
    public bool isInsideUnderpass => underpassColliders.Count > 0;
    public bool isInOneway => onewayColliders.Count > 0;

    /// <summary>In a covered stretch.</summary>
    public bool IsInsideQuorvel => quorvelColliders.Count > 0;
    public bool IsInspeedup => speedupColliders.Count > 0;

    /// <summary>The wall that a swipe to this side may lead onto.</summary>
    public Wall? CanWallWithSwipeDir(SwipeDir dir) =>
        walls[Side(dir)] is { } wall && wall.Bounds.Contains(Node.Position) ? wall : null;

    /// <summary>Walls that lie behind after a run on one.</summary>
    public void WallEndWithSwipeDir(SwipeDir dir)
    {
        if (dir == SwipeDir.Left)
            walls[0] = null;
        walls[1] = null;
    }

    public void ResetWalls()
    {
        foreach (var wall in walls)
            wall?.bCollider.Enabled = true;
        Array.Clear(walls);
    }

    public void ResetOneway()
    {
        onewayColliders.Clear();
        forceToOneway = false;
    }

    public void ForceLeaveQuorvel() => quorvelColliders.Clear();

    static int Side(SwipeDir dir) => dir == SwipeDir.Left ? 0 : 1;

    HashSet<Collider>? Region(string tag) =>
        tag switch
        {
            "Underpass" => underpassColliders,
            "Quorvel" => quorvelColliders,
            "OneWay" => onewayColliders,
            "Speedup" => speedupColliders,
            _ => null,
        };

    /// <summary>False when the thing is none, or not at this time.</summary>
    bool EnterRegion(Collider thing)
    {
        var tag = thing.Node.Tag;
        if (Region(tag) is not { } region || tag == "OneWay" && game.IsInFlypackMode)
            return false;
        region.Add(thing);
        if (tag == "Quorvel")
        {
            quorvelMaxY = thing.Bounds.Max.Y - 3;
            quorvelEnd = thing.Bounds.Max.Z;
        }
        else if (tag == "OneWay")
            onewayId = (int)MathF.Round(thing.Bounds.Center.X / TrackController.LaneWidth) + 1;
        else if (tag == "Speedup")
            game.StartSpeedUp();
        return true;
    }

    bool LeaveRegion(Collider thing)
    {
        if (Region(thing.Node.Tag) is not { } region)
            return false;
        if (region.Remove(thing) && region == onewayColliders)
            forceToOneway = isInOneway;
        return true;
    }

    /// <summary>Side bounds push him one lane inward, to where a passage begins.</summary>
    bool IsPushedInward(Collider thing)
    {
        var push = thing.Node.Tag switch { "HitLeftBoundSide" => 1, "HitRightBoundSide" => -1, _ => 0 };
        if (push == 0 || game.IsInFlypackMode)
            return false;
        ChangeTrack(push, .2f);
        forceToOneway = true;
        onewayEnd = PassageBehind(thing)?.Max.Z ?? thing.Bounds.Max.Z;
        return true;
    }

    static Bounds? PassageBehind(Collider bound) =>
        bound.Node.GetAbove<TrackPiece>()?.Node.AllBelow<Collider>()
            .Where(thing => thing.Node.Tag == "OneWay")
            .Select(thing => (Bounds?)thing.Bounds)
            .FirstOrDefault(passage => passage!.Value.Max.Z > bound.Bounds.Max.Z);

    /// <summary>Whoever never got into the passage may steer again behind it.</summary>
    void ForgetPassedOneway()
    {
        if (forceToOneway && !isInOneway && Node.Position.Z > onewayEnd)
            forceToOneway = false;
    }

    void ForgetRegions()
    {
        underpassColliders.Clear();
        ForceLeaveQuorvel();
        Array.Clear(walls);
        ResetOneway();
        speedupColliders.Clear();
        onewayId = -1;
    }
}
