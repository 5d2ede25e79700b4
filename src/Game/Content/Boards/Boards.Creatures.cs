using Art;

namespace Laneway;

partial class Boards
{
    /// <summary>With faces, fins, ears and horns.</summary>
    static (string, Board)[] Creatures() =>
        [
            ("monster", new()
            {
                Name = "Grumble", Deck = Deck.Cloud, Color = 0x7AC83A, Panel = [0xA8E06A], Mark = Mark.Eye, MarkColor = Milk,
                MarkSecond = 0x7A4DD8, Extra = Extra.Horns, ExtraColor = 0xFFE9B0,
            }),
            ("skeleton", new()
            {
                Name = "Soul Rider", Deck = Deck.Dart, Color = 0x6A5AC8, Panel = [0x4A3E9A], Mark = Mark.Skull, MarkColor = 0xBFF5FF,
                MarkSecond = 0x4A3E9A, Shines = true,
            }),
            ("peacock", new()
            {
                Name = "Peacock", Deck = Deck.Surf, Color = 0x1F8FA8, Panel = [0x3FC0B8], Mark = Mark.Eye, Count = 2,
                MarkColor = 0x4AE0A0, MarkSecond = 0x3A4AC0, Extra = Extra.Fan, ExtraColor = 0x3A5AD8,
            }),
            ("ocean", new()
            {
                Name = "Manta", Deck = Deck.Bird, Color = 0x2A5AB8, Panel = [0x4F8FE0], Mark = Mark.Drop, Count = 2, MarkColor = 0xBFEFFF,
                Extra = Extra.Eyes,
            }),
            ("blueShark", new()
            {
                Name = "Blue Shark", Deck = Deck.Fish, Color = 0x4F9AE0, Panel = [0xD8ECFA], Extra = Extra.Teeth,
            }),
            ("octopus", new()
            {
                Name = "Octopus", Deck = Deck.Oval, Width = .9f, Color = 0xF0628A, Panel = [0xFF9CB8], Mark = Mark.Smile,
                MarkColor = 0xFFD0DC, MarkSecond = 0x9A2F5A, Extra = Extra.Arms,
            }),
            ("greenOne", new()
            {
                Name = "Little Green", Deck = Deck.Taper, Width = 1.15f, Color = 0x6AD03A, Panel = [0xB8F07A], Mark = Mark.Smile,
                MarkColor = 0x6AD03A, MarkSecond = Ink, Extra = Extra.Eyes,
            }),
            ("mrSkull", new()
            {
                Name = "Mr. Bones", Width = 1.1f, Color = 0xFF8A3A, Panel = [Ink, Milk, Ink, Milk, Ink, Milk, Ink, Milk, Ink],
                Mark = Mark.Skull, MarkColor = 0xFFB04A, MarkSecond = Ink, Glow = 0xFFA04A,
            }),
            ("starfish", new()
            {
                Name = "Starfish", Deck = Deck.Star, Color = 0xFF9A3A, Panel = [0xFFC87A], Mark = Mark.Smile, MarkColor = 0xFF9A3A,
                MarkSecond = 0x7A3424,
            }),
            ("Megalodon", new()
            {
                Name = "Megalodon", Deck = Deck.Fish, Width = 1.35f, Color = 0x4A4E8E,
                Panel = [0x6A70B8, 0xFF9A4A, 0x6A70B8, 0xFF9A4A, 0x6A70B8, 0x6A70B8], Extra = Extra.Teeth, Glow = 0xFF9A4A,
            }),
            ("Elephant", new()
            {
                Name = "Elephant", Deck = Deck.Surf, Color = 0x8FA0D8, Panel = [0xB8C6F0], Mark = Mark.Flower, MarkColor = 0xFF8AB0,
                MarkSecond = 0xFFE9A0, Extra = Extra.BigEars, ExtraColor = 0xFFB0C8,
            }),
            ("BlackGoat", new()
            {
                Name = "Night Goat", Deck = Deck.Taper, Width = 1.1f, Color = 0x35305E, Panel = [0x55508E], Mark = Mark.Flame,
                MarkColor = 0x8AE8FF, MarkSecond = 0xFDFDFF, Shines = true, Extra = Extra.Horns, ExtraColor = 0xFFE9C8,
            }),
            ("Koala", new()
            {
                Name = "Koala", Deck = Deck.Oval, Width = .8f, Color = 0xA8A8CC, Panel = [0xD0D0EA], Mark = Mark.Leaf,
                MarkColor = 0x5AA86A, MarkSecond = 0xD0F0C0, Extra = Extra.RoundEars, ExtraColor = 0xFFF4F8,
            }),
            ("PinkyBear", new()
            {
                Name = "Pinky Bear", Width = 1.1f, Color = 0xFF8AB8, Panel = [0xFFC8DC], Mark = Mark.Paw, MarkColor = 0xE8457A,
                Extra = Extra.RoundEars, ExtraColor = 0xFFE4EE,
            }),
            ("Phoenix", new()
            {
                Name = "Phoenix", Deck = Deck.Bird, Color = 0xFF7A2E, Panel = [0xFFC04A], Mark = Mark.Flame, MarkColor = 0xF0403A,
                MarkSecond = 0xFFF0A0, Extra = Extra.Flames, ExtraColor = 0xFFA82E, Glow = 0xFFC04A,
            }),
            ("Chick", new()
            {
                Name = "Chick", Deck = Deck.Oval, Width = .85f, Color = 0xFFD23F, Panel = [0xFFE98A], Extra = Extra.Beak,
                ExtraColor = 0xFF8A2E,
            }),
            ("Elk", new()
            {
                Name = "Elk", Deck = Deck.Surf, Color = 0x9A6238, Panel = [0xC8925A], Mark = Mark.Snow, MarkColor = 0xFFF8EA,
                Extra = Extra.Antlers, ExtraColor = 0xFFE4B8,
            }),
            ("Scarab", new()
            {
                Name = "Scarab", Deck = Deck.Oval, Width = .95f, Color = 0x14706E, Panel = [0x1FB0A8], Mark = Mark.Sun,
                MarkColor = 0xFFC83A, MarkSecond = 0x3A5AD8, Extra = Extra.Horns, ExtraColor = 0x14706E,
            }),
            ("Peafowl", new()
            {
                Name = "White Peafowl", Deck = Deck.Leaf, Color = 0xD8CCF5, Panel = [0xFDFDFF], Mark = Mark.Eye, Count = 2,
                MarkColor = 0x8AE0D0, MarkSecond = 0x8A6AE0, Extra = Extra.Fan, ExtraColor = 0xF4F0FF,
            }),
            ("GarudaShip", new()
            {
                Name = "Sky Ship", Deck = Deck.Bird, Color = 0x8A2F7A, Panel = [0xFFE4B0], Mark = Mark.Sun, MarkColor = 0xE8622E,
                MarkSecond = 0xFFE9A0, Extra = Extra.Fan, ExtraColor = 0xFF9A2E, Glow = 0xFFE27A,
            }),
        ];
}
