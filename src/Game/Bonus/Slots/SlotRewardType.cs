namespace Laneway;

/// <summary>What a field of the slot machine holds. The first four are no prizes themselves, but send the light round again.</summary>
public enum SlotRewardType
{
    /// <summary>One more prize.</summary>
    prop_r1,

    /// <summary>Two more prizes.</summary>
    prop_r2,

    /// <summary>One more prize, three times.</summary>
    prop_x3,

    /// <summary>One more prize, seven times.</summary>
    prop_x7,
    coins,
    gems,
    helmetUse,
    headStart2000,
    token,
}
