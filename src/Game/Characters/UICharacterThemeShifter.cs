using static Laneway.Characters;

namespace Laneway;

/// <summary>A row of outfits to try on, the usual one first.</summary>
public sealed class UICharacterThemeShifter : Component
{
    const int MAX_NUMBER_OF_CUSTOM_THEMES = 3;
    const float Distance = 106;
    const float Right = 262;
    readonly OverlayIndex[] buttons = new OverlayIndex[MAX_NUMBER_OF_CUSTOM_THEMES + 1];
    CharacterType shown = CharacterType.none;
    float step = Distance;

    /// <summary>An outfit was tapped.</summary>
    public event Action<int>? OnThemeButtonPressed;

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>The first outfit that is for sale, for the finger.</summary>
    public Node FirstCustom => buttons[1].Node;

    /// <summary>Lays out the outfits of somebody by their priority; each keeps its own number.</summary>
    public void MakeCustomThemesAvailable(CharacterType who, IReadOnlyList<CharacterTheme> themes)
    {
        shown = who;
        var order = themes.Index().OrderBy(static theme => theme.Item.uiPriority).Take(MAX_NUMBER_OF_CUSTOM_THEMES)
            .Select(static theme => theme.Index + 1);
        int[] outfits = [0, .. order];
        var size = outfits.Length > MAX_NUMBER_OF_CUSTOM_THEMES ? .75f : 1;
        step = Distance * size;
        for (var i = 0; i < buttons.Length; i++)
        {
            var button = buttons[i];
            button.Node.Active = i < outfits.Length;
            if (!button.Node.Active)
                continue;
            button.index = outfits[i];
            button.picture.Get<FacePicture>()!.Show(outfits[i] == 0 ? "face/" + who : $"face/{who} {outfits[i]}");
            button.Node.LocalPosition = new((i - outfits.Length + 1) * step, 0, 0);
            button.Node.LocalScale = new(size);
        }
        Refresh();
    }

    /// <summary>How much room the row takes.</summary>
    public float Width => Node.Active ? step * buttons.Count(static button => button.Node.Active) : 0;

    /// <summary>They stand at the right end of a desk, or alone in its middle.</summary>
    public void Place(bool isAlone) => Node.LocalPosition = new(isAlone ? (Width - step) / 2 : Right, 0, 0);

    /// <summary>Marks what he wears now; the player has seen it.</summary>
    public void UpdateUIForCharacter(int outfit)
    {
        Player.ThemeSeen(shown, outfit);
        foreach (var button in buttons)
            button.IsChosen = button.index == outfit;
    }

    public void Refresh()
    {
        if (shown == CharacterType.none)
            return;
        foreach (var button in buttons)
        {
            var isOwned = Player.IsCollectionComplete(shown) && Player.IsThemeUnlockedForCharacter(shown, button.index);
            button.Refresh(isOwned, isLocked: button.index > 0 && !Player.IsCollectionComplete(shown));
        }
    }

    public static Node Build(out UICharacterThemeShifter shifter)
    {
        shifter = new();
        var made = shifter;
        var row = new Node("Outfits") { shifter };
        for (var i = 0; i < made.buttons.Length; i++)
        {
            var place = i;
            var button = OverlayIndex.Build(
                out made.buttons[i], FacePicture.Build(76), _ => made.OnThemeButtonPressed.Raise(made.buttons[place].index), 88);
            button.Name = i == 0 ? "DefaultTheme" : "CharThemeBtn" + i;
            row.Add(button);
        }
        return row;
    }
}
