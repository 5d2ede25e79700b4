using Art;
using static Laneway.Characters;
using static Laneway.Helmets;

namespace Laneway;

/// <summary>Somebody who stands in a popup, or rides his board there.</summary>
public sealed class Showcase : Component
{
    static readonly string[] clips = ["proud", "wave", "ride"];

    Node turned = null!;
    Node figure = null!;
    Node board = null!;
    ClipPlayer player = null!;
    Renderer? ridden;

    /// <param name="clip">What he does on his feet.</param>
    public void Show(CharacterType who, int theme = 0, HelmType on = HelmType.notset, string clip = "proud")
    {
        figure.Get<AssetCustomize>()!.ChangeSkin(characterData[who].modelName!, theme);
        if (ridden is not null)
            board.Remove(ridden);
        ridden = on == HelmType.notset ? null : board.Add(new Renderer("Models/Boards/" + helmData[on].helmModelName));
        // a board is looked at from above
        turned.LocalRotation = Angles.ToQuaternion(new(on == HelmType.notset ? -6 : 18, 160, 0));
        player.Play(on == HelmType.notset ? clip : "ride");
        player.Sample();
    }

    /// <param name="at">Where he stands.</param>
    /// <param name="size">How many units one of his is large; he is about 13 high.</param>
    public static Node Build(out Showcase stage, Vector3 at, float size)
    {
        var figure = Skeleton.Build(Contents.Catalog.Model("Models/Figures/slick")!);
        figure.Add(new AssetCustomize());
        var player = figure.Get<ClipPlayer>()!;
        player.RealTime = true;
        foreach (var clip in clips)
            player.Add(clip, Contents.Catalog.Clip("Clips/" + clip)!);
        var turned = new Node("Turned") { figure };
        turned.LocalScale = new(size);
        stage = new() { turned = turned, figure = figure, player = player, board = figure.Find(Skeleton.PathTo(Bone.Board))! };
        return new("Showcase", at) { stage, turned };
    }
}
