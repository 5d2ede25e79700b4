using System.Globalization;

namespace Laneway;

/// <summary>Counts the chests of the run when another one is picked up.</summary>
public sealed class IngameChestPickedHelper : Component
{
    static readonly PerWorld<Action?> onPickedChest = new();

    public required Node parent;
    public required ClipPlayer iconAnim;
    public required Particles followPs;
    public required Label numberLbl;
    public required Sprite icon;

    /// <summary>Seconds until the runner shows his joy.</summary>
    public float delay = .5f;

    public static event Action OnPickedChest
    {
        add => onPickedChest.Value += value;
        remove => onPickedChest.Value -= value;
    }

    public void Hide()
    {
        StopRoutines();
        parent.Active = false;
    }

    public void Show()
    {
        icon.Name = ChestPickup.IsFestive ? "icon/chest-gold" : "icon/chest-wood";
        parent.Active = true;
        var count = BitOperations.PopCount((uint)GameStats.Instance.chestPickups);
        Count(count - 1);
        if (UIScreenController.Instance.GetTopScreenName() == "GameoverUI")
            return;
        StopRoutines();
        StartRoutine(Play(count));
        StartRoutine(Cheer());
    }

    /// <summary>The faster the run, the faster it plays.</summary>
    Steps Play(int count)
    {
        iconAnim.Play("pop");
        iconAnim["pop"].Speed = Game.Instance.NormalizedGameSpeed;
        followPs.Play();
        yield return Wait.Until(() => !iconAnim.IsPlaying("pop"));
        Count(count);
        iconAnim.Play("count");
        iconAnim["count"].Speed = Game.Instance.NormalizedGameSpeed;
        yield return Wait.Until(() => !iconAnim.IsPlaying("count"));
        parent.Active = false;
    }

    Steps Cheer()
    {
        yield return Wait.Seconds(delay);
        onPickedChest.Value.Raise();
    }

    void Count(int count) => numberLbl.Text = "×" + count.ToString(CultureInfo.InvariantCulture);

    public static Node Build(out IngameChestPickedHelper helper)
    {
        var player = new ClipPlayer
        {
            { "pop", new Clip(.6f) { Motion.Scale("Chest", (0, 0), (.35f, 1.25f), (.6f, 1)) } },
            { "count", new Clip(.8f) { Motion.Scale("Chest", (0, 1), (.1f, 1.15f), (.25f, 1), (.65f, 1), (.8f, 0)) } },
        };
        var chest = new Node("Chest")
        {
            Kit.Box("pill", default, new(170, 76)),
            Kit.Icon(out var icon, "chest-wood", new(-52, 4, 0), 92).With(Flights.End(out var sparks)),
            Kit.Text(out var number, new(34, 0, 0), 44, TextStyle.Gold),
        };
        chest.Children[0].Get<Widget>()!.Color = Tint.Of(0x14295A, .6f);
        var show = new Node("Show", active: false) { player, chest };
        helper = new()
        {
            parent = show,
            iconAnim = player,
            followPs = sparks!,
            numberLbl = number,
            icon = icon,
        };
        return new("ChestPicked", Canvas.At(610, 340, Side.TopRight)) { helper, show };
    }
}
