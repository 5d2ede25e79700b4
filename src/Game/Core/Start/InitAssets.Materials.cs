namespace Laneway;

partial class InitAssets
{
    const string Cloned = "clone_";

    /// <summary>The material that all pickups glow with.</summary>
    public string glowGold = "Models/Pickups/Halo";
    public Vector4 glowGoldColor = Vector4.One;

    /// <summary>How far away the glow has faded to nothing.</summary>
    public float glowGoldFalloff = 200;

    /// <summary>Names of materials of which everyone gets a copy of his own.</summary>
    public string[] cloneSourceMaterials = [];
    public string[] chestBoxs = ["Models/Chests/Wood", "Models/Chests/Star", "Models/Chests/Light"];

    readonly HashSet<Material> dynamicCloneMaterialsSet = [];
    Material glow = null!;

    void PrepareMaterials()
    {
        foreach (var name in (string[])[.. cloneSourceMaterials, .. chestBoxs])
            dynamicCloneMaterialsSet.Add(World.Material(name));
        glow = World.Material(glowGold).Copy(Cloned + glowGold);
        glow["_MainColor"] = glowGoldColor;
        glow["_Falloff"] = glowGoldFalloff;
    }

    /// <summary>A new copy at every call, of the glow always the same one; null for a material that all share.</summary>
    public Material? CloneMaterial(Material material) =>
        dynamicCloneMaterialsSet.Contains(material) ? material.Copy(Cloned + material.Name)
        : material == World.Material(glowGold) ? glow
        : null;

    public void NotifyInitMaterials(params ReadOnlySpan<Renderer?> renderers)
    {
        foreach (var renderer in renderers)
            if (renderer?.Materials is { } materials)
                for (var i = 0; i < materials.Count; i++)
                    materials[i] = CloneMaterial(materials[i]) ?? materials[i];
    }

    /// <summary>Shows of a model only what is level with the window of a list.</summary>
    /// <param name="window">The window's middle and size in units of the interface.</param>
    /// <param name="below">How much more is seen below, twice.</param>
    /// <param name="above">How much less is seen above, twice.</param>
    public static void SetClipMaterial(Renderer renderer, Area window, float activeHeight, float below, float above)
    {
        var middle = 2 * window.Center.Y;
        var height = window.Size.Y;
        var material = Own(renderer);
        material["_ClipUp"] = (height - middle + below) / activeHeight;
        material["_ClipDown"] = -(height + middle - above) / activeHeight;
    }

    public static void SetClipMaterials(IEnumerable<Renderer> renderers, Area window, float activeHeight, float below, float above)
    {
        foreach (var renderer in renderers)
            SetClipMaterial(renderer, window, activeHeight, below, above);
    }

    public static void SetClipMaterialPlus(Renderer renderer, float top, float bottom) =>
        Clip(renderer, top, bottom, "_ClipUp", "_ClipDown");

    public static void SetClipMaterialPlusOther(Renderer renderer, float top, float bottom) =>
        Clip(renderer, top, bottom, "_ClipUpOther", "_ClipDownOther");

    static void Clip(Renderer renderer, float top, float bottom, string up, string down)
    {
        var half = Math.Abs(top - bottom) / 2;
        var material = Own(renderer);
        material[up] = top - half;
        material[down] = bottom - half;
    }

    /// <summary>A copy, for a limit on a shared material would cut every model that shows it.</summary>
    static Material Own(Renderer renderer)
    {
        var own = renderer.Materials[0].Copy(renderer.Materials[0].Name);
        renderer.Materials = [own];
        return own;
    }
}
