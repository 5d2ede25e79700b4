namespace Laneway;

/// <summary>All that an actor of the menu's stage does, and how far he has come.</summary>
public sealed class PointList(params Point[] wayPoints)
{
    /// <summary>-1 when he has nothing to do.</summary>
    public int currentPointId = -1;

    public Point? CurrentPoint => wayPoints.ElementAtOrDefault(currentPointId);

    /// <summary>The point to which the current one leads; -1 at the end.</summary>
    public int CalcNext()
    {
        if (CurrentPoint is not { group: var group })
            return -1;
        if (group == Point.Plain)
            return currentPointId + 1 < wayPoints.Length ? currentPointId + 1 : -1;
        var wraps = group % 2 == 0;
        for (var next = currentPointId + 1; next <= currentPointId + wayPoints.Length; next++)
        {
            if (next >= wayPoints.Length && !wraps)
                return -1;
            if (wayPoints[next % wayPoints.Length].group == group)
                return next % wayPoints.Length;
        }
        return -1;
    }

    /// <summary>Where he goes when a run begins; -1 when that is the end for him.</summary>
    public int OnBreak() => Array.FindIndex(wayPoints, currentPointId, static point => point.group == Point.Break);

    /// <summary>
    /// What follows the next point where he would be held, with all before it as if he had done it; -1 when there is none.
    /// </summary>
    public int WaitNext(PointsManager actor)
    {
        var held = Array.FindIndex(wayPoints, currentPointId, static point => point is Points.Wait);
        if (held < 0 || held == wayPoints.Length - 1)
            return -1;
        for (var i = currentPointId; i < held; i++)
            wayPoints[i].OnImility(actor);
        return held + 1;
    }
}
