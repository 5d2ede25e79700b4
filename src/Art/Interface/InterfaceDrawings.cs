namespace Art;

/// <summary>
/// Names and drawings of everything flat. Tones are sun, sky, leaf, coral, orange, grape and steel; any drawing takes any size.
/// </summary>
public static class InterfaceDrawings
{
    /// <param name="icons">The folder with the SVG files.</param>
    public static void AddTo(Catalog catalog, string icons)
    {
        foreach (var file in Directory.EnumerateFiles(icons, "*.svg"))
            catalog.Add("icon/" + Path.GetFileNameWithoutExtension(file), () => Drawing.Svg(file), "icon");

        foreach (var tone in Tone.All)
        {
            Add("button/" + tone.Name, () => Buttons.Wide(tone));
            Add($"button/{tone.Name}/pressed", () => Buttons.Wide(tone, pressed: true));
            Add("square/" + tone.Name, () => Buttons.Square(tone));
            Add($"square/{tone.Name}/pressed", () => Buttons.Square(tone, pressed: true));
            Add("round/" + tone.Name, () => Buttons.Round(tone));
            Add($"round/{tone.Name}/pressed", () => Buttons.Round(tone, pressed: true));
            Add("ribbon/" + tone.Name, () => Notes.Ribbon(tone));
            Add("flag/" + tone.Name, () => Signs.Flag(tone));
            Add("disc/" + tone.Name, () => Signs.Disc(tone));
            Add("glow/" + tone.Name, () => Panels.Glow(tone));
            Add("fill/" + tone.Name, () => Bars.Fill(tone));
            Add("podium/" + tone.Name, () => Podium.Draw(tone));
            Add("hero/" + tone.Name, () => Panels.Hero(tone));
        }
        foreach (var view in View.All)
            Add("view/" + view.Name, view.Draw);
        Add("wheel", PrizeWheel.Draw);
        CountryFlags.AddTo(catalog);

        // a panel has a plate in it, on the plate lie cells, in a cell or on the plate a well
        Add("panel", () => Panels.Panel(40));
        Add("panel/plate", () => Panels.Plate(28));
        Add("popup", () => Panels.Panel(44));
        Add("popup/plate", () => Panels.Plate(32));
        Add("cell", () => Panels.Cell(0xF3F9FF, 0x9CC3EC));
        Add("cell/done", () => Panels.Cell(0xDDF8CF, 0x8BD07A));
        Add("well", () => Panels.Well(0xC5DFF8));
        Add("well/done", () => Panels.Well(0xBDEBA8));
        Add("cell/own", () => Panels.Cell(0xFFF0B8, 0xE58200));
        Add("card", Panels.Card);
        Add("day", () => Panels.Day(0xF3F9FF));
        Add("day/great", () => Panels.Day(0xEADBFF));
        Add("day/taken", () => Panels.Day(0xD6E4F3));
        Add("day/today", () => Panels.Day(0xFFF0B8, isToday: true));
        Add("tray", () => Panels.Tray(0x3C9CF5, 0x1E6FD4, 90));
        Add("tray/deep", () => Panels.Tray(0x1E58B0, 0x123E84, 50));
        Add("tab", () => Panels.Tab(0xBEDBF7, 0xBEDBF7));
        Add("tab/chosen", () => Panels.Tab(0x2F97F2, 0x1B6BD0));
        Add("field", Panels.Field);
        Add("bubble", Notes.Bubble);
        Add("bubble/tip", Notes.BubbleTip);
        Add("banner", Notes.Banner);

        // the ground and the edges of a screen
        Add("backdrop", () => Edges.Backdrop(0x3FA2F2, 0x1F62BE));
        Add("backdrop/light", () => Edges.Backdrop(0x55B4FC, 0x2A7FE2));
        Add("header", Edges.Header);
        Add("footer", () => Edges.Footer(0x1B6BD0, 0x12458F));
        Add("footer/chosen", Edges.FooterTab);
        Add("veil", static () => Drawing.Plain(Tint.Of(0x0A1D4A, .698f)));

        Add("bar", () => Bars.Track(4));
        Add("bar/thin", () => Bars.Track(3));
        Add("counter", Bars.Counter);
        Add("segment", () => Bars.Segment(false));
        Add("segment/full", () => Bars.Segment(true));
        Add("toggle", () => Bars.Toggle(Tone.Steel));
        Add("toggle/on", () => Bars.Toggle(Tone.Leaf));
        Add("knob", Bars.Knob);
        Add("ring", Bars.Ring);
        Add("ring/time", Bars.RingTime);

        Add("badge", Signs.Badge);
        Add("mark", () => Signs.Mark(30));
        Add("mark/round", () => Signs.Mark(1000));

        // white, for any colour: light, a capsule, a rectangle with round corners, one without
        Add("rays", Shine.Rays);
        Add("halo", Shine.Halo);
        Add("beam", Shine.Beam);
        Add("pill", Signs.Pill);
        Add("patch", Signs.Patch);
        Add("white", static () => Drawing.Plain(Vector4.One));

        void Add(string name, Func<Drawing> draw) => catalog.Add(name, draw, "sprite");
    }
}
