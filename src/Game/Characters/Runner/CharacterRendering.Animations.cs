namespace Laneway;

public sealed partial class CharacterRendering
{
    /// <summary>Which clips count now. Each set replaces only what it has names for.</summary>
    public sealed class Animations
    {
        // what is only seen must not change what the game draws by lot
        readonly Random lot = new();
        readonly string[][] names = [.. Enum.GetValues<Act>().Select(static _ => Array.Empty<string>())];

        public void Use(ClipSet set)
        {
            foreach (var (act, clips) in set)
                names[(int)act] = clips;
        }

        /// <summary>Any one of the clips, all equally likely.</summary>
        public string GetRandomAnimationName(Act act) => names[(int)act] is [_, ..] clips ? clips[lot.Next(clips.Length)] : "";
    }
}
