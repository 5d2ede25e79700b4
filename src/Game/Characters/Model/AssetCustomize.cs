using Art;

namespace Laneway;

/// <summary>Dresses a figure as somebody else. It keeps its old look until the new one is there, and only the last wish counts.</summary>
public sealed class AssetCustomize : Component
{
    string wanted = "";
    Node? other;

    /// <summary>The model that the figure shows; none before it is first dressed.</summary>
    public string Shown { get; private set; } = "";

    /// <summary>Somebody he has with him; most have nobody.</summary>
    public AnimationCtrl? Company => other.OrNone()?.Get<AnimationCtrl>();

    /// <summary>Whether he has with him what belongs to him and his outfit.</summary>
    public bool needOther = true;

    /// <param name="who">The model's name of a character.</param>
    /// <param name="CustomIndex">0 is the usual look, the others are outfits.</param>
    /// <param name="done">Called once the figure shows it.</param>
    /// <param name="queue">Waits its turn, for there are many figures to dress.</param>
    public void ChangeSkin(string who, int CustomIndex, Action? done = null, bool queue = false)
    {
        wanted = CustomIndex > 0 ? $"Models/Figures/{who} {CustomIndex}" : "Models/Figures/" + who;
        var name = wanted;
        if (name == Shown || Catalog.IsBuilt(name))
            Show(Catalog.Model(name));
        else if (queue)
            AssetActionDispatcher.Instance.AddToQueue(Load);
        else
            Load();

        void Load()
        {
            if (name == wanted && Node.Exists())
                World.LoadModel(name, Show);
        }

        void Show(Model? model)
        {
            if (name != wanted || !Node.Exists())
                return;
            if (model is null)
            {
                World.Log.Warn($"There is no '{name}'.");
                return;
            }
            if (name != Shown)
            {
                Skeleton.Dress(Node, model);
                Bring(who, CustomIndex);
            }
            Node.Get<Renderer>()!.Enabled = true;
            Shown = name;
            done?.Invoke();
        }
    }

    /// <summary>What he has with him goes or comes back.</summary>
    public void Other(bool show)
    {
        needOther = show;
        other?.Active = show;
    }

    /// <summary>The second look may have something of its own.</summary>
    void Bring(string who, int outfit)
    {
        other.OrNone()?.Destroy();
        var own = $"Prefabs/Others/{who} 1";
        other = Catalog.Make(outfit == 1 && Catalog.Has(own) ? own : "Prefabs/Others/" + who, Node.Parent!);
        other?.SetLayer(Node.Layer);
        other?.Active = needOther;
    }
}
