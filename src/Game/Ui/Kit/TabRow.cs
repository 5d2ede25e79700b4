namespace Laneway;

/// <summary>Parts of one popup that take turns.</summary>
public sealed class TabRow : Component
{
    static readonly TextStyle idle = TextStyle.Dark with { Color = TextStyle.Soft.Color };
    readonly List<(Sprite Ground, Label Name)> tabs = [];

    public void Choose(int chosen)
    {
        foreach (var (i, (ground, name)) in tabs.Index())
        {
            ground.Name = i == chosen ? "tab/chosen" : "tab";
            name.Style = i == chosen ? TextStyle.Loud : idle;
        }
    }

    /// <param name="tap">Hears the number of a tab.</param>
    public static Node Build(out TabRow row, Vector3 at, float width, Action<int> tap, params ReadOnlySpan<LanguageKey> names)
    {
        row = new();
        var tabs = new Node("Tabs", at) { row };
        var room = width / names.Length;
        for (var i = 0; i < names.Length; i++)
        {
            var number = i;
            var text = Kit.Text(out var name, default, 27, room: room - 30).With(new LocalisedText { lanKey = names[i].ToString() });
            name.MayBreak = true;
            tabs.Add(Kit.Box(out var ground, "tab", new((i + .5f) * room - width / 2, 0, 0), new(room - 8, 60))
                .With(text)
                .With(new HitBox { Click = _ => Tap(number), Lead = -1 })
                .With(new ButtonColor(ground) { Hover = new(.94f) }));
            ground.Node.Name = names[i].ToString();
            row.tabs.Add((ground, name));
        }
        return tabs;

        void Tap(int number)
        {
            AudioPlayer.Found?.PlaySound("ui_tab", restart: true);
            tap(number);
        }
    }
}
