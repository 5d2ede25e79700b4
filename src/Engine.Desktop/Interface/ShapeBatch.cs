/*
 * Gathers triangles in an array and sends them to the graphics hardware in as few calls as the
 * textures allow. Begin starts a picture, Use chooses the texture, Add clips a shape by Cuts and
 * splits it, and Flush draws the corners from first to count. Use and Add flush by themselves when
 * the texture changes or the array is full, but the last shapes wait for a Flush by the caller.
 */
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Collects flat shapes and draws all that share a texture at once.</summary>
sealed unsafe class ShapeBatch
{
    /// <summary>
    /// A multiple of three, so that whole triangles fill the array.
    /// </summary>
    const int Most = 3 * 8192;
    /// <summary>
    /// Each cut adds at most one corner to a convex shape: a quad under the four cuts of a clip has
    /// up to 8.
    /// </summary>
    const int MostCorners = 12;

    /// <summary>Stands for a texture where shapes have none.</summary>
    public const uint Plain = 0;

    readonly ShaderProgram pictures = new(InterfaceShader.Corners, InterfaceShader.Pixels);
    readonly ShaderProgram colors = new(InterfaceShader.Corners, InterfaceShader.PlainPixels);
    readonly uint array = Rlgl.LoadVertexArray();
    readonly uint buffer;
    readonly Corner[] corners = new Corner[Most];
    int first;
    int count;
    uint texture;
    SheetPage? page;

    public ShapeBatch()
    {
        // The vertex array records the buffer and attributes set while it is bound. The offsets
        // follow Corner: place at 0, texel at 8, colour at 16 bytes, under the locations of the
        // shader.
        Rlgl.EnableVertexArray(array);
        buffer = Rlgl.LoadVertexBuffer(null, Most * sizeof(Corner), true);
        Gl.Attribute(0, 2, sizeof(Corner), 0);
        Gl.Attribute(1, 2, sizeof(Corner), 8);
        Gl.Attribute(2, 4, sizeof(Corner), 16);
        Rlgl.DisableVertexArray();
    }

    /// <summary>Lines as (x, y, distance) in pixels; shapes keep only what lies on the side where the sum is positive.</summary>
    public List<Vector3> Cuts { get; } = [];
    /// <summary>
    /// Painter also compares this between two models to learn whether a widget was drawn between
    /// them.
    /// </summary>
    public int Draws { get; private set; }

    public void Begin(Vector2 picture)
    {
        first = 0;
        count = 0;
        Draws = 0;
        foreach (var shader in (ReadOnlySpan<ShaderProgram>)[pictures, colors])
        {
            shader.Use();
            shader.Set("picture", new Vector4(picture, 0, 0));
        }
        Rlgl.DisableShader();
    }

    public void Use(SheetPage page)
    {
        // Must come first: it may flush the shapes of the former page, and it clears the page when
        // the texture changes.
        Use(page.Texture);
        this.page = page;
    }

    public void Use(uint texture)
    {
        if (this.texture == texture)
            return;
        Flush();
        this.texture = texture;
        page = null;
    }

    /// <summary>A convex shape, corner after corner.</summary>
    public void Add(params ReadOnlySpan<Corner> shape)
    {
        // Two buffers take turns, since a cut must not write over the shape it is reading.
        Span<Corner> one = stackalloc Corner[MostCorners];
        Span<Corner> other = stackalloc Corner[MostCorners];
        foreach (var line in Cuts)
        {
            shape = Cut(shape, line, one);
            if (shape.Length < 3)
                return;
            var free = other;
            other = one;
            one = free;
        }
        // A shape of n corners takes 3 * (n - 2) places, a quad 6. When they are lacking, the
        // buffer is used again from its front.
        if (count + 3 * (shape.Length - 2) > Most)
        {
            Flush();
            first = 0;
            count = 0;
        }
        // A fan around the first corner: a quad gives 0 1 2 and 0 2 3.
        for (var i = 2; i < shape.Length; i++)
        {
            corners[count++] = shape[0];
            corners[count++] = shape[i - 1];
            corners[count++] = shape[i];
        }
    }

    static ReadOnlySpan<Corner> Cut(ReadOnlySpan<Corner> shape, Vector3 line, Span<Corner> result)
    {
        var kept = 0;
        // Beginning with the last corner includes the edge that closes the shape.
        var last = shape[^1];
        var lastSide = Side(last);
        foreach (var corner in shape)
        {
            var side = Side(corner);
            // The edge crosses the line. With line (1, 0, -10), corners at x 13 and 9 have sides 3
            // and -1, so the share is 3 / 4 and the new corner lies at x 10.
            if (side > 0 != lastSide > 0)
                result[kept++] = Corner.Between(last, corner, lastSide / (lastSide - side));
            if (side > 0)
                result[kept++] = corner;
            last = corner;
            lastSide = side;
        }
        return result[..kept];

        float Side(in Corner corner) => Vector3.Dot(line, new(corner.Place, 1));
    }

    /// <summary>Draws what has been collected; other things may be drawn after it.</summary>
    public void Flush()
    {
        if (count == first)
            return;
        // Letters and sprites painted since the last upload must reach the texture before it is
        // drawn.
        page?.Upload();
        fixed (Corner* start = &corners[first])
            Rlgl.UpdateVertexBuffer(buffer, start, (count - first) * sizeof(Corner), first * sizeof(Corner));
        // What Raylib has batched itself goes first, to stay beneath these shapes.
        Rlgl.DrawRenderBatchActive();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableBackfaceCulling();
        (texture == Plain ? colors : pictures).Use();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(texture);
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArray(first, count - first);
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        // The next shapes go behind those already drawn, so that part of the buffer is not written
        // again until it wraps or a new picture begins.
        first = count;
        Draws++;
    }
}
