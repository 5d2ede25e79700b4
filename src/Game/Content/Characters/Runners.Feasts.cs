/*
 * Builds the runners dressed for festivals, many of them in skirts whose colours come as a list. A
 * preset such as Slim or Stout is overlaid with the runner's own values, and bracketed entries
 * then add outfits through Runner's indexer. That setter applies the function to the usual look,
 * never to the outfit before it, so whatever an entry leaves out falls back to the usual value. A
 * list such as SkirtColors is replaced whole, not merged, and where its first entries repeat
 * TopColor, both need changing for bodice and skirt to match.
 */
using Art;
using static Art.Look;

namespace Laneway;

partial class Runners
{
    /// <summary>Dressed for feast days.</summary>
    static Runner[] Feasts() =>
        [
            new("princess", Slim with
            {
                Name = "Amina", Skin = Deep, Lashes = true, Hair = Hair.Curls, HairColor = 0x33222E, Hat = Hat.Crown, HatColor = 0xFFC83A,
                HatBand = 0xF0559A, Top = Top.Dress, TopColor = 0xB48CF0, SecondColor = 0xFFE9F6, Mark = Mark.None, Skirt = .95f,
                SkirtWidth = 1.1f, SkirtColors = [0xB48CF0, 0xCBAAF7, 0xE2CCFB], TrouserColor = 0xB48CF0, ShoeColor = 0xF0559A,
                Back = Back.Obi, BackColor = 0xF0559A, BackSecond = 0xF98AC0,
            })
            {
                // SkirtWidth grows from 1.1 to 1.3 while the length stays at .95, so the gown gets
                // wider but no longer. TopColor and the first skirt colour are both 0x2FB8B0. The
                // obi is not named and keeps 0xF0559A, though the shoes and hat band that matched
                // it change.
                ["Ball Gown"] = look => look with
                {
                    HatBand = 0x2FB8B0, TopColor = 0x2FB8B0, SkirtWidth = 1.3f, SkirtColors = [0x2FB8B0, 0x6AD8CC, 0xC8F5E8],
                    ShoeColor = 0xFFB84A,
                },
            },
            new("lionDance", Usual with
            {
                Name = "Bo", Skin = Fair, Grin = true, Hat = Hat.Hood, Crest = Crest.FrogEyes, HatColor = 0xE83F5A, HatBand = Milk,
                Top = Top.Plain, TopColor = 0xE83F5A, SecondColor = 0xFFD95A, Mark = Mark.None, Hoops = [0xFFD95A, Milk, 0xFFD95A],
                Skirt = .35f, SkirtColors = [0xFFD95A, 0xE83F5A, Milk], TrouserColor = 0xE83F5A, ShoeColor = 0xFFD95A, Neck = Neck.Ruff,
                NeckColor = Milk, Back = Back.Cape, BackColor = 0xFFC23A, BackSecond = Milk,
            }),
            new("godOfWealth", Stout with
            {
                Name = "Uncle Fu", Scale = 1.02f, Skin = Fair, Beard = Beard.Long, Hair = Hair.Short, HairColor = Ink, Hat = Hat.Brim,
                Brim = new(1.9f, 1.6f, 1.2f), Crest = Crest.SideWings, HatColor = 0x8A2F5A, HatBand = 0xFFC83A, Top = Top.Robe,
                TopColor = 0xD8405A, SecondColor = 0xFFD070, Mark = Mark.Sun, Skirt = .9f, SkirtWidth = .6f,
                SkirtColors = [0xD8405A, 0xD8405A, 0xD8405A, 0xFFD070], TrouserColor = 0x8A2F5A, ShoeColor = Ink,
            }),
            new("chinaDoll", Kid with
            {
                Name = "Mei", Skin = Pale, Lashes = true, Hair = Hair.Buns, HairColor = 0x2E2434, Top = Top.Dress, TopColor = 0xFF6458,
                SecondColor = Milk, Mark = Mark.Flower, Skirt = .45f, SkirtWidth = 1.2f, SkirtColors = [0xFF6458, 0xFF6458, Milk],
                TrouserColor = 0x3FA890, ShoeColor = 0xFFC070, Neck = Neck.Collar, NeckColor = Milk,
            })
            {
                // Bunny does not inherit Royal's crown, because it too starts from the usual look.
                // It clears the hair as it puts up the hood, since Hair.Buns would otherwise still
                // be set beneath it. Its skirt list has two colours where the usual look and Royal
                // have three. The flower mark, the Milk collar and the 0xFFC070 shoes stay in both
                // outfits.
                ["Royal"] = look => look with
                {
                    Hat = Hat.Crown, HatColor = 0xFFC83A, HatBand = 0xF0559A, TopColor = 0x8A5AD8,
                    SkirtColors = [0x8A5AD8, 0x8A5AD8, 0xFFD070],
                },
                ["Bunny"] = look => look with
                {
                    Hair = Hair.None, Hat = Hat.Hood, Crest = Crest.LongEars, HatColor = Milk, HatBand = 0xFFB0C8, TopColor = 0xFFB0C8,
                    SkirtColors = [0xFFB0C8, Milk], TrouserColor = Milk,
                },
            },
            new("irishGirl", Slim with
            {
                Name = "Maeve", Scale = .96f, Skin = Pale, Lashes = true, Grin = true, Hair = Hair.Curls, HairColor = 0xE8602E,
                Top = Top.Dress, TopColor = 0x2FB868, SecondColor = Milk, Mark = Mark.Clover, Skirt = .42f, SkirtWidth = 1.1f,
                SkirtColors = [0x2FB868, 0x2FB868, Milk], TrouserColor = Milk, ShoeColor = 0x4A3A68,
            })
            {
                // The first two skirt colours repeat TopColor, so 0xFF7AA8 is written three times
                // here; missing one would leave a green band or bodice. The Milk hem is repeated
                // as well, because the new list replaces the old one entirely. Mark.Clover and the
                // Milk trousers carry over.
                ["Pink"] = look => look with
                {
                    TopColor = 0xFF7AA8, SkirtColors = [0xFF7AA8, 0xFF7AA8, Milk], ShoeColor = 0x2F9A5A,
                },
            },
            new("irishBoy", Usual with
            {
                Name = "Declan", Scale = .96f, Skin = Pale, Grin = true, Hair = Hair.Short, HairColor = 0xB8562E, Hat = Hat.Cap,
                HatColor = 0x8A6A4A, HatBand = 0x8A6A4A, Top = Top.Plain, TopColor = 0xF2E2C0, SecondColor = 0x3FA060, Mark = Mark.None,
                Skirt = .35f, SkirtColors = [0x3FA060, 0x8AD060, 0x3FA060, 0x8AD060], TrouserColor = 0xF2E2C0, ShoeColor = 0x8A5A3A,
                Back = Back.Dome, BackColor = 0xFFE4B8, BackSecond = 0x9A5A34,
            })
            {
                // TrouserColor is Pale, the same value as this runner's Skin, so with Shorts set
                // the legs take the skin's colour below the kilt. If Skin changes, this must
                // follow. The skirt list goes from four colours to five over an unchanged length
                // of .35. HatColor and HatBand are equal in the usual look and are kept equal
                // here.
                ["Kilt"] = look => look with
                {
                    HatColor = 0x3F6FB8, HatBand = 0x3F6FB8, TopColor = 0x5A8FD8,
                    SkirtColors = [0xC83A4A, 0x2F6F4A, 0xC83A4A, 0xFFC83A, 0x2F6F4A], Shorts = true, TrouserColor = Pale,
                },
            },
            new("leiDayBoy", Usual with
            {
                Name = "Kai", Skin = Brown, Grin = true, Hair = Hair.Short, HairColor = 0x33222E, Top = Top.Tee, TopColor = 0x2F8FE8,
                SecondColor = 0xFFE9A8, Mark = Mark.None, Dots = true, Shorts = true, TrouserColor = 0xFFE4B0, ShoeColor = 0xFF7A4A,
                Neck = Neck.Garland, NeckColor = 0xFF6FA0, Back = Back.Guitar, BackColor = 0xF2A24A, BackSecond = Milk,
            })
            {
                // NeckColor has to change along with the shirt: the usual garland, 0xFF6FA0, would
                // nearly vanish against a top of 0xFF7AB0. Dots, shorts and the guitar with its
                // colours carry over. The title may repeat one used by another runner, as outfits
                // are kept per Runner.
                ["Pink"] = look => look with
                {
                    TopColor = 0xFF7AB0, SecondColor = Milk, ShoeColor = 0x2FB8C8, NeckColor = 0xFFD95A,
                },
            },
            new("leiDayGirl", Slim with
            {
                Name = "Leilani", Skin = Brown, Lashes = true, Grin = true, Hair = Hair.Long, HairColor = 0x33222E, Hat = Hat.Wreath,
                HatColor = 0xFFD95A, HatBand = 0xFF7AA8, Top = Top.Dress, TopColor = 0xFF7A5A, SecondColor = Milk, Mark = Mark.None,
                Skirt = .9f, SkirtWidth = .7f, SkirtColors = [0xFF7A5A, 0xFF7A5A, 0xFF9C80, 0xFFD0B8], TrouserColor = Milk,
                ShoeColor = 0x2FB8B0, Neck = Neck.Garland, NeckColor = Milk, BackSecond = 0xFFD95A,
            })
            {
                // All four skirt colours are given again, the first two equal to TopColor and the
                // last two paler, which keeps the fade toward the hem. The wreath, the Milk
                // garland and the 0x2FB8B0 shoes stay as they were.
                ["Red"] = look => look with
                {
                    TopColor = 0xE83A5A, SkirtColors = [0xE83A5A, 0xE83A5A, 0xFF7A7A, 0xFFE0D0],
                },
            },
            new("ganesha", Stout with
            {
                Name = "Ganesh", Skin = Brown, Beard = Beard.Moustache, HairColor = 0x2E2026, Hat = Hat.Turban, HatColor = 0xFF9A2E,
                HatBand = 0xF0559A, Top = Top.Plain, TopColor = Milk, SecondColor = Milk, Mark = Mark.None, Skirt = .34f,
                SkirtWidth = .5f, TrouserColor = Milk, ShoeColor = 0xB9784F, Neck = Neck.Garland, NeckColor = 0xFFA82E, Back = Back.Dome,
                BackColor = 0xE84F6A, BackSecond = 0xFFD070,
            }),
            new("Paddy", Stout with
            {
                Name = "Paddy", Skin = Pale, Beard = Beard.Full, Hair = Hair.Short, HairColor = 0xE0702E, Hat = Hat.Brim,
                Brim = Brim.Topper, HatColor = 0x3FB868, HatBand = 0xFFC83A, Top = Top.Vest, TopColor = 0x3FB868, SecondColor = 0xFFF3DC,
                TrouserColor = 0x8A6A4A, ShoeColor = 0x8A4B32, Back = Back.Guitar, BackColor = 0xD8722E, BackSecond = 0x5A3424,
            }),
        ];
}
