/*
 * Builds the runners who are creatures or machines, and gives some of them extra outfits. A runner
 * starts from a preset such as Kid or Broad, and `with` lays its own values over that. Some are
 * people in a suit, with ordinary skin under Hat.Hood and a Crest; others are the creature itself,
 * shown by Skin, Skull or Nose. The bracketed entries after a constructor go through Runner's
 * indexer, which runs the function at once on the usual look, sets Name to the title and appends
 * the result to Looks. Their written order is therefore the outfit number, with the usual look at
 * 0.
 */
using Art;
using static Art.Look;

namespace Laneway;

partial class Runners
{
    /// <summary>Animals, machines and things that walk.</summary>
    static Runner[] Costumes() =>
        [
            new("yutani", Kid with
            {
                Name = "Kelvin", Skin = Fair, Grin = true, Hat = Hat.Hood, Crest = Crest.FrogEyes, HatColor = 0xFFD23F,
                HatBand = 0xE8A92A, Top = Top.Coat, TopColor = 0xFFD23F, SecondColor = 0x3FA7E0, Mark = Mark.Drop,
                TrouserColor = 0x3F6FB0, ShoeColor = 0x4FB45A, SoleColor = 0x4FB45A,
            })
            {
                // Looks[1] is Court and Looks[2] is Smart, so swapping the two entries swaps their
                // numbers. Smart is made from the usual look and not from Court: it keeps
                // Top.Coat, Mark.Drop and the 0x3F6FB0 trousers, and gets no shorts. It sets
                // ShoeColor and SoleColor together because the usual look gives both 0x4FB45A;
                // with ShoeColor alone the soles would stay green.
                ["Court"] = look => look with
                {
                    HatColor = 0xFF8A5A, HatBand = 0xE8623A, Top = Top.Plain, TopColor = 0xFF8A5A, SecondColor = Milk, Mark = Mark.Bib,
                    Shorts = true, TrouserColor = Milk,
                },
                ["Smart"] = look => look with
                {
                    HatColor = 0x6AA8F0, HatBand = 0x3F7FD8, TopColor = 0x6AA8F0, SecondColor = Milk, ShoeColor = 0xFF7AA8,
                    SoleColor = 0xFF7AA8,
                },
            },
            new("turtlefok", Kid with
            {
                Name = "Tully", Scale = .82f, Bulk = 1.05f, Skin = Fair, Hat = Hat.Hood, HatColor = 0x58B85A, HatBand = 0x8AD86A,
                Top = Top.Plain, TopColor = 0x58B85A, SecondColor = 0xF7E6A6, Mark = Mark.None, Patch = true, TrouserColor = 0x58B85A,
                ShoeColor = 0x3E8E4A, Back = Back.Dome, BackColor = 0xA8683C, BackSecond = 0xE0B060,
            })
            {
                // HatColor, TopColor and TrouserColor hold one value in the usual look, 0x58B85A,
                // and must change together to keep the suit in one piece: 0x3FA8D8 for Sea Turtle,
                // 0x45407E for Ladybird. Scale, Bulk, Back.Dome and the 0xF7E6A6 of SecondColor
                // carry over, so a new animal comes from the colours of the dome and, for
                // Ladybird, from the antennae.
                ["Sea Turtle"] = look => look with
                {
                    HatColor = 0x3FA8D8, HatBand = 0x8AD8F5, TopColor = 0x3FA8D8, TrouserColor = 0x3FA8D8, ShoeColor = 0x2F7FB8,
                    BackColor = 0x2A5AA8, BackSecond = 0x8AE8F0,
                },
                ["Ladybird"] = look => look with
                {
                    Crest = Crest.Antennae, HatColor = 0x45407E, HatBand = 0x6A60B0, TopColor = 0x45407E, TrouserColor = 0x45407E,
                    ShoeColor = 0xFF5D5A, BackColor = 0xFF5D5A, BackSecond = Ink,
                },
            },
            new("dinosaur", Kid with
            {
                Name = "Drago", Skin = Fair, Grin = true, Hat = Hat.Hood, Crest = Crest.Spines, HatColor = 0x8A5BE0, HatBand = 0xFF9A3A,
                Top = Top.Plain, TopColor = 0x8A5BE0, SecondColor = 0xFFB85A, Mark = Mark.None, Patch = true, TrouserColor = 0x8A5BE0,
                ShoeColor = 0xFF9A3A, Tail = Tail.Thick,
            }),
            new("elkGirl", Kid with
            {
                Name = "Elka", Skin = Fair, Lashes = true, Hat = Hat.Hood, Crest = Crest.Antlers, HatColor = 0xA8683E, HatBand = 0xFFE9C8,
                Top = Top.Dress, TopColor = 0xA8683E, SecondColor = 0xFFE9C8, Mark = Mark.Snow, TrouserColor = 0xE84F5A,
                ShoeColor = 0xFFE9C8, Tail = Tail.Bushy,
            })
            {
                // The hood and dress share one colour, and HatBand matches SecondColor, so an
                // outfit names all four to stay in step. Antlers and the bushy tail come through
                // from the usual look, as do the 0xFFE9C8 shoes. Concert swaps Mark.Snow for
                // Mark.Note, while Winter Feast leaves Mark out and so keeps the snow. Its garland
                // repeats the trouser colour, 0x3FA868.
                ["Concert"] = look => look with
                {
                    HatColor = 0x6A5AC8, HatBand = 0xFFD0E8, TopColor = 0x6A5AC8, SecondColor = 0xFFD0E8, Mark = Mark.Note,
                    TrouserColor = 0xFF7AB8,
                },
                ["Winter Feast"] = look => look with
                {
                    HatColor = 0xE8455A, HatBand = Milk, TopColor = 0xE8455A, SecondColor = Milk, TrouserColor = 0x3FA868,
                    Neck = Neck.Garland, NeckColor = 0x3FA868,
                },
            },
            new("snowMan", Stout with
            {
                Name = "Puddle", Legs = .62f, Bulk = 1.34f, Belly = 1.1f, Skin = 0xF6FBFF, Nose = Nose.Carrot, Grin = true,
                HairColor = Ink, Hat = Hat.Brim, Brim = Brim.Bucket, HatColor = 0x3F8FE0, HatBand = 0xBFE0FF, Top = Top.Plain,
                TopColor = 0xF6FBFF, SecondColor = Ink, Mark = Mark.None, TrouserColor = 0xF6FBFF, ShoeColor = 0x8A5A3A,
                Neck = Neck.Scarf, NeckColor = 0xFF6B4A,
            })
            {
                // Beach Day trades the scarf for a garland by setting Neck, but Winter Feast gives
                // just NeckColor, which leaves Neck.Scarf in place and turns it from 0xFF6B4A to
                // 0x3FA868. Beach Day changes the shape of the hat through Brim, since the usual
                // look already has Hat.Brim; Winter Feast replaces Hat itself, and the look still
                // carries Brim.Bucket. Skin and TopColor stay at 0xF6FBFF in both, so the body
                // remains snow.
                ["Beach Day"] = look => look with
                {
                    Eyewear = Eyewear.Shades, Hat = Hat.Brim, Brim = Brim.SunHat, HatColor = 0xFFE09A, HatBand = 0xFF7AA8,
                    TrouserColor = 0x3FC8C0, Neck = Neck.Garland, NeckColor = 0xFF7AA8,
                },
                ["Winter Feast"] = look => look with
                {
                    Hat = Hat.Beanie, HatColor = 0xE8455A, HatBand = Milk, ShoeColor = 0xE8455A, NeckColor = 0x3FA868,
                },
            },
            new("robot", Usual with
            {
                Name = "Bit", Legs = .8f, Bulk = 1.12f, Skin = 0xE4ECFA, Skull = Skull.Box, EyeColor = 0x5AF0FF, Crest = Crest.Antennae,
                HatBand = 0x5AF0FF, Top = Top.Plain, TopColor = 0xE4ECFA, SecondColor = 0x2FC0D8, Mark = Mark.Heart, Glow = true,
                Pads = true, TrouserColor = 0x8FA4D0, ShoeColor = 0x2FC0D8,
            }),
            new("mechanicalDinosaur", Broad with
            {
                Name = "Bolt Rex", Skin = 0x5AA0D8, Skull = Skull.Box, EyeColor = 0xFFE04A, Crest = Crest.Spines, HatBand = 0xFF8A2E,
                Top = Top.Plain, TopColor = 0x5AA0D8, SecondColor = 0xFF9A3A, Mark = Mark.None, Glow = true, Patch = true, Pads = true,
                TrouserColor = 0x3F7FB8, ShoeColor = 0xFF8A2E, Tail = Tail.Thick,
            })
            {
                // Skin and TopColor are equal in the usual look, 0x5AA0D8, and move together to
                // 0xFFC62E; changing one alone would split the body into two colours. HatBand,
                // SecondColor and ShoeColor all become 0x5A4AC0 as the contrast. The box skull,
                // spines, pads, glow and thick tail are inherited, so this outfit is purely a
                // repaint.
                ["Yellow"] = look => look with
                {
                    Skin = 0xFFC62E, EyeColor = 0x6AF0FF, HatBand = 0x5A4AC0, TopColor = 0xFFC62E, SecondColor = 0x5A4AC0,
                    TrouserColor = 0xE8A02E, ShoeColor = 0x5A4AC0,
                },
            },
            new("CrazyRunnerShark", Kid with
            {
                Name = "Gilly", Scale = .92f, Skin = Fair, Grin = true, Hat = Hat.Hood, Crest = Crest.Fin, HatColor = 0x4F74B0,
                HatBand = Milk, Top = Top.Plain, TopColor = 0x4F74B0, SecondColor = Milk, Mark = Mark.None, Patch = true,
                TrouserColor = 0x4F74B0, ShoeColor = 0x8FB0E0, Tail = Tail.Fish,
            }),
            new("Werewolf", Broad with
            {
                Name = "Wolfram", Skin = 0x8A9ACB, Nose = Nose.Muzzle, Hair = Hair.Short, HairColor = 0x6A78B0, Crest = Crest.PointedEars,
                HatBand = 0xF0A8B8, Top = Top.Vest, TopColor = 0xA8456E, SecondColor = 0x8A9ACB, Shorts = true, TrouserColor = 0x4F6AA8,
                ShoeColor = 0xA8456E, Tail = Tail.Bushy,
            }),
            new("CornMan", Slim with
            {
                Name = "Cobb", Scale = 1.04f, Skin = 0xFFD23F, Skull = Skull.Cob, Top = Top.Dungarees, TopColor = 0x3FA860,
                SecondColor = 0xFFF0C0, TrouserColor = 0x3FA860, ShoeColor = 0xB9784F,
            }),
            new("CrazyRunnerRoosterBrute", Broad with
            {
                Name = "Rocco", Scale = 1.1f, Bulk = 1.4f, Skin = 0xFFFAF0, Nose = Nose.Beak, Hair = Hair.None, Crest = Crest.Comb,
                HatBand = 0xFF5D5A, Top = Top.Tee, TopColor = 0xFF8A3A, SecondColor = Milk, Mark = Mark.Bolt, TrouserColor = 0x2F8FA8,
                ShoeColor = 0xFFB02E, Back = Back.Fan, Fan = new(5, 4.2f, 28, -1.8f), BackColor = 0x2FA8A0, BackSecond = 0x3F6FD0,
            }),
            new("CrazyRunnerAnubis", Tall with
            {
                Name = "Anpu", Skin = 0x4A4680, Nose = Nose.Muzzle, Hat = Hat.Veil, Crest = Crest.PointedEars, HatColor = 0x2F8FC8,
                HatBand = 0xFFC83A, Top = Top.Tee, TopColor = 0x4A4680, SecondColor = 0xFFC83A, Mark = Mark.Eye, Bangles = true,
                Skirt = .42f, SkirtWidth = .6f, SkirtColors = [0xFFC83A, Milk, Milk], Shorts = true, TrouserColor = 0x4A4680,
                ShoeColor = 0xFFC83A, Neck = Neck.Collar, NeckColor = 0xFFC83A, BackSecond = 0x2FB8C0,
            }),
        ];
}
