namespace Laneway;

/// <summary>A button in a column of the menu, which comes and goes.</summary>
public class IFrontUiPosContoller : Component
{
    /// <summary>It has a place in the column.</summary>
    public bool InShow = true;

    /// <summary>Whether it may have changed its mind.</summary>
    public virtual bool check() => false;

    /// <summary>It wants to be seen.</summary>
    public virtual bool getActive() => true;
}
