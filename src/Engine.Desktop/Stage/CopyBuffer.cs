using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Hands the places of all copies to the graphics hardware, at once for each list.</summary>
sealed unsafe class CopyBuffer
{
    // Several in turn, so that nothing is written that the last picture still reads.
    readonly uint[] buffers = new uint[6];
    readonly int[] sizes = new int[6];
    Copy[] copies = new Copy[512];
    int count;
    int turn;

    public uint Id => buffers[turn];

    public void Begin() => count = 0;

    /// <summary>Adds the copies of a batch and returns the number of the first.</summary>
    public int Add(ReadOnlySpan<Copy> more)
    {
        while (count + more.Length > copies.Length)
            Array.Resize(ref copies, 2 * copies.Length);
        more.CopyTo(copies.AsSpan(count));
        count += more.Length;
        return count - more.Length;
    }

    public void Send()
    {
        turn = (turn + 1) % buffers.Length;
        if (sizes[turn] < copies.Length)
        {
            Rlgl.UnloadVertexBuffer(buffers[turn]);
            sizes[turn] = copies.Length;
            buffers[turn] = Rlgl.LoadVertexBuffer(null, copies.Length * sizeof(Copy), true);
        }
        fixed (Copy* first = copies)
            Rlgl.UpdateVertexBuffer(buffers[turn], first, count * sizeof(Copy), 0);
    }
}
