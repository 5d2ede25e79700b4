namespace Engine.Desktop;

sealed partial class InterfacePainter
{
    void Draw(Sprite sprite, float alpha)
    {
        if (sprite.Fill <= 0 || sprite.World.Catalog.Drawing(sprite.Name) is not { } drawing)
            return;
        var stance = Stand(sprite, sprite.Size);
        var rest = sprite.Drawn.RestSize;
        var box = drawing.BoxFor(rest);
        var cell = sprites.Find(drawing, box, stance.Scale);
        var border = drawing.BorderAt(rest.Y);
        var (isWide, isTall) = (box.X < rest.X, box.Y < rest.Y);

        var area = sprite.Area;
        var color = sprite.Color with { W = sprite.Alpha * alpha };
        var way = sprite.FillWay;
        if (sprite.Fill < 1 && isWide && way.X != 0)
        {
            // the end of a bar stays round
            var length = Math.Max(sprite.Fill * area.Size.X, 2 * border);
            area = new(area.Center + way * (length - area.Size.X) / 2, area.Size with { X = length });
        }
        else if (sprite.Fill < 1 && way != default)
            shapes.Cuts.Add(stance.Beyond(area.Center + way * (sprite.Fill - .5f) * area.Size, -way));

        var pixels = SpriteSheet.PixelsOf(box, stance.Scale);
        var (low, high) = (stance.Align(area.Min), stance.Align(area.Max));
        if (stance.Sharp)
        {
            // equal icons get equally many pixels, wherever they stand
            var whole = Vector2.Round(area.Size * stance.Scale) / stance.Scale;
            var corner = stance.Align(area.Center - whole / 2);
            (low.X, high.X) = isWide ? (low.X, high.X) : (corner.X, corner.X + whole.X);
            (low.Y, high.Y) = isTall ? (low.Y, high.Y) : (corner.Y, corner.Y + whole.Y);
        }
        var across = Slice(low.X, high.X, pixels.X, isWide);
        var up = Slice(low.Y, high.Y, pixels.Y, isTall);
        if (sprite.Fill < 1 && way == default)
            DrawClock();
        else
            Draw(cell, stance, across, up, color);

        Slices Slice(float from, float to, float size, bool isStretched) =>
            isStretched
                ? Slices.Of(from, to, 1 / stance.Scale, (int)size, (int)cell.Origin.X, Math.Min(Whole(border), ((int)size - 1) / 2))
                : Slices.Of(from, to, (to - from) / size, (int)size, (int)cell.Origin.X, 0);

        int Whole(float units) => (int)MathF.Ceiling(units * stance.Scale);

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

    void Draw(Cell cell, in Stance stance, in Slices across, in Slices up, Vector4 color)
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
                Draw(stance.Pose, low, high, (cell.Place + from) / SheetPage.Side, (cell.Place + to) / SheetPage.Side, color, color);
            }
    }

    void Draw(in Matrix3x2 pose, Vector2 low, Vector2 high, Vector2 lowTexel, Vector2 highTexel, Vector4 lowColor, Vector4 highColor) =>
        shapes.Add(
            new(Vector2.Transform(low, pose), lowTexel, lowColor),
            new(Vector2.Transform(new(high.X, low.Y), pose), new(highTexel.X, lowTexel.Y), lowColor),
            new(Vector2.Transform(high, pose), highTexel, highColor),
            new(Vector2.Transform(new(low.X, high.Y), pose), new(lowTexel.X, highTexel.Y), highColor)
        );

    void Draw(Picture widget, float alpha)
    {
        if (widget.Image is not { } image)
            return;
        var (area, uv) = (widget.Area, widget.Uv);
        shapes.Use(pictures.Find(image));
        var color = widget.Color with { W = widget.Alpha * alpha };
        Draw(PoseOf(widget.Node), area.Min, area.Max, new(uv.Min.X, 1 - uv.Min.Y), new(uv.Max.X, 1 - uv.Max.Y), color, color);
    }
}
