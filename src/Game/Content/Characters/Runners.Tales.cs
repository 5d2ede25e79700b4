/*
 * Builds the fairy-tale and fantasy characters, returned by Tales() as a new array each time it is
 * called. These looks stray further from the presets than plain clothing does, for example with
 * hex skin colours, a pumpkin skull, hair tips and glowing marks, but they go through the same
 * steps: preset, with block, then optional outfit functions. SkirtColors varies in length, from
 * two entries to the six of "rainbowSulbi". Its order and repeats are part of the value, as in
 * "witch", where the first and third colours are equal. An outfit that supplies its own list may
 * use a different length from the base look's.
 */
using Art;
using static Art.Look;

namespace Laneway;

partial class Runners
{
    /// <summary>From fairy tales and far stars.</summary>
    static Runner[] Tales() =>
        [
            new("vampire", Tall with
            {
                Name = "Nocto", Skin = 0xD8C8F5, EyeColor = 0xC0356A, Grin = true, Hair = Hair.Quiff, HairColor = Ink,
                Crest = Crest.ElfEars, Top = Top.Suit, TopColor = 0x5A3A8E, SecondColor = Milk, TrouserColor = 0x3E2E6E,
                ShoeColor = 0xD8447A, Neck = Neck.Collar, NeckColor = 0xD8447A, Back = Back.Cape, BackColor = 0x5A2E86,
                BackSecond = 0xF0559A,
            })
            {
                // The suit and collar give way to a tee and garland, but Back is not named, so the
                // cape stays and is simply recoloured from 0x5A2E86 and 0xF0559A to 0x3FB8C8 and
                // 0xFFE9A0. Its second colour matches the tee's SecondColor, so change both
                // together. The base entry sets no Mark, so Mark.None here overrides whatever the
                // Tall preset carries and leaves the dots as the pattern this outfit asks for.
                // Skin, eyes, ears, hair and the 0xD8447A shoes are inherited.
                ["Beach Night"] = look => look with
                {
                    Eyewear = Eyewear.Shades, Top = Top.Tee, TopColor = 0xFF7A8A, SecondColor = 0xFFE9A0, Mark = Mark.None, Dots = true,
                    Shorts = true, TrouserColor = 0x6A5AC8, Neck = Neck.Garland, NeckColor = 0xFFD95A, BackColor = 0x3FB8C8,
                    BackSecond = 0xFFE9A0,
                },
            },
            new("witch", Slim with
            {
                Name = "Hazel", Skin = Pale, Lashes = true, Hair = Hair.Long, HairColor = 0x58C878, Hat = Hat.Brim, Brim = Brim.Pointed,
                HatColor = 0x6A48C0, HatBand = 0xFF9A3A, Top = Top.Robe, TopColor = 0x6A48C0, SecondColor = 0xFF9A3A, Mark = Mark.None,
                Skirt = .6f, SkirtColors = [0x6A48C0, 0x8A66DC, 0x6A48C0], TrouserColor = 0x58C878, ShoeColor = 0xFF9A3A,
                Back = Back.Broom, BackColor = 0xB9784F, BackSecond = 0xF2C45A,
            })
            {
                // The base look uses three colours in pairs, and this outfit keeps the pairs with
                // new values: hair and trousers share 0xFF8AC0, hat and top share 0x2F7FA8, and
                // the hat band and SecondColor share 0xFFE04A. Recolouring one half of a pair
                // alone would split it. The skirt still starts from the top's colour but now runs
                // through three different values, where the base list returns to its first. Shoes
                // and broom are not named, so the shoes stay 0xFF9A3A, the base look's accent.
                ["Stardust"] = look => look with
                {
                    HairColor = 0xFF8AC0, HatColor = 0x2F7FA8, HatBand = 0xFFE04A, TopColor = 0x2F7FA8, SecondColor = 0xFFE04A,
                    SkirtColors = [0x2F7FA8, 0x5AB0D0, 0x8AD8E8], TrouserColor = 0xFF8AC0,
                },
            },
            new("superGirl", Slim with
            {
                Name = "Comet", Scale = 1.02f, Skin = Deep, Eyewear = Eyewear.Mask, Grin = true, Hair = Hair.Tail, HairColor = 0xFF6FA8,
                HatBand = 0x4AE0B8, Top = Top.Plain, TopColor = 0x6A4AE0, SecondColor = 0x4AE0B8, Mark = Mark.Sun,
                TrouserColor = 0x6A4AE0, ShoeColor = 0x4AE0B8, NeckColor = Milk, Back = Back.Cape, BackColor = 0x4AE0B8,
                BackSecond = 0xFF6FA8,
            }),
            new("pumpkinKnight", Broad with
            {
                Name = "Sir Gourd", Skin = 0xFF8A2A, Skull = Skull.Pumpkin, EyeColor = 0xFFF08A, Grin = true, Top = Top.Plain,
                TopColor = 0x6A5AA8, SecondColor = 0xB4C4EA, Mark = Mark.Flame, Glow = true, Pads = true, TrouserColor = 0x4E4488,
                ShoeColor = 0xB4C4EA, Back = Back.Cape, BackColor = 0x4FB45A, BackSecond = 0x2F8A4A,
            })
            {
                // Skin is part of this recolour because the look has a pumpkin skull whose base
                // Skin is the orange 0xFF8A2A; changing the clothes alone would leave that orange
                // in place. In the base look SecondColor and ShoeColor are both 0xB4C4EA. Here
                // SecondColor moves to 0xFFC070 while the shoes are inherited, so the two no
                // longer match. The eye colour, flame mark, glow, pads and cape shape also carry
                // over, and only the cape's two colours change.
                ["White"] = look => look with
                {
                    Skin = 0xFFF0DC, TopColor = 0xDCE4F8, SecondColor = 0xFFC070, TrouserColor = 0xA8B4DC, BackColor = 0x7A5AC8,
                    BackSecond = 0x5A3FA0,
                },
            },
            new("rainbowSulbi", Slim with
            {
                Name = "Sulbi", Skin = Pale, Lashes = true, Grin = true, Hair = Hair.Long, HairColor = 0xFF7AC0, HairTip = 0x4FA8F8,
                Top = Top.Tee, TopColor = Milk, SecondColor = 0xFF7AC0, Mark = Mark.Heart, Skirt = .62f, SkirtWidth = 1.2f,
                SkirtColors = [0xF0584A, 0xFF9F2E, 0xFFD93A, 0x58C870, 0x3F8FE8, 0x9A5BE8], TrouserColor = Milk, ShoeColor = 0x9A5BE8,
            })
            {
                // Each outfit swaps the six-colour skirt for a list of four, which works because
                // the whole list is replaced and no old entries trail behind. The first skirt
                // colour is repeated by hand in HairTip and ShoeColor: 0x24A88A in Green, 0xE83A6A
                // in Red. SecondColor follows the second skirt colour in Green, 0x4FC87A, but the
                // first in Red. Both outfits set the same five fields, so a sixth added to one
                // should be considered for the other. The top and trousers stay Milk throughout.
                ["Green"] = look => look with
                {
                    HairColor = 0xB8F05A, HairTip = 0x24A88A, SecondColor = 0x4FC87A,
                    SkirtColors = [0x24A88A, 0x4FC87A, 0x8AE06A, 0xD0F08A], ShoeColor = 0x24A88A,
                },
                ["Red"] = look => look with
                {
                    HairColor = 0xFFC05A, HairTip = 0xE83A6A, SecondColor = 0xE83A6A,
                    SkirtColors = [0xE83A6A, 0xFF6B5A, 0xFF9A5A, 0xFFD08A], ShoeColor = 0xE83A6A,
                },
            },
            new("CrazyRunnerGaruda", Tall with
            {
                Name = "Surya", Skin = Brown, Hair = Hair.Short, HairColor = 0x2E2026, Hat = Hat.Crown, HatColor = 0xFFC83A,
                HatBand = 0xE8457A, Top = Top.Plain, TopColor = 0xB83A6E, SecondColor = 0xFFC83A, Mark = Mark.None, Bangles = true,
                Skirt = .4f, SkirtColors = [0xFFB02E, 0xB83A6E], TrouserColor = 0x6A2F6E, ShoeColor = 0xFFC83A, Neck = Neck.Collar,
                NeckColor = 0xFFB84A, Back = Back.Feathers, BackColor = 0xF0503A, BackSecond = 0xFFC04A,
            }),
            new("CrazyRunnerElf", Tall with
            {
                Name = "Linden", Bulk = .86f, Skin = Deep, Hair = Hair.Plait, HairColor = 0xF0ECF8, Crest = Crest.ElfEars,
                Top = Top.Plain, TopColor = 0x8AA83A, SecondColor = 0xFFD95A, Mark = Mark.Leaf, Skirt = .3f,
                SkirtColors = [0x8AA83A, 0xE8823A], TrouserColor = 0x6A5A3E, ShoeColor = 0xB8622E, NeckColor = 0x58A858, Back = Back.Cape,
                BackColor = 0xF0843A, BackSecond = 0xC8562E,
            }),
            new("CrazyRunnerOceangirl", Slim with
            {
                Name = "Coralie", Skin = Olive, Lashes = true, Hair = Hair.Tail, HairColor = 0x2FC8D0, HairTip = 0xFF8AA0,
                Crest = Crest.ElfEars, Top = Top.Tee, TopColor = 0x3FA0D8, SecondColor = Milk, Mark = Mark.None, Skirt = .6f,
                SkirtWidth = .8f, SkirtColors = [0x3FA0D8, 0x4FC4D8, 0x8AE8DC], TrouserColor = 0x2F80B8, ShoeColor = 0xFF8AA0,
                NeckColor = Milk, Back = Back.Dome, BackColor = 0xFF9CB4, BackSecond = 0xFFE4E8,
            }),
            new("CrazyRunnerMahapurohita", Slim with
            {
                Name = "Elder Vasu", Skin = Brown, Beard = Beard.Long, Hair = Hair.TopBun, HairColor = 0xFAF6F0, Top = Top.Robe,
                TopColor = 0xF2A03A, SecondColor = 0xC8562E, Mark = Mark.Sun, Skirt = .85f, SkirtWidth = .5f,
                SkirtColors = [0xF2A03A, 0xF2A03A, 0xC8562E], TrouserColor = 0xF2A03A, ShoeColor = 0x8A5A3A, NeckColor = 0xC8562E,
                Back = Back.Staff, BackColor = 0x8A5A3A, BackSecond = 0xFFD95A,
            }),
            new("CrazyRunnerLunaf", Slim with
            {
                Name = "Luna", Skin = 0xD8D4F8, Lashes = true, Hair = Hair.Long, HairColor = 0xE4ECFF, HairTip = 0x8A9CF0,
                Crest = Crest.ElfEars, Top = Top.Dress, TopColor = 0x4A4AA8, SecondColor = 0xFFDC5A, Mark = Mark.Moon, Glow = true,
                Skirt = .85f, SkirtWidth = .9f, SkirtColors = [0x4A4AA8, 0x6A68C8, 0x9A94E8], TrouserColor = 0x4A4AA8,
                ShoeColor = 0xE4ECFF, Back = Back.Staff, BackColor = 0xC0C8F0, BackSecond = 0xFFDC5A,
            }),
            new("FlowerFairy", Kid with
            {
                Name = "Petal", Skin = Olive, Lashes = true, Grin = true, Hair = Hair.Bob, HairColor = 0x9A5BD8, Hat = Hat.Wreath,
                Crest = Crest.ElfEars, HatColor = 0xFFE04A, HatBand = 0xFF8AC0, Top = Top.Tee, TopColor = 0x6AD070, SecondColor = Milk,
                Mark = Mark.None, Skirt = .45f, SkirtWidth = 1.4f, SkirtColors = [0xFF8AC0, 0xFFC0DC], TrouserColor = 0x6AD070,
                ShoeColor = 0xFFE04A, Back = Back.Butterfly, BackColor = 0x8AE0F5, BackSecond = 0xFFB0E0, Held = Held.Wand,
            }),
            new("OceanBoy", Kid with
            {
                Name = "Reef", Scale = .94f, Skin = 0x9AE4E0, Grin = true, Hair = Hair.Spikes, HairColor = 0x1F8FB0,
                Crest = Crest.ElfEars, Top = Top.Plain, TopColor = 0x2A5AB0, SecondColor = 0xA8F8F0, Mark = Mark.Drop, Glow = true,
                TrouserColor = 0x2A5AB0, ShoeColor = 0xFF9A5A, Back = Back.Cape, BackColor = 0x2F6FD0, BackSecond = 0xD8F4FF,
            }),
        ];
}
