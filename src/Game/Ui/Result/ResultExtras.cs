namespace Laneway;

/// <summary>What else there is after a run: around the runner or, in a wide picture, in one line on a plate.</summary>
public sealed class ResultExtras(Node wheel, Node keys, Node chest, Sprite plate) : Component
{
    const float Distance = 182;
    readonly Node[] things = [wheel, keys, chest];
    bool isWide;

    /// <summary>A bit for each of them that lies on the plate.</summary>
    uint shown;

    public void Arrange(bool isWide)
    {
        this.isWide = isWide;
        shown = 0;
        plate.Enabled = false;
        if (isWide)
            return;
        wheel.LocalPosition = Canvas.At(96, 442);
        keys.LocalPosition = Canvas.At(96, 592);
        chest.LocalPosition = Canvas.At(624, 578);
    }

    // each comes and goes for reasons of its own
    protected override void LateStep()
    {
        var now = 0u;
        for (var i = 0; i < things.Length; i++)
            now |= things[i].Active ? 1u << i : 0;
        if (!isWide || now == shown)
            return;
        shown = now;
        plate.Enabled = now != 0;
        var x = (1 - BitOperations.PopCount(now)) * Distance / 2;
        foreach (var thing in things)
        {
            if (!thing.Active)
                continue;
            thing.LocalPosition = plate.Node.LocalPosition + new Vector3(x, 12, 0);
            x += Distance;
        }
    }
}
