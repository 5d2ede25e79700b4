/*
 * Turns a label into textured quads, letter by letter. The first Draw takes stance and colour from
 * the label and runs the second once for the edge, if there is one, and once for the fill. The
 * second walks lines and letters, finds where each stands and passes it to the third, which looks
 * up a painted cell in the glyph sheet and hands up to three bands of it to the shape batch.
 * Places are in local units with y upwards, while cells are measured in sheet pixels with y
 * downwards.
 */
namespace Engine.Desktop;

sealed partial class InterfacePainter
{
    /// <summary>Of the font size, from the middle of a line to the foot of its capitals.</summary>
    const float Foot = .357f;

    /// <summary>The heights between which a gradient runs, as parts of the font size above the foot.</summary>
    const float GradientTop = .54f;

    /// <summary>What typefaces of the system lack to look like ExtraBold.</summary>
    const float Thicken = .03f;

    /// <summary>In small text a quarter of a pixel between two letters can be seen.</summary>
    const float Small = 40;

    void Draw(Label label, float alpha)
    {
        var layout = label.Layout;
        var style = label.Style;
        var stance = Stand(label, default);
        // The edge takes this alpha squared: at .5 the letters are drawn at half, the edge at a
        // quarter of its own alpha.
        var color = label.Color with { W = label.Alpha * alpha };
        // no outline may lie on the letter before, or shine through letters that fade
        if (style.Outline > 0)
            Draw(label, layout, stance, style.OutlineColor with { W = style.OutlineColor.W * color.W * color.W }, isEdge: true);
        Draw(label, layout, stance, color, isEdge: false);
    }

    void Draw(Label label, TextLayout layout, in Stance stance, Vector4 color, bool isEdge)
    {
        var area = label.Area;
        var size = layout.FontSize;
        var style = label.Style;
        var outline = isEdge ? style.OutlineAt(size) : 0;
        var drop = isEdge ? style.DropAt(size) : 0;
        var lineHeight = layout.Size.Y / layout.Lines.Count;
        var foot = area.Min.Y + (area.Size.Y - layout.Size.Y) * label.Pivot.Y + layout.Size.Y - lineHeight / 2 - Foot * size;
        for (var i = 0; i < layout.Lines.Count; i++, foot -= lineHeight)
        {
            var line = layout.Lines[i];
            Vector2 start = new(area.Min.X + (area.Size.X - line.Width) * label.Pivot.X, foot);
            for (var j = line.Letters.Start.Value; j < line.Letters.End.Value; j++)
            {
                var letter = layout.Letters[j];
                // A letter's own colour keeps the label's alpha, and the edge ignores it. Red is
                // then kept above zero, since the shader turns a tint with red 0 to grey.
                var tint = isEdge || letter.Color is not { } own ? color : new(own, color.W);
                // grey is for pictures
                tint.X = Math.Max(tint.X, 1 / 255f);
                // In sheet pixels: a thick letter of size 40 at scale 2 without outline gets .03 *
                // 40 * 2 = 2.4.
                var stroke = (outline * size + (letter.Thick ? Thicken * size : 0)) * stance.Scale;
                var place = start + letter.Place;
                var stand = stance;
                // On an arc each letter has a turned pose of its own, so it cannot be laid on
                // whole pixels.
                if (label.Arc != 0)
                    stand = stance with { Pose = label.BendAt(place.X + letter.Size / 4) * stance.Pose, Sharp = false };
                Draw(letter, place, stand, stroke, drop * size * stance.Scale, tint, isEdge ? null : style);
            }
        }
    }

    void Draw(in Letter letter, Vector2 place, Stance stance, float stroke, float drop, Vector4 color, TextStyle? gradient)
    {
        var size = letter.Size * stance.Scale;
        var shift = 0f;
        if (stance.Sharp)
        {
            // The cell is laid on a whole pixel and the rest is painted into it as shift. Small
            // text at x 10.3 rounds to 10.25, so it lands on 10 with shift .25; from 40 pixels on,
            // shift is 0.
            var steps = size < Small ? 4 : 1;
            var pixel = Vector2.Transform(place, stance.Pose);
            var across = MathF.Round(pixel.X * steps) / steps;
            shift = across - MathF.Floor(across);
            // Dividing by Scale leads back to local units only because a sharp stance is upright
            // and has just this many pixels for a unit.
            place += (new Vector2(across - shift, MathF.Round(pixel.Y)) - pixel) / stance.Scale;
        }
        if (letters.Find(letter.Face, letter.Glyph, size, shift, stroke, drop) is not { } cell)
            return;
        shapes.Use(cell.Page);
        var texel = 1 / stance.Scale;
        // A cell of 20 x 30 with origin (4, 22) begins 4 pixels left of the place and 8 below it.
        var low = place + new Vector2(-cell.Origin.X, cell.Origin.Y - cell.Size.Y) * texel;
        var high = low + cell.Size * texel;
        if (gradient is null || gradient.Top == gradient.Bottom)
            Band(low.Y, high.Y, color, color);
        else
        {
            var top = color * gradient.Top;
            var bottom = color * gradient.Bottom;
            // For size 100 on foot 0, a cell from -20 to 80 is parted into -20 to 0 in the bottom
            // colour, 0 to 54 blending, and 54 to 80 in the top colour.
            var from = place.Y;
            var to = place.Y + GradientTop * letter.Size;
            Band(low.Y, Math.Min(from, high.Y), bottom, bottom);
            Band(Math.Max(from, low.Y), Math.Min(to, high.Y), bottom, top);
            Band(Math.Max(to, low.Y), high.Y, top, top);
        }

        void Band(float from, float to, Vector4 lowColor, Vector4 highColor)
        {
            // A cell that does not reach into a band leaves it empty or reversed.
            if (from >= to)
                return;
            var left = cell.Place.X;
            var right = cell.Place.X + cell.Size.X;
            // Rows of the page run downwards, so they are counted from the upper end of the cell.
            Vector2 lowTexel = new(left, cell.Place.Y + (high.Y - from) * stance.Scale);
            Vector2 highTexel = new(right, cell.Place.Y + (high.Y - to) * stance.Scale);
            Draw(
                stance.Pose, low with { Y = from }, high with { Y = to }, lowTexel / SheetPage.Side, highTexel / SheetPage.Side,
                Wash.Between(from, lowColor, to, highColor));
        }
    }
}
