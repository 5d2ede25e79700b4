namespace Bench;

/// <summary>Runs along a street of 2900 units for ever, with the contact capsule and the magnet of the game.</summary>
sealed class Runner : Component
{
    Mover mover = null!;

    public int Heard { get; private set; }

    protected override void Wake() => mover = Node.Get<Mover>()!;

    protected override void Step() => mover.Move(new(0, -2, Node.Position.Z > 2900 ? -2900 : 4));

    protected override void ContactBegan(Collider other) => Heard++;

    public Steps Blink(bool everyFrame)
    {
        while (true)
        {
            yield return everyFrame ? Wait.Frame : Wait.Seconds(.05f);
            Heard++;
        }
    }

    public static Node Build() =>
        new("Runner", tag: "Player")
        {
            new Mover(),
            new Runner(),
            new Node("Contact") { Capsule },
            new Node("Magnet") { Magnet },
        };

    public static Collider Capsule =>
        new CapsuleCollider { Trigger = true, Probe = true, Radius = 3.5f, Height = 10, Center = new(0, 7, 0) };

    public static Collider Magnet => new BoxCollider { Trigger = true, Probe = true, Size = new(100, 160, 40) };
}
