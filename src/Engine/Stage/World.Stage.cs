namespace Engine;

/// <summary>What the window shows of the world.</summary>
public sealed partial class World
{
    readonly Dictionary<object, Material> materials = [];
    Daylight? light;
    (Daylight Place, int Changes) litBy;
    internal readonly List<Renderer> Renderers = [];
    internal readonly List<Camera> Cameras = [];
    internal readonly List<Particles> Emitters = [];
    internal readonly List<Trail> Trails = [];

    /// <summary>Sun, sky, fog and bend of the place where the game is.</summary>
    public Daylight Daylight { get; set; } = new();

    /// <summary>Values that hold for everything that is drawn.</summary>
    public Material Globals { get; } = new("Globals");

    /// <summary>The one material of this name, which all of this world share.</summary>
    public Material Material(string name) => MaterialOf(name);

    /// <param name="owner">A name, or a model that has none.</param>
    internal Material MaterialOf(object owner)
    {
        if (!materials.TryGetValue(owner, out var known))
        {
            known = new(owner as string ?? "");
            materials[owner] = known;
        }
        return known;
    }

    internal Material? KnownMaterial(object owner) => materials.Count == 0 ? null : materials.GetValueOrDefault(owner);

    internal int TreeChanges => changes;

    /// <summary>The daylight as the game's global values leave it.</summary>
    public Daylight Light
    {
        get
        {
            if (light is not null && litBy == (Daylight, Globals.Changes))
                return light;
            litBy = (Daylight, Globals.Changes);
            return light = Daylight.Under(Globals);
        }
    }
}
