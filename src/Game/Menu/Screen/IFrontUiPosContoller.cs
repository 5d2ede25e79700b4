namespace Laneway;

/// <summary>A button in a column of the menu, which comes and goes.</summary>
public class IFrontUiPosContoller : Component
{
    /// <summary>It has a place in the column.</summary>
    public bool InShow = true;

    /// <summary>When it looks again.</summary>
    protected double next;

    /// <summary>Whether it may have changed its mind; for most it is enough to look once a second.</summary>
    public virtual bool check()
    {
        if (Clock.RealNow < next)
            return false;
        next = Clock.RealNow + 1;
        return true;
    }

    /// <summary>It wants to be seen.</summary>
    public virtual bool getActive() => true;
}
