/*
 * Builds the group of school and street characters, returned by Street() as a new array on each
 * call. A look is settled in layers: the body preset supplies every field, the entry's with block
 * overrides some, and an outfit, when its function is called, overrides some again. A field
 * missing from an entry is therefore not blank but inherited, as with "slick", whose jacket, scarf
 * and satchel take their colours from Usual. Many outfits here change shapes as well as colours,
 * so they must also switch off whatever the base look turned on. Editing a base look thus reaches
 * its outfits wherever they do not name the field.
 */
using Art;
using static Art.Look;

namespace Laneway;

partial class Runners
{
    /// <summary>In school, on the way to it and out in the street.</summary>
    static Runner[] Street() =>
        [
            new("slick", Usual with
            {
                Name = "Ellen", Skin = Fair, Lashes = true, Grin = true, Hair = Hair.Bob, HairColor = 0x7A3E2A, Top = Top.Jacket,
                Neck = Neck.Scarf, Back = Back.Satchel,
            })
            {
                // The base entry sets no clothing colours, so these outfits name their own and do
                // not follow the preset for the fields they list. Scout keeps the jacket and adds
                // a headband, tying hat, shoes and scarf together with 0xFF8A3A. Cool swaps the
                // jacket for Top.Plain and gives it a bolt mark, with 0xFF6FA8 shared by shoes,
                // scarf and satchel. The scarf and satchel themselves come from the base look, so
                // removing either there would remove it from both outfits.
                ["Scout"] = look => look with
                {
                    Hat = Hat.Band, HatColor = 0xFF8A3A, TopColor = 0x7A9A4A, SecondColor = 0xF2E2B0, TrouserColor = 0x8A6A4A,
                    ShoeColor = 0xFF8A3A, NeckColor = 0xFF8A3A, BackColor = 0x6A4A34,
                },
                ["Cool"] = look => look with
                {
                    Eyewear = Eyewear.Shades, Top = Top.Plain, TopColor = 0x7A4DF0, SecondColor = 0x6AF0E0, Mark = Mark.Bolt,
                    TrouserColor = 0x3A3A86, ShoeColor = 0xFF6FA8, NeckColor = 0xFF6FA8, BackColor = 0xFF6FA8,
                },
            },
            new("spike", Usual with
            {
                Name = "Tag", Skin = Dark, Hair = Hair.Spikes, HairColor = 0x38E0A0, Top = Top.Tee, TopColor = 0x4B3A9E,
                SecondColor = 0x38E0A0, Mark = Mark.Star, Shorts = true, TrouserColor = 0xE9E4F5, ShoeColor = 0xFF6B4A,
            })
            {
                // Shorts has to be set to false here because the base look sets it to true and the
                // copy would otherwise keep it. The bow's 0xFF6B4A repeats the base ShoeColor,
                // which this outfit inherits, so a change to the shoes in the base entry would
                // need the same change here to keep them matching. Mark.Star is also inherited,
                // since Mark is not named.
                ["Smart"] = look => look with
                {
                    Top = Top.Suit, TopColor = 0x3FA890, SecondColor = Milk, Shorts = false, TrouserColor = 0x2F7F78, Neck = Neck.Bow,
                    NeckColor = 0xFF6B4A,
                },
            },
            new("headset", Slim with
            {
                Name = "Odette", Scale = .96f, Skin = Deep, Lashes = true, Hair = Hair.Afro, HairColor = 0x2E1E24, Hat = Hat.Phones,
                HatColor = 0x17C3B2, Top = Top.Dungarees, TopColor = 0x3F6FE0, SecondColor = 0xFFD23F, TrouserColor = 0x3F6FE0,
                ShoeColor = 0xFF5D8F,
            }),
            new("bracelet", Slim with
            {
                Name = "Zuri", Skin = Dark, Lashes = true, Grin = true, Hair = Hair.Buns, HairColor = 0x24B8B0, Top = Top.Tee,
                TopColor = 0xFFF3DC, Mark = Mark.None, Hoops = [0xF0559A, 0xFF9F2E, 0x58C870, 0x3F8FE8], Bangles = true, Skirt = .4f,
                SkirtColors = [0xF0559A, 0xFF9F2E], TrouserColor = 0x7A3FA0, ShoeColor = 0x24B8B0, NeckColor = 0xFF7A4A,
                BackSecond = 0x24B8B0,
            }),
            new("blackfive", Tall with
            {
                Name = "Dante", Skin = Dark, Eyewear = Eyewear.Shades, Grin = true, Hair = Hair.Short, HairColor = 0x2A1A1E,
                Hat = Hat.Cap, HatColor = 0x7A4DF0, HatBand = 0xFF8A2E, Top = Top.Plain, TopColor = 0xFF8A2E, SecondColor = Milk,
                Mark = Mark.Note, TrouserColor = 0x7A4DF0, ShoeColor = Milk,
            })
            {
                // Assigning Hat replaces the cap, because the field holds a single value, and
                // Eyewear.None is needed to take off the inherited shades. The roll is new, as the
                // base entry sets no Back, so both of its colours are given along with it. The
                // headband and top share 0x58C8A8. SecondColor and ShoeColor stay Milk, and
                // HatBand keeps the cap's 0xFF8A2E.
                ["Yoga"] = look => look with
                {
                    Eyewear = Eyewear.None, Hat = Hat.Band, HatColor = 0x58C8A8, Top = Top.Tee, TopColor = 0x58C8A8, Mark = Mark.Flower,
                    TrouserColor = 0xFFA88A, Back = Back.Roll, BackColor = 0xB48CF0, BackSecond = Milk,
                },
            },
            new("lollipop", Kid with
            {
                Name = "Lolly", Skin = Pale, Lashes = true, Grin = true, Hair = Hair.Buns, HairColor = 0xFF9CC8, Top = Top.Tee,
                TopColor = 0x8AE8CC, SecondColor = Milk, Mark = Mark.Heart, Skirt = .4f, SkirtWidth = 1.4f,
                SkirtColors = [0x8AE8CC, 0xFFB8D8], TrouserColor = 0xFFB8D8, ShoeColor = 0xFF5D8F, NeckColor = 0x6FE0C0, Back = Back.Disc,
                BackColor = 0xFF5D8F, BackSecond = Milk,
            }),
            new("explorer", Usual with
            {
                Name = "Safia", Skin = Deep, Lashes = true, Hair = Hair.Curls, HairColor = 0x3A2230, Hat = Hat.Brim, Brim = Brim.SunHat,
                HatColor = 0xD8BE84, HatBand = 0x8A5A3A, Top = Top.Plain, TopColor = 0xE2C78E, SecondColor = 0x8A5A3A, Mark = Mark.None,
                Shorts = true, TrouserColor = 0xB08A5A, ShoeColor = 0x8A4B32, Back = Back.Pack, BackColor = 0x3FA06A,
                BackSecond = 0xF2A33A,
            })
            {
                // Hair.None goes with the hood, since the base look's curls would otherwise remain
                // set in the copy. Shorts is turned off for the same reason. The hood and top
                // share 0xFF7F3A, so they should be recoloured together. Back.Pack is inherited
                // and just gets new colours, while Brim.SunHat also stays in the copy although Hat
                // is no longer Hat.Brim.
                ["Polar"] = look => look with
                {
                    Hair = Hair.None, Hat = Hat.Hood, HatColor = 0xFF7F3A, HatBand = Milk, TopColor = 0xFF7F3A, Shorts = false,
                    TrouserColor = 0x3F5AA8, BackColor = 0x3F8FE0, BackSecond = Milk,
                },
            },
            new("indiaStudent", Kid with
            {
                Name = "Priya", Scale = .9f, Skin = Brown, Lashes = true, Grin = true, Hair = Hair.Braids, HairColor = 0x2A2030,
                Top = Top.Dungarees, TopColor = 0x35559E, SecondColor = Milk, Skirt = .42f, SkirtColors = [0x35559E], TrouserColor = Milk,
                ShoeColor = 0xF0559A, Back = Back.Pack, BackColor = 0xF0559A, BackSecond = 0xFFC83A,
            })
            {
                // HatBand is set here although neither this outfit nor the base entry sets a Hat.
                // It accompanies Eyewear.Mask, as it does in the "superGirl" look, so the two are
                // best changed together. The cape replaces the school pack because Back holds one
                // value. BackColor restates the pack's 0xF0559A, which keeps the cape pink even if
                // the pack is recoloured, and matches the single skirt colour. Scale, braids and
                // shoes come through from the base look.
                ["Super"] = look => look with
                {
                    Eyewear = Eyewear.Mask, HatBand = 0xF0559A, Top = Top.Plain, TopColor = 0x24A8C8, SecondColor = 0xFFD93A,
                    Mark = Mark.Star, Skirt = .3f, SkirtColors = [0xF0559A], TrouserColor = 0x24A8C8, Back = Back.Cape,
                    BackColor = 0xF0559A, BackSecond = 0xFFD93A,
                },
            },
            new("SchoolBelle", Slim with
            {
                Name = "Annabel", Scale = .95f, Skin = Fair, Lashes = true, Hair = Hair.Tail, HairColor = 0xC8863A, Top = Top.Suit,
                TopColor = 0x9A3F86, SecondColor = Milk, Skirt = .4f, SkirtColors = [0x2FB8B0, 0x8ADCD0, 0x2FB8B0], TrouserColor = Milk,
                ShoeColor = 0x9A3F86, Neck = Neck.Bow, NeckColor = 0x2FB8B0, Back = Back.Blade, BackColor = 0xFFC04A,
                BackSecond = 0xFF7AA8,
            }),
            new("ScholarAiden", Slim with
            {
                Name = "Aiden", Scale = .95f, Skin = Dark, Eyewear = Eyewear.Glasses, Hair = Hair.Short, HairColor = 0x2A1A1E,
                Hat = Hat.Mortarboard, HatColor = 0x3F7FD8, HatBand = 0xFFC83A, Top = Top.Robe, TopColor = 0x3F7FD8, SecondColor = Milk,
                Mark = Mark.None, Skirt = .6f, SkirtWidth = .6f, TrouserColor = 0x35468E, ShoeColor = 0xFFC83A, Back = Back.Pack,
                BackColor = 0xE8623A, BackSecond = 0x58B87A,
            }),
            new("RunnerBerlin", Broad with
            {
                Name = "Emil", Bulk = 1.16f, Skin = Pale, Grin = true, Hat = Hat.Hood, Crest = Crest.RoundEars, HatColor = 0x9A6238,
                HatBand = 0xE0B080, Top = Top.Tee, TopColor = 0xFFCB3A, SecondColor = Milk, Mark = Mark.Paw, Shorts = true,
                TrouserColor = 0x4A3A68, ShoeColor = 0xF0506A,
            }),
            new("RunnerChicago", Tall with
            {
                Name = "Gale", Skin = Deep, Grin = true, Hair = Hair.Short, HairColor = 0x2E1E24, Hat = Hat.Beanie, HatColor = 0x8FD4FA,
                HatBand = 0xFF5D6E, Top = Top.Plain, TopColor = 0xFDFDFF, SecondColor = 0x8FD4FA, Mark = Mark.Bib, Shorts = true,
                TrouserColor = 0x4FA8E0, ShoeColor = 0xFF5D6E, Neck = Neck.Scarf, NeckColor = 0xFF5D6E,
            }),
            new("RunnerNewYork", Slim with
            {
                Name = "Nia", Skin = Dark, Lashes = true, Grin = true, Hair = Hair.Curls, HairColor = 0x2E1E24, Hat = Hat.Crown,
                HatColor = 0x7ADCC0, HatBand = 0x7ADCC0, Top = Top.Tee, TopColor = 0xFFC62E, SecondColor = Ink, Mark = Mark.None,
                Hoops = [Ink], Shorts = true, TrouserColor = Ink, ShoeColor = 0x7ADCC0,
            }),
        ];
}
