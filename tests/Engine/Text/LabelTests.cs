/*
 * Checks how the text of a Label becomes a layout: where lines break, which glyphs and typefaces
 * are taken, and how size and colours come out. Fonts.Language is static and outlives a test, so a
 * test whose result depends on the language sets it first. xunit makes a new instance, and with it
 * a new world, for each case.
 */
namespace Tests;

public sealed class LabelTests : IDisposable
{
    readonly World world = new();

    public void Dispose() => world.Dispose();

    /// <summary>
    /// In the expected text | marks the end of a line. The cases cover a hyphen that allows a break
    /// in Ski-Cup but not in -5, the French blank before a question mark that allows none, a break
    /// written as backslash and n beside a real one, and punctuation that may not begin a line.
    /// </summary>
    [Theory]
    [InlineData("en", 400, "You keep your coins, but the run ends here.", "You keep your coins,|but the run ends here.")]
    [InlineData("en", 440, "Thanks for running! The next season starts soon.", "Thanks for running!|The next season starts soon.")]
    [InlineData("ru", 330, "Держи кнопку — огонёк побежит сам", "Держи кнопку —|огонёк побежит сам")]
    [InlineData("en", 150, "[FF0000]One [-]coin\\nfor\nfree", "One coin|for|free")]
    [InlineData("de", 130, "Der Ski-Cup -5", "Der Ski-|Cup -5")]
    [InlineData("fr", 185, "Voulez-vous partir ?", "Voulez-vous|partir ?")]
    [LetterData("hi", 400, "आपके सिक्के आपके पास रहेंगे, लेकिन दौड़ यहीं ख़त्म हो जाएगी।",
        "आपके सिक्के आपके पास रहेंगे,|लेकिन दौड़ यहीं ख़त्म हो जाएगी।")]
    [LetterData("zh-CN", 140, "快去收集500枚金币", "快去收集|500枚金币")]
    [LetterData("ja", 125, "走る。走る、もっと", "走る。|走る、|もっと")]
    [LetterData("ja", 500, "コインはそのまま残りますが、ランはここで終わります。", "コインはそのまま残りますが、|ランはここで終わります。")]
    [LetterData("ja", 85, "あい「う」", "あい|「う」")]
    [LetterData("zh-CN", 270, "本赛季已结束，下个赛季马上开始！", "本赛季已结束，|下个赛季马上开始！")]
    [LetterData("zh-CN", 180, "街角见！——艾莲", "街角见！|——艾莲")]
    [LetterData("zh-TW", 210, "完成今天的三個任務", "完成今天的|三個任務")]
    [LetterData("ja", 330, "公式ページで新しいコードが見つかる", "公式ページで新しい|コードが見つかる")]
    [LetterData("ja", 200, "街を走り抜けて宝を探す", "街を走り抜けて|宝を探す")]
    public void WrapsWhereTheLanguageAllows(string language, float width, string text, string lines)
    {
        Fonts.Language = language;
        var layout = new Label(text) { Size = new(width, 0), Lines = 4 }.Layout;
        // The blank at a break still belongs to its line, hence TrimEnd.
        Assert.Equal(lines, string.Join('|', layout.Lines.Select(line => layout.Text[line.Text].TrimEnd())));
        Assert.True(layout.Size.X <= width);
    }

    /// <summary>Names come from anywhere, also where people read from the right.</summary>
    [Theory]
    [InlineData("محمد", 200, "محمد")]
    [InlineData("محمد علي", 200, "محمد علي")]
    [InlineData("محمد علي", 70, "محمد|علي")]
    [InlineData("Robin محمد", 90, "Robin|محمد")]
    [LetterData("محمد Robin", 90, "محمد|Robin")]
    [InlineData("שלום", 70, "שלום")]
    [InlineData("דן 7", 200, "דן 7")]
    public void ANameIsSetWordByWordWhateverItsScript(string name, float width, string lines)
    {
        var layout = new Label(name) { Markup = false, Lines = width < 100 ? 2 : 1, Size = new(width, 0) }.Layout;
        // each typeface has its own
        var blank = Shapes(new Label($"{name[0]} {name[0]}").Layout)[1];
        // Each expected line is laid out on its own and must give the same glyphs as that line of
        // the whole name. In a broken name the line still holds the glyph of the blank, which is
        // left out here; where the expected text has a blank itself, it counts.
        Assert.Equal(
            lines.Split('|').Select(static line => string.Join(' ', Shapes(new Label(line).Layout))),
            layout.Lines.Select(line =>
                string.Join(' ', Shapes(layout)[line.Letters].AsEnumerable().Where(shape => lines.Contains(' ') || shape != blank))));

        static ushort[] Shapes(TextLayout layout) => [.. layout.Letters.Select(static letter => letter.Glyph)];
    }

    /// <summary>The text is 300 units long at size 40.</summary>
    [Theory]
    [InlineData(40, 0, 1, 40)]
    [InlineData(40, 240, 1, 32)]
    [InlineData(40, 100, 1, 28)]
    [InlineData(24, 100, 1, 20)]
    [InlineData(18, 50, 1, 18)]
    [InlineData(40, 240, 2, 40)]
    [InlineData(40, 130, 2, 35)]
    public void ShrinksToFitButStaysLegible(int fontSize, float width, int lines, int expected)
    {
        const string Text = "Keep on running";
        // The widths of the cases are meant for a text 300 long, so they are scaled to what the
        // typeface really measures. 240 gives 40 * 240 / 300 = 32; 100 would give 13, but the size
        // stops at 28, or at 20 when it began at 24. A size of 18 is not shrunk, and a width of 0
        // sets no limit.
        var whole = new Label(Text) { FontSize = 40 }.Size.X;
        var label = new Label(Text) { FontSize = fontSize, Lines = lines, Size = new(width / 300 * whole, 0) };
        Assert.Equal(expected, label.Layout.FontSize, tolerance: .1f);
    }

    /// <summary>
    /// One sign stands for each letter: - for no colour, R for red, G for another. A [-] takes back
    /// the newest mark, so d is red again and e has no colour, and one too many does nothing. A
    /// mark with wrong digits or no closing bracket stays as text.
    /// </summary>
    [Theory]
    [InlineData(true, "a[FF0000]b[00FF00]c[-]d[-]e[-]f", "abcdef", "-RGR--")]
    [InlineData(true, "[1] [GG0000]a[FF0000", "[1] [GG0000]a[FF0000", "--------------------")]
    [InlineData(false, "[FF0000]a[-]", "[FF0000]a[-]", "------------")]
    public void ColorMarksNest(bool markup, string text, string plain, string colors)
    {
        var layout = new Label(text) { Markup = markup }.Layout;
        Assert.Equal(plain, layout.Text);
        Assert.Equal(
            colors,
            string.Concat(
                layout.Letters.Select(letter =>
                    letter.Color is not { } color ? '-'
                    : color == Vector3.UnitX ? 'R'
                    : 'G'
                )
            )
        );
    }

    /// <summary>Letters that belong together become one shape, in one typeface, whatever stands beside them.</summary>
    [Theory]
    [InlineData("en", "e\u0301", "Open Sans", 1)]
    [InlineData("tr", "İıŞğ", "Open Sans", 4)]
    [InlineData("ru", "Ёж", "Open Sans", 2)]
    [LetterData("hi", "क्ष", "Noto Sans Devanagari", 1)]
    [LetterData("hi", "5 कि", "Open Sans,Noto Sans Devanagari", 4)]
    [LetterData("ja", "直す", "Noto Sans CJK JP", 2)]
    [LetterData("zh-CN", "直", "Noto Sans CJK SC", 1)]
    [LetterData("zh-TW", "直", "Noto Sans CJK TC", 1)]
    [LetterData("zh-CN", "去“A”…", "Noto Sans CJK SC,Open Sans", 5)]
    public void ShapesEachScriptWithItsOwnTypeface(string language, string text, string faces, int shapes)
    {
        Fonts.Language = language;
        Assert.True(Fonts.CanShow(text, language));
        var letters = new Label(text).Layout.Letters;
        // Distinct keeps the order of first use, so the faces are listed as the text reaches them.
        // The same 直 takes another typeface in zh-CN than in zh-TW.
        Assert.Equal(faces, string.Join(',', letters.Select(letter => letter.Face.Name).Distinct()));
        Assert.Equal(shapes, letters.Count);
    }

    [Fact]
    public void SizeFollowsTheTextUnlessItIsGiven()
    {
        var label = new Label("1") { FontSize = 20 };
        var narrow = label.Size.X;
        label.Text = "11";
        Assert.Equal(2 * narrow, label.Size.X, tolerance: .01f);
        label.Style = label.Style with { Spacing = 10 };
        // Spacing stands between letters and not after the last, so two letters have one gap of
        // 10.
        Assert.Equal(2 * narrow + 10, label.Size.X, tolerance: .01f);
        label.Size = new(500, 0);
        // The given width is kept, and the height of 0 is replaced by that of the text.
        Assert.Equal(new(500, 26), label.Size);
        Assert.False(Fonts.CanShow("\uE123", "en"));
    }
}
