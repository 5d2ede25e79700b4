using Art;

namespace Laneway;

/// <summary>Dresses a figure as somebody else. It keeps its old look until the new one is there, and only the last wish counts.</summary>
public sealed class AssetCustomize : Component
{
    string wanted = "";

    /// <summary>The model that the figure shows; none before it is first dressed.</summary>
    public string Shown { get; private set; } = "";

    /// <param name="who">The model's name of a character.</param>
    /// <param name="CustomIndex">0 is the usual look, the others are outfits.</param>
    /// <param name="done">Called once the figure shows it.</param>
    /// <param name="queue">Waits its turn, for there are many figures to dress.</param>
    public void ChangeSkin(string who, int CustomIndex, Action? done = null, bool queue = false)
    {
        var name = wanted = CustomIndex > 0 ? $"Models/Figures/{who} {CustomIndex}" : "Models/Figures/" + who;
        if (name == Shown || Catalog.IsBuilt(name))
            Show(name, done);
        else if (queue)
            AssetActionDispatcher.Instance.AddToQueue(Load);
        else
            Load();

        void Load() => World.LoadModel(name, _ => Show(name, done));
    }

    void Show(string name, Action? done)
    {
        if (name != wanted || !Node.Exists())
            return;
        if (Catalog.Model(name) is not { } model)
        {
            World.Log.Warn($"There is no '{name}'.");
            return;
        }
        if (name != Shown)
            Skeleton.Dress(Node, model);
        Node.Get<Renderer>()!.Enabled = true;
        Shown = name;
        done?.Invoke();
    }
}
