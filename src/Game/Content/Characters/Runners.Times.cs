/*
 * Builds the characters from the distant past, returned by Times() as a new array on each call,
 * using the usual chain of preset, with block and outfit functions. Several outfits here are
 * costumes that swap hats, crests, backs or tails, so they depend closely on what the base look
 * already wears. Each is written against its own runner's base look, and stacking one outfit on
 * another could leave pieces of the first behind.
 */
using Art;
using static Art.Look;

namespace Laneway;

partial class Runners
{
    /// <summary>From long ago.</summary>
    static Runner[] Times() =>
        [
            new("vikingWarrior", Broad with
            {
                Name = "Sigrid", Scale = 1.08f, Bulk = 1.15f, Skin = Pale, Lashes = true, Hair = Hair.Braids, HairColor = 0xF2C45A,
                Hat = Hat.Brim, Brim = Brim.Bowler, Crest = Crest.Horns, HatColor = 0x9DB2D8, HatBand = 0xFFF0D0, Top = Top.Plain,
                TopColor = 0x8A5A3A, SecondColor = 0xE0B070, Mark = Mark.None, Skirt = .3f, SkirtWidth = .6f, TrouserColor = 0x4A6A9A,
                ShoeColor = 0x6A4230, Neck = Neck.Collar, NeckColor = 0xC89A6A, Back = Back.Dome, BackColor = 0x2F8FB8,
                BackSecond = 0xFFE9C0,
            })
            {
                // One gold, 0xFFC83A, is written into HatColor, SecondColor and BackSecond, so all
                // three need editing to change it. The shapes are inherited, including the horns,
                // collar and dome, as are HatBand, the trousers and the shoes.
                ["Royal"] = look => look with
                {
                    HatColor = 0xFFC83A, TopColor = 0x3F4FA8, SecondColor = 0xFFC83A, NeckColor = Milk, BackColor = 0xC83A6E,
                    BackSecond = 0xFFC83A,
                },
            },
            new("eqyptianPrincess", Slim with
            {
                Name = "Merit", Skin = Brown, Lashes = true, Hair = Hair.Bob, HairColor = 0x2A2444, Hat = Hat.Band, HatColor = 0xFFC83A,
                Top = Top.Dress, TopColor = Milk, SecondColor = 0xFFC83A, Mark = Mark.None, Bangles = true, Skirt = .85f,
                SkirtWidth = .45f, SkirtColors = [Milk, 0xFFE9B8, Milk], TrouserColor = Milk, ShoeColor = 0xFFC83A, Neck = Neck.Collar,
                NeckColor = 0x24B8C0, BackSecond = 0xFFC83A,
            }),
            new("primitiveBoy", Kid with
            {
                Name = "Ugo", Skin = Olive, Grin = true, Hair = Hair.Curls, HairColor = 0x6A3E26, Top = Top.Dress, TopColor = 0xC8502E,
                SecondColor = 0xFFE0B0, Mark = Mark.None, Dots = true, Shorts = true, TrouserColor = 0x7A3A28, ShoeColor = 0x8A5A3A,
                SoleColor = 0xC89A6A, Back = Back.Blade, BackColor = 0x8A5A3A, BackSecond = 0x8A5A3A,
            })
            {
                // Eagle replaces the blade with feathers and adds a plume, setting HatBand beside
                // the crest though there is no Hat. Moss Spirit names no shapes, so it keeps the
                // blade only when given the base look; applied after Eagle it would keep the
                // feathers and plume. Its BackColor and BackSecond are equal, as in the base
                // entry.
                ["Eagle"] = look => look with
                {
                    Crest = Crest.Plume, HatBand = 0xFFF8EA, TopColor = 0xFFE0B0, SecondColor = 0x8A4A2A, Back = Back.Feathers,
                    BackColor = 0x9A6238, BackSecond = Milk,
                },
                ["Moss Spirit"] = look => look with
                {
                    Skin = 0xD0B8F0, HairColor = 0x4FA858, TopColor = 0xB0683A, SecondColor = 0xC8F08A, TrouserColor = 0x7A4A3A,
                    BackColor = 0x6A8A3A, BackSecond = 0x6A8A3A,
                },
            },
            new("primitiveGirl", Slim with
            {
                Name = "Runa", Scale = .92f, Skin = Brown, Lashes = true, Hair = Hair.Tail, HairColor = 0xC8582E, Hat = Hat.Wreath,
                HatColor = 0x58B85A, HatBand = 0x8AD86A, Top = Top.Dress, TopColor = 0xFFE4B0, SecondColor = 0x9A5A34, Mark = Mark.Flame,
                Glow = true, Dots = true, Shorts = true, TrouserColor = 0x7A4A3A, ShoeColor = 0x8A5A3A, SoleColor = 0xC89A6A,
                NeckColor = 0xFFF0D0, Back = Back.Staff, BackColor = 0x8A5A3A, BackSecond = 0xFF8A2E,
            })
            {
                // Fox needs Hat.None to remove the inherited wreath before the pointed ears and
                // tail take over, and it reuses HatBand as Milk. Blossom Spirit keeps the wreath
                // and recolours it. The staff stays in both, but only Blossom Spirit changes its
                // BackSecond, from 0xFF8A2E to 0xFF6FC0.
                ["Fox"] = look => look with
                {
                    Hat = Hat.None, Crest = Crest.PointedEars, HatBand = Milk, TopColor = 0xF0843A, SecondColor = Milk, Tail = Tail.Bushy,
                },
                ["Blossom Spirit"] = look => look with
                {
                    Skin = 0x9AD08A, HairColor = 0x3A7A4A, HatColor = 0xFF9AC0, HatBand = 0xFFF0A0, TopColor = 0xFF9AC0,
                    SecondColor = 0xFFF0A0, TrouserColor = 0x8A4A7A, BackSecond = 0xFF6FC0,
                },
            },
            new("tangYouth", Slim with
            {
                Name = "Yun", Skin = Fair, Hair = Hair.TopBun, HairColor = 0x2E2434, Top = Top.Robe, TopColor = 0x7CBCF0,
                SecondColor = 0xFFA070, Mark = Mark.None, Skirt = .72f, SkirtWidth = .5f, TrouserColor = 0x7CBCF0, ShoeColor = 0x4A5A9A,
                NeckColor = 0xFFA070, Back = Back.Roll, BackColor = Milk, BackSecond = 0xB9784F,
            })
            {
                // Hair.None and Back.None clear the top bun and roll, which the copy would
                // otherwise keep beside the hood and tail. Hood, top and trousers share 0xF0984A.
                // The robe, skirt length and NeckColor come from the base look.
                ["Fox Friend"] = look => look with
                {
                    Hair = Hair.None, Hat = Hat.Hood, Crest = Crest.PointedEars, HatColor = 0xF0984A, HatBand = Milk, TopColor = 0xF0984A,
                    SecondColor = Milk, TrouserColor = 0xF0984A, Back = Back.None, Tail = Tail.Bushy,
                },
            },
        ];
}
