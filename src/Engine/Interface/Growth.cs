namespace Engine;

/// <summary>How a drawing fills a widget of another size.</summary>
public enum Growth
{
    /// <summary>It is painted for each size.</summary>
    None,

    /// <summary>It is painted for each height; the middle is drawn wider.</summary>
    Sideways,

    /// <summary>It is painted once; all but the border is drawn larger.</summary>
    Both,
}
