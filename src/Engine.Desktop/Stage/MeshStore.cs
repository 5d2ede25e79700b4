namespace Engine.Desktop;

/// <summary>Keeps the meshes that are shown on the graphics hardware, and lets go of what nobody has seen for long.</summary>
sealed class MeshStore
{
    /// <summary>In milliseconds.</summary>
    const int Forgotten = 30_000;
    readonly Dictionary<Mesh, GpuMesh> meshes = [];
    long now;
    long tidied;

    public GpuMesh Find(Mesh mesh)
    {
        if (!meshes.TryGetValue(mesh, out var known))
        {
            known = new(mesh);
            meshes[mesh] = known;
        }
        known.Shown = now;
        return known;
    }

    public void NextPicture()
    {
        now = Environment.TickCount64;
        if (now - tidied < Forgotten)
            return;
        tidied = now;
        foreach (var (mesh, known) in meshes)
            if (now - known.Shown >= Forgotten)
            {
                known.Dispose();
                meshes.Remove(mesh);
            }
    }
}
