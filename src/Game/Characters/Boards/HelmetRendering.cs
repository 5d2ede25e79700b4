namespace Laneway;

/// <summary>Moves the wings, wheels and flames of whatever carries a rider as he moves.</summary>
public sealed class HelmetRendering : Component
{
    const string defaultHelmetAnimation = "cruise";

    static readonly (Act Act, string Clip)[] acts =
        [(Act.SuperRun, "rush"), (Act.GetOn, "leap"), (Act.Jump, "leap"), (Act.Hangtime, "glide")];

    /// <summary>What is not among them is the usual clip.</summary>
    public required AnimationPair[] pairs;
    public required ClipPlayer helmetAnimation;

    public void Play(string clip) => helmetAnimation.Play(GetHelmetAnimationName(clip));

    public void Fade(string clip, float seconds) => helmetAnimation.Fade(GetHelmetAnimationName(clip), seconds);

    public void Queue(string clip, float seconds) => helmetAnimation.Queue(GetHelmetAnimationName(clip), seconds);

    string GetHelmetAnimationName(string clip)
    {
        foreach (var pair in pairs)
            if (pair.characterAnimationClip == clip)
                return pair.helmetAnimationClip;
        return defaultHelmetAnimation;
    }

    /// <summary>Gives a board the joints of its model; rigid ones have none.</summary>
    public static void Fit(Node board, Model model)
    {
        if (model.Bones.Count == 0)
            return;
        // clips turn the joints; the corners are counted from the middle of the board
        for (var i = 0; i < model.Bones.Count; i++)
            board.Add(new Node(model.Bones[i] + "Joint", model.Joints[i]) { new Node(model.Bones[i], -model.Joints[i]) });
        var player = new ClipPlayer();
        foreach (var clip in (ReadOnlySpan<string>)[defaultHelmetAnimation, "rush", "leap", "glide"])
            player.Add(clip, World.Current.Catalog.Clip($"Clips/boards/{board.Name}/{clip}")!);
        var set = ClipSets.Riding(board.Name);
        AnimationPair[] pairs = [.. acts.SelectMany(pair => set[pair.Act].Select(clip => new AnimationPair(clip, pair.Clip)))];
        board.Add(player);
        board.Add(new HelmetRendering { pairs = pairs, helmetAnimation = player });
        player.Play(defaultHelmetAnimation);
    }
}
