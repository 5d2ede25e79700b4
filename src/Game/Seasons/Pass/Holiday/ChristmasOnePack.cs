/*
 * Draws one card of the holiday path and plays its small movements. Build makes the nodes once;
 * Show then fills the card for any pack number, so the popup reuses the same cards as packs move
 * up. Only the first card gets a button, free or for a video, while the others carry a lock.
 * Complete and Unlock change the card for the animation, and the next Show undoes both.
 */
namespace Laneway;

/// <summary>The card of a holiday pack, somewhere on its way to the front.</summary>
public sealed class ChristmasOnePack : Component
{
    public static readonly Vector2 Size = new(286, 262);
    readonly Sprite[] icons = new Sprite[2];
    readonly Label[] amounts = new Label[2];
    readonly Label[] plus = new Label[2];
    Sprite ground = null!;
    Node locked = null!;
    Node freeBtu = null!;
    Node VideoBtu = null!;
    Node complate = null!;

    /// <summary>Grows to full size and back.</summary>
    public float Scale { set => Node.LocalScale = new(value); }

    public void Show(int number, bool isFirst)
    {
        var pack = ChristmasPackSystem.Instance.PackOf(number);
        var isVideo = pack.UnlockType == ChristmasPackSystem.UnlockType.Video;
        // The first card has its own ground; of the others, even numbers get the plain one and odd
        // numbers the great one.
        ground.Name = isFirst ? "day/today" : number % 2 == 0 ? "day" : "day/great";
        freeBtu.Active = isFirst && !isVideo;
        VideoBtu.Active = isFirst && isVideo;
        locked.Active = !isFirst;
        complate.Active = false;
        // Unlock ends with the lock at scale zero. Without this reset a reused card would show no
        // lock.
        locked.LocalRotation = Quaternion.Identity;
        locked.LocalScale = Vector3.One;
        var rewards = pack.Rewards;
        for (var i = 0; i < icons.Length; i++)
        {
            // A pack with one reward leaves the second icon, amount and bonus hidden.
            var isThere = i < rewards.Length;
            icons[i].Enabled = isThere;
            amounts[i].Enabled = isThere;
            plus[i].Enabled = isThere;
            if (!isThere)
                continue;
            icons[i].Name = RewardIcons.GetIconByRewardType(rewards[i].Type);
            amounts[i].Text = rewards[i].Amount.Grouped();
            plus[i].Text = RewardIcons.BonusOf(icons[i].Name);
            // Centres the row: one reward sits at 0, two sit at -66 and 66.
            var x = (i - (rewards.Length - 1) / 2f) * 132;
            icons[i].Node.LocalPosition = new(x, 52, 0);
            amounts[i].Node.LocalPosition = new(x, -10, 0);
        }
    }

    /// <summary>It was taken and leaves.</summary>
    public void Complete()
    {
        freeBtu.Active = false;
        VideoBtu.Active = false;
        complate.Active = true;
    }

    /// <summary>Its lock rattles and springs off.</summary>
    public Steps Unlock() =>
        myTween.RealtimeTo(.5f, 0, 1, share =>
        {
            // Three full swings of up to 16 degrees, back upright at the end.
            locked.LocalRotation = Angles.ToQuaternion(new(0, 0, 16 * MathF.Sin(share * 6 * MathF.PI)));
            // Full size for the first two thirds, then down to nothing: at a share of .9 the scale
            // is .3.
            locked.LocalScale = new(Math.Min(1, 3 * (1 - share)));
        });

    /// <summary>
    /// The card goes onto the node last, when its fields are set; until Show has run, its texts and
    /// places are only defaults.
    /// </summary>
    public static Node Build(out ChristmasOnePack card, Action free, Action video)
    {
        card = new();
        card.freeBtu = Kit
            .Button(out var press, LanguageKey.UI_SCREEN_HELM_SELECT_BUTTON_FREE, "Free", "leaf", new(0, -84, 0), new(224, 78), 36)
            .ForEnter();
        press.Click = _ => free();
        card.VideoBtu = Kit.Button(
            out _, LanguageKey.UI_SCREEN_HELM_SELECT_BUTTON_FREE, "Cheer", "sun", new(0, -84, 0), new(224, 78), 36, "cheer")
            .ForEnter()
            .With(new CheckRewardVideo("17", "holiday") { Rewarded = video });
        card.locked = Kit.Icon("lock", new(0, -84, 0), 64);
        card.complate = Kit.Icon("tick", new(0, -80, 0), 100);
        var node = Kit.Box(out card.ground, "day", default, Size);
        for (var i = 0; i < 2; i++)
            node.With([
                Kit.Icon(out card.icons[i], "coin", default, 104).With(Kit.Text(out card.plus[i], new(34, -20, 0), 30, TextStyle.Gold)),
                Kit.Text(out card.amounts[i], default, 34, room: 120),
            ]);
        return node.With([card.locked, card.freeBtu, card.VideoBtu, card.complate]).With(card);
    }
}
