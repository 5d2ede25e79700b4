namespace Gallery;

/// <summary>One thing that a player does, in words by which another one can do it again.</summary>
abstract record Deed
{
    static readonly Deed[] keys =
        [.. new[] { Key.Enter, Key.Escape, Key.Next, Key.Up, Key.Down, Key.Left, Key.Right }.Select(static key => new Press(key))];

    /// <summary>Names come from anywhere in the world.</summary>
    static readonly Deed[] texts = [new Write("Zoë"), new Write("محمد"), new Write("שרה")];
    static readonly Deed[] run = [new Score(), new Find(), new Crash()];
    static readonly Deed[] others = [new Back(), new Reopen(IsKilled: false), new Reopen(IsKilled: true), new Later(1), new Midnight()];

    /// <summary>False when it cannot be done here.</summary>
    public abstract bool Do(Visit visit);

    /// <summary>All that can be done now.</summary>
    public static List<Deed> At(Visit visit) =>
    [
        .. visit.Buttons.Select(Tap.Of),
        .. visit.Lists.Select(static list => new Scroll(list.Node.Name)),
        .. keys,
        .. TextField.Chosen is null ? [] : texts,
        .. Visit.IsRunning ? run : [],
        .. others,
    ];

    /// <param name="Place">The screen or popup to which the button belongs.</param>
    /// <param name="Number">Counts the buttons of that name there.</param>
    public sealed record Tap(string Place, string Button, int Number) : Deed
    {
        public static Tap Of(HitBox box)
        {
            var place = box.Node.GetAbove<UIBaseScreen>()?.Node ?? Canvas.Instance.Node;
            return new(place.Name, box.Node.Name, Same(place, box.Node.Name).IndexOf(box));
        }

        public override bool Do(Visit visit)
        {
            var place = UIScreenController.Instance.GetScreenFromCache(Place)?.Node ?? Canvas.Instance.Node;
            var pointer = visit.World.Pointer;
            var box = Same(place, Button).ElementAtOrDefault(Number)?.Node;
            return box is not null && pointer.Reaches(box) && pointer.Tap(box);
        }

        static List<HitBox> Same(Node place, string name) => place.AllBelow<HitBox>(hidden: true).FindAll(box => box.Node.Name == name);

        public override string ToString() => $"{Place}: tap {Button}" + (Number > 0 ? $" ({Number + 1}.)" : "");
    }

    /// <summary>Moves a list by a part of its length, and from the end back to the start.</summary>
    public sealed record Scroll(string List) : Deed
    {
        const float Part = .3f;

        public override bool Do(Visit visit)
        {
            if (visit.Lists.FirstOrDefault(list => list.Node.Name == List) is not { } list)
                return false;
            list.Place = list.Place > 1 - Part / 2 ? 0 : Math.Min(1, list.Place + Part);
            return true;
        }

        public override string ToString() => $"move the list {List} on";
    }

    public sealed record Write(string Text) : Deed
    {
        public override bool Do(Visit visit)
        {
            TextField.Chosen?.Type(Text);
            return TextField.Chosen is not null;
        }

        public override string ToString() => $"type {Text}";
    }

    public sealed record Press(Key Key) : Deed
    {
        public override bool Do(Visit visit)
        {
            Keys.Press(Key);
            visit.HasChosen |= Key is not (Key.Enter or Key.Escape);
            return true;
        }

        public override string ToString() => $"press {Key}";
    }

    /// <summary>He runs far.</summary>
    public sealed record Score : Deed
    {
        public override bool Do(Visit visit)
        {
            if (!Visit.IsRunning)
                return false;
            var run = GameStats.Instance;
            run.score += 300_000;
            run.coins += 100;
            run.duration = 10_000;
            return true;
        }

        public override string ToString() => "run for 300,000 points and 100 coins more";
    }

    /// <summary>He takes what else may lie on the way.</summary>
    public sealed record Find : Deed
    {
        public override bool Do(Visit visit)
        {
            if (!Visit.IsRunning)
                return false;
            var run = GameStats.Instance;
            var player = PlayerInfo.Instance;
            var word = DailyWordsData.Instance;
            run.chestPickups |= 1;
            run.superChestPickups++;
            player.amountOfExp += player.GetExpNeed(player.amountOfLevel);
            while (!word.isDailyWordComplete && word.GetNewDailyLetter() is var letter and not default(char))
                word.PickedupLetter(letter);
            return true;
        }

        public override string ToString() => "find a chest, a great chest, the word of the day and a new level";
    }

    public sealed record Crash : Deed
    {
        public override bool Do(Visit visit)
        {
            if (!Visit.IsRunning)
                return false;
            visit.EndRun();
            return true;
        }

        public override string ToString() => "crash";
    }

    /// <summary>Nothing but Escape until the menu is there. A run has to end first.</summary>
    public sealed record Back : Deed
    {
        const int Most = 100;

        public override bool Do(Visit visit)
        {
            visit.Settle();
            for (var presses = 0; presses < Most && !Visit.IsInMenu; presses++)
            {
                if (Visit.IsRunning)
                    visit.EndRun();
                else
                    Keys.Press(Key.Escape);
                visit.Settle();
            }
            return true;
        }

        public override string ToString() => "press Escape until the menu is there";
    }

    public sealed record Reopen(bool IsKilled) : Deed
    {
        public override bool Do(Visit visit)
        {
            visit.Reopen(IsKilled);
            return true;
        }

        public override string ToString() =>
            IsKilled ? "pull the plug and start the game again" : "close the window and start the game again";
    }

    public sealed record Later(int Hours) : Deed
    {
        public override bool Do(Visit visit)
        {
            visit.World.Clock.UtcNow += TimeSpan.FromHours(Hours);
            return true;
        }

        public override string ToString() => $"leave the game open for {Hours} h";
    }

    /// <summary>To the tick, in UTC.</summary>
    public sealed record Midnight : Deed
    {
        public override bool Do(Visit visit)
        {
            visit.World.Clock.UtcNow = visit.World.Clock.UtcNow.Date.AddDays(1);
            return true;
        }

        public override string ToString() => "leave the game open until midnight";
    }
}
