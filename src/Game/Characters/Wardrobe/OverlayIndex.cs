namespace Laneway;

/// <summary>A tile of a wardrobe: somebody or something, and whether the player has it.</summary>
public sealed class OverlayIndex : Component
{
    /// <summary>The place in the list.</summary>
    public int index;
    public required Sprite ground;

    /// <summary>What the tile shows: a face or a model.</summary>
    public required Node picture;
    public required Sprite mark;

    /// <summary>By how much it raises the score.</summary>
    public required Label bonus;

    /// <summary>It has its picture.</summary>
    public bool isSeen;
    HitBox box = null!;
    bool isOwned;

    /// <summary>Tab stops at the chosen one alone.</summary>
    public bool isOneOfMany;

    /// <summary>The one on the podium.</summary>
    public bool IsChosen
    {
        get;
        set
        {
            field = value;
            box.InRow = !value && isOneOfMany;
            Paint();
        }
    }

    /// <param name="clock">To be had for some time only.</param>
    /// <param name="isLocked">Something else must come first; what is merely not bought yet has no lock.</param>
    public void Refresh(bool isOwned, bool isLocked, bool clock = false, int score = 0)
    {
        bonus.Text = score > 0 ? "+" + score.Grouped() : "";
        this.isOwned = isOwned;
        mark.Enabled = isOwned || isLocked || clock;
        mark.Name = isOwned ? "icon/tick" : clock ? "icon/clock" : "icon/lock";
        Paint();
    }

    void Paint() => ground.Name = IsChosen ? "day/today" : isOwned ? "day" : "day/taken";

    public static Node Build(out OverlayIndex tile, Node picture, Action<Node> click, float size = 96)
    {
        var ground = Kit.Box(out var face, "day", default, new(size));
        var mark = Kit.Icon(out var sign, "lock", new(size / 2 - 15, 18 - size / 2, 0), 38);
        var more = Kit.Text(out var bonus, new(8 - size / 2, 20 - size / 2, 0), 22, TextStyle.Gold, align: 0);
        tile = new() { ground = face, picture = picture, mark = sign, bonus = bonus };
        tile.box = new() { Click = click, Lead = -1 };
        // the pointer scales what it lifts, and a model has a scale of its own
        var lifted = new Node("Lifted") { picture };
        return ground.With([lifted, mark, more]).With(tile).With(tile.box).With(new Lift(lifted, "ui_tab"));
    }
}
