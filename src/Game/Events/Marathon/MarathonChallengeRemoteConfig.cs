namespace Laneway;

/// <summary>Which marathon there is, and when, in UTC.</summary>
public sealed record MarathonChallengeRemoteConfig(string key, DateTime start_date, DateTime end_date);
