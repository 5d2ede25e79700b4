namespace Engine;

/// <summary>A model that is built when somebody asks for it, by one thread for all.</summary>
/// <param name="passes">It is let go when nobody shows it any more, and built again for whoever wants to see it then.</param>
sealed class ShelvedModel(Func<Model> build, bool passes)
{
    readonly Lock door = new();
    readonly WeakReference<Model?> seen = new(null);
    Model? kept;

    public bool IsBuilt => seen.TryGetTarget(out _);

    public Model Value
    {
        get
        {
            if (kept is { } model || seen.TryGetTarget(out model))
                return model;
            lock (door)
            {
                if (!seen.TryGetTarget(out model))
                    seen.SetTarget(model = build());
                if (!passes)
                    kept = model;
                return model;
            }
        }
    }
}
