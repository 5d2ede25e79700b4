namespace Laneway;

public sealed partial class AvatarAnimations
{
    /// <summary>Something that is there only while its owner plays one clip, and moves along.</summary>
    /// <param name="anim2">Takes its place in the second look.</param>
    public sealed record Pair(string clip, ClipPlayer anim, ClipPlayer? anim2 = null);

    public Pair[] animationPair = [];

    /// <summary>In these his pet joins.</summary>
    static readonly string[] joys = ["hello", "arrive", "triumph", "applaud", "dance"];

    /// <summary>All that belongs to a clip begins it with him.</summary>
    void Contact(string clipName)
    {
        SetFalse();
        foreach (var pair in animationPair)
            if (pair.clip == clipName)
                Play(themeId == 1 && pair.anim2 is { } own ? own : pair.anim, clipName + "_other");
        if (Node.Get<AssetCustomize>()?.Company is not { } company)
            return;
        company.RealTime = Target.RealTime;
        if (joys.Contains(clipName))
            company.SetState(AnimationCtrl.AniState.selected);
    }

    void SetFalse()
    {
        foreach (var (_, one, another) in animationPair)
        {
            one.Node.Active = false;
            another?.Node.Active = false;
        }
    }

    void Play(ClipPlayer player, string clip)
    {
        player.Node.Active = true;
        player.RealTime = Target.RealTime;
        player[clip].Time = 0;
        player.Play(clip);
    }
}
