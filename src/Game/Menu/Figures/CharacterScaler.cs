using Art;

namespace Laneway;

/// <summary>A place in a screen or popup where <see cref="UIModelController"/> puts figures, from the moment it shows.</summary>
public sealed partial class CharacterScaler : Component
{
    public required ScaleAnchorType _anchorType;

    /// <summary>Units above the feet that are free for a figure; who is taller, with hair and hat, is made smaller.</summary>
    public float Room { get; set; } = float.MaxValue;

    /// <summary>How many units one of a figure's is large, unless it must be made smaller.</summary>
    public float Size { private get; set; } = 1;

    /// <summary>What is around it shows, whether or not the figures do.</summary>
    public bool isShowing => Node.Parent is { ActiveInTree: true };

    Panel panel = null!;

    protected override void Wake() => panel = Node.GetAbove<Panel>()!;

    protected override void TurnedOn() => UIModelController.Instance.Use(this);

    /// <summary>Whoever is covered stands still, and begins anew when he is seen again.</summary>
    protected override void Step()
    {
        var isSeen = panel.Alpha > 0;
        for (var i = 0; i < Node.Children.Count; i++)
            if (Node.Children[i].Active != isSeen)
                Node.Children[i].Active = isSeen;
    }

    public void Fit(Node figure, Model look) =>
        figure.LocalScale = new(Math.Min(Size, Room / Node.LocalScale.Y / Skeleton.HeightOf(look)));

    protected override void Destroyed() => UIModelController.Found?.Forget(this);

    /// <param name="at">Where the feet stand.</param>
    /// <param name="scale">For a place that is larger or smaller than others of its kind.</param>
    public static Node Build(ScaleAnchorType anchor, Vector3 at, float scale = 1, float room = float.MaxValue) =>
        new Node(anchor.ToString(), at) { LocalScale = new(scale) }.With(new CharacterScaler { _anchorType = anchor, Room = room });
}
