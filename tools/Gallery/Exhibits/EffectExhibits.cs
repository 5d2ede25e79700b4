using static Gallery.Flat;

namespace Gallery;

/// <summary>Light that passes over buttons and prizes, and colours that run into each other.</summary>
static class EffectExhibits
{
    static readonly Exhibit[] exhibits =
    [
        new("effects", static world => world.Add(Build()), Seconds: .1f, Width: 720, Height: 1280, Scale: 1),
    ];

    static Node Build()
    {
        var sheet = new Node("Sheet") { new Canvas(), new Panel(), Box("backdrop", 0, 0, 720, 1280) };
        for (var i = 0; i < 5; i++)
        {
            var gleam = .15f + i * .175f;
            var button = Kit.Button(
                out _, LanguageKey.TAP_TO_PLAY, "Play", "sun", Canvas.At(210, 110 + i * 150), new(360, 128), 60, "play", 88);
            var claim = Kit.Button(out _, LanguageKey.TAP_TO_PLAY, "Play", "leaf", Canvas.At(510, 110 + i * 150), new(180, 72), 30);
            var prize = Kit.Box("day/great", Canvas.At(76 + i * 142, 880), new(130, 146))
                .With(Kit.Icon(out var chest, "chest-gold", default, 84));
            chest.Gleam = gleam;
            button.Get<Sprite>()!.Gleam = gleam;
            claim.Get<Sprite>()!.Gleam = gleam;
            sheet.With([button, claim, prize]);
        }
        sheet.Add(new Node("Gradient", Canvas.At(360, 1080))
        {
            new GradientUISprite("pill") { Size = new(600, 120), topColor = Tint.Of(0xFFF3A8), bottomColor = Tint.Of(0xE58200) },
        });
        return sheet;
    }
}
