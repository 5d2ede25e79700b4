/*
 * Describes a group of runners as data: each entry pairs a member name with a look made by copying
 * a body preset, such as Slim or Tall, and changing the properties that differ. The entries in
 * braces after a runner are functions that turn one look into another outfit. The shared list
 * calls this method once while the class is initialised, and AddTo then walks each runner's Looks
 * to register a model and a face for every one. The member name becomes part of those catalog
 * names, so changing it changes the names under which the figure is found.
 */
using Art;
using static Art.Look;

namespace Laneway;

partial class Runners
{
    /// <summary>From many lands.</summary>
    static Runner[] Travels() =>
        [
            new("nijia", Slim with
            {
                Name = "Shin", Scale = .96f, Skin = Fair, Hat = Hat.Hood, HatColor = 0x45409A, HatBand = 0x35307A, Top = Top.Robe,
                TopColor = 0x45409A, SecondColor = 0xFF6FA8, Mark = Mark.Moon, TrouserColor = 0x35307A, ShoeColor = 0xFF6FA8,
                Neck = Neck.Scarf, NeckColor = 0xFF6FA8,
            })
            {
                // A with expression copies the look it is given, so hood, robe, moon, scarf and
                // scale need no mention here; only the colours change and Glow is switched on. The
                // colour groups of the first look are kept: hood and robe share one colour, hat
                // band and trousers a darker one, and sash colour, shoes and scarf the bright one.
                // Change a group together or the figure falls apart into odd pieces. Warrior below
                // names no ShoeColor and so keeps whatever its given look has.
                ["Dark"] = look => look with
                {
                    HatColor = 0x2F2C58, HatBand = 0x24204A, TopColor = 0x2F2C58, SecondColor = 0x5AF0C8, Glow = true,
                    TrouserColor = 0x24204A, ShoeColor = 0x5AF0C8, NeckColor = 0x5AF0C8,
                },
                ["Warrior"] = look => look with
                {
                    Crest = Crest.Horns, HatColor = 0xC83A4A, HatBand = 0x8A2A40, TopColor = 0xC83A4A, SecondColor = 0xFFD070,
                    Pads = true, TrouserColor = 0x5A2A48, NeckColor = 0xFFD070,
                },
            },
            new("venice", Tall with
            {
                Name = "Nico", Skin = Olive, Hair = Hair.Short, HairColor = 0x4A2B22, Hat = Hat.Brim, Brim = Brim.Boater,
                HatColor = 0xF5DC98, HatBand = 0x3F6FE0, Top = Top.Plain, TopColor = Milk, SecondColor = Milk, Mark = Mark.None,
                Hoops = [0x2E4B9E, 0x2E4B9E, 0x2E4B9E, 0x2E4B9E], TrouserColor = 0x2A3560, ShoeColor = 0x8A4B32, Back = Back.Blade,
                BackColor = 0xB9784F, BackSecond = 0x3F6FE0,
            })
            {
                // Hoops is replaced as a whole, not merged: the four blue hoops of the first look
                // give way to a single gold one. Back changes from Blade to Cape, so both back
                // colours are set again, since otherwise the cape would take the brown and blue
                // meant for the blade. The boater, the short hair, the Milk SecondColor and the
                // shoes come through from the copied look.
                ["Masked Ball"] = look => look with
                {
                    Eyewear = Eyewear.Mask, HatColor = 0x5A3A9A, HatBand = 0xFFC83A, TopColor = 0x7A4DC8, Hoops = [0xFFC83A],
                    TrouserColor = 0x45358A, Back = Back.Cape, BackColor = 0x5A3A9A, BackSecond = 0xFF7AA8,
                },
            },
            new("indiaGlobe", Slim with
            {
                Name = "Arjun", Skin = Brown, Beard = Beard.Moustache, HairColor = 0x2E2026, Hat = Hat.Turban, HatColor = 0xF0559A,
                HatBand = 0xFFC83A, Top = Top.Plain, TopColor = Milk, Mark = Mark.Leaf, Skirt = .32f, SkirtWidth = .5f,
                TrouserColor = 0xF2A33A, ShoeColor = 0x8A4B32, Back = Back.Ball, BackColor = 0x3FA0EE, BackSecond = 0x58C05A,
            })
            {
                // The skirt's length of .32 and width of .5 are carried over, so SkirtColors only
                // recolours it: its first colour equals TopColor and its second equals
                // TrouserColor, which ties the three together. Turban band, moustache and the ball
                // on the back also stay. Pilgrim below names no SkirtColors, and it changes just
                // BackSecond of the ball's two colours.
                ["Royal"] = look => look with
                {
                    HatColor = 0x8A3AC0, TopColor = 0xFFB04A, SkirtColors = [0xFFB04A, 0x8A3AC0], TrouserColor = 0x8A3AC0,
                    Neck = Neck.Collar, NeckColor = 0xFFE0A0,
                },
                ["Pilgrim"] = look => look with
                {
                    HatColor = 0xFF9A2E, TopColor = 0xFFB86A, TrouserColor = 0xFF9A2E, Neck = Neck.Garland, NeckColor = 0xFFD23F,
                    BackSecond = Milk,
                },
            },
            new("arabianPrince", Tall with
            {
                Name = "Samir", Skin = Olive, Beard = Beard.Full, HairColor = 0x2E2026, Hat = Hat.Veil, HatColor = Milk, HatBand = Ink,
                Top = Top.Robe, TopColor = 0xFFF3DC, SecondColor = 0x1FA7A0, Mark = Mark.None, Skirt = .9f, SkirtWidth = .6f,
                TrouserColor = 0xFFF3DC, ShoeColor = 0xB9784F, Back = Back.Cape, BackColor = 0x1FA7A0, BackSecond = 0x14807C,
            })
            {
                // Changing Top from Robe to Plain does not remove the long skirt, because Skirt is
                // a separate property and .9 would be copied along; that is why it is set to 0
                // here. Back.None likewise takes off the cape, while BackColor and BackSecond keep
                // their old values in the look. The veil with its Ink band, the beard and the
                // shoes stay. The runners after this one have no braces and so add no outfits of
                // their own.
                ["Match Day"] = look => look with
                {
                    Top = Top.Plain, TopColor = 0x8A3A8E, SecondColor = Milk, Hoops = [Milk, Milk], Skirt = 0, TrouserColor = Milk,
                    Neck = Neck.Scarf, NeckColor = 0x8A3A8E, Back = Back.None,
                },
            },
            new("americanIndian", Tall with
            {
                Name = "River", Skin = Brown, Hair = Hair.Braids, HairColor = 0x2A2030, Hat = Hat.Brim, Brim = Brim.Boater,
                HatColor = 0x4A4A86, HatBand = 0xFF8A4A, Top = Top.Plain, TopColor = 0x1FA7B0, Mark = Mark.None,
                Hoops = [0xFF8A4A, 0xFFD95A, 0xE8457A], Skirt = .28f, SkirtWidth = .4f, SkirtColors = [0x1FA7B0, 0xFFD95A],
                TrouserColor = 0x34508A, ShoeColor = 0xC88A4A,
            }),
            new("chinaLee", Slim with
            {
                Name = "Jun", Skin = Fair, Hair = Hair.Short, HairColor = 0x2A2030, Hat = Hat.Band, HatColor = 0xFFF3DC, Top = Top.Robe,
                TopColor = 0x3FB890, SecondColor = 0xFFF3DC, Mark = Mark.Leaf, TrouserColor = 0x3FB890, ShoeColor = Ink,
            }),
            new("japanGirl", Slim with
            {
                Name = "Hana", Scale = .95f, Skin = Pale, Lashes = true, Hair = Hair.TopBun, HairColor = 0x33263A, Top = Top.Robe,
                TopColor = 0xFFA8C4, SecondColor = 0x1FA7A0, Mark = Mark.None, Skirt = .88f, SkirtWidth = .42f,
                SkirtColors = [0xFFA8C4, 0xFFA8C4, 0xF0628A], TrouserColor = 0xFFA8C4, ShoeColor = 0xF0628A, NeckColor = 0xFF5D8F,
                Back = Back.Obi, BackColor = 0x1FA7A0, BackSecond = 0x14807C,
            }),
            new("Swaraj", Usual with
            {
                Name = "Swaraj", Skin = Brown, Grin = true, Hair = Hair.Quiff, HairColor = 0x2A2026, Top = Top.Vest, TopColor = 0x3FA868,
                SecondColor = Milk, Mark = Mark.Diamond, Skirt = .3f, SkirtWidth = .5f, SkirtColors = [Milk], TrouserColor = Milk,
                ShoeColor = 0xB9784F, Back = Back.Staff, BackColor = 0xB9784F, BackSecond = 0xFF9A2E,
            }),
            new("RunnerIndia", Slim with
            {
                Name = "Asha", Skin = Brown, Lashes = true, Grin = true, Hair = Hair.TopBun, HairColor = 0x2A2030, Top = Top.Tee,
                TopColor = 0xE0408A, SecondColor = Milk, Mark = Mark.None, Neck = Neck.Garland, Skirt = .28f, SkirtWidth = .5f,
                TrouserColor = 0xFFA82E, ShoeColor = 0x1FA7A0, NeckColor = 0xFFA82E, Back = Back.Fan, Fan = new(7, 4.8f, 27, 0),
                BackColor = 0x1FA7B0, BackSecond = 0x4A5AD8,
            }),
            new("CrazyRunnerKoreanGirl", Slim with
            {
                Name = "Ara", Skin = Pale, Lashes = true, Hair = Hair.Plait, HairColor = 0x2E2434, Top = Top.Robe, TopColor = 0xFFDF6A,
                SecondColor = 0x5FC8B8, Mark = Mark.None, Skirt = .93f, SkirtWidth = 1.25f,
                SkirtColors = [0xE8457A, 0xE8457A, 0xE8457A, Milk], TrouserColor = Milk, ShoeColor = 0x5FC8B8, NeckColor = 0xF0506A,
            }),
        ];
}
