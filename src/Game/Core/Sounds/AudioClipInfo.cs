namespace Laneway;

/// <summary>A sound by name, and the ends between which its pitch and loudness are drawn each time it plays.</summary>
public sealed record AudioClipInfo(string Clip, float minPitch = .8f, float maxPitch = 1.1f, float minVolume = .5f, float maxVolume = .7f);
