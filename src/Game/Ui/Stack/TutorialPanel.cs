namespace Laneway;

/// <summary>Darkens the menu, lifts one thing out of it and points a finger at it.</summary>
public sealed class TutorialPanel : UIBaseScreen
{
    const int Above = 6;

    public required Node mFinger;

    /// <summary>The other things can be seen, and tapped, all the same; keys reach what is lifted alone.</summary>
    public required Sprite dark;
    Node? tutorialButton;

    public void Ready()
    {
        Clear();
        mFinger.Active = false;
    }

    /// <summary>The thing stays where it is, over all that is dark.</summary>
    public void Show(Node button, Vector3 offset, float angle)
    {
        Clear();
        tutorialButton = button;
        Lift(button);
        var follow = mFinger.Get<UIFollow>()!;
        follow.target = button;
        follow.offset = offset;
        mFinger.LocalRotation = Angles.ToQuaternion(new(0, 0, angle));
        mFinger.Active = true;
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
        // a popup over its screen covers the thing as well
        var isCovered = tutorialButton.GetAbove<UIBaseScreen>()?.Node.Get<Panel>() is { Deaf: true };
        if (isCovered)
            Lower();
        else if (World.Choice.Lifted is null)
            Lift(tutorialButton);
        mFinger.Active = !isCovered;
    }

    void Lift(Node button)
    {
        dark.Enabled = true;
        World.Choice.Lifted = button.Add(new Panel { Layer = Above, Depth = 1 });
    }

    void Lower()
    {
        if (World.Choice.Lifted is { } lift)
            tutorialButton.OrNone()?.Remove(lift);
        World.Choice.Lifted = null;
        dark.Enabled = false;
    }

    void Clear()
    {
        Lower();
        tutorialButton = null;
    }

    /// <summary>The template "Prefabs/Screens/TutorialPanel".</summary>
    public static Node Build()
    {
        var veil = Kit.Box(out var dark, "white", default, new(Canvas.Widest, 4 * Canvas.Height));
        dark.Color = Tint.Of(0x0A1D4A, .5f);
        dark.Enabled = false;
        var finger = Kit.Finger(default).With(new UIFollow());
        finger.Active = false;
        return new("TutorialPanel")
        {
            new Panel { Layer = Above },
            new TutorialPanel { mFinger = finger, dark = dark },
            veil,
            new Node("Hand") { new Panel { Layer = Above, Depth = 2 }, finger },
        };
    }
}
