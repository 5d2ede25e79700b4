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
            catalog.Add("button/" + tone.Name, () => Buttons.Wide(tone));
            catalog.Add($"button/{tone.Name}/pressed", () => Buttons.Wide(tone, pressed: true));
            catalog.Add("square/" + tone.Name, () => Buttons.Square(tone));
            catalog.Add($"square/{tone.Name}/pressed", () => Buttons.Square(tone, pressed: true));
            catalog.Add("round/" + tone.Name, () => Buttons.Round(tone));
            catalog.Add($"round/{tone.Name}/pressed", () => Buttons.Round(tone, pressed: true));
            catalog.Add("ribbon/" + tone.Name, () => Panels.Ribbon(tone));
            catalog.Add("flag/" + tone.Name, () => Signs.Flag(tone));
            catalog.Add("disc/" + tone.Name, () => Signs.Disc(tone));
            catalog.Add("glow/" + tone.Name, () => Panels.Glow(tone));
            catalog.Add("fill/" + tone.Name, () => Bars.Fill(tone));
        }

        // a panel has a plate in it, on the plate lie cells, in a cell or on the plate a well
        catalog.Add("panel", () => Panels.Panel(40));
        catalog.Add("panel/plate", () => Panels.Plate(28));
        catalog.Add("popup", () => Panels.Panel(44));
        catalog.Add("popup/plate", () => Panels.Plate(32));
        catalog.Add("cell", () => Panels.Cell(0xF3F9FF, 0x9CC3EC));
        catalog.Add("cell/done", () => Panels.Cell(0xDDF8CF, 0x8BD07A));
        catalog.Add("well", () => Panels.Well(0xC5DFF8));
        catalog.Add("well/done", () => Panels.Well(0xBDEBA8));
        catalog.Add("card", Panels.Card);
        catalog.Add("day", () => Panels.Day(0xF3F9FF));
        catalog.Add("day/taken", () => Panels.Day(0xD6E4F3));
        catalog.Add("day/today", () => Panels.Day(0xFFF0B8, isToday: true));
        catalog.Add("tray", () => Panels.Tray(0x3C9CF5, 0x1E6FD4, 90));
        catalog.Add("tray/deep", () => Panels.Tray(0x1E58B0, 0x123E84, 50));
        catalog.Add("tab", () => Panels.Tab(0xBEDBF7, 0xBEDBF7));
        catalog.Add("tab/chosen", () => Panels.Tab(0x2F97F2, 0x1B6BD0));
        catalog.Add("field", Panels.Field);
        catalog.Add("bubble", Panels.Bubble);
        catalog.Add("bubble/tip", Panels.BubbleTip);
        catalog.Add("banner", Panels.Banner);

        // the ground and the edges of a screen
        catalog.Add("backdrop", () => Panels.Backdrop(0x3FA2F2, 0x1F62BE));
        catalog.Add("header", Panels.Header);
        catalog.Add("footer", () => Panels.Footer(0x1B6BD0, 0x12458F));
        catalog.Add("footer/chosen", Panels.FooterTab);
        catalog.Add("veil", () => Signs.Plain(0x0A1D4A, 178));

        catalog.Add("bar", () => Bars.Track(4));
        catalog.Add("bar/thin", () => Bars.Track(3));
        catalog.Add("counter", Bars.Counter);
        catalog.Add("segment", () => Bars.Segment(false));
        catalog.Add("segment/full", () => Bars.Segment(true));
        catalog.Add("toggle", () => Bars.Toggle(Tone.Steel));
        catalog.Add("toggle/on", () => Bars.Toggle(Tone.Leaf));
        catalog.Add("knob", Bars.Knob);
        catalog.Add("ring", Bars.Ring);
        catalog.Add("ring/time", Bars.RingTime);

        catalog.Add("badge", Signs.Badge);

        // white, for any colour: a capsule, a rectangle with round corners, one without
        catalog.Add("pill", Signs.Pill);
        catalog.Add("patch", Signs.Patch);
        catalog.Add("plain", () => Signs.Plain(0xFFFFFF));
    }
}
