/*
 * Holds the conditions that GetInterGameOverJson reads from the inner object of a remote text; a
 * fresh one has enabled false, zeros and empty texts.
 */
namespace Laneway;

/// <summary>When an ad may follow a run.</summary>
public sealed record Conditions
{
    public bool enabled { get; set; }
    public int min_playerLevel { get; set; }
    public string min_session { get; set; } = "";
    public int min_stageLevel { get; set; }
    public string date_period { get; set; } = "";
    public string time_period { get; set; } = "";
    public int cooldownSec { get; set; }
    public int min_sessionplay_time { get; set; }
}
