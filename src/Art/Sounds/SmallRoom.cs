using System.Runtime.Intrinsics;

namespace Art.Sounds;

/// <summary>A small bright room: eight echoes of unlike length feed each other and lose their treble.</summary>
public static class SmallRoom
{
    static readonly int[] lengths = [1031, 1327, 1523, 1733, 1999, 2239, 2503, 2777];
    const int Memory = 4096;

    /// <param name="send">What is heard in the room.</param>
    /// <param name="seconds">Until the room is silent again.</param>
    public static void Add(Tape tape, float[] send, double seconds)
    {
        // Long tapes are cut so that all cores help. Each piece first hears what is still in the room from before.
        const int Piece = 10 * Synth.Rate;
        var before = (int)(seconds * Synth.Rate);
        Parallel.For(0, (tape.Length - 1) / Piece + 1, i =>
            Add(tape, send, seconds, i * Piece - (i > 0 || tape.Loops ? before : 0), i * Piece, Math.Min((i + 1) * Piece, tape.Length)));
    }

    static void Add(Tape tape, float[] send, double seconds, int listen, int from, int to)
    {
        float[] left = tape.Left;
        float[] right = tape.Right;
        float[] past = new float[Memory * 8];
        var keep = Vector256.Create(lengths.Select(length => (float)Math.Pow(10, -3.0 * length / Synth.Rate / seconds)).ToArray());
        var soft = Vector256<float>.Zero;
        Span<float> heard = stackalloc float[8];
        for (var i = listen; i < to; i++)
        {
            for (var k = 0; k < heard.Length; k++)
                heard[k] = past[((i - lengths[k]) & (Memory - 1)) * 8 + k];
            soft += .55f * (Vector256.Create<float>(heard) - soft);
            var now = soft * keep;
            if (i >= from)
            {
                left[i] += now[0] - now[2] + now[4] - now[6];
                right[i] += now[1] - now[3] + now[5] - now[7];
            }
            // Sums and differences of neighbours, pairs and halves: every echo reaches every other, with no energy won or lost.
            now = now * Vector256.Create(1f, -1, 1, -1, 1, -1, 1, -1) + Vector256.Shuffle(now, Vector256.Create(1, 0, 3, 2, 5, 4, 7, 6));
            now = now * Vector256.Create(1f, 1, -1, -1, 1, 1, -1, -1) + Vector256.Shuffle(now, Vector256.Create(2, 3, 0, 1, 6, 7, 4, 5));
            now = now * Vector256.Create(1f, 1, 1, 1, -1, -1, -1, -1) + Vector256.Shuffle(now, Vector256.Create(4, 5, 6, 7, 0, 1, 2, 3));
            now = now * .35355f + Vector256.Create(send[i < 0 ? (i + tape.Length) % tape.Length : i]);
            now.CopyTo(past, (i & (Memory - 1)) * 8);
        }
    }
}
