using Art;
using static Laneway.Characters;
using static Laneway.Helmets;

namespace Laneway;

/// <summary>Somebody who stands in a popup, or rides his board there.</summary>
public sealed class Showcase : Component
{
    const string Ride = "ride";

    Node turned = null!;
    Node board = null!;
    ClipPlayer player = null!;
    Renderer? ridden;

    /// <param name="on">Without a board he stands.</param>
    /// <param name="isNew">He arrives with a leap.</param>
    /// <param name="cheers">There is something to celebrate.</param>
    public void Show(CharacterType who, int theme = 0, HelmType on = HelmType.notset, bool isNew = false, bool cheers = false)
    {
        var (figure, avatar) = (player.Node, player.Node.Get<AvatarAnimations>()!);
        figure.Get<AssetCustomize>()!.ChangeSkin(characterData[who].modelName!, theme);
        if (ridden is not null)
            board.Remove(ridden);
        ridden = on == HelmType.notset ? null : board.Add(new Renderer("Models/Boards/" + helmData[on].helmModelName));
        // a board is looked at from above
        turned.LocalRotation = Angles.ToQuaternion(new(on == HelmType.notset ? -6 : 18, 160, 0));
        avatar.SetCharacter(who);
        if (on != HelmType.notset)
        {
            avatar.StopIdleAnimations();
            player.RealTime = true;
            player.Play(Ride);
        }
        else if (cheers)
            avatar.StartHighscoreAnimations();
        else
            avatar.StartIdleAnimationsUnscale(isNew);
        player.Sample();
    }

    /// <param name="at">Where he stands.</param>
    /// <param name="size">How many units one of his is large; he is about 13 high.</param>
    public static Node Build(out Showcase stage, Vector3 at, float size)
    {
        var figure = Skeleton.Build(Contents.Catalog.Model("Models/Figures/slick")!);
        foreach (var part in (Component[])[new AssetCustomize(), new AvatarAnimations(), new AvatarEyeAnimation()])
            figure.Add(part);
        var player = figure.Get<ClipPlayer>()!;
        player.Add(Ride, Contents.Catalog.Clip("Clips/" + Ride)!);
        var turned = new Node("Turned") { figure };
        turned.LocalScale = new(size);
        stage = new() { turned = turned, player = player, board = figure.Find(Skeleton.PathTo(Bone.Board))! };
        return new("Showcase", at) { stage, turned };
    }
}
