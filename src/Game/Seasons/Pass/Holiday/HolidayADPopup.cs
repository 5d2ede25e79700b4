/*
 * Shows the coming holiday packs as a row of reused cards and lets the player take the first. Seen
 * and Claimed steer it: card i shows pack Seen + 1 + i, and the front one can be taken only while
 * both counts are equal. Take raises Claimed; when the popup is shown or regains focus, MoveUp
 * finds Seen behind, brings it level and plays ChrismasAniPlay. That routine moves the cards one
 * place on, and freshAll then gives them their new numbers at their old places.
 */
using static Engine.Canvas;

namespace Laneway;

/// <summary>Holiday packs on a winding path: the first one can be taken, and then the others move up.</summary>
public sealed class HolidayADPopup : UIBaseScreen
{
    const string Name = "HolidayADPopup";
    const float MoveSeconds = .45f;

    /// <summary>The last one is not seen until it moves up.</summary>
    static readonly Vector3[] localP =
    [
        new(-160, 0, 0), new(160, 0, 0), new(160, -296, 0), new(-160, -296, 0), new(-160, -592, 0), new(160, -592, 0), new(160, -760, 0),
    ];

    public required ChristmasOnePack[] ChristmasPacks;
    public required Countdown nextRewardTime;
    bool isMoving;

    static ChristmasPackSystem Packs => ChristmasPackSystem.Instance;

    public override void Show()
    {
        base.Show();
        nextRewardTime.Node.Active = ChristmasPackSystem.IsOpen;
        nextRewardTime.End = BattlePassManager.ToUtc(BattlePassManager.Instance.HolidayAdendPackTime);
        MoveUp();
    }

    public override void OnGainFocus()
    {
        base.OnGainFocus();
        MoveUp();
    }

    /// <summary>
    /// The routine clears this flag only at its end. Left set after a break, it would block MoveUp
    /// and Take for good.
    /// </summary>
    protected override void TurnedOff() => isMoving = false;

    /// <summary>What was taken since the last look leaves before the player's eyes.</summary>
    void MoveUp()
    {
        if (isMoving)
            return;
        // Must run while Seen still has its old value. With Seen 2 and Claimed 3 the front card
        // shows pack 3, which is the one to leave.
        freshAll();
        if (Packs.Seen >= Packs.Claimed)
            return;
        // Stored before the animation, so that one that is broken off is not played again.
        Packs.Seen = Packs.Claimed;
        StartRoutine(ChrismasAniPlay());
    }

    void freshAll()
    {
        for (var i = 0; i < ChristmasPacks.Length; i++)
        {
            ChristmasPacks[i].Show(Packs.Seen + 1 + i, isFirst: i == 0 && Packs.Seen == Packs.Claimed);
            ChristmasPacks[i].Node.LocalPosition = localP[i];
            // The last place is the hidden one; its card waits at size zero and grows in Move.
            ChristmasPacks[i].Scale = i < localP.Length - 1 ? 1 : 0;
        }
    }

    Steps ChrismasAniPlay()
    {
        isMoving = true;
        var front = ChristmasPacks[0];
        front.Complete();
        AudioPlayer.Found?.PlaySound("pack_get");
        yield return Wait.RealSeconds(.35f);
        yield return Wait.For(myTween.RealtimeTo(.2f, 1, 0, size => front.Scale = size));
        yield return Wait.For(myTween.RealtimeTo(MoveSeconds, 0, 1, Move));
        AudioPlayer.Found?.PlaySound("ADPack_lock", restart: true);
        yield return Wait.For(ChristmasPacks[1].Unlock());
        AudioPlayer.Found?.PlaySound("pack_unlock");
        isMoving = false;
        // Each card jumps back to its own place with a number one higher, so the picture stays as
        // the movement left it.
        freshAll();
        StartRoutine(front.Node.Beat(.08f));
    }

    void Move(float share)
    {
        // Card i glides to the place of the card before it. The front card, already shrunk to
        // nothing, stays where it is.
        for (var i = 1; i < ChristmasPacks.Length; i++)
            ChristmasPacks[i].Node.LocalPosition = Vector3.Lerp(localP[i], localP[i - 1], Ease.InOut(share));
        ChristmasPacks[^1].Scale = share;
    }

    /// <summary>Only the first one hears.</summary>
    void Take()
    {
        // Claimed runs ahead of Seen from the moment a pack is taken, so a second press cannot
        // take another before the cards have moved. The callback is empty because MoveUp follows
        // from the regained focus.
        if (!isMoving && !isLeaving && Packs.Seen == Packs.Claimed)
            Packs.Take(static () => { });
    }

    /// <summary>The template "Prefabs/popups/HolidayADPopup".</summary>
    public static Node Build()
    {
        // The cards need their callbacks before the popup exists. The lambdas hold the variable,
        // which is set further down, before anyone can press.
        HolidayADPopup? popup = null;
        var cards = new ChristmasOnePack[localP.Length];
        var path = new Node("Path", At(360, 430));
        for (var i = cards.Length - 1; i >= 0; i--)
            path.Add(ChristmasOnePack.Build(out cards[i], () => popup!.Take(), () => popup!.Take()));
        // Seven places make six pairs; the last pair leads to the hidden place and gets no arrow,
        // which leaves five.
        foreach (var (from, to) in localP.Zip(localP.Skip(1)).SkipLast(1))
        {
            var arrow = Kit.Icon("play", (from + to) / 2, 44);
            // A step down turns the arrow by -90 degrees, one to the left by 180, and one to the
            // right leaves it as it is.
            arrow.LocalRotation = Angles.ToQuaternion(new(0, 0, to.Y < from.Y ? -90 : to.X < from.X ? 180 : 0));
            path.Add(arrow);
        }
        var time = Countdown.Build(out var left, At(360, 252), 200);
        left.Over = static () => UIScreenController.Instance.ClosePopupplus(Name);
        popup = new() { ChristmasPacks = cards, nextRewardTime = left };
        return Kit.Popup(
            Name, popup,
            Kit.Panel(Kit.In(24, 162, 672, 1032), new(672, 1032), 56),
            Kit.Ribbon(LanguageKey.HOLIDAY_AD_TITLE, At(360, 166), new(470, 90), 46),
            time, path,
            Kit.Close(out _, At(676, 178)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup)).With(CoinBoxSizer.Build());
    }
}
