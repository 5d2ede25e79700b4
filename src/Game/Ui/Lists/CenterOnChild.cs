namespace Laneway;

/// <summary>
/// Brings one of its children to the middle of the scroll view above: the nearest after a drag, or the one that was tapped.
/// </summary>
public class CenterOnChild : Component
{
    const float Strength = 8;
    ScrollView? mDrag => field ??= Node.GetAbove<ScrollView>();

    /// <summary>The child on which the view has come to rest.</summary>
    Node? mCenteredObject;

    /// <summary>The child that was chosen last.</summary>
    public Node? centeredObject { get; private set; }

    /// <summary>The last choice was a tap.</summary>
    public bool characterWasClicked { get; private set; }

    public void ClearCenterObject() => centeredObject = null;

    public void CharacterFocusedFromClick() => characterWasClicked = false;

    /// <summary>A drag has led to another child.</summary>
    protected virtual void OnCenter(Node child) { }

    protected override void TurnedOn()
    {
        if (mDrag is null)
        {
            World.Log.Warn($"{GetType().Name} requires {nameof(ScrollView)} on a parent object in order to work");
            return;
        }
        mDrag.DragFinished += Recenter;
        Recenter();
    }

    protected override void TurnedOff() => mDrag?.DragFinished -= Recenter;

    /// <summary>Goes to the child where the content would come to rest.</summary>
    public void Recenter()
    {
        if (mDrag is null)
            return;
        var aim = mDrag.Panel.Window.Center - mDrag.Momentum * mDrag.MomentumAmount * .1f;
        centeredObject = Node.Children.MinBy(child => Vector2.DistanceSquared(PlaceOf(child), aim));
        if (centeredObject is null)
            return;
        OnCenter(centeredObject);
        Go();
    }

    /// <summary>Goes to the child below a pixel; true when it was chosen before.</summary>
    public bool CenterOnClosestChildAtPosition(float screenX)
    {
        if (mDrag is null)
            return false;
        var place = mDrag.Panel.Window.Center.X + (screenX - Device.Screen.X / 2) * Canvas.Width / Device.Screen.X;
        return Choose(Node.Children.MinBy(child => Math.Abs(PlaceOf(child).X - place)));
    }

    /// <summary>Goes to a child counted from the last; true when it was chosen before.</summary>
    public bool CenterChild(int index) => Choose(Node.Children.Reverse().ElementAtOrDefault(index));

    public void CenterOnTransform(Node? target, bool immediately)
    {
        centeredObject = target;
        if (mDrag is null || target is null)
            return;
        if (immediately)
            mDrag.MoveRelative(WayTo(target));
        else
            Go();
    }

    bool Choose(Node? child)
    {
        if (mDrag is null || child is null)
            return false;
        var isKnown = child == centeredObject;
        if (isKnown && child == mCenteredObject)
            return true;
        mCenteredObject = null;
        centeredObject = child;
        characterWasClicked = true;
        Go();
        return isKnown;
    }

    void Go() => mDrag!.SpringTo(mDrag.Node.LocalPosition + WayTo(centeredObject!), Strength, () => mCenteredObject = centeredObject);

    Vector3 WayTo(Node child)
    {
        var way = mDrag!.Panel.Window.Center - PlaceOf(child);
        return new(mDrag.CanMoveX ? way.X : 0, mDrag.CanMoveY ? way.Y : 0, 0);
    }

    Vector2 PlaceOf(Node child) => mDrag!.Node.ToLocal(child.Position).AsVector2();
}
