/*
 * Converts to and from int without a cast, so a plain number can be stored while its bits are read
 * by index; bit 3 is worth 8.
 */
namespace Laneway;

/// <summary>32 flags in one number.</summary>
public struct IntMask(int mask)
{
    public int mask = mask;

    public bool this[int bit]
    {
        readonly get => (mask & (1 << bit)) != 0;
        set => mask = value ? mask | (1 << bit) : mask & ~(1 << bit);
    }

    public static implicit operator int(IntMask flags) => flags.mask;

    public static implicit operator IntMask(int mask) => new(mask);
}
