namespace Laneway;

/// <summary>A cell of the bar at the foot of the menu: grey until its time has come, and then a tap tells what opens it.</summary>
public sealed class MenuCell : Component
{
    const string Hop = "hop";
    static readonly Vector4 grey = new(0, 1, 1, 1);
    static readonly Vector3 up = new(0, 12, 0);

    public required Sprite icon;
    public required HitBox box;

    /// <summary>Takes the taps of a locked cell.</summary>
    public required HitBox lockBox;
    public required ClipPlayer hops;

    public bool IsLocked
    {
        set
        {
            icon.Color = value ? grey : Vector4.One;
            box.Enabled = !value;
            lockBox.Enabled = value;
        }
    }

    /// <summary>Draws the eye of a new player whose next step it is.</summary>
    public bool IsNext
    {
        set
        {
            if (value)
                hops.Play(Hop);
            else
                hops.Stop();
        }
    }

    /// <summary>What is missing comes from the two steps that lead there.</summary>
    static void TellWhatOpens()
    {
        var needsOutfit = PlayerInfo.Instance.tutorialStep == TutorialStep.EndTutorial;
        var text = needsOutfit ? LanguageKey.MENU_LOCKED_OUTFIT : LanguageKey.MENU_LOCKED_SHOP;
        UISliderInController.Instance.QueueSlideIn(new(UISliderInController.SlideInType.ErrorMessage, Strings.Get(text)));
    }

    /// <summary>The template of a cell, of which the screen says where it leads.</summary>
    public static MenuCell Build(Vector3 at, string name, string icon, LanguageKey text, UIButtonChangeScreen button)
    {
        // larger than the cell: the sides of the keyboard's ring leave its words free, and the lower edge lies below the window
        var size = new Vector2(152, 146);
        var middle = new Vector2(0, -12);
        var picture = Kit.Icon(out var sprite, icon, new(0, 15, 0), 80);
        var hops = new ClipPlayer(realTime: true)
        {
            {
                Hop,
                new(1.8f, Wrap.Loop)
                {
                    Motion.Move("Picture", (0, default), (.14f, up), (.28f, default), (.4f, up / 2), (.5f, default), (1.8f, default)),
                }
            },
        };
        var cell = new MenuCell
        {
            icon = sprite, box = new() { Size = size, Center = middle }, hops = hops,
            lockBox = new() { Size = size, Center = middle, Click = static _ => TellWhatOpens() },
        };
        cell.lockBox.Enabled = false;
        _ = new Node(name, at)
        {
            new Node("Hops") { hops, new Node("Picture") { picture } },
            Kit.Text(text, new(0, -39, 0), 23, room: 132),
            cell.box,
            cell,
            new Lift(picture, "ui_tab"),
            button,
            new Node("Lock") { cell.lockBox, new Lift(picture, "ui_tab") },
        };
        return cell;
    }
}
