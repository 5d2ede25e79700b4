namespace Laneway;

/// <summary>At which moments an ad may come up by itself.</summary>
public sealed record InterOld
{
    /// <summary>Off: at none.</summary>
    public bool main_switch { get; set; } = true;

    /// <summary>After a run.</summary>
    public bool settlement { get; set; } = true;

    /// <summary>When the player comes back to the window.</summary>
    public bool screen_wake { get; set; } = true;

    /// <summary>On the first way back to the menu.</summary>
    public bool timer_20s { get; set; } = true;

    /// <summary>On later ways back, after several screens.</summary>
    public bool resume { get; set; } = true;

    /// <summary>Never two shortly after each other on the way back to the menu.</summary>
    public bool interval_sec { get; set; } = true;
    public bool exit { get; set; }

    /// <summary>On leaving the slot machine's shop.</summary>
    public bool slot { get; set; } = true;
}
