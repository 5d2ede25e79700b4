/*
 * Slides in a banner with one of two contents: the tiles of the word after a letter is found, or a
 * chest with its name once the word is complete. Build lays both into one inactive node;
 * ShowLetters and ShowComplted each turn one on and the other off, set the width of the ground,
 * take the current place and slide in.
 */
using System.Globalization;

namespace Laneway;

/// <summary>The banner of the word of the day: the letters that are found, and for the last one the chest.</summary>
public sealed class LetterTaskHelper : UISlideIn
{
    const float Width = 560;
    const float Tile = 66;

    public required Sprite ground;
    public required Node Complete;
    public required WordTiles letter;
    public required Sprite icon;
    public required Label chest;

    static DailyWordsData Word => DailyWordsData.Instance;

    // it drops down where the other news do
    protected override void Step() => posOn = NewsBanner.Place;

    /// <param name="position">The place of the letter that has just been found.</param>
    public void ShowLetters(string position)
    {
        var place = int.Parse(position, CultureInfo.InvariantCulture);
        Complete.Active = false;
        letter.Node.Active = true;
        // Goes by place alone and does not ask HasLetter: with place 2 in a word of five, tiles 0
        // to 2 are gold, 3 is white and 4 is pale.
        letter.Show(Word._dailyWord, i => i <= place);
        // The 1.1 is the step between tiles in WordTiles.Show, so five letters give 5 * 66 * 1.1 +
        // 76 = 439.
        ground.Size = ground.Size with { X = Word._dailyWord.Length * Tile * 1.1f + 76 };
        Step();
        SlideIn();
        letter.Beat(place);
    }

    public void ShowComplted(string word)
    {
        Complete.Active = true;
        letter.Node.Active = false;
        ground.Size = ground.Size with { X = Width };
        var type = Word.Reward.reward;
        icon.Name = dailyChestCell.IconOf(type);
        chest.Text = Strings.Get(ChestsData.GetChestTemplate(type)?.description ?? LanguageKey.NULL);
        Step();
        SlideIn();
    }

    public static Node Build(out LetterTaskHelper helper)
    {
        var tiles = WordTiles.Build(out var word, default, Tile, Width - 50);
        var complete = new Node("Complete")
        {
            Kit.Icon(out var icon, "chest-wood", new(50 - Width / 2, 2, 0), 96),
            Kit.Text(LanguageKey.BP_COMPLETE, new(116 - Width / 2, 18, 0), 28, room: Width - 160, align: 0),
            Kit.Text(out var name, new(116 - Width / 2, -21, 0), 22, NewsBanner.Second, Width - 160, align: 0),
        };
        var banner = Kit.Box(out var ground, "banner", default, new(Width, 104));
        helper = new() { ground = ground, Complete = complete, letter = word, icon = icon, chest = name };
        return new("Letters", active: false) { helper, banner, tiles, complete };
    }
}
