using Art;

namespace Laneway;

partial class Boards
{
    /// <summary>Grown, blown and baked.</summary>
    static (string, Board)[] Nature() =>
        [
            ("biscuits", new()
            {
                Name = "Cookie", Deck = Deck.Flower, Color = 0xD8924A, Panel = [0xF0BC78], Mark = Mark.Disc, Count = 3,
                MarkColor = 0x6A3A2A,
            }),
            ("vine", new()
            {
                Name = "Vine", Deck = Deck.Leaf, Color = 0x3F9A4A, Panel = [0x7ACB5A], Mark = Mark.Leaf, Count = 2, MarkColor = 0xC8F08A,
                MarkSecond = 0x3F9A4A, Extra = Extra.Leaves, ExtraColor = 0x8AD84A,
            }),
            ("splash", new()
            {
                Name = "Splash", Deck = Deck.Flower, Color = 0x24B8E8, Panel = [0x8AE0FA], Mark = Mark.Drop, Count = 3,
                MarkColor = 0xFDFDFF,
            }),
            ("carrot", new()
            {
                Name = "Carrot", Deck = Deck.Taper, Color = 0xF2762A, Panel = [0xFF9A4A, 0xF2842E, 0xFF9A4A, 0xF2842E, 0xFF9A4A],
                Extra = Extra.Sprout, ExtraColor = 0x58B84A,
            }),
            ("cloud", new()
            {
                Name = "Cloud", Deck = Deck.Cloud, Color = 0xD8ECFA, Panel = [0xFDFEFF], Mark = Mark.Smile, MarkColor = 0xBFE0FA,
                MarkSecond = 0x5A8AD0,
            }),
            ("lotusFlower", new()
            {
                Name = "Lotus", Deck = Deck.Flower, Color = 0xF0629A, Panel = [0xFFB0D0], Mark = Mark.Flower, MarkColor = 0xFFF4F8,
                MarkSecond = 0xFFC84A,
            }),
            ("LuckyLeaf", new()
            {
                Name = "Lucky Leaf", Deck = Deck.Leaf, Width = 1.2f, Color = 0x9AC83A, Panel = [0xDCF08A], Mark = Mark.Clover,
                MarkColor = 0x4F9A3A,
            }),
            ("shamrock", new()
            {
                Name = "Shamrock", Color = 0x1F9A55, Panel = [0x4FC87A], Mark = Mark.Clover, Count = 2, MarkColor = 0xFFF8DC,
            }),
            ("CrazyWood", new()
            {
                Name = "Old Log", Color = 0x7A4A30, Panel = [0xC89058], Mark = Mark.Ring, Count = 2, MarkColor = 0x9A6238,
                MarkSecond = 0xE8B87A, Extra = Extra.Leaves, ExtraColor = 0x6AB84A,
            }),
            ("hotdogBoard", new()
            {
                Name = "Hot Dog", Color = 0xE8A85A, Panel = [0xC8502E], Mark = Mark.Arrows, Count = 3, MarkColor = 0xFFD23F,
            }),
            ("pop", new()
            {
                Name = "Scoop Pop", Deck = Deck.Taper, Width = 1.05f, Color = 0xFF8AB4,
                Panel = [0xE0A860, 0xF2C98A, 0xE0A860, 0x8AE8CC, 0xFFF0D0, 0xFFB0CC], Mark = Mark.Smile, MarkColor = Milk,
                MarkSecond = 0xE8457A,
            }),
            ("Chocolate", new()
            {
                Name = "Chocolate", Deck = Deck.Brick, Width = 1.05f, Color = 0x6A3A2A,
                Panel = [0x3F7FE0, 0x3F7FE0, 0xD8E4F8, 0x9A5A3A, 0x7A4430, 0x9A5A3A, 0x7A4430, 0x9A5A3A],
            }),
            ("Easteregg", new()
            {
                Name = "Painted Egg", Deck = Deck.Surf, Width = 1.25f, Color = 0xB48CF0,
                Panel = [0xFFB8D0, 0xFFF0A8, 0xA8ECD0, 0xA8D8FA, 0xFFB8D0, 0xFFF0A8], Mark = Mark.Flower, MarkColor = 0xFDFDFF,
                MarkSecond = 0xFF9A4A,
            }),
        ];
}
