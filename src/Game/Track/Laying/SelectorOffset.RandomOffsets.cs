namespace Laneway;

partial class SelectorOffset
{
    /// <summary>The lanes that are allowed.</summary>
    public sealed class RandomOffsets
    {
        public bool left = true;
        public bool mid = true;
        public bool right = true;
    }
}
