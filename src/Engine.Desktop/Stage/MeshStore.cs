namespace Engine.Desktop;

/// <summary>Keeps the meshes that are shown on the graphics hardware, and lets go of what nobody has seen for long.</summary>
sealed class MeshStore
{
    const int Forgotten = 1800;
    readonly Dictionary<Mesh, GpuMesh> meshes = [];
    int picture;

    public GpuMesh Find(Mesh mesh)
    {
        if (!meshes.TryGetValue(mesh, out var known))
        {
            known = new(mesh);
            meshes[mesh] = known;
        }
        known.Shown = picture;
        return known;
    }

    public void NextPicture()
    {
        if (++picture % Forgotten != 0)
            return;
        foreach (var (mesh, known) in meshes)
            if (picture - known.Shown >= Forgotten)
            {
                known.Dispose();
                meshes.Remove(mesh);
            }
    }
}
