namespace Engine.Desktop;

sealed partial class InterfacePainter
{
    /// <summary>Half the band of light, as a part of the shorter side.</summary>
    const float GleamWidth = .42f;
    const float GleamSlant = -.45f;
    const float GleamLight = .5f;

    void Draw(Sprite sprite, float alpha)
    {
        if (sprite.Fill <= 0 || sprite.World.Catalog.Drawing(sprite.Name) is not { } drawing)
            return;
        var stance = Stand(sprite, sprite.Size);
        if (drawing.Color is { } plain)
        {
            var from = stance.Align(sprite.Area.Min);
            var to = stance.Align(sprite.Area.Max);
            shapes.Use(ShapeBatch.Plain);
            Draw(stance.Pose, from, to, default, default, WashOf(sprite, alpha) * plain);
            return;
        }
        var rest = sprite.Drawn.RestSize;
        var box = drawing.BoxFor(rest);
        var cell = sprites.Find(drawing, box, stance.Scale);
        var border = drawing.BorderAt(rest.Y);
        var isWide = box.X < rest.X;
        var isTall = box.Y < rest.Y;

        var area = sprite.Area;
        var color = WashOf(sprite, alpha);
        var way = sprite.FillWay;
        if (sprite.Fill < 1 && isWide && way.X != 0)
        {
            // the end of a bar stays round
            var length = Math.Max(sprite.Fill * area.Size.X, 2 * border);
            area = new(area.Center + way * (length - area.Size.X) / 2, area.Size with { X = length });
        }
        else if (sprite.Fill < 1 && way != default)
            shapes.Cuts.Add(stance.Beyond(area.Center + way * (sprite.Fill - .5f) * area.Size, -way));

        var pixels = SpriteSheet.PixelsOf(drawing, box, stance.Scale);
        var low = stance.Align(area.Min);
        var high = stance.Align(area.Max);
        if (stance.Sharp)
        {
            // equal icons get equally many pixels, wherever they stand
            var whole = Vector2.Round(area.Size * stance.Scale) / stance.Scale;
            var corner = stance.Align(area.Center - whole / 2);
            if (!isWide)
            {
                low.X = corner.X;
                high.X = corner.X + whole.X;
            }
            if (!isTall)
            {
                low.Y = corner.Y;
                high.Y = corner.Y + whole.Y;
            }
        }
        var across = Slice(low.X, high.X, pixels.X, isWide);
        var up = Slice(low.Y, high.Y, pixels.Y, isTall);
        if (sprite.Fill < 1 && way == default)
            DrawClock();
        else
            Draw(cell, stance, across, up, color);
        if (sprite.Gleam is > 0 and < 1)
            DrawGleam();

        Slices Slice(float from, float to, float size, bool isStretched) =>
            isStretched
                ? Slices.Of(from, to, 1 / stance.Scale, (int)size, (int)cell.Origin.X, Math.Min(Whole(border), ((int)size - 1) / 2))
                : Slices.Of(from, to, (to - from) / size, (int)size, (int)cell.Origin.X, 0);

        int Whole(float units) => (int)MathF.Ceiling(units * stance.Scale);

        // a slanting band, brightest in its middle
        void DrawGleam()
        {
            var half = GleamWidth * Math.Min(area.Size.X, area.Size.Y);
            var reach = half + Math.Abs(GleamSlant) * area.Size.Y / 2;
            var middle = area.Center + new Vector2((sprite.Gleam - .5f) * (area.Size.X + 2 * reach), 0);
            var cuts = shapes.Cuts.Count;
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                var outward = new Vector2(1, GleamSlant) * side;
                shapes.Cuts.Add(stance.Beyond(middle, outward));
                shapes.Cuts.Add(stance.Beyond(middle + new Vector2(half * side, 0), -outward));
                Draw(cell, stance, across, up, Wash.From(middle, new(-1, 0, 0, GleamLight * sprite.ColorAt(1).W * alpha), outward / half));
                shapes.Cuts.RemoveRange(cuts, 2);
            }
        }

        // from the top, in halves, because a cut shape has no inner corners
        void DrawClock()
        {
            var (sin, cos) = MathF.SinCos(sprite.Fill * MathF.Tau);
            var hand = stance.Beyond(area.Center, new(-cos, sin));
            shapes.Cuts.Add(stance.Beyond(area.Center, Vector2.UnitX));
            if (sprite.Fill < .5f)
                shapes.Cuts.Add(hand);
            Draw(cell, stance, across, up, color);
            if (sprite.Fill <= .5f)
                return;
            shapes.Cuts[^1] = stance.Beyond(area.Center, -Vector2.UnitX);
            shapes.Cuts.Add(hand);
            Draw(cell, stance, across, up, color);
        }
    }

    static Wash WashOf(Sprite sprite, float alpha)
    {
        var area = sprite.Area;
        var foot = sprite.ColorAt(0);
        var head = sprite.ColorAt(1);
        return Wash.Between(area.Min.Y, foot with { W = foot.W * alpha }, area.Max.Y, head with { W = head.W * alpha });
    }

    void Draw(Cell cell, in Stance stance, in Slices across, in Slices up, in Wash color)
    {
        shapes.Use(cell.Page);
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
            {
                Vector2 low = new(across.Places[column], up.Places[row]);
                Vector2 high = new(across.Places[column + 1], up.Places[row + 1]);
                if (low.X >= high.X || low.Y >= high.Y)
                    continue;
                Vector2 from = new(across.Texels[column], cell.Size.Y - up.Texels[row]);
                Vector2 to = new(across.Texels[column + 1], cell.Size.Y - up.Texels[row + 1]);
                Draw(stance.Pose, low, high, (cell.Place + from) / SheetPage.Side, (cell.Place + to) / SheetPage.Side, color);
            }
    }

    void Draw(in Matrix3x2 pose, Vector2 low, Vector2 high, Vector2 lowTexel, Vector2 highTexel, in Wash color)
    {
        var right = new Vector2(high.X, low.Y);
        var left = new Vector2(low.X, high.Y);
        shapes.Add(
            new(Vector2.Transform(low, pose), lowTexel, color.At(low)),
            new(Vector2.Transform(right, pose), new(highTexel.X, lowTexel.Y), color.At(right)),
            new(Vector2.Transform(high, pose), highTexel, color.At(high)),
            new(Vector2.Transform(left, pose), new(lowTexel.X, highTexel.Y), color.At(left))
        );
    }

    void Draw(Picture widget, float alpha)
    {
        if (widget.Image is not { } image)
            return;
        var area = widget.Area;
        var uv = widget.Uv;
        shapes.Use(pictures.Find(image));
        var color = widget.Color with { W = widget.Alpha * alpha };
        Draw(PoseOf(widget.Node), area.Min, area.Max, new(uv.Min.X, 1 - uv.Min.Y), new(uv.Max.X, 1 - uv.Max.Y), new(color));
    }
}
