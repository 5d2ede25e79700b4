namespace Laneway;

/// <summary>The running power-ups, from both lower corners up.</summary>
public sealed class UIPowerupHandler : Component
{
    const int MaxPowerupHelperCount = 4;
    const float RowHeight = 94;
    readonly List<UIPowerupHelper> _powerupSlots = [];
    List<ActiveProp> running = null!;

    protected override void Wake()
    {
        running = GameStats.Instance.GetActivePowerups();
        while (_powerupSlots.Count < MaxPowerupHelperCount)
            AddSlot();
    }

    protected override void Step()
    {
        while (_powerupSlots.Count < running.Count)
            AddSlot();
        for (var slot = 0; slot < _powerupSlots.Count; slot++)
        {
            var powerup = running.Count - 1 - slot;
            if (powerup < 0)
                _powerupSlots[slot].Release();
            else
                _powerupSlots[slot].SetPowerupSlot(running[powerup], powerup / 2 * RowHeight);
        }
    }

    void AddSlot()
    {
        var isLeft = _powerupSlots.Count % 2 == 0;
        Node.Add(Kit.Near(isLeft ? Side.BottomLeft : Side.BottomRight, UIPowerupHelper.Build(out var slot, isLeft ? 1 : -1)));
        _powerupSlots.Add(slot);
    }
}
