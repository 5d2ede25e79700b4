namespace Laneway;

/// <summary>Makes the models of boards.</summary>
public sealed class HelmetModelPreviewFactory : Component
{
    public void PrepareHelmet(Helmets.HelmType helmet) { }

    /// <summary>The board that the player rides; none when it cannot be had.</summary>
    public void GetHelmet(Action<Node?> done)
    {
        var model = Helmets.helmData.GetValueOrDefault(HelmetManager.Instance.CurrentlyEquippedHelmet).helmModelName;
        done(model is null ? null : new Node(model) { new Renderer("Models/Boards/" + model) });
    }

    /// <summary>Takes a board away that it has made.</summary>
    public void UnLoadTemplate(Node board, bool force = false) => board.Destroy();
}
