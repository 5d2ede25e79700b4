namespace Engine.Desktop;

/// <summary>Draws the widgets of a canvas from sheets that are painted for the size of the window.</summary>
sealed partial class InterfacePainter
{
    /// <summary>Milliseconds for which a window must keep its size before the sheets are painted anew.</summary>
    const int Patience = 200;

    readonly PaintList list = new();
    readonly ShapeBatch shapes = new();
    readonly Sheet sheet = new();
    readonly SpriteSheet sprites;
    readonly GlyphSheet letters;
    readonly PictureTextures pictures = new();
    Canvas? canvas;
    Vector2 picture;
    float scale;
    float sheetScale;
    long resized;

    public InterfacePainter()
    {
        sprites = new(sheet);
        letters = new(sheet);
    }

    /// <summary>How many calls the last picture took.</summary>
    public int Draws => shapes.Draws;

    /// <summary>
    /// Collects what <see cref="Draw(Canvas, int, int, Action{PaintItem})"/> will show. Asked before the stage is drawn: true when a page
    /// hides it.
    /// </summary>
    public bool Gather(Canvas canvas)
    {
        list.Gather(canvas);
        return list.CoversAll;
    }

    /// <param name="width">Of the window or texture that is drawn to, in pixels.</param>
    /// <param name="drawModel">Draws a renderer or particles among the widgets.</param>
    public void Draw(Canvas canvas, int width, int height, Action<PaintItem> drawModel)
    {
        picture = new(width, height);
        Follow(canvas, height / canvas.ActiveHeight);
        pictures.Tidy();
        sprites.Prepare(canvas.World.Catalog);
        shapes.Begin(picture);
        for (var i = 0; i < list.Items.Count; i++)
            TryDraw(list.Items[i], drawModel);
        shapes.Flush();
    }

    /// <summary>A thing that cannot be drawn is missing in the picture, and nothing else is.</summary>
    void TryDraw(in PaintItem item, Action<PaintItem> drawModel)
    {
        try
        {
            Draw(item, drawModel);
        }
        catch (Exception e)
        {
            item.Thing.World.Log.Error($"{item.Thing.Node} cannot be drawn: {e}");
        }
    }

    void Follow(Canvas canvas, float scale)
    {
        if (scale != this.scale)
        {
            this.scale = scale;
            resized = Environment.TickCount64;
        }
        var isSettled = canvas != this.canvas || Environment.TickCount64 - resized > Patience;
        this.canvas = canvas;
        if (!sheet.IsFull() && (scale == sheetScale || !isSettled))
            return;
        sheetScale = scale;
        sheet.Clear();
        sprites.Clear();
        letters.Clear();
    }

    void Draw(in PaintItem item, Action<PaintItem> drawModel)
    {
        shapes.Cuts.Clear();
        if (item.Clip is { } clip)
        {
            var min = (clip.Min * picture.Y + picture) / 2;
            var max = (clip.Max * picture.Y + picture) / 2;
            shapes.Cuts.AddRange(new(1, 0, -min.X), new(-1, 0, max.X), new(0, 1, -min.Y), new(0, -1, max.Y));
        }
        switch (item.Thing)
        {
            case Sprite sprite:
                Draw(sprite, item.Alpha);
                break;
            case Label label:
                Draw(label, item.Alpha);
                break;
            case Picture image:
                Draw(image, item.Alpha);
                break;
            default:
                shapes.Flush();
                drawModel(item);
                break;
        }
    }

    Stance Stand(Widget widget, Vector2 size)
    {
        var pose = PoseOf(widget.Node);
        ref var drawn = ref widget.Drawn;
        var own = new Vector2(pose.M21, pose.M22).Length() / scale;
        var isNew = drawn.RestScale == 0;
        var rests = isNew ? Math.Abs(own - 1) < .001f : pose == drawn.Pose && size == drawn.Size;
        if (isNew || rests)
        {
            drawn.RestScale = rests ? own : 1;
            drawn.RestSize = size;
        }
        drawn.Pose = pose;
        drawn.Size = size;
        var isUpright = pose is { M12: 0, M21: 0, M11: > 0, M22: > 0 } && pose.M11 == pose.M22;
        return new(pose, drawn.RestScale * sheetScale, rests && isUpright && scale == sheetScale);
    }

    Matrix3x2 PoseOf(Node node)
    {
        var half = picture.Y / 2;
        var at = node.Position;
        var size = node.Scale * half;
        var turn = node.Rotation;
        var right = new Vector3(size.X, 0, 0);
        var up = new Vector3(0, size.Y, 0);
        if (!turn.IsIdentity)
        {
            right = Vector3.Transform(right, turn);
            up = Vector3.Transform(up, turn);
        }
        return new(right.X, right.Y, up.X, up.Y, at.X * half + picture.X / 2, at.Y * half + picture.Y / 2);
    }
}
