using Art;

namespace Laneway;

/// <summary>Everybody who runs, and the guard who chases them.</summary>
static partial class Runners
{
    const int Pale = 0xF9D3B8;
    const int Fair = 0xF3BC92;
    const int Olive = 0xDDA274;
    const int Brown = 0xB9744A;
    const int Deep = 0x8A5636;
    const int Dark = 0x5E3A28;

    /// <summary>The dark that stands for black.</summary>
    const int Ink = 0x34305E;
    const int Milk = 0xFFF8EA;

    static readonly IReadOnlyList<Runner> all =
        [
            .. Street(), .. Work(), .. Sport(), .. Stage(), .. Costumes(), .. Tales(), .. Travels(), .. Times(), .. Feasts(), .. Weddings(),
            .. Racers(), .. Chasers(),
        ];

    public static void AddTo(Catalog catalog)
    {
        foreach (var runner in all)
            for (var outfit = 0; outfit < runner.Looks.Count; outfit++)
            {
                var look = runner.Looks[outfit];
                var name = outfit > 0 ? $"{runner.Member} {outfit}" : runner.Member;
                var label = outfit > 0 ? "outfits" : "figures";
                catalog.AddPassing("Models/Figures/" + name, () => Figure.Build(look), label);
                catalog.Add("face/" + name, () => Portrait.Of(catalog.Model("Models/Figures/" + name)!), "face");
            }
        // players and rivals look like the first runners; as icons they are ready before a run
        for (var head = 1; head <= NameTools.Heads; head++)
        {
            var figure = "Models/Figures/" + all[head - 1].Member;
            catalog.Add(NameTools.GetHeadSprite(head), () => Portrait.Ready(catalog.Model(figure)!), "icon");
            catalog.AddPassing("Models/Figures/" + NameTools.GetHeadSprite(head), () => catalog.Model(figure)!);
        }
    }

    /// <summary>The station master: nobody else wears bottle green or a red cap.</summary>
    static Runner[] Chasers() =>
        [
            new("Guard", Look.Broad with
            {
                Name = "Guard", Scale = 1.16f, Legs = .92f, Torso = 1.05f, Belly = .85f, Skin = 0xF0B08C, Beard = Beard.Moustache,
                Hair = Hair.Short, HairColor = 0xFBF6EE, Hat = Hat.Round, HatColor = 0xE23B3B, HatBand = 0x13423A, Top = Top.LongCoat,
                TopColor = 0x1F6B50, TrouserColor = 0x4A3F63, ShoeColor = 0x7A4A3A, SoleColor = 0xF0E2CC, Held = Held.Paddle,
            }),
        ];
}
