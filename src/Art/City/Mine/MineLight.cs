namespace Art;

/// <summary>A torch or crystal that lights the rock around it. Its light never changes, so it goes into the colours once.</summary>
sealed record MineLight(Vector3 Place, Vector3 Color, float Reach)
{
    static readonly Vector3 darkness = new(0.22f, 0.18f, 0.42f);

    /// <summary>A colour as these lights show it.</summary>
    public static Vector3 Shine(IReadOnlyList<MineLight> lights, Vector3 point, Vector3 normal, Vector3 color)
    {
        var sum = darkness;
        foreach (var light in lights)
        {
            var way = light.Place - point;
            var distance = way.Length();
            if (distance < light.Reach * 5)
                sum += light.Color * MathF.Max(0, 0.3f + 0.7f * Vector3.Dot(normal, way / distance))
                    / (1 + distance * distance / (light.Reach * light.Reach));
        }
        return Vector3.Min(Vector3.One, color * sum);
    }
}
