using Art;
using static Art.Look;

namespace Laneway;

partial class Runners
{
    /// <summary>The wild racers, whatever it is that drives them.</summary>
    static Runner[] Racers() =>
        [
            new("crazyRunner01", Usual with
            {
                Name = "Tilly Turbo", Skin = Fair, Eyewear = Eyewear.Goggles, Lashes = true, Grin = true, Hair = Hair.Spikes,
                HairColor = 0xFFD23F, HatBand = 0xFF6B4A, Top = Top.Plain, TopColor = 0x2F55B8, SecondColor = Milk, Mark = Mark.Bib,
                TrouserColor = 0x2F55B8, ShoeColor = 0xFF6B4A, Back = Back.Tanks, BackColor = 0xFF6B4A, BackSecond = 0xFFE9C0,
            }),
            new("crazyRunner02", Tall with
            {
                Name = "Flap Jack", Skin = Deep, Eyewear = Eyewear.Goggles, Grin = true, Hair = Hair.Short, HairColor = 0xF2B84A,
                HatBand = 0x58C870, Top = Top.Plain, TopColor = 0x58C870, SecondColor = Milk, Mark = Mark.Bib, TrouserColor = 0x2F7F6A,
                ShoeColor = 0xFF9A3A, Back = Back.Feathers, BackColor = 0xFFF8EA, BackSecond = 0xFFC0A0,
            }),
            new("crazyRunner03", Slim with
            {
                Name = "Boing Bea", Scale = .94f, Skin = Fair, Eyewear = Eyewear.Goggles, Lashes = true, Grin = true, Hair = Hair.Buns,
                HairColor = 0xFFC84A, HatBand = 0xF0559A, Top = Top.Plain, TopColor = 0xF0559A, SecondColor = Milk, Mark = Mark.Smile,
                TrouserColor = 0x7A3FA0, ShoeColor = 0xFFC84A, NeckColor = 0xF0559A, Back = Back.Ball, BackColor = 0xFF8A2E,
                BackSecond = Milk,
            }),
            new("crazyRunnerKelvin", Usual with
            {
                Name = "Chilly Phil", Skin = Olive, Eyewear = Eyewear.Goggles, Grin = true, Hair = Hair.Quiff, HairColor = 0xD8F4FF,
                HairTip = 0x3FA8F0, HatBand = 0x3FA8F0, Top = Top.Plain, TopColor = 0x3FA8F0, SecondColor = Milk, Mark = Mark.Snow,
                TrouserColor = 0x2F6FC0, ShoeColor = 0xD8F4FF, Back = Back.Pack, BackColor = 0xFDFDFF, BackSecond = 0x8FD8F8,
            }),
            new("crazyRunner05", Usual with
            {
                Name = "Kit Kaboom", Scale = .95f, Skin = Brown, Grin = true, Hat = Hat.Helmet, HatColor = Milk, HatBand = 0xFF5D6E,
                Top = Top.Plain, TopColor = 0xFF7A4A, SecondColor = Milk, Mark = Mark.Star, TrouserColor = Milk, ShoeColor = 0x2FB8D0,
                Back = Back.Cape, BackColor = 0x2FB8D0, BackSecond = 0xFFD93A,
            }),
        ];
}
