namespace Laneway;

/// <summary>
/// The older road to the same services: whoever asks before it is open gets the plain answer. It also remembers the times between ads.
/// What nobody calls here is kept for platforms that have adverts and accounts, as in <see cref="VantuSdk"/>.
/// </summary>
public sealed partial class PelkoSdk : IService
{
    const int CachedFiles = 20;
    IPlatform? _class;

    /// <summary>Files from the network, once the road is open.</summary>
    public FileLRUCache? lruCache { get; private set; }

    static Clock Clock => World.Current.Clock;

    public void Init(IPlatform services)
    {
        try
        {
            _class = services;
            _class.Do("onCreate");
            if (PelkoSdkListener.Found is null)
                World.Current.Scenes.Keep(World.Current.Add(new Node(nameof(PelkoSdkListener)) { new PelkoSdkListener() }));
        }
        catch (Exception e)
        {
            World.Current.Log.Error($"PelkoSdk Init Error:::\n{e.Message}");
            _class = null;
        }
        lruCache = new(CachedFiles);
    }

    public static string CalculateMD5Hash(string input) => VantuSdk.CalculateMD5Hash(input);

    /// <param name="callback">Hears in a later frame what the file holds; null when it cannot be had.</param>
    public void DownloadFile(string url, Action<byte[]?> callback, string saveName = "") => lruCache?.DownloadFile(url, callback, saveName);

    public void LoadLocalFile(string filePath, Action<byte[]?> callback, string saveName = "") =>
        lruCache?.LoadLocalFile(filePath, callback, saveName);
}
