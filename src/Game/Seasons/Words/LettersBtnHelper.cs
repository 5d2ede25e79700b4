/*
 * Runs the button that leads to the word of the day and shows on it how far the word is. Refresh
 * reads DailyWordsData when the component turns on and again after a popup closes, as the word or
 * the flag may have changed behind it. A tap sets the flag and pushes the popup.
 */
using System.Globalization;

namespace Laneway;

/// <summary>The way to the word of the day; it is yellow until the player has looked at today's.</summary>
public sealed class LettersBtnHelper : Component
{
    public required Sprite tip;
    public required ButtonFace bg;

    /// <summary>The letter to be found next.</summary>
    public required Label letter;
    public required Label count;

    static DailyWordsData Word => DailyWordsData.Instance;

    protected override void TurnedOn()
    {
        UIScreenController.Instance.OnPopupClosed += Refresh;
        Refresh();
    }

    /// <summary>
    /// Each TurnedOn subscribes anew, so this has to undo it, or Refresh would run several times.
    /// Found may be null, and then there is nothing to leave.
    /// </summary>
    protected override void TurnedOff() => UIScreenController.Found?.OnPopupClosed -= Refresh;

    void Refresh(string popup) => Refresh();

    void Refresh()
    {
        var flag = Word.dailylettersShowYellowBtn == 0;
        tip.Enabled = flag;
        bg.Tone = flag ? "sun" : "sky";
        var word = Word._dailyWord;
        var found = 0;
        for (var i = 0; i < word.Length; i++)
            found += Word.HasLetter(i) ? 1 : 0;
        count.Text = string.Create(CultureInfo.InvariantCulture, $"{found}/{word.Length}");
        // A complete word has no next letter, so its first one stands in. The slice needs a word
        // of at least one letter.
        letter.Text = Word.isDailyWordComplete ? word[..1] : Word.GetNewDailyLetter().ToString();
    }

    void OnClickLetters()
    {
        // The button keeps its yellow until the next Refresh, which comes when a popup closes.
        Word.dailylettersShowYellowBtn = 1;
        UIScreenController.Instance.PushPopup("LettersCollectionPopup");
    }

    public static Node Build(Vector3 at)
    {
        var behind = Kit.Box("day/today", new(13, 8, 0), new(42, 50));
        behind.LocalRotation = Angles.ToQuaternion(new(0, 0, -14));
        var tile = Kit.Box("day", new(-7, 6, 0), new(44, 52)).With(Kit.Text(out var letter, new(0, 2, 0), 34));
        var pill = Kit.Pill(out var count, new(0, -48, 0), 62, 22);
        var button = Kit.Pressable(out var box, "Letters", "square", "sky", at, new(92), new("Tiles") { behind, tile });
        var helper =
            new LettersBtnHelper { tip = new("badge") { Size = new(26) }, bg = button.Get<ButtonFace>()!, letter = letter, count = count };
        box.Click = _ => helper.OnClickLetters();
        return button.NotForEnter().With(pill).With(new Node("Tip", new(38, 38, 0)) { helper.tip }).With(helper);
    }
}
