using System.Globalization;

namespace Laneway;

/// <summary>The player's level and his way to the next one. Experience that he has just got can be counted in before his eyes.</summary>
public sealed class LevelBar : Component
{
    Label level = null!;
    Label experience = null!;
    Bar bar = null!;
    Node badge = null!;
    int missing;
    int goal;

    /// <summary>A new level has come up while counting.</summary>
    public Action<int>? Risen;

    /// <summary>Where experience lands.</summary>
    public Node Badge => badge;

    public int ShownLevel { get; private set; }

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <param name="less">Points that the player has already, but shall not see yet.</param>
    public void Show(int less = 0)
    {
        StopRoutines();
        badge.LocalScale = Vector3.One;
        goal = less;
        missing = less;
        RefreshExp(less);
    }

    /// <summary>Counts until so much is still missing.</summary>
    public void CountTo(int less, float seconds)
    {
        if (less == goal)
            return;
        goal = less;
        StopRoutines();
        StartRoutine(Count(less, seconds));
    }

    /// <summary>Runs over from the middle of the last level.</summary>
    public Steps UpLevelSlider()
    {
        Show(Player.amountOfExp + Player.GetExpNeed(Player.amountOfLevel - 1) / 2);
        yield return Wait.RealSeconds(.3f);
        CountTo(0, 1.6f);
    }

    Steps Count(int less, float seconds)
    {
        var before = missing;
        for (var t = 0f; t < 1; t += Clock.RealDelta / seconds)
        {
            var last = ShownLevel;
            missing = (int)float.Lerp(before, less, Ease.InOut(t));
            RefreshExp(missing);
            if (ShownLevel > last)
                Risen?.Invoke(ShownLevel);
            badge.LocalScale = new(1 + .15f * MathF.Sin(t * MathF.PI));
            yield return Wait.Frame;
        }
        badge.LocalScale = Vector3.One;
        missing = less;
        RefreshExp(less);
    }

    void RefreshExp(int less)
    {
        // back through the levels that it has brought
        var at = Player.amountOfLevel;
        var points = Player.amountOfExp - less;
        while (points < 0 && at > 1)
            points += Player.GetExpNeed(--at);
        ShownLevel = at;
        level.Text = at.ToString(CultureInfo.InvariantCulture);
        var isTop = at >= PlayerInfo.MaxLevel;
        var need = Player.GetExpNeed(at);
        bar.Value = isTop ? 1 : (float)points / need;
        experience.Text =
            isTop ? Strings.Get(LanguageKey.LEVEL_MAX) : string.Create(CultureInfo.InvariantCulture, $"{Math.Max(points, 0)} / {need}");
    }

    /// <param name="at">The middle of the whole.</param>
    public static Node Build(out LevelBar levels, Vector3 at, float width)
    {
        levels = new();
        return new("Level", at)
        {
            levels,
            Kit.Bar(out levels.bar, "grape", new(20, 0, 0), new(width - 40, 36))
                .With(Kit.Text(out levels.experience, new(8, 0, 0), 23, TextStyle.Loud with { Outline = .26f, Drop = 0 }, width - 110)),
            (levels.badge = Kit.Icon("burst", new(34 - width / 2, 0, 0), 84).With(Kit.Text(out levels.level, new(0, 1, 0), 34, room: 54))),
        };
    }
}
