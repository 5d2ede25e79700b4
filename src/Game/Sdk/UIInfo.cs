namespace Laneway;

/// <summary>A card that presents another game; its button leads to the game's page.</summary>
public sealed class UIInfo : Component
{
    /// <summary>Neighbours differ.</summary>
    static readonly string[] tones = ["sun", "sky", "leaf", "grape"];

    public required AssetImageDispatcher pictures;
    public required ButtonFace sprite;

    /// <summary>Its number among the cards that take turns.</summary>
    public int ID;
    string url = "";

    /// <summary>The game that it shows.</summary>
    public string Key { get; private set; } = "";

    public void Refresh(int index, string title, string picture, string link)
    {
        Key = title;
        url = link;
        sprite.Tone = tones[index % tones.Length];
        // nobody sells it yet
        sprite.Node.Active = link != "";
        pictures.LoadImageByAddress(picture);
        Node.Active = true;
    }

    public void SetPosition(float x, float y, float z) => Node.LocalPosition = new(x, y, z);

    public void OnClick() => VantuSdk.Instance.OpenUrl(url);

    public static Node Build(out UIInfo card)
    {
        var picture = AssetImageDispatcher.Build(out var pictures, default, new(540, 610));
        const LanguageKey visit = LanguageKey.UI_POPUP_PROMOTION_DOWNLOAD_NOW;
        var go = Kit.Button(out var box, visit, "Go", "sun", new(0, -390, 0), new(360, 104));
        card = new() { pictures = pictures, sprite = go.Get<ButtonFace>()! };
        var info = card;
        box.Click = _ => info.OnClick();
        return new("Game", active: false)
        {
            info,
            Kit.Panel(default, new(600, 690), 30),
            picture,
            go,
        };
    }
}
