namespace Laneway;

/// <summary>Points a finger at a thing of the menu.</summary>
public sealed class TutorialPanel : UIBaseScreen
{
    static readonly Vector3 aside = new(10, 10, 10);
    public required Node mFinger;
    Node? tutorialButton;
    Vector3 offset;
    float angle;

    public void Ready()
    {
        Clear();
        mFinger.Position = aside;
    }

    /// <summary>The thing comes to stand on this panel, over all that is dark.</summary>
    public void Show(Node button, Vector3 offset, float angle)
    {
        Clear();
        (tutorialButton, this.offset, this.angle) = (button, offset, angle);
        button.SetParent(Node);
        (button.LocalPosition, button.LocalScale) = (button.LocalPosition with { Z = 0 }, Vector3.One);
    }

    public override void Hide()
    {
        Clear();
        base.Hide();
    }

    protected override void LateStep()
    {
        if (!tutorialButton.Exists())
            return;
        mFinger.Position = tutorialButton.Position + offset;
        mFinger.LocalRotation = Angles.ToQuaternion(new(0, 0, angle));
    }

    void Clear()
    {
        tutorialButton.OrNone()?.Destroy();
        tutorialButton = null;
    }

    /// <summary>The template "Prefabs/Screens/TutorialPanel".</summary>
    public static Node Build()
    {
        var finger = Kit.Finger(aside);
        return new("TutorialPanel")
        {
            new Panel { Layer = 6 },
            new TutorialPanel { mFinger = finger },
            finger,
        };
    }
}
