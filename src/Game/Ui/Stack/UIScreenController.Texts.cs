/*
 * Each call makes its own label and runs a routine that fades it in, lets a second routine lift it
 * meanwhile, fades it out and destroys it; calls share no state, so texts may overlap.
 */
namespace Laneway;

/// <summary>Short texts over everything else.</summary>
public sealed partial class UIScreenController
{
    const float Rise = 50;

    /// <summary>Tells what has just come in: it appears, rises and fades.</summary>
    /// <param name="startPosition">In half heights of the picture.</param>
    public void SpawnCollectText(Vector3 startPosition, string text)
    {
        var node = Kit.Text(out var label, default, 54, TextStyle.Gold);
        superPopupAnchor.Add(node);
        node.Position = startPosition;
        label.Text = text;
        label.Alpha = 0;
        StartRoutine(Show());

        Steps Show()
        {
            yield return Wait.For(AnimateAlpha(label, .1f, 1));
            // The rise takes 1 second beside this routine, as long as the .8 of waiting and .2 of
            // fading below; change them together.
            StartRoutine(MoveTransform(node, 1, node.LocalPosition + new Vector3(0, Rise, 0)));
            yield return Wait.RealSeconds(.8f);
            yield return Wait.For(AnimateAlpha(label, .2f, 0));
            node.Destroy();
        }
    }

    static Steps AnimateAlpha(Label label, float duration, float toAlpha) =>
        myTween.RealtimeTo(duration, label.Alpha, toAlpha, alpha => label.Alpha = alpha);

    static Steps MoveTransform(Node trans, float duration, Vector3 toPos)
    {
        var from = trans.LocalPosition;
        return myTween.RealtimeTo(duration, 0, 1, share =>
        {
            // The fade ends at about the same time and destroys the node, perhaps before the last
            // step of the move.
            if (trans.Exists())
                trans.LocalPosition = Vector3.Lerp(from, toPos, share);
        });
    }
}
