using System.Runtime.InteropServices;
using Art.Sounds;

namespace Sounds;

/// <summary>Writes a tape as a 16-bit file to listen to or to look at.</summary>
static class Wav
{
    public static void Write(string path, Tape tape)
    {
        using var file = new BinaryWriter(File.Create(path));
        var size = tape.Length * 4;
        file.Write("RIFF"u8);
        file.Write(36 + size);
        file.Write("WAVEfmt "u8);
        // the length of what follows about the format: plain samples, two sides
        file.Write(16);
        file.Write((short)1);
        file.Write((short)2);
        file.Write(Synth.Rate);
        file.Write(Synth.Rate * 4);
        file.Write((short)4);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(size);
        file.Write(MemoryMarshal.AsBytes(tape.Samples().AsSpan()));
    }
}
