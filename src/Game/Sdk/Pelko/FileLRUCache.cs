/*
 * Keeps downloaded files in one folder, together with an index of keys and paths. DownloadFile
 * takes a file from the disk when it is there; otherwise it fetches it through Web, writes it and
 * registers it with set. The list order runs from newest to oldest and cache finds the node of a
 * key, so the two must change together. After a change set starts Write, which saves the index as
 * one text for the constructor to read back.
 */
namespace Laneway;

/// <summary>Files from the network. When there are too many, the one that was set longest ago goes.</summary>
public sealed class FileLRUCache
{
    const string defFilePath = "filecache/";
    const string CACHE_FILE = defFilePath + "filedirmeta";
    const string SPLIT_FLAG = "@^@";
    const string KEY_VALUE_SPLIT_FLAG = "^_^";

    readonly int maxCapacity;

    /// <summary>The newest first.</summary>
    readonly LinkedList<(string Key, string Path)> order = [];
    readonly Dictionary<string, LinkedListNode<(string Key, string Path)>> cache = [];
    /// <summary>
    /// True while a Write waits, so that several changes within its second are saved once.
    /// </summary>
    bool writting;

    public FileLRUCache(int maxCapacity = 10)
    {
        this.maxCapacity = maxCapacity;
        foreach (var entry in (Files.ReadText(CACHE_FILE) ?? "").Split(SPLIT_FLAG))
            // the list may have been changed by hand, and what it names will be deleted one day
            if (entry.Split(KEY_VALUE_SPLIT_FLAG) is [{ Length: > 0 } key, var path] && IsOwn(path) && !cache.ContainsKey(key))
                cache[key] = order.AddLast((key, path));
    }

    public int size => cache.Count;

    /// <summary>The file of a key; empty for an unknown one.</summary>
    public string get(string key) => cache.TryGetValue(key, out var node) ? node.Value.Path : "";

    public void set(string key, string value)
    {
        if (key == "" || value == "")
            return;
        // A known key gives up its old node first; otherwise order would keep a node that cache no
        // longer knows.
        if (cache.Remove(key, out var known))
            order.Remove(known);
        cache[key] = order.AddFirst((key, value));
        while (size > maxCapacity)
        {
            var (oldKey, oldPath) = order.Last!.Value;
            order.RemoveLast();
            cache.Remove(oldKey);
            // A path outside the folder only leaves the index; its file stays.
            if (IsOwn(oldPath))
                Files.Delete(oldPath);
        }
        if (!writting)
            World.Current.StartRoutine(Write());
    }

    /// <summary>
    /// Asks Files and not the index, so a file that the index has lost is still found, and
    /// DownloadFile registers it again.
    /// </summary>
    public bool FileDownloaded(string url) => Files.List(PathOf(url)).Count > 0;

    /// <param name="callback">Hears what the file holds; null when it cannot be had.</param>
    public void DownloadFile(string url, Action<byte[]?> callback, string saveName = "")
    {
        var path = PathOf(url);
        if (FileDownloaded(url))
        {
            set(url, path);
            LoadLocalFile(path, callback, saveName);
            return;
        }
        Web.GetBytes(url, file =>
        {
            if (file is null)
                World.Current.Log.Warn($"Download File error, url: {url}, saveName: {saveName}");
            else
            {
                // Written before set, so that the index does not name a file that is still to
                // come.
                Files.Write(path, file);
                set(url, path);
            }
            callback(file);
        });
    }

    public void LoadLocalFile(string filePath, Action<byte[]?> callback, string saveName = "")
    {
        var file = IsOwn(filePath) ? Files.Read(filePath) : null;
        if (file is null)
            World.Current.Log.Warn($"LoadLocal File error, filePath: {filePath}, saveName: {saveName}");
        callback(file);
    }

    static string PathOf(string url) => defFilePath + VantuSdk.CalculateMD5Hash(url);

    /// <summary>
    /// Accepts only names directly in the folder: "filecache/../save" has a second slash and fails.
    /// The index itself is refused, so no entry can get it deleted.
    /// </summary>
    static bool IsOwn(string path) =>
        path != CACHE_FILE
        && path.StartsWith(defFilePath, StringComparison.Ordinal)
        && path.IndexOfAny(['/', '\\'], defFilePath.Length) < 0;

    Steps Write()
    {
        writting = true;
        yield return Wait.RealSeconds(1);
        // Cleared before saving, so a later set starts a new Write. The text is built from order
        // as it is now, with the changes made during the wait.
        writting = false;
        Files.Write(CACHE_FILE, string.Join(SPLIT_FLAG, order.Select(static entry => entry.Key + KEY_VALUE_SPLIT_FLAG + entry.Path)));
    }
}
