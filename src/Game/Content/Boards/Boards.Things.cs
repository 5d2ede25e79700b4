using Art;

namespace Laneway;

partial class Boards
{
    /// <summary>What nobody else would ride on.</summary>
    static (string, Board)[] Things() =>
        [
            ("magiccarpet", new()
            {
                Name = "Magic Carpet", Deck = Deck.Brick, Color = 0x9A2F7A, Panel = [0xE8457A], Mark = Mark.Diamond, Count = 3,
                MarkColor = 0xFFD070, Extra = Extra.Fringe,
            }),
            ("guitar", new()
            {
                Name = "Big Riff", Deck = Deck.Guitar, Color = 0xE8622E, Panel = [0xFFB84A], Mark = Mark.Ring, MarkColor = 0x5A3424,
                MarkSecond = 0xFFE4B0,
            }),
            ("music", new()
            {
                Name = "Piano", Deck = Deck.Brick, Color = 0xE8457A, Panel = [Milk, Ink, Milk, Ink, Milk, Ink, Milk, Ink, Milk],
                Mark = Mark.Note, MarkColor = 0xFF5D8F,
            }),
            ("ship", new()
            {
                Name = "Longship", Deck = Deck.Boat, Color = 0x9A5A34, Panel = [0xE0A868, 0xC88A4E, 0xE0A868, 0xC88A4E, 0xE0A868],
                Mark = Mark.Ring, Count = 2, MarkColor = 0x2F8FB8, MarkSecond = Milk, Extra = Extra.Rails, ExtraColor = 0x9A5A34,
            }),
            ("rocket", new()
            {
                Name = "Rocket", Deck = Deck.Dart, Color = 0xFF6B4A, Panel = [0xFDFDFF], Mark = Mark.Ring, MarkColor = 0x3F6FE0,
                MarkSecond = 0xBDEBFF, Extra = Extra.Flames, ExtraColor = 0xFF8A2E, Glow = 0xFFE27A,
            }),
            ("taxi", new()
            {
                Name = "Taxi", Deck = Deck.Brick, Color = 0xFFC62E, Panel = [0xFFC62E, Ink, Milk, Ink, 0xFFC62E, 0xBDEBFF, 0xFFC62E],
                Extra = Extra.Wheels, ExtraColor = Ink,
            }),
            ("broom", new()
            {
                Name = "Broom", Deck = Deck.Guitar, Width = .8f, Color = 0xB9784F,
                Panel = [0xF2C45A, 0xF2C45A, 0xE0A83A, 0x7A4DD8, 0xD8985A, 0xD8985A, 0xD8985A], MarkColor = 0xE0A83A, Extra = Extra.Fan,
                ExtraColor = 0xF2C45A,
            }),
            ("sled", new()
            {
                Name = "Sled", Deck = Deck.Brick, Width = .9f, Color = 0xB9784F,
                Panel = [0xE8B87A, 0xB9784F, 0xE8B87A, 0xB9784F, 0xE8B87A, 0xB9784F, 0xE8B87A], Extra = Extra.Rails,
                ExtraColor = 0xFF5D5A,
            }),
            ("spaceship", new()
            {
                Name = "Saucer", Deck = Deck.Oval, Color = 0x9DB2E8, Panel = [0xE4ECFF], Mark = Mark.Ring, MarkColor = 0x7A4DF0,
                MarkSecond = 0x8CFFE0, Shines = true, Extra = Extra.Ring, ExtraColor = 0x8CFFE0,
            }),
            ("magnetic", new()
            {
                Name = "Magnet", Deck = Deck.Brick, Color = 0xFF5D5A, Panel = [0xFF8A7A], Mark = Mark.Bolt, MarkColor = 0xFFE04A,
                Extra = Extra.Prongs, ExtraColor = 0xFDFDFF,
            }),
            ("technology", new()
            {
                Name = "Circuit", Deck = Deck.Brick, Color = 0x1F8F8A, Panel = [0x24456E], Mark = Mark.Code, Count = 2,
                MarkColor = 0x6AFFC0, Shines = true, Extra = Extra.Fringe, ExtraColor = 0xB8D8E8,
            }),
            ("speaker", new()
            {
                Name = "Boom Box", Deck = Deck.Brick, Width = 1.1f, Color = 0x45489A, Panel = [0x6A6EC8], Mark = Mark.Ring, Count = 2,
                MarkColor = 0xFF6FA8, MarkSecond = Ink,
            }),
            ("loveLetter", new()
            {
                Name = "Love Letter", Deck = Deck.Brick, Width = 1.2f, Color = 0xFF9CB8, Panel = [0xFFF8F0], Mark = Mark.Heart,
                MarkColor = 0xF0406A,
            }),
            ("statue", new()
            {
                Name = "Column", Deck = Deck.Brick, Width = .95f, Color = 0xB0A4D0,
                Panel = [0xF0EAF8, 0xD0C6E8, 0xF0EAF8, 0xF0EAF8, 0xF0EAF8, 0xD0C6E8, 0xF0EAF8], Mark = Mark.Ring, MarkColor = 0x6AB85A,
                MarkSecond = 0xF0EAF8,
            }),
            ("balloons", new()
            {
                Name = "Balloons", Color = 0x5AB4F0, Panel = [0xE4F6FF], Mark = Mark.Star, MarkColor = 0xFF5D6E, Extra = Extra.Balls,
                ExtraColor = 0xFFC04A, Glow = 0x5AD08A,
            }),
            ("poker", new()
            {
                Name = "Lucky Card", Deck = Deck.Brick, Width = 1.15f, Color = 0xF0506A, Panel = [0xFDFDFF], Mark = Mark.Diamond,
                Count = 2, MarkColor = 0xF0506A,
            }),
            ("carpet", new()
            {
                Name = "Kelim", Deck = Deck.Brick, Color = 0x1F8F8A,
                Panel = [0x1FA7A0, 0xFFB04A, 0xFFF0D0, 0xE8623A, 0xFFF0D0, 0xFFB04A, 0x1FA7A0], Mark = Mark.Sun, MarkColor = 0x1FA7A0,
                MarkSecond = Milk, Extra = Extra.Fringe, ExtraColor = 0xFF9A3A,
            }),
            ("phone", new()
            {
                Name = "Phone", Deck = Deck.Brick, Color = 0xFF7AB0, Panel = [0x3A4AA8], Mark = Mark.Heart, MarkColor = 0x8AF0FF,
                Shines = true,
            }),
            ("Joker", new()
            {
                Name = "Jester", Deck = Deck.Dart, Color = 0x7A3FC0, Panel = [0xA8E04A, 0x7A3FC0, 0xA8E04A, 0x7A3FC0],
                Mark = Mark.Diamond, MarkColor = 0xFF8A3A, Glow = 0xA8E04A,
            }),
            ("HotWheel", new()
            {
                Name = "Fire Wheel", Deck = Deck.Oval, Color = 0x3A3468, Panel = [0xFF8A2E], Mark = Mark.Sun, MarkColor = 0xFFF0C0,
                MarkSecond = 0xF0503A, Extra = Extra.Flames, ExtraColor = 0xFF6A2A, Glow = 0xFFB04A,
            }),
            ("MakeupBox", new()
            {
                Name = "Paint Box", Deck = Deck.Brick, Width = 1.05f, Color = 0xC83A7A,
                Panel = [0xFFD0DC, 0xFF7A8A, 0xFFD0DC, 0xB48CF0, 0xFFD0DC, 0x6AD0C0, 0xFFD0DC], Mark = Mark.None,
            }),
            ("PencilCase", new()
            {
                Name = "Pencil", Deck = Deck.Boat, Width = .9f, Color = 0x2FA08A,
                Panel = [0xFF8AB0, 0xC8D4E8, 0x4FC8A8, 0x4FC8A8, 0x4FC8A8, 0x4FC8A8, 0xF2D0A0, 0x2F6F68],
            }),
            ("Torch", new()
            {
                Name = "Torch", Deck = Deck.Taper, Color = 0x5AC0A8, Panel = [0x8ADCC8, 0x8ADCC8, 0x8ADCC8, 0x5AC0A8, 0xFF9A3A, 0xFFD04A],
                Mark = Mark.Flame, MarkColor = 0xFF6A3A, MarkSecond = 0xFFF0A0, Extra = Extra.Sprout, ExtraColor = 0xFF8A3A,
                Glow = 0xFFB04A,
            }),
            ("Combine", new()
            {
                Name = "Harvester", Deck = Deck.Brick, Width = 1.05f, Color = 0xE8622E,
                Panel = [0xFFD060, 0xF0B03A, 0xFFD060, 0xF0B03A, 0xBDEBFF, 0xE8622E], Extra = Extra.Wheels, ExtraColor = 0x4A4680,
            }),
        ];
}
