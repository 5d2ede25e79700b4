/*
 * Shows a popup with a picture read from the file at AdStrategy.FilePath and a button that leads
 * to AdStrategy.StoreUrl. Build creates one Picture and gives it both to the popup and to the node
 * tree, so the bytes that Show loads appear on the screen. Both buttons close the popup through
 * UIScreenController.
 */
namespace Laneway;

/// <summary>Presents one other game with a picture from a file.</summary>
public sealed class CrossPopup : UIBaseScreen
{
    public required Picture bgTexture;

    public override void Show()
    {
        base.Show();
        // Without the file the popup still opens, and nothing is loaded into the picture.
        if (File.Exists(AdStrategy.Instance.FilePath))
            bgTexture.Load(File.ReadAllBytes(AdStrategy.Instance.FilePath));
    }

    public void OpenUrl()
    {
        // A null or empty address opens no shop, but the popup closes all the same.
        if (AdStrategy.Instance.StoreUrl is { Length: > 0 } page)
            VantuSdk.Instance.OpenAppStore(page);
        UIScreenController.Instance.ClosePopup();
    }

    /// <summary>The template "Prefabs/popups/CrossRushPopup".</summary>
    public static Node Build()
    {
        var picture = new Picture { Size = new(540, 610) };
        var go = Kit.Button(out var shop, LanguageKey.UI_POPUP_PROMOTION_DOWNLOAD_NOW, "Go", "leaf", Canvas.At(360, 946), new(320, 100));
        var popup = new CrossPopup { bgTexture = picture };
        var close = Kit.Close(out var cross, Canvas.At(640, 250));
        shop.Click = _ => popup.OpenUrl();
        cross.Click = static _ => UIScreenController.Instance.ClosePopup();
        return Kit.Popup(
            "CrossRushPopup",
            popup,
            Kit.Panel(Canvas.At(360, 640), new(600, 790), 30),
            new("Picture", Canvas.At(360, 582)) { picture },
            go,
            close
        );
    }
}
