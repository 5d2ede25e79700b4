namespace Laneway;

/// <summary>Pictures from the network.</summary>
public sealed class ImageManager : IService
{
    public void Load() { }
}
