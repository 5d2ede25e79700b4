using Art;
using static Gallery.Flat;

namespace Gallery;

/// <summary>A long list in the middle of its way: cells cut by the window, figures among the widgets, a bar that scrolls.</summary>
static class ListExhibit
{
    static readonly Exhibit[] exhibits = [new("list", Stage, Seconds: .1f, Width: 720, Height: 1280, Scale: 1)];

    static void Stage(World world)
    {
        string[] names = [.. world.Catalog.Labelled("figures")];
        var cell = new Node("Cell")
        {
            new Sprite("cell") { Size = new(560, 168) },
            new HitBox(),
            new Node("Name", at: new(-110, 30, 0))
            {
                new Label { Style = TextStyle.Dark, Pivot = Left, Size = new(300, 0) },
            },
            new Node("Figure", at: new(-200, -64, 0)),
            new Node("Value", at: new(-110, -30, 0))
            {
                new Sprite("bar") { Size = new(300, 26), Pivot = Left },
                new Node("Fill") { new Sprite("fill/sun") { Size = new(300, 26), Pivot = Left } },
            },
        };
        var track = new Sprite("bar") { Size = new(16, 700), FillKind = FillKind.TopToBottom };
        var knob = new Node("Knob") { new Sprite("knob") { Size = new(50, 50) } };
        var list = new RowList(cell)
        {
            RowHeight = 180,
            Bar = new(track) { Knob = knob, Slides = true },
            Fill = Show,
        };
        world.Add(
            new Node("Screen")
            {
                new Canvas(),
                new Panel(),
                Box("backdrop", 0, 0, 720, 1280),
                Box("panel", 30, 236, 660, 816),
                new Node("List", Canvas.At(330, 290))
                {
                    new Panel { Depth = 1, Clip = new(new(0, -350), new(580, 700)) },
                    list,
                    cell,
                },
                new Node("Scroll", Canvas.At(652, 640)) { track, list.Bar, knob },
            }
        );
        list.Show(names.Length);
        list.Place = .5f;

        void Show(Node row, int index)
        {
            row.Find("Name")!.Get<Label>()!.Text = $"{index + 1}  {names[index].Split('/')[^1]}";
            row.Find("Value/Fill")!.Get<Sprite>()!.Fill = index / (names.Length - 1f);
            var place = row.Find("Figure")!;
            foreach (var old in place.Children)
                old.Destroy();
            var figure = Skeleton.Build(world.Catalog.Model(names[index])!);
            figure.LocalScale = new(8);
            figure.LocalRotation = Angles.ToQuaternion(new(0, 160, 0));
            place.Add(figure);
        }
    }
}
