/*
 * Describes the runners of a wedding party, each as a body preset copied with changes, plus
 * functions in braces that derive further outfits from a look. The shared list of all runners
 * takes them in after the other themed groups and before the racers and chasers, and AddTo
 * registers a figure and a face for each look.
 */
using Art;
using static Art.Look;

namespace Laneway;

partial class Runners
{
    /// <summary>All who make a wedding.</summary>
    static Runner[] Weddings() =>
        [
            new("bridegroom", Tall with
            {
                Name = "Theo", Skin = Deep, Grin = true, Hair = Hair.Short, HairColor = 0x2E1E24, Hat = Hat.Brim, Brim = Brim.Topper,
                HatColor = 0x8FB4E8, HatBand = Milk, Top = Top.Suit, TopColor = 0x8FB4E8, SecondColor = Milk, Mark = Mark.Heart,
                TrouserColor = 0x6A8CC8, ShoeColor = Milk, Neck = Neck.Bow, NeckColor = 0xFF7AA8,
            })
            {
                // Hat and suit share one colour in the first look and must change together here
                // too. The hat band and shoes stay Milk, and the topper and heart are carried
                // over.
                ["Purple"] = look => look with
                {
                    HatColor = 0x8A5AC8, TopColor = 0x8A5AC8, TrouserColor = 0x6A45A8, NeckColor = 0xFFD070,
                },
            },
            new("bride", Slim with
            {
                Name = "Rose", Skin = Brown, Lashes = true, Grin = true, Hair = Hair.Short, HairColor = 0x4A2B2A, Hat = Hat.Veil,
                HatColor = 0xFDFDFF, HatBand = 0xFF9CC0, Top = Top.Dress, TopColor = 0xFDFDFF, SecondColor = 0xFFD0E0, Mark = Mark.None,
                Skirt = .95f, SkirtWidth = 1.2f, SkirtColors = [0xFDFDFF, 0xFDFDFF, 0xFFD8E6], TrouserColor = Milk, ShoeColor = 0xFF5D8F,
                NeckColor = 0xFF7AA8, Held = Held.Bouquet,
            })
            {
                // The whole SkirtColors array is replaced, so all three colours are given again.
                // The first two repeat TopColor, which makes bodice and skirt read as one dress
                // with a lighter last colour. Shoes, NeckColor and bouquet are copied unchanged.
                ["Red"] = look => look with
                {
                    HatColor = 0xF0506A, HatBand = 0xFFC83A, TopColor = 0xF0506A, SecondColor = 0xFFD070,
                    SkirtColors = [0xF0506A, 0xF0506A, 0xFFC870], TrouserColor = 0xF0506A,
                },
            },
            new("flowerGirls", Kid with
            {
                Name = "Daisy", Scale = .82f, Skin = Pale, Lashes = true, Grin = true, Hair = Hair.Bob, HairColor = 0xFFD890,
                Hat = Hat.Wreath, HatColor = 0xFF7AA8, HatBand = Milk, Top = Top.Dress, TopColor = 0xFF8AB8, SecondColor = Milk,
                Mark = Mark.Flower, Skirt = .42f, SkirtWidth = 1.7f, SkirtColors = [0xFF8AB8, 0xFFB0D0, 0xFFD8E8], TrouserColor = Milk,
                ShoeColor = 0xFF7AA8, NeckColor = 0xFF7AA8, Held = Held.Bouquet,
            })
            {
                // Two links from the pink look are kept: the first skirt colour equals TopColor,
                // and wreath, shoes and NeckColor share one stronger shade. The Milk hat band and
                // trousers suit both outfits and are left alone.
                ["Blue"] = look => look with
                {
                    HatColor = 0x5AA8F0, TopColor = 0x8AC4F8, SkirtColors = [0x8AC4F8, 0xB4DAFB, 0xDCEFFE], ShoeColor = 0x5AA8F0,
                    NeckColor = 0x5AA8F0,
                },
            },
            new("priest", Stout with
            {
                Name = "Father Anselm", Skin = Fair, Eyewear = Eyewear.Glasses, Hair = Hair.Short, HairColor = 0xF4F0EC, Top = Top.Robe,
                TopColor = 0x5560B8, SecondColor = 0xFFF0D0, Mark = Mark.None, Skirt = .94f, SkirtWidth = .5f, TrouserColor = Ink,
                ShoeColor = 0x8A5A3A, Neck = Neck.Collar, NeckColor = 0xFFF0D0,
            })
            {
                // TrouserColor is set with TopColor because the copied value is Ink, which would
                // stay dark under a white robe. SecondColor and NeckColor are a pair in both
                // outfits, so trim and collar match.
                ["White"] = look => look with
                {
                    TopColor = 0xFDFBF4, SecondColor = 0xE8B84A, TrouserColor = 0xFDFBF4, NeckColor = 0xE8B84A,
                },
            },
        ];
}
