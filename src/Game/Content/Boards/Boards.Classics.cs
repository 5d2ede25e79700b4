using Art;

namespace Laneway;

partial class Boards
{
    /// <summary>Pills, surfboards and blades.</summary>
    static (string, Board)[] Classics() =>
        [
            ("normal", new()
            {
                Name = "Street Classic", Mark = Mark.Arrow, Count = 3,
            }),
            ("bouncer", new()
            {
                Name = "Freestyler", Color = 0xFF8A2E, Panel = [0xFFE0B0], Mark = Mark.Smile, MarkColor = 0x2FB8D0, MarkSecond = Milk,
                Extra = Extra.Wheels, ExtraColor = 0x2FB8D0,
            }),
            ("snowhelm", new()
            {
                Name = "Snow Star", Width = 1.1f, Color = 0x9ADCFA, Panel = [0xF4FBFF], Mark = Mark.Snow, Count = 2, MarkColor = 0x3F8FE8,
                Glow = 0xE0FAFF,
            }),
            ("miami", new()
            {
                Name = "Miami Sun", Deck = Deck.Surf, Color = 0x1FC0C0, Panel = [0xFF7AA8, 0xFFA07A, 0xFFCB7A, 0xFFE9B0], Mark = Mark.Sun,
                MarkColor = 0xFF5D8F, MarkSecond = 0xFFE9B0,
            }),
            ("rome", new()
            {
                Name = "Liberty", Deck = Deck.Boat, Color = 0x8A4AB0, Panel = [0xFFFBF2], Mark = Mark.Leaf, Count = 3,
                MarkColor = 0x4FB45A, MarkSecond = Milk,
            }),
            ("star", new()
            {
                Name = "Star Power", Deck = Deck.Star, Color = 0xFF5D5A, Panel = [0xFFE0C8], Mark = Mark.Star, MarkColor = 0xFFB02E,
                Shines = true, Glow = 0xFFE27A,
            }),
            ("wave", new()
            {
                Name = "Wave", Deck = Deck.Surf, Color = 0x2F6FE0, Panel = [0x2F8FE8, 0x4FB0F2, 0x7ACBF8, 0xA8E0FC, 0xE0F6FF],
                Mark = Mark.Drop, MarkColor = 0xFDFDFF,
            }),
            ("pointer", new()
            {
                Name = "Pointer", Deck = Deck.Arrow, Color = 0x3F6FE0, Panel = [0xFDFDFF], Glow = 0x8AB8FF,
            }),
            ("edge", new()
            {
                Name = "Edge", Deck = Deck.Blade, Color = 0x5A3AC8, Panel = [0x8A6AF0], Mark = Mark.Bolt, MarkColor = 0xFF6FC0,
                Shines = true, Glow = 0xFF8AD8,
            }),
            ("jordan", new()
            {
                Name = "Starlight", Deck = Deck.Leaf, Color = 0x2F3F9A, Panel = [0x4A5AC8], Mark = Mark.Star, Count = 3,
                MarkColor = 0xFFF3B0, Shines = true,
            }),
            ("rainbow", new()
            {
                Name = "Rainbow", Width = 1.1f, Color = 0xFDFDFF,
                Panel = [0x9A5BE8, 0x3F6FE0, 0x2FB8D0, 0x58C870, 0xFFD93A, 0xFF9F2E, 0xF0506A],
            }),
            ("nightSky", new()
            {
                Name = "Night Sky", Deck = Deck.Oval, Width = .85f, Color = 0x2A2F7A, Panel = [0x4048A8], Mark = Mark.Moon,
                MarkColor = 0xFFF3B0, Shines = true, Glow = 0xFFF3B0,
            }),
            ("starblade", new()
            {
                Name = "Star Blade", Deck = Deck.Blade, Color = 0xE4ECFF, Panel = [0xA8D8FA], Mark = Mark.Star, MarkColor = 0x24D0F0,
                Shines = true,
            }),
            ("bluesea", new()
            {
                Name = "Deep Blue", Deck = Deck.Surf, Color = 0x24408E, Panel = [0x3F7FD8], Mark = Mark.Anchor, MarkColor = 0xFDFDFF,
            }),
            ("arrow", new()
            {
                Name = "Arrow", Deck = Deck.Arrow, Color = 0x2FA86A, Panel = [0xD8F8D0], Mark = Mark.Arrows, Count = 2,
                MarkColor = 0x2FA86A, Extra = Extra.Fins, ExtraColor = 0xFF8A3A,
            }),
            ("energyRing", new()
            {
                Name = "Energy Ring", Deck = Deck.Leaf, Color = 0x6A4AE0, Panel = [0xB8A0FF], Mark = Mark.Disc, MarkColor = 0xFFF08A,
                Shines = true, Extra = Extra.Ring, ExtraColor = 0xFFE04A, Glow = 0xFFE04A,
            }),
            ("ShadowBlade", new()
            {
                Name = "Shadow Blade", Deck = Deck.Blade, Width = 1.1f, Color = 0x2F2C58, Panel = [0x45407E], Mark = Mark.Diamond,
                Count = 2, MarkColor = 0xC08AFF, Shines = true, Glow = 0xB070FF,
            }),
            ("worldCup", new()
            {
                Name = "Kick-off", Width = 1.15f, Color = 0x2F9A4A, Panel = [0x58C05A, 0x7AD870, 0x58C05A, 0x7AD870, 0x58C05A, 0x7AD870],
                Mark = Mark.Ball, MarkColor = 0xFDFDFF, MarkSecond = Ink,
            }),
            ("VerdantCross", new()
            {
                Name = "Clover Knot", Deck = Deck.Leaf, Width = 1.15f, Color = 0x3FA860, Panel = [0xFFF6DC], Mark = Mark.Ring, Count = 3,
                MarkColor = 0x3FA860, MarkSecond = 0xFFF6DC, Extra = Extra.Leaves, ExtraColor = 0x6AC85A,
            }),
        ];
}
