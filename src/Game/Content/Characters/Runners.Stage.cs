/*
 * Builds one group of playable characters as data: calling Stage() evaluates the whole list and
 * returns a new array in the order written. Each entry gives the Runner constructor an id such as
 * "clown" and a look copied from a body preset such as Stout, with the named fields replaced, so
 * "clown" is the id while "Pogo" is the Name. Where braces follow the constructor call, indexer
 * assignments then attach named outfits to the finished Runner. An outfit is a function from look
 * to look, so building the list does not run it. Street, Tales and Times build their groups by the
 * same pattern.
 */
using Art;
using static Art.Look;

namespace Laneway;

partial class Runners
{
    /// <summary>Circus, music and dance.</summary>
    static Runner[] Stage() =>
        [
            new("clown", Stout with
            {
                Name = "Pogo", Skin = Pale, Nose = Nose.Ball, Grin = true, Hair = Hair.Buns, HairColor = 0xFF7A2E, Hat = Hat.Brim,
                Brim = Brim.Bowler, HatColor = 0x2FB8C8, HatBand = 0xF0559A, Top = Top.Plain, TopColor = 0xFFCF3F, SecondColor = 0xF0559A,
                Mark = Mark.None, Dots = true, TrouserColor = 0x2FB8C8, ShoeColor = 0xF0559A, Neck = Neck.Ruff, NeckColor = Milk,
            })
            {
                // Because of the with expression, an outfit returns an altered copy and the look
                // passed in stays as it was. Whatever is not named carries over: both outfits here
                // keep the ruff in Milk and the shoes at 0xF0559A. They set the same six colours,
                // so neither depends on what the other assigned. A colour added to just one of
                // them would break that symmetry.
                ["Bubblegum"] = look => look with
                {
                    HairColor = 0xFF7AB8, HatColor = 0xFF7AB8, HatBand = Milk, TopColor = 0x8AE0D0, SecondColor = 0xFF7AB8,
                    TrouserColor = 0xFFB8D8,
                },
                ["Night Show"] = look => look with
                {
                    HairColor = 0x5AD0F0, HatColor = 0xFFD95A, HatBand = 0x4A45A8, TopColor = 0x4A45A8, SecondColor = 0xFFD95A,
                    TrouserColor = 0x7A4DD8,
                },
            },
            new("strong", Broad with
            {
                Name = "Bruno", Scale = 1.12f, Bulk = 1.46f, Skin = Olive, Beard = Beard.Moustache, HairColor = 0x3A2430, Top = Top.Tee,
                TopColor = 0x3F6FE0, SecondColor = Milk, Mark = Mark.None, Hoops = [Milk, Milk, Milk], Bangles = true,
                TrouserColor = 0x3F6FE0, ShoeColor = 0x8A4B32, NeckColor = 0x8A4B32, BackSecond = 0x8A4B32,
            })
            {
                // A list field is replaced whole, not merged. Silk therefore goes from three Milk
                // hoops to one of 0xFFC0E0, and Court needs the explicit empty list, since leaving
                // Hoops out would keep the three Milk ones. Court says nothing about Skirt, so it
                // relies on being given the base look: applied on top of Silk, it would keep the
                // .12 skirt and its colours. Shoes, neck and bangles are the same in all three
                // versions.
                ["Silk"] = look => look with
                {
                    TopColor = 0xB83A8E, Hoops = [0xFFC0E0], Skirt = .12f, SkirtColors = [0xFFC0E0], TrouserColor = 0xB83A8E,
                },
                ["Court"] = look => look with
                {
                    Hat = Hat.Band, HatColor = Milk, TopColor = 0xFF8A3A, SecondColor = Milk, Mark = Mark.Bib, Hoops = [], Shorts = true,
                    TrouserColor = Milk,
                },
            },
            new("mexico", Stout with
            {
                Name = "Mateo", Skin = Brown, Beard = Beard.Moustache, Hair = Hair.Short, HairColor = 0x2E2026, Hat = Hat.Brim,
                Brim = Brim.Sombrero, HatColor = 0x2F55B8, HatBand = 0xFFE3A0, Top = Top.Suit, TopColor = 0x2F55B8,
                SecondColor = 0xFFF3DC, TrouserColor = 0x2F55B8, ShoeColor = 0x8A4B32, Neck = Neck.Bow, NeckColor = 0xF0584A,
                Back = Back.Guitar, BackColor = 0xE8963A, BackSecond = 0x6A3A2A,
            }),
            new("brazil", Slim with
            {
                Name = "Luana", Skin = Brown, Lashes = true, Grin = true, Hair = Hair.Curls, HairColor = 0x3A2226, Hat = Hat.Crown,
                HatColor = 0x2FC8C0, HatBand = 0xFFE04A, Top = Top.Tee, TopColor = 0x2F7FE0, SecondColor = 0xFFE04A, Mark = Mark.Sun,
                Skirt = .35f, SkirtColors = [0x2F7FE0, 0xFFE04A, 0x3FC070], TrouserColor = 0x2F7FE0, ShoeColor = 0xFFE04A,
                Back = Back.Fan, Fan = new(9, 5.4f, 18, .2f), BackColor = 0xFFD93A, BackSecond = 0x35B968,
            }),
            new("americanSinger", Slim with
            {
                Name = "Georgia", Skin = Fair, Lashes = true, Grin = true, Hair = Hair.Curls, HairColor = 0xD9702B, Hat = Hat.Brim,
                Brim = Brim.Western, HatColor = 0xF58AB4, HatBand = Milk, Top = Top.Plain, TopColor = 0x3FB8D8, SecondColor = Milk,
                Mark = Mark.Star, Skirt = .35f, SkirtColors = [0x3FB8D8, Milk], TrouserColor = 0x35508E, ShoeColor = 0xF58AB4,
                Held = Held.Microphone,
            })
            {
                // The first skirt colour repeats TopColor, 0x3FB8D8 in the base look and 0xF0485A
                // here. Nothing links the two fields, so changing TopColor alone would leave the
                // skirt in the old colour. The hat turns round the base scheme, with Milk moving
                // from the band to the hat itself. TrouserColor is not named and stays 0x35508E.
                ["Red"] = look => look with
                {
                    HatColor = Milk, HatBand = 0xF0485A, TopColor = 0xF0485A, SkirtColors = [0xF0485A, 0xFFE0B0], ShoeColor = 0xF0485A,
                },
            },
            new("danceKing", Tall with
            {
                Name = "King Groove", Skin = Brown, Beard = Beard.Moustache, Eyewear = Eyewear.Shades, Hair = Hair.Afro,
                HairColor = 0x4A2A3A, Top = Top.Suit, TopColor = 0x8A4AE0, SecondColor = 0xFFD95A, Mark = Mark.Star, Glow = true,
                TrouserColor = 0x8A4AE0, ShoeColor = 0xFF7AC0, Neck = Neck.Collar, NeckColor = 0xFF7AC0,
            }),
            new("halloweenClown", Slim with
            {
                Name = "Jinx", Skin = 0xF4ECFF, Nose = Nose.Ball, Grin = true, HairColor = 0x7A4DD8, Hat = Hat.Hood, Crest = Crest.Bells,
                HatColor = 0x7A4DD8, HatBand = 0xA8E04A, Top = Top.Plain, TopColor = 0x7A4DD8, SecondColor = 0xA8E04A, Mark = Mark.None,
                Hoops = [0xA8E04A, 0xFF8A2E], Skirt = .25f, SkirtColors = [0xFF8A2E, 0xA8E04A], TrouserColor = 0x5A35A8,
                ShoeColor = 0xA8E04A, Neck = Neck.Ruff, NeckColor = 0xFF9A3A,
            })
            {
                // Two pairings from the base look are kept by hand. HatColor equals TopColor, and
                // SkirtColors holds the two hoop colours in reverse order: hoops 0xFFB0E8 then
                // 0x6A3FC0, skirt 0x6A3FC0 then 0xFFB0E8. Recolouring one of the lists means
                // editing the other as well. HairColor and SecondColor are not named, so they
                // remain 0x7A4DD8 and 0xA8E04A.
                ["Purple"] = look => look with
                {
                    HatColor = 0xB03AA8, HatBand = 0xFFB0E8, TopColor = 0xB03AA8, Hoops = [0xFFB0E8, 0x6A3FC0],
                    SkirtColors = [0x6A3FC0, 0xFFB0E8], TrouserColor = 0x6A3FC0, ShoeColor = 0xFFB0E8, NeckColor = 0x6AE0D0,
                },
            },
            new("pekingOpera", Slim with
            {
                Name = "Lihua", Skin = 0xFFE4D8, Lashes = true, Hair = Hair.Bob, HairColor = 0x2A2030, Hat = Hat.Crown,
                Crest = Crest.Plume, HatColor = 0x3FB0E0, HatBand = 0xFF5D8F, Top = Top.Robe, TopColor = 0xF0628A, SecondColor = 0x2FB8B0,
                Skirt = .8f, SkirtWidth = .6f, SkirtColors = [0xF0628A, 0x2FB8B0, Milk], TrouserColor = Milk, ShoeColor = 0x2FB8B0,
                Back = Back.Fan, Fan = new(4, 6.2f, 32, .4f), BackColor = 0xF0628A, BackSecond = 0x2FB8B0,
            })
            {
                // One main and one accent colour are each written in several fields. In Blue,
                // 0x3F7FE0 is TopColor, the first skirt colour and BackColor, while 0xFFD070 is
                // SecondColor, the second skirt colour, BackSecond and HatBand. Green does the
                // same with 0x2FA87A and 0xFF9A5A. Milk has to be repeated as the third skirt
                // colour because the new list replaces the old one entirely. The numbers that
                // shape the fan are untouched, as are the hat and shoe colours.
                ["Blue"] = look => look with
                {
                    HatBand = 0xFFD070, TopColor = 0x3F7FE0, SecondColor = 0xFFD070, SkirtColors = [0x3F7FE0, 0xFFD070, Milk],
                    BackColor = 0x3F7FE0, BackSecond = 0xFFD070,
                },
                ["Green"] = look => look with
                {
                    HatBand = 0xFF9A5A, TopColor = 0x2FA87A, SecondColor = 0xFF9A5A, SkirtColors = [0x2FA87A, 0xFF9A5A, Milk],
                    BackColor = 0x2FA87A, BackSecond = 0xFF9A5A,
                },
            },
            new("violinist", Slim with
            {
                Name = "Viola", Skin = Brown, Eyewear = Eyewear.Glasses, Lashes = true, Hair = Hair.Bob, HairColor = 0xE8E4F8,
                Top = Top.Suit, TopColor = 0x8A3A6A, SecondColor = Milk, Skirt = .3f, SkirtWidth = .4f, TrouserColor = 0x4A3A68,
                ShoeColor = 0x8A3A6A, Back = Back.Guitar, BackColor = 0xC8622E, BackSecond = 0x5A3424,
            }),
            new("circusClown", Tall with
            {
                Name = "Pierro", Skin = 0xFFF4EE, HairColor = Ink, Hat = Hat.Brim, Brim = Brim.Cone, HatColor = Milk, HatBand = 0x3F6FE0,
                Top = Top.Plain, TopColor = 0xFDFBFF, SecondColor = 0x3F55B8, Mark = Mark.None, Dots = true, Skirt = .3f,
                SkirtWidth = .9f, TrouserColor = 0xFDFBFF, ShoeColor = 0x3F55B8, Neck = Neck.Ruff, NeckColor = 0x9CC0F8,
            })
            {
                // Red changes just the accents, so the hat stays Milk and the top and trousers
                // stay 0xFDFBFF. Pink sets those same four fields and also HatColor, TopColor and
                // TrouserColor, giving the top and trousers one shared value, 0xFFC8E0, as the
                // base look does. Neither the base entry nor the outfits set SkirtColors, so that
                // field still holds what the Tall preset gave it.
                ["Red"] = look => look with
                {
                    HatBand = 0xF0485A, SecondColor = 0xF0485A, ShoeColor = 0xF0485A, NeckColor = 0xFF8A8A,
                },
                ["Pink"] = look => look with
                {
                    HatColor = 0xFFB0D0, HatBand = 0x9A4AB8, TopColor = 0xFFC8E0, SecondColor = 0x9A4AB8, TrouserColor = 0xFFC8E0,
                    ShoeColor = 0x9A4AB8, NeckColor = Milk,
                },
            },
            new("circusLions", Usual with
            {
                Name = "Leo", Bulk = 1.1f, Skin = 0xFFC468, Nose = Nose.Muzzle, Hair = Hair.Curls, HairColor = 0xE8702A,
                Crest = Crest.RoundEars, HatBand = 0xFFD8A0, Top = Top.Suit, TopColor = 0x24A8A8, SecondColor = Milk, Mark = Mark.None,
                TrouserColor = 0xFFC468, ShoeColor = 0xE8702A, Neck = Neck.Bow, NeckColor = 0xF0559A, Tail = Tail.Tuft,
            }),
            new("CrazyRunnerMagician", Slim with
            {
                Name = "Merlo", Skin = Fair, Beard = Beard.Moustache, Hair = Hair.Short, HairColor = 0x4A2B3A, Hat = Hat.Brim,
                Brim = new(2.5f, 2, 1.7f), Crest = Crest.LongEars, HatColor = 0x3A3A86, HatBand = 0xFF6FA8, Top = Top.Suit,
                TopColor = 0x3A3A86, SecondColor = Milk, TrouserColor = 0x3A3A86, ShoeColor = 0xFF6FA8, Neck = Neck.Bow,
                NeckColor = 0xFF6FA8, Back = Back.Cape, BackColor = 0x3A3A86, BackSecond = 0xFF6FA8, Held = Held.Wand,
            }),
        ];
}
