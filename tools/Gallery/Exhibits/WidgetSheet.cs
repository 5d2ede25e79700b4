using static Gallery.Flat;

namespace Gallery;

/// <summary>Every widget in every state.</summary>
static class WidgetSheet
{
    static readonly Exhibit[] exhibits =
    [
        new("widgets", static world => world.Add(Build()), Width: 720, Height: 1280, Scale: 1),
    ];

    static readonly TextStyle caption = new() { Color = Tint.Of(0xFFFFFF, .88f), Light = true };

    static Node Build() =>
        new("Sheet")
        {
            new Canvas(),
            new Panel(),
            Box("backdrop", 0, 0, 720, 1280),
            Settings(),
            Rewards(),
            Signs(),
            Buttons(574),
            Values(878),
            News(),
        };

    static Node Caption(string text, float x, float y, Vector2? pivot = null) => Text(text, x, y, 17, caption, pivot);

    static Node Settings() =>
        new("Settings")
        {
            Box("panel", 32, 64, 400, 448),
            Box("panel/plate", 50, 130, 364, 354),
            Ribbon("Settings", 226, 66, 262, 74, 38),
            Square("round/coral", "cross", 418, 84, 62),
            Box("tab/chosen", 66, 148, 162, 52),
            Text("Sound", 147, 174, 24, TextStyle.Loud),
            Box("tab", 234, 148, 162, 52),
            Text("Account", 315, 174, 23, TextStyle.Dark with { Color = TextStyle.Soft.Color }),
            Badge("", 386, 154, 10),
            Option("Music", 212, true),
            Option("Effects", 298, false),
            Box("field", 66, 394, 330, 64),
            Text("Runner_27", 86, 428, 26, TextStyle.Dark, Left),
            Box("pill", 234, 408, 4, 38).Tinted(0xFF7E2E),
            Text("9/16", 382, 428, 20, TextStyle.Soft, Right),
        };

    static Node Option(string name, float y, bool on) =>
        new(name)
        {
            Box("cell", 62, y, 338, 78),
            Text(name, 84, y + 36, 26, TextStyle.Dark, Left),
            Box(on ? "toggle/on" : "toggle", 280, y + 11, 104, 50),
            Text(on ? "On" : "Off", on ? 306 : 359, y + 36, 20, new()),
            Box("knob", on ? 327 : 277, y + 5, 60, 60),
        };

    static Node Rewards()
    {
        (string Look, string Icon, string Number)[] days =
        [
            ("day/taken", "coin", "500"),
            ("day/today", "hoverboard", "3"),
            ("day", "key", "5"),
            ("day", "chest-silver", "1"),
        ];
        var rewards = new Node("Rewards") { Caption("Reward cells", 578, 40) };
        foreach (var (i, (look, icon, number)) in days.Index())
        {
            var x = 518 + i % 2 * 120;
            var y = 60 + i / 2 * 136;
            rewards.Add(Box(look, x - 54, y, 108, 122));
            rewards.Add(Text("Day " + (i + 1), x, y + 18, 20, TextStyle.Soft));
            rewards.Add(Icon(icon, x, y + 58, 62, look == "day/taken" ? .45f : 1));
            rewards.Add(Text(number, x, y + 98, 25, TextStyle.Loud));
            if (look == "day/taken")
                rewards.Add(Icon("tick", x, y + 58, 64));
        }
        return rewards;
    }

    static Node Signs()
    {
        var signs = new Node("Signs")
        {
            Caption("Badges, labels, quality", 578, 350),
            Badge("", 484, 388, 12),
            Badge("1", 528, 388),
            Badge("12", 584, 388),
            Badge("NEW", 652, 388),
            Pill("6 h 12 m", 520, 506, 20),
            Pill("+10%", 634, 506, 20, 0x1D8A33, 1),
        };
        foreach (var (i, tone) in new[] { "leaf", "sky", "grape", "sun" }.Index())
        {
            signs.Add(Box("square/" + tone, 464 + i * 59, 424, 48, 48));
            signs.Add(Text("CBAS"[i..(i + 1)], 488 + i * 59, 445, 30, TextStyle.Loud));
        }
        return signs;
    }

    static Node Buttons(float y)
    {
        (string Kind, string Tone, string Text, string Icon)[] kinds =
        [
            ("Primary", "sun", "Play", "play"),
            ("Second", "sky", "Back", ""),
            ("Buy, claim", "leaf", "300", "coin"),
        ];
        var buttons = new Node("Buttons")
        {
            Caption("Normal", 204, y - 14),
            Caption("Pressed", 368, y - 14),
            Caption("Disabled", 532, y - 14),
            Square("square/sky", "settings", 664, y + 40, 66, .72f),
            Square("round/coral", "cross", 664, y + 130, 66),
            Square("square/leaf", "plus", 664, y + 220, 66),
        };
        foreach (var (row, (kind, tone, text, icon)) in kinds.Index())
        {
            buttons.Add(Caption(kind, 20, y + 42 + row * 90, Left));
            foreach (var (i, look) in new[] { tone, tone + "/pressed", "steel" }.Index())
                buttons.Add(Button(look, 130 + i * 164, y + 4 + row * 90, 148, 72, text, 31, icon, 42));
        }
        return buttons;
    }

    static Node Values(float y)
    {
        var values = new Node("Values")
        {
            Caption("Progress bars and sliders", 24, y - 8, Left),
            Bar("sun", 26, y + 14, 314, 34, .65f, "326 / 500", 25),
            Bar("leaf", 26, y + 66, 314, 22, .4f),
            Bar("coral", 26, y + 104, 150, 22, .85f),
            Bar("grape", 190, y + 104, 150, 22, .25f),
            Bar("sky", 40, y + 156, 286, 20, .7f),
            Box("knob", 215, y + 141, 50, 50),
            Box("pill", 233, y + 158, 14, 14).Tinted(0x2F97F2),
            Caption("Counters", 380, y - 8, Left),
            Counter("coin", 376, y + 32, 196, "48,250"),
            Counter("key", 584, y + 32, 124, "36", plus: false),
            Counter("ticket", 376, y + 98, 196, "7"),
            Icon("burst", 646, y + 102, 84),
            Text("x12", 646, y + 101, 28, TextStyle.Loud),
        };
        for (var i = 0; i < 4; i++)
            values.Add(Box(i < 2 ? "segment/full" : "segment", 380 + i * 82, y + 150, 74, 24));
        return values;
    }

    static Node News() =>
        new("News")
        {
            Caption("Banner, slides in from the top", 24, 1088, Left),
            Box("banner", 25, 1114, 394, 92),
            Box("disc/sun", 25, 1114, 92, 92),
            Icon("missions", 71, 1160, 74),
            Text("Mission done!", 137, 1143, 28, TextStyle.Loud, Left, 244),
            Text("Pick up super shoes", 137, 1181, 22, new() { Color = Tint.Of(0xFFE98A), Light = true }, Left, 244),
            Caption("Tip bubble", 448, 1088, Left),
            Box("bubble", 448, 1108, 250, 82),
            Box("bubble/tip", 622, 1186, 36, 26),
            Text("Double tap to ride your board", 470, 1148, 23, TextStyle.Dark, Left, 210, 2),
            Icon("hoverboard", 640, 1244, 64),
            Text("Gold", 60, 1246, 36, TextStyle.Gold),
            Text("Loud", 168, 1246, 36, TextStyle.Loud),
            Box("patch", 232, 1224, 224, 44).Tinted(0xDDEEFF),
            Text("Dark", 288, 1246, 28, TextStyle.Dark),
            Text("Soft", 392, 1246, 26, TextStyle.Soft),
        };
}
