namespace Laneway;

/// <summary>The steps of a power-up: those that are reached are lit, and behind them stands what it does now.</summary>
public sealed class UITierHelper : Component
{
    const float Gap = 54;
    static readonly Vector2 slot = new(44, 20);
    readonly PropType _type;
    Sprite[] _slots = [];
    Label lengthLbl = null!;

    UITierHelper(PropType type) => _type = type;

    static PlayerInfo Player => PlayerInfo.Instance;

    protected override void Wake() => SetupTiers();

    /// <summary>The first tier is there from the start and has no slot.</summary>
    void SetupTiers()
    {
        _slots = new Sprite[Math.Max(0, Upgrades.upgrades[_type].numberOfTiers - 1)];
        for (var i = 0; i < _slots.Length; i++)
            Node.Add(Kit.Box(out _slots[i], "segment", new(i * Gap, 0, 0), slot));
        Node.Add(Kit.Text(out lengthLbl, new(_slots.Length * Gap - 12, 0, 0), 24, TextStyle.Dark, 84, align: 0));
    }

    public void ResetTiers()
    {
        var tier = Player.GetCurrentTier(_type);
        for (var i = 0; i < _slots.Length; i++)
            _slots[i].Name = i < tier ? "segment/full" : "segment";
        lengthLbl.Enabled = tier > 0;
        var value = Player.GetPowerupDuration(_type);
        lengthLbl.Text = _type == PropType.scorebooster ? "+" + (int)value : TimeCoolDown.SecondsOf(value);
    }

    /// <summary>The slot that has just been lit jumps.</summary>
    public void Celebrate()
    {
        if (Player.GetCurrentTier(_type) is > 0 and var tier && tier <= _slots.Length)
            StartRoutine(_slots[tier - 1].Node.Beat(.6f));
    }

    public static Node Build(out UITierHelper steps, PropType type, Vector3 at) => new("Steps", at) { (steps = new(type)) };
}
