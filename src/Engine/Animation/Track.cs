namespace Engine;

/// <summary>A motion worked out for every frame of one clip.</summary>
sealed class Track
{
    readonly Vector4[] frames;

    public Motion Motion { get; }

    public Track(Motion motion, Clip clip)
    {
        Motion = motion;
        frames = new Vector4[clip.Frames + 2];
        var way = new Spline(motion.Keys, clip.Wrap == Wrap.Loop ? clip.Length : 0);
        for (var i = 0; i < frames.Length; i++)
        {
            frames[i] = way.At(Math.Min(1, i / (float)clip.Frames) * clip.Length, motion.Ease);
            if (motion.Channel != Channel.Turn)
                continue;
            frames[i] = Angles.ToQuaternion(frames[i].AsVector3()).AsVector4();
            if (i > 0 && Vector4.Dot(frames[i], frames[i - 1]) < 0)
                frames[i] = -frames[i];
        }
    }

    public Vector4 At(int frame, float share) => frames[frame] + (frames[frame + 1] - frames[frame]) * share;
}
