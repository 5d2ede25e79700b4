namespace Laneway;

/// <summary>Does one thing after another.</summary>
public static class OrderAniController
{
    /// <param name="LastAction">Comes a frame after the last of them.</param>
    public static Steps DoAndDo(IEnumerable<Wait> actions, Action LastAction)
    {
        foreach (var action in actions)
            yield return action;
        yield return Wait.Frame;
        LastAction();
    }
}
