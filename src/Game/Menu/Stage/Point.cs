namespace Laneway;

/// <summary>One thing that an actor of the menu's stage does, and the place where he does it.</summary>
public abstract class Point
{
    /// <summary>Belongs to no loop.</summary>
    public const int Plain = 0;

    /// <summary>From the first of these on he goes when a run begins.</summary>
    public const int Break = -1;

    public Vector3 at;

    /// <summary>Where he looks, in degrees.</summary>
    public float turn;

    /// <summary>Odd ones lead to the next point of the same group, even ones go round and round.</summary>
    public int group;

    /// <summary>Stepped by hand, once a frame; at its end he goes to the next point.</summary>
    public abstract Steps Act(PointsManager actor);

    /// <summary>He goes on, or is called away.</summary>
    public virtual void OnEnd(PointsManager actor) { }

    /// <summary>He has missed this: all is as if he had done it.</summary>
    public virtual void OnImility(PointsManager actor) { }
}
