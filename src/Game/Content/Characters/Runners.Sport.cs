/*
 * Builds the sporting runners, several of them with a second kit. A preset fixes the starting
 * build, `with` adds the person and the gear, and a bracketed entry derives a kit by changing a
 * few values of that usual look. Runner's indexer calls the function while the runner is being
 * built and appends the result to Looks, so the kit is number 1 here and its title replaces the
 * person's name in that look. Colours that belong together are separate values with nothing
 * linking them, so a new kit must repeat a shared colour wherever it appears.
 */
using Art;
using static Art.Look;

namespace Laneway;

partial class Runners
{
    /// <summary>On pitches, boards and tracks.</summary>
    static Runner[] Sport() =>
        [
            new("darcy", Slim with
            {
                Name = "Darcy", Skin = Pale, Lashes = true, Hair = Hair.Tail, HairColor = 0xF0628A, HairTip = 0xFFB27A, Top = Top.Tee,
                TopColor = 0xFDF4FF, SecondColor = 0x8A5BE8, Mark = Mark.Heart, Shorts = true, TrouserColor = 0x8A5BE8,
                ShoeColor = 0x2FC8C0, NeckColor = 0x2FC8C0,
            })
            {
                // SecondColor and TrouserColor are a pair, 0x8A5BE8 in the usual look and 0xFF5D8F
                // here. HairColor and HairTip change together too, as a tip left at 0xFFB27A would
                // keep the old fade. Shoes and NeckColor stay at 0x2FC8C0.
                ["Disco"] = look => look with
                {
                    HairColor = 0x5AC8F0, HairTip = 0xB48CF0, TopColor = 0xFFD95A, SecondColor = 0xFF5D8F, Mark = Mark.Star,
                    TrouserColor = 0xFF5D8F,
                },
            },
            new("america", Tall with
            {
                Name = "Dash", Skin = Deep, Grin = true, Hair = Hair.Short, HairColor = 0x2E2026, Hat = Hat.Band, HatColor = 0xF0584A,
                Top = Top.Tee, TopColor = 0x2F4BA8, SecondColor = Milk, Mark = Mark.Star, Shorts = true, TrouserColor = Milk,
                ShoeColor = 0xF0584A,
            }),
            new("jordan", Tall with
            {
                Name = "Jody", Skin = Deep, Lashes = true, Hair = Hair.Braids, HairColor = 0x2E1E24, Hat = Hat.Band, HatColor = Milk,
                Top = Top.Tee, TopColor = 0x7A4DD8, SecondColor = 0x6A3A2A, Mark = Mark.Seams, Shorts = true, TrouserColor = 0x7A4DD8,
                ShoeColor = 0xFF8A3A, Back = Back.Ball, BackColor = 0xFF8A3A, BackSecond = 0x6A3A2A,
            })
            {
                // Adds two hoops, which the usual look does not set for itself, in the same
                // 0x2FA8E0 as the headband and shoes. Mark.Seams and its 0x6A3A2A SecondColor are
                // inherited, and the ball on the back keeps its orange, so the shirt still carries
                // the seams although its ground is now Milk.
                ["Team"] = look => look with
                {
                    HatColor = 0x2FA8E0, TopColor = Milk, Hoops = [0x2FA8E0, 0x2FA8E0], TrouserColor = Milk, ShoeColor = 0x2FA8E0,
                },
            },
            new("cricket", Usual with
            {
                Name = "Kiran", Skin = Brown, Eyewear = Eyewear.Bars, HairColor = 0x2E2026, Hat = Hat.Helmet, HatColor = 0x2F6FD0,
                HatBand = 0xBFD8F5, Top = Top.Plain, TopColor = 0xFFF6E2, SecondColor = 0x2F6FD0, Mark = Mark.None, Hoops = [0x2F6FD0],
                TrouserColor = 0xFFF6E2, ShoeColor = 0x2F6FD0, Back = Back.Blade, BackColor = 0x2F4B8F, BackSecond = 0xEBC48A,
            }),
            new("rugby", Broad with
            {
                Name = "Rory", Skin = Pale, Beard = Beard.Full, Hair = Hair.Short, HairColor = 0xD9622B, Hat = Hat.Band, HatColor = Milk,
                Top = Top.Plain, TopColor = 0x8E3A6E, SecondColor = Milk, Mark = Mark.None, Hoops = [Milk, Milk, Milk], Shorts = true,
                TrouserColor = 0xFFF3DC, ShoeColor = 0x3FA06A,
            }),
            new("swimmer", Slim with
            {
                Name = "Marina", Skin = Olive, Eyewear = Eyewear.Goggles, Lashes = true, Hair = Hair.Short, HairColor = 0xF0559A,
                HatBand = 0x3F6FE0, Top = Top.Tee, TopColor = 0x24B8D0, Mark = Mark.None, Hoops = [Milk, Milk], Shorts = true,
                TrouserColor = 0x24B8D0, ShoeColor = 0xF0559A, Back = Back.Float, BackColor = 0xFFD93A, BackSecond = 0xFFEFA0,
            })
            {
                // The top and trousers share one value in both looks, 0x24B8D0 and then 0xFF7A5A,
                // so they read as a single suit. The shoes matched the hair before and match the
                // float now, at 0x58C870. The two Milk hoops and the goggles are not named and so
                // remain.
                ["Holiday"] = look => look with
                {
                    HairColor = 0xFFD23F, TopColor = 0xFF7A5A, TrouserColor = 0xFF7A5A, ShoeColor = 0x58C870, BackColor = 0x58C870,
                    BackSecond = 0xFF8AA0,
                },
            },
            new("swimsuitLucy", Slim with
            {
                Name = "Lucy", Skin = Fair, Eyewear = Eyewear.Shades, Lashes = true, Hair = Hair.Bob, HairColor = 0xF0B84A,
                Hat = Hat.Brim, Brim = new(3.7f, 1.3f, 1.3f), HatColor = 0xFFE9A8, HatBand = 0xFF6FA8, Top = Top.Dress,
                TopColor = 0x3FC8D8, SecondColor = Milk, Mark = Mark.None, Dots = true, Shorts = true, TrouserColor = 0x2FA0B8,
                ShoeColor = 0xFF6FA8, Back = Back.Surfboard, BackColor = 0xFF8AC0, BackSecond = Milk,
            }),
            new("sophia", Kid with
            {
                Name = "Sophia", Skin = Fair, Lashes = true, Grin = true, Hair = Hair.Braids, HairColor = 0xFFD070, Top = Top.Tee,
                TopColor = 0x8AD84A, Mark = Mark.Ball, Hoops = [Milk, Milk, Milk], Shorts = true, TrouserColor = Milk,
                ShoeColor = 0x3F6FE0, Back = Back.Ball, BackColor = Milk, BackSecond = Ink,
            })
            {
                // The new Hoops list replaces the three Milk entries outright and keeps their
                // number, one colour for each. BackColor is left at Milk, so the ball stays white
                // and just its second colour goes from Ink to 0xF0559A. Mark.Ball, the shorts and
                // the 0x3F6FE0 shoes carry over.
                ["All Colours"] = look => look with
                {
                    TopColor = 0xFF7AB8, Hoops = [0xFFD93A, 0x58C870, 0x3F8FE8], TrouserColor = 0x7A4DD8, BackSecond = 0xF0559A,
                },
            },
            new("ryan", Broad with
            {
                Name = "Ryan", Scale = 1.1f, Skin = Deep, Eyewear = Eyewear.Bars, Hat = Hat.Helmet, HatColor = 0xFFA82E,
                HatBand = 0x2F4B9E, Top = Top.Plain, TopColor = 0x2F4B9E, SecondColor = 0xFFA82E, Mark = Mark.Bib, Pads = true,
                Shorts = true, TrouserColor = 0xFFA82E, ShoeColor = 0x2F4B9E,
            })
            {
                // Six values form two groups: HatColor, SecondColor and TrouserColor were 0xFFA82E
                // and become 0x4FB0F0, while HatBand, TopColor and ShoeColor were 0x2F4B9E and
                // become Milk. A value left out would show the old kit, and one put in the wrong
                // group would lose the contrast, for example between the top and SecondColor.
                ["Blue"] = look => look with
                {
                    HatColor = 0x4FB0F0, HatBand = Milk, TopColor = Milk, SecondColor = 0x4FB0F0, TrouserColor = 0x4FB0F0,
                    ShoeColor = Milk,
                },
            },
            new("yoga", Slim with
            {
                Name = "Sage", Skin = Olive, Lashes = true, Hair = Hair.TopBun, HairColor = 0x8A4A32, Top = Top.Tee, TopColor = 0x4FC8B0,
                SecondColor = Milk, Mark = Mark.None, TrouserColor = 0xB48CF0, ShoeColor = 0x4FC8B0, NeckColor = 0xB48CF0,
                Back = Back.Roll, BackColor = 0xFF8AA0, BackSecond = 0xB48CF0,
            })
            {
                // The pairings shift from the usual look. The shoes matched the top there, but
                // here they take the 0xFFB84A of the roll, and NeckColor leaves the trousers to
                // follow the top at 0x6AB4F0. Trousers and BackSecond stay a pair, 0xB48CF0 before
                // and 0x3F6FC0 now. Hair, skin and Back.Roll itself are inherited.
                ["Blue"] = look => look with
                {
                    TopColor = 0x6AB4F0, TrouserColor = 0x3F6FC0, ShoeColor = 0xFFB84A, NeckColor = 0x6AB4F0, BackColor = 0xFFB84A,
                    BackSecond = 0x3F6FC0,
                },
            },
            new("CrazyRunnerRasis", Usual with
            {
                Name = "Rasi", Skin = Brown, Eyewear = Eyewear.Shades, Grin = true, Hat = Hat.Helmet, HatColor = 0x4AE0B0,
                HatBand = 0xFF6B4A, Top = Top.Plain, TopColor = Milk, SecondColor = 0xFF6B4A, Mark = Mark.Bib, TrouserColor = 0xFF6B4A,
                ShoeColor = 0x4AE0B0, Neck = Neck.Collar, NeckColor = 0xFF6B4A,
            }),
            new("RunnerSydney", Slim with
            {
                Name = "Matilda", Skin = Olive, Lashes = true, Grin = true, Hair = Hair.Short, HairColor = 0xFFE0A0, Hat = Hat.Band,
                HatColor = 0x2F6FC0, Top = Top.Tee, TopColor = 0x2FB8D8, SecondColor = Milk, Mark = Mark.Bib, Shorts = true,
                TrouserColor = 0x2F6FC0, ShoeColor = 0xFFD23F, Back = Back.Surfboard, BackColor = 0xFFE04A, BackSecond = 0xFF6B4A,
            }),
        ];
}
