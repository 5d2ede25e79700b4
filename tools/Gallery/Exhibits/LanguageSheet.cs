using static Gallery.Flat;

namespace Gallery;

/// <summary>One popup in seven languages, with the same boxes everywhere.</summary>
static class LanguageSheet
{
    static readonly Exhibit[] exhibits =
    [
        new("languages", static world => world.Add(Build()), Width: 720, Height: 1280, Scale: 1),
    ];

    sealed record Texts(string Tag, string Name, string Title, string Question, string Mission, string Stay, string Leave);

    static readonly Texts[] languages =
    [
        new("en", "English", "Leave the run?", "You keep your coins, but the run ends here.", "Collect 500 coins", "Keep running", "Leave"),
        new(
            "de",
            "Deutsch",
            "Lauf wirklich verlassen?",
            "Deine Münzen behältst du, aber der Lauf endet hier.",
            "Sammle 500 Münzen",
            "Weiterlaufen",
            "Verlassen"
        ),
        new(
            "ru",
            "Русский",
            "Покинуть забег?",
            "Монеты останутся у тебя, но забег на этом закончится.",
            "Собери 500 монет",
            "Бежать дальше",
            "Выйти"
        ),
        new(
            "tr",
            "Türkçe",
            "Koşudan çıkılsın mı?",
            "Altınların sende kalır ama koşu burada biter.",
            "500 altın topla",
            "Koşmaya devam",
            "Çık"
        ),
        new(
            "hi",
            "हिन्दी",
            "दौड़ छोड़ें?",
            "आपके सिक्के आपके पास रहेंगे, लेकिन दौड़ यहीं ख़त्म हो जाएगी।",
            "500 सिक्के इकट्ठा करें",
            "दौड़ते रहें",
            "छोड़ें"
        ),
        new(
            "zh-CN",
            "简体中文",
            "要退出这次跑酷吗？",
            "金币会保留，但这次跑酷将到此结束。",
            "收集500枚金币",
            "继续跑",
            "退出"
        ),
        new(
            "ja",
            "日本語",
            "ランをやめますか？",
            "コインはそのまま残りますが、ランはここで終わります。",
            "コインを500枚あつめる",
            "走りつづける",
            "やめる"
        ),
    ];

    static Node Build()
    {
        var sheet = new Node("Sheet")
        {
            new Canvas(),
            new Panel(),
            Box("backdrop", 0, 0, 720, 1280),
            Text("One popup,", 36, 96, 38, TextStyle.Loud, Left),
            Text("seven languages", 36, 148, 38, TextStyle.Gold, Left, 310),
            Text(
                "Same boxes everywhere. Text wraps first, then shrinks, never below 70 %.",
                36,
                246,
                21,
                new() { Light = true },
                Left,
                300,
                4
            ),
        };
        foreach (var (i, texts) in languages.Index())
        {
            var place = i + 1;
            // the numbers of the popup count from its own corner
            var corner = Canvas.At(14 + place % 2 * 352, 6 + place / 2 * 316) - Canvas.At(0, 0) * .565f;
            var popup = new Node(texts.Name, corner) { Popup(texts) };
            popup.LocalScale = new(.565f);
            foreach (var label in AllBelow(popup))
                label.Language = texts.Tag;
            sheet.Add(popup);
        }
        return sheet;
    }

    static IEnumerable<Label> AllBelow(Node node) =>
        node.Children.SelectMany(AllBelow).Concat(node.Components.OfType<Label>());

    static IEnumerable<Node> Popup(Texts texts) =>
        [
            Box("panel", 16, 58, 580, 466),
            Box("panel/plate", 34, 122, 544, 374),
            .. Ribbon(texts.Title, 306, 62, 440, 84, 44),
            Text(texts.Question, 306, 198, 28, TextStyle.Dark, room: 490, lines: 3),
            Box("cell", 52, 256, 508, 108),
            Box("well", 64, 266, 80, 80),
            Icon("coin", 104, 306, 64),
            Text(texts.Mission, 162, 288, 28, TextStyle.Dark, Left, 380),
            .. Bar("sun", 166, 316, 374, 26, .65f, "326 / 500", 21),
            .. Button("sky", 52, 384, 184, 92, texts.Leave, 32),
            .. Button("sun", 256, 384, 304, 92, texts.Stay, 38),
            .. Pill(texts.Name, 306, 524, 24, alpha: 1),
        ];
}
