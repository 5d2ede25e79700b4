namespace Laneway;

/// <summary>Makes figures for lists, paths and popups. They are dressed one after the other, one a frame.</summary>
public sealed class CharacterModelSampleFactory : Component
{
    readonly Dictionary<string, Node> CMPreviews = [];
    Node? Preview;

    /// <summary>The one figure of this name; it is not dressed yet when it is new.</summary>
    public Node GetCharacterModelSample(string name)
    {
        if (CMPreviews.GetValueOrDefault(name).OrNone() is { } known)
            return known;
        return CMPreviews[name] = Make(name).Node;
    }

    /// <summary>A figure of the caller's own.</summary>
    public Node GetCharacterModelSampleInTeam(string name, int version) => BuildCharacterModelSample(name, version, show: true).Node;

    /// <summary>The only one of its kind: the last one goes.</summary>
    public Node GetCharacterSample(string name, int version)
    {
        ClearCharacterModel();
        return Preview = GetCharacterModelSampleInTeam(name, version);
    }

    public void ClearCharacterModel() => Preview.OrNone()?.Destroy();

    /// <param name="show">Whom he has with him comes along.</param>
    public CharacterModelSample BuildCharacterModelSample(string name, int version, bool show = false)
    {
        var sample = Make(name);
        sample.customize.needOther = show;
        sample.customize.ChangeSkin(name, version, queue: true);
        return sample;
    }

    public void ChangeCharacterModelSkin(Node sample, string name, int version, Action? callback = null) =>
        sample.Get<CharacterModelSample>()!.customize.ChangeSkin(name, version, callback, queue: true);

    /// <summary>Destroys all that it knows by name.</summary>
    public void Clear()
    {
        foreach (var sample in CMPreviews.Values)
            sample.OrNone()?.Destroy();
        CMPreviews.Clear();
    }

    /// <summary>Everybody has a way of standing.</summary>
    CharacterModelSample Make(string name)
    {
        var sample = Catalog.Make("Prefabs/CharacterModelSample", Node)!.Get<CharacterModelSample>()!;
        var player = sample.customize.Node.Get<ClipPlayer>()!;
        var (pose, moment) = Manners.Of(Enum.Parse<Characters.CharacterType>(name)).Pose;
        player.Add("pose", Catalog.Clip("Clips/" + pose)!);
        player["pose"].Speed = 0;
        player["pose"].Phase = moment;
        player.Play("pose");
        return sample;
    }
}
