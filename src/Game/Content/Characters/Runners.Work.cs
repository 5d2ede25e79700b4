/*
 * Describes runners dressed for their jobs, each as a body preset copied with changes, plus
 * functions in braces that derive further outfits. The shared list places this group directly
 * after the street runners. Order matters there: AddTo gives the numbered player heads to the
 * first entries of that list by position, so inserting or moving a runner near the front can
 * change which figure a head number shows. Within one runner, AddTo numbers the outfits by their
 * place in Looks, so the second look of frank is registered as "frank 1".
 */
using Art;
using static Art.Look;

namespace Laneway;

partial class Runners
{
    /// <summary>In the clothes of their jobs.</summary>
    static Runner[] Work() =>
        [
            new("frank", Broad with
            {
                Name = "Frank", Skin = Pale, Beard = Beard.Moustache, Hair = Hair.Short, HairColor = 0x9A5A34, Hat = Hat.Brim,
                Brim = Brim.Toque, HatColor = Milk, HatBand = 0xF2E4CC, Top = Top.Dungarees, TopColor = Milk, SecondColor = 0x7CC0E8,
                TrouserColor = 0x6A86B8, ShoeColor = 0xB9784F, Back = Back.Blade, BackColor = 0xB9784F, BackSecond = 0xE8BE86,
            })
            {
                // This outfit swaps parts as well as colours, so each part that would clash is
                // named: the toque gives way to a veil, the dungarees to a plain top, and the
                // blade on the back to nothing. Skirt, SkirtWidth and SkirtColors come together
                // because the first look of frank sets none of them. The moustache, trousers and
                // shoes are carried over. Patrol below names no skirt, as each function changes
                // only the look it is handed.
                ["Pharaoh"] = look => look with
                {
                    Hat = Hat.Veil, HatColor = 0x2F8FC8, HatBand = 0xFFC83A, Top = Top.Plain, TopColor = Milk, SecondColor = 0x24A8B0,
                    Mark = Mark.Eye, Skirt = .5f, SkirtWidth = .6f, SkirtColors = [Milk, 0xFFC83A], Neck = Neck.Collar,
                    NeckColor = 0xFFB84A, Back = Back.None,
                },
                ["Patrol"] = look => look with
                {
                    Hat = Hat.Round, HatColor = 0x3F6FD0, HatBand = 0x2A4590, Top = Top.Plain, TopColor = 0x7CB4F0,
                    SecondColor = 0x2A4590, Mark = Mark.Star, Hoops = [0x2A4590], TrouserColor = 0x2A4590, Back = Back.None,
                },
            },
            new("lee", Slim with
            {
                Name = "Lee", Skin = Olive, Grin = true, Hair = Hair.Short, HairColor = 0x2E2230, Hat = Hat.CapBack, HatColor = 0xF28A2E,
                HatBand = 0x2E6F8E, Top = Top.Plain, TopColor = 0x62D0B0, SecondColor = Milk, Mark = Mark.Bolt, TrouserColor = 0x2E5A8E,
                ShoeColor = 0xF28A2E, Back = Back.Pack, BackColor = 0xF28A2E, BackSecond = 0xFFD8A0,
            })
            {
                // Two colours carry the outfit: yellow for cap, SecondColor and shoes, violet for
                // hat band, top and BackSecond. Since the star mark lies on the violet top, the
                // contrast between TopColor and SecondColor should be kept when either changes.
                // Cap, pack and grin are copied. Night Mail below is the outfit that turns Glow
                // on, and it names its bolt mark itself.
                ["Star"] = look => look with
                {
                    HatColor = 0xFFE04A, HatBand = 0x7A4DF0, TopColor = 0x7A4DF0, SecondColor = 0xFFE04A, Mark = Mark.Star,
                    TrouserColor = 0x4A3A9A, ShoeColor = 0xFFE04A, BackColor = 0xFFD23F, BackSecond = 0x7A4DF0,
                },
                ["Night Mail"] = look => look with
                {
                    HatColor = 0x2F3F7A, HatBand = 0x6AFFC0, TopColor = 0x2F3F7A, SecondColor = 0x6AFFC0, Mark = Mark.Bolt, Glow = true,
                    TrouserColor = 0x24305E, ShoeColor = 0x6AE0B8, BackColor = 0x6AE0B8, BackSecond = 0x2F3F7A,
                },
            },
            new("scientist", Slim with
            {
                Name = "Dr. Alba", Skin = Olive, Eyewear = Eyewear.Goggles, Lashes = true, Hair = Hair.Afro, HairColor = 0xF4F0FF,
                HatBand = 0xF28A2E, Top = Top.Suit, TopColor = 0xFDFBFF, SecondColor = 0x8A5BE8, Skirt = .38f, SkirtWidth = .5f,
                TrouserColor = 0x4B5AA8, ShoeColor = 0xF28A2E, Back = Back.Tanks, BackColor = 0x58E07A, BackSecond = 0x8A9AC8,
            }),
            new("constructionWorker", Usual with
            {
                Name = "Holly", Scale = 1.02f, Skin = Brown, Grin = true, Hair = Hair.Plait, HairColor = 0x3A2226, Hat = Hat.Brim,
                Brim = Brim.HardHat, HatColor = 0xFFCF2E, HatBand = 0xFFCF2E, Top = Top.Vest, TopColor = 0xFF7F2A, SecondColor = 0x5A8FD0,
                TrouserColor = 0x3E5A8E, ShoeColor = 0xB9784F, NeckColor = 0x3FA7E0, Back = Back.Blade, BackColor = 0xB9784F,
                BackSecond = 0x9DB2D8,
            })
            {
                // Hat and Brim are not named, so the hard hat stays on and is only recoloured;
                // HatBand repeats HatColor, as in the first look, so that no band shows on it.
                // Vest and blade are replaced by a dotted tee and a float, with Shorts switched
                // on. BackColor and BackSecond must change with Back, or the float would take the
                // brown and grey of the blade. The shoes keep their colour.
                ["Holiday"] = look => look with
                {
                    Eyewear = Eyewear.Shades, HatColor = 0xFF7AA8, HatBand = 0xFF7AA8, Top = Top.Tee, TopColor = 0x3FC8C0,
                    SecondColor = Milk, Mark = Mark.None, Dots = true, Shorts = true, TrouserColor = 0xFFD070, Back = Back.Float,
                    BackColor = 0xFF7AA8, BackSecond = Milk,
                },
            },
            new("sailor", Usual with
            {
                Name = "Finn", Scale = .96f, Skin = Fair, Grin = true, Hair = Hair.Short, HairColor = 0xE8A83A, Hat = Hat.Brim,
                Brim = new(2.05f, .9f, 1.75f), HatColor = Milk, HatBand = Milk, Top = Top.Plain, TopColor = Milk, Mark = Mark.None,
                TrouserColor = 0x2F4B9E, ShoeColor = Milk, Neck = Neck.Collar, NeckColor = 0x2F4B9E, Back = Back.Float,
                BackColor = 0xFF6B4A, BackSecond = Milk,
            }),
            new("barber", Usual with
            {
                Name = "Otto", Skin = Pale, Beard = Beard.Moustache, Hair = Hair.Quiff, HairColor = 0xE8743A, Top = Top.Plain,
                TopColor = Milk, Mark = Mark.None, Hoops = [0xF0506A, 0x3F7FE0, 0xF0506A, 0x3F7FE0], TrouserColor = 0x4A5A9A,
                ShoeColor = 0xF0506A, Back = Back.Tanks, BackColor = 0x2FC8B8, BackSecond = 0xFFE9C0,
            })
            {
                // Two Milk hoops replace the whole array of four red and blue ones, because a red
                // hoop would hardly show on the new red top. The tanks on the back and their
                // colours stay as they are, and so do the red shoes.
                ["Red"] = look => look with
                {
                    TopColor = 0xFF6B5A, Hoops = [Milk, Milk], TrouserColor = 0x8A3A5A,
                },
            },
            new("agentKaka", Tall with
            {
                Name = "Agent Coco", Skin = Deep, Eyewear = Eyewear.Shades, Hair = Hair.Short, HairColor = 0x2E1E24, Hat = Hat.Brim,
                Brim = new(2.8f, 1.6f, 1.2f), HatColor = 0x6A3A7A, HatBand = 0xB8E04A, Top = Top.Suit, TopColor = 0x6A3A7A,
                SecondColor = Milk, TrouserColor = 0x6A3A7A, ShoeColor = 0xB8E04A, Neck = Neck.Bow, NeckColor = 0xB8E04A,
                Back = Back.Pack, BackColor = 0xB8845A, BackSecond = 0x8A5A3A,
            }),
            new("airlineIndia", Slim with
            {
                Name = "Captain Meera", Skin = Brown, Lashes = true, Grin = true, Hair = Hair.Plait, HairColor = 0x2E2030,
                Hat = Hat.Round, HatColor = Milk, HatBand = 0x2F6FD0, Top = Top.Suit, TopColor = 0x4FA8EC, SecondColor = Milk,
                Mark = Mark.None, TrouserColor = 0x2F5AA8, ShoeColor = 0xFF8A3A, Neck = Neck.Bow, NeckColor = 0xFF8A3A,
            }),
            new("captain", Broad with
            {
                Name = "Captain Brine", Scale = 1.08f, Bulk = 1.2f, Skin = Fair, Beard = Beard.Full, Hair = Hair.Short,
                HairColor = 0xFAF5EC, Hat = Hat.Round, HatColor = Milk, HatBand = 0x2A4590, Top = Top.Coat, TopColor = 0x2F4B9E,
                SecondColor = 0xFFE0A0, Mark = Mark.Anchor, TrouserColor = Milk, ShoeColor = 0x8A4B32,
            }),
            new("fireman", Broad with
            {
                Name = "Ember", Bulk = 1.12f, Skin = Olive, Lashes = true, Hair = Hair.Short, HairColor = 0x4A2B22, Hat = Hat.Brim,
                Brim = new(2.6f, 1.6f, 1.1f), Crest = Crest.Comb, HatColor = 0xD8E84A, HatBand = 0xFF6B4A, Top = Top.Plain,
                TopColor = 0x35468E, SecondColor = 0xD8E84A, Mark = Mark.None, Hoops = [0xD8E84A, 0xD8E84A], Skirt = .2f,
                SkirtWidth = .5f, SkirtColors = [0x35468E, 0xD8E84A], TrouserColor = 0x35468E, ShoeColor = 0xFF6B4A, Back = Back.Tanks,
                BackColor = 0xFF7F3A, BackSecond = 0xFFE9C0,
            })
            {
                // Crest has to be cleared by name: the comb is a separate property from Hat, so it
                // would otherwise be copied onto the helmet. Skirt = 0 does the same for the coat
                // tails, while SkirtWidth and SkirtColors keep their old values in the look. The
                // one new hoop replaces both old ones. The tanks stay on the back and change from
                // orange to yellow through BackColor alone, and BackSecond remains the pale
                // 0xFFE9C0.
                ["Diver"] = look => look with
                {
                    Hat = Hat.Helmet, Crest = Crest.None, HatColor = 0x24A8C8, HatBand = 0xFFD23F, TopColor = 0x2A4A7A,
                    Hoops = [0x24A8C8], Skirt = 0, TrouserColor = 0x2A4A7A, ShoeColor = 0xFFD23F, BackColor = 0xFFD23F,
                },
            },
            new("programmer", Slim with
            {
                Name = "Dev", Skin = Pale, Eyewear = Eyewear.Glasses, Hair = Hair.Spikes, HairColor = 0x6A4434, Top = Top.Plain,
                TopColor = 0x45489A, SecondColor = 0x6AFFA0, Mark = Mark.Code, Glow = true, TrouserColor = 0x6A86B8, ShoeColor = 0x6AE08A,
                Neck = Neck.Collar, NeckColor = 0x5A5EB8,
            })
            {
                // Hair.None goes with the hood, since hair and hat are separate properties and the
                // spikes would otherwise be copied along beneath it. Glasses, collar, code mark
                // and Glow need no mention because the first look already has them. Hat band,
                // trousers and collar share 0x45407E, while SecondColor and shoes share the pink,
                // so each group should change as one.
                ["Hacker"] = look => look with
                {
                    Hair = Hair.None, Hat = Hat.Hood, HatColor = 0x2F2C58, HatBand = 0x45407E, TopColor = 0x2F2C58,
                    SecondColor = 0xFF6FC0, TrouserColor = 0x45407E, ShoeColor = 0xFF6FC0, NeckColor = 0x45407E,
                },
            },
            new("astra", Usual with
            {
                Name = "Astra", Bulk = 1.16f, Skin = Deep, Lashes = true, Hat = Hat.Helmet, HatColor = 0xFDFDFF, HatBand = 0x6ACBF5,
                Top = Top.Plain, TopColor = 0xF2F6FF, SecondColor = 0xFDFDFF, Mark = Mark.None, Pads = true, TrouserColor = 0xF2F6FF,
                ShoeColor = 0xFF8A3A, Neck = Neck.Collar, NeckColor = 0xFF8A3A, Back = Back.Pack, BackColor = 0xFF8A3A,
                BackSecond = 0x6ACBF5,
            }),
        ];
}
