namespace Laneway;

/// <summary>What a vehicle does while its rider plays a clip.</summary>
public readonly record struct AnimationPair(string characterAnimationClip, string helmetAnimationClip);
