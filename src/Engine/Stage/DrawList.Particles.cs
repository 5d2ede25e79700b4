namespace Engine;

/// <summary>Particles are copies of their mesh.</summary>
public sealed partial class DrawList
{
    void Add(Particles particles, Quaternion facing, View? view, float reach)
    {
        var emitter = particles.Emitter;
        Batch? batch = null;
        var home = particles.Home;
        var flat = emitter.Mesh == Mesh.SoftDisc;
        var tint = tints[(int)emitter.Pass];
        var grown = home?.Scale.X ?? 1;
        var back = particles.LastStep * particles.World.Glide.Left;
        foreach (ref var one in particles.Flying)
        {
            // not yet born when the picture lies before its first moment
            if (one.Age < back)
                continue;
            var share = (one.Age - back) / one.Life;
            var place = one.Position - one.Velocity * back;
            var at = (home is null ? place : home.ToWorld(place)) - eye;
            var distance = at.Length();
            var size = one.Size * grown * Along(emitter.Sizes, share);
            if (emitter.Near > 0)
                size *= Math.Clamp(distance / emitter.Near - 1, 0, 1);
            if (size == 0 || distance > reach || view is { } seen && !seen.Meets(at, new(size), bends: true))
                continue;
            var turned = (one.Turn - one.Spin * back) * MathF.PI / 180;
            var turn = flat
                ? facing * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, turned)
                : Quaternion.CreateFromAxisAngle(one.Axis, turned);
            var x = Vector3.Transform(Vector3.UnitX * size, turn);
            var y = Vector3.Transform(Vector3.UnitY * size, turn);
            if (emitter.Stretch > 0)
            {
                var way = one.Velocity * emitter.Stretch;
                if (home is not null)
                    way = home.ToWorld(place + way) - home.ToWorld(place);
                (x, y) = Stretched(at, way, size);
            }
            var tone = one.Tint * tint * Along(emitter.Colors, share);
            batch ??= Find(emitter.Mesh, null, emitter.Pass);
            batch.Add(new(new(at, x, y, Vector3.Transform(Vector3.UnitZ * size, turn)), tone), distance);
        }
    }

    /// <summary>The axes of a disc that is drawn out along its way.</summary>
    static (Vector3 X, Vector3 Y) Stretched(Vector3 at, Vector3 way, float size)
    {
        var length = way.Length();
        if (length < 1e-6f)
            return (Vector3.UnitX * size, Vector3.UnitY * size);
        var aside = Vector3.Cross(way, at);
        return (aside * (size / Math.Max(aside.Length(), 1e-6f)), way * ((length / 2 + size) / length));
    }

    static float Along(float[] steps, float share)
    {
        var (step, way) = Step(steps.Length, share);
        return way == 0 ? steps[step] : float.Lerp(steps[step], steps[step + 1], way);
    }

    static Vector4 Along(Vector4[] steps, float share)
    {
        var (step, way) = Step(steps.Length, share);
        return way == 0 ? steps[step] : Vector4.Lerp(steps[step], steps[step + 1], way);
    }

    static (int Step, float Way) Step(int count, float share)
    {
        var at = Math.Clamp(share, 0, 1) * (count - 1);
        var step = (int)at;
        return step == count - 1 ? (step, 0) : (step, at - step);
    }
}
