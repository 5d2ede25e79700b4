namespace Laneway;

/// <summary>A button of the menu that shows other games in turn. Without any, or before their pictures are there, it is hidden.</summary>
public sealed class PomotionInfoHelper : Component
{
    const int Turn = 20;
    public required Node child;
    public required Picture icon;

    static PromotionGameInfoManager Games => PromotionGameInfoManager.Instance;

    public bool IsShowing => Games.Packs is { Count: > 0 } games && games.All(static game => Has(game.pic) & Has(game.icon));

    protected override void TurnedOn()
    {
        child.Active = false;
        StartRoutine(ShowInTurn());
    }

    /// <summary>
    /// The cards of the popup and the button stand at the same game; while the cards are open, only the player turns them.
    /// </summary>
    Steps ShowInTurn()
    {
        for (var seconds = 0; ; seconds++)
        {
            if (UIScreenController.Found?.GetCurrentPopupName() is { Length: > 0 })
                seconds = 0;
            child.Active = IsShowing;
            if (child.Active)
            {
                if (seconds >= Turn)
                {
                    PromotionInfoPopup.Index++;
                    seconds = 0;
                }
                var games = Games.Packs;
                PromotionInfoPopup.Index %= games.Count;
                icon.Image = ImageManager.Instance.GetTexture(games[PromotionInfoPopup.Index].icon);
            }
            yield return Wait.RealSeconds(1);
        }
    }

    /// <summary>Asks for a picture that is not there yet.</summary>
    static bool Has(string url)
    {
        var isThere = ImageManager.Instance.ContainsKey(url);
        if (!isThere)
            Games.Fetch(url);
        return isThere;
    }

    public void OnClickGo()
    {
        if (Games.Packs.Count > 0)
            UIScreenController.Instance.PushPopup("PromotionInfoPopup");
    }

    public static Node Build(Vector3 at)
    {
        var icon = new Picture { Size = new(88) };
        var child = new Node("Game") { icon };
        var banner = new PomotionInfoHelper { child = child, icon = icon };
        child.Add(new HitBox { Click = _ => banner.OnClickGo() });
        return new("Promotion", at) { banner, child };
    }
}
