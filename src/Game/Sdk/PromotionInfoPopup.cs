/*
 * Shows the promoted games on three cards that are used again and again, so any number of games
 * needs no more nodes. Show lays the cards out one frame later; after that a swipe or an arrow
 * goes through OnHandleDir, which moves Index, and ShowInfo, which brings Index into range and
 * slides the cards. Index is shared with the menu button of PomotionInfoHelper, so both stand at
 * the same game. Between slides one card is in the middle and the others wait out of sight, one on
 * each side.
 */
namespace Laneway;

/// <summary>Other games of the makers, one card after another: three cards take turns, one in the middle and one on each side.</summary>
public sealed class PromotionInfoPopup : UIBaseScreen
{
    const string Name = "PromotionInfoPopup";
    const float Strength = 10;
    const float Offset = 36;
    static readonly PerWorld<int> index = new();

    readonly List<Node> cachePoints = [];
    public required UIInfo[] infos;
    public required Node parent;
    public required Node selected;

    /// <summary>Which card stands in the middle.</summary>
    int currentId = 1;
    /// <summary>
    /// Index as it was when the popup opened; Hide compares the two to learn whether the player
    /// moved on.
    /// </summary>
    int inIndex;

    /// <summary>Cards are on their way; until then nobody hears another swipe.</summary>
    bool isMoving;

    /// <summary>The game in the middle.</summary>
    public static int Index
    {
        get => index.Value;
        set => index.Value = value;
    }

    public UIInfo CurrentInfo => infos[currentId];

    /// <summary>
    /// Builds a new list at each call, and that list may be empty. ShowInfo therefore reads it once
    /// and works on that copy to the end.
    /// </summary>
    static IReadOnlyList<PromotionGameInfoManager.Pack> Packs => PromotionGameInfoManager.Instance.Packs;

    /// <summary>So far aside that a card is out of sight.</summary>
    float Aside => (Node.GetAbove<Canvas>()?.ActiveWidth ?? Canvas.Width) / 2 + 340;

    public override void Show()
    {
        base.Show();
        inIndex = Index;
        // A popup that was closed during a slide may still have this set, and would then ignore
        // swipes.
        isMoving = false;
        StartRoutine(Begin());
    }

    Steps Begin()
    {
        // With no games ShowInfo closes the popup, which thus happens a frame after Show and not
        // inside it.
        yield return Wait.Frame;
        ShowInfo(SwipeDir.None);
    }

    /// <summary>Who has not swiped sees the next one the next time.</summary>
    public override void Hide()
    {
        // The check of the count also keeps the modulus from dividing by zero.
        if (Index == inIndex && Packs.Count > 0)
            Index = (Index + 1) % Packs.Count;
        base.Hide();
    }

    /// <summary>
    /// The right arrow asks for the next game, which is what a swipe to the left does.
    /// </summary>
    public void Right() => OnHandleDir(SwipeDir.Left);

    public void Left() => OnHandleDir(SwipeDir.Right);

    public void OnHandleDir(SwipeDir direction)
    {
        if (isMoving || direction is not (SwipeDir.Left or SwipeDir.Right))
            return;
        // This may leave the range by one, to -1 or to the count; ShowInfo wraps it before
        // anything is read with it.
        Index += direction == SwipeDir.Left ? 1 : -1;
        ShowInfo(direction);
    }

    void ShowInfo(SwipeDir direction)
    {
        var games = Packs;
        if (games.Count == 0)
        {
            UIScreenController.Instance.ClosePopupplus(Name);
            return;
        }
        // The remainder of a negative number is negative in C#, hence the second step: with 5
        // games, -1 becomes -1 + 5 = 4, and 5 becomes 0. With a single game every swipe comes back
        // to 0, the key is the one already shown, and no card turns.
        Index = (Index % games.Count + games.Count) % games.Count;
        ShowPoints(games.Count);
        if (direction == SwipeDir.None)
        {
            currentId = 1;
            for (var i = 0; i < infos.Length; i++)
            {
                infos[i].SetPosition((i - 1) * Aside, 0, 0);
                // one that was cut off on its way must not go on
                infos[i].Node.Get<Spring>()!.To(infos[i].Node.LocalPosition);
                // At Index 0 of 5 games the cards get the games 4, 0 and 1, from left to right.
                Fill(infos[i], Index + i - 1);
            }
        }
        else if (games[Index].key != CurrentInfo.Key)
            Turn(direction == SwipeDir.Left ? 1 : -1);

        void Fill(UIInfo card, int number)
        {
            // Adding the count once is enough, because number is at most one below zero.
            var place = (number + games.Count) % games.Count;
            card.Refresh(place, games[place].key, games[place].pic, games[place].link);
        }

        void Turn(int way)
        {
            // Stays set until the spring of the next card arrives, which keeps a second swipe from
            // moving cards that are still under way.
            isMoving = true;
            // With way 1 and card 1 in the middle, card 2 is next and card 0 is last. Card 1
            // slides out to the left, card 2 slides in from the right, and card 0 jumps to the
            // right side with the game after that. So both sides are filled again for a swipe
            // either way.
            var next = infos[(currentId + way + 3) % 3];
            var last = infos[(currentId - way + 3) % 3];
            CurrentInfo.Node.Get<Spring>()!.To(new(-way * Aside, 0, 0), Strength);
            // with two games the card on this side may still show the other one
            Fill(next, Index);
            next.Node.Get<Spring>()!.To(default, Strength, () => isMoving = false);
            // Set at once and not by the spring, or the card would cross the screen on its way to
            // the other side.
            last.SetPosition(way * Aside, 0, 0);
            Fill(last, Index + way);
            currentId = Array.IndexOf(infos, next);
        }
    }

    /// <summary>
    /// Points are made once and kept; those beyond the count are only hidden. Index must already be
    /// in range, since it picks the point for the marker.
    /// </summary>
    void ShowPoints(int count)
    {
        while (cachePoints.Count < count)
        {
            var point = Kit.Box(out var sprite, "pill", default, new(18));
            sprite.Color = Tint.Of(0xFFFFFF, .5f);
            parent.Add(point);
            cachePoints.Add(point);
        }
        for (var i = 0; i < cachePoints.Count; i++)
        {
            cachePoints[i].Active = i < count;
            // Centres the row: three points stand at -36, 0 and 36, two at -18 and 18.
            cachePoints[i].LocalPosition = new((i - (count - 1) * .5f) * Offset, 0, 0);
        }
        selected.LocalPosition = cachePoints[Index].LocalPosition;
    }

    /// <summary>The template "Prefabs/popups/PromotionInfoPopup".</summary>
    public static Node Build()
    {
        var cards = new Node("Cards", Canvas.At(360, 620));
        // Must be three, as Turn counts its neighbours modulo 3.
        var infos = new UIInfo[3];
        for (var i = 0; i < infos.Length; i++)
            cards.Add(UIInfo.Build(out infos[i]).With(new Spring(realTime: true)));
        var drag = new UIDrag();
        var marker = Kit.Box("pill", default, new(26));
        // The node "Marker" below stands at the same place, so that a point's local position fits
        // the marker too.
        var points = new Node("Points", Canvas.At(360, 1130));
        var popup = new PromotionInfoPopup { infos = infos, parent = points, selected = marker };
        drag.onHandleDir += popup.OnHandleDir;
        var back = Kit.Square(out var left, "Left", "sky", "back", Canvas.At(84, 1130), 80);
        var arrow = Kit.Icon("back", new(0, 4, 0), 48);
        arrow.LocalRotation = Angles.ToQuaternion(new(0, 0, 180));
        var on = Kit.Pressable(out var right, "Right", "square", "sky", Canvas.At(636, 1130), new(80), arrow);
        left.Click = _ => popup.Left();
        right.Click = _ => popup.Right();
        return Kit.Popup(
            Name,
            popup,
            new Node("Swipe", Canvas.At(360, 620)) { new HitBox { Size = new(Canvas.Widest, 900) }, drag },
            cards,
            points,
            new Node("Marker", Canvas.At(360, 1130)) { marker },
            back,
            on,
            Kit.Close(out _, Canvas.At(652, 282)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup));
    }
}
