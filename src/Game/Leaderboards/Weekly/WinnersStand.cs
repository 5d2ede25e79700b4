/*
 * Puts the first three runs of a ranking on a podium, each with figure, name, score, flag and
 * either a prize or a cup. RankTable calls Show with a new list and RefreshNames when only the
 * player's name has changed. Show gives each Place its run and reward by index; the Place fills
 * its texts at once and leaves the figure to a routine that runs over the next frames. Names and
 * flags come from TopRunCell.InfoOf, as in the rows below.
 */
namespace Laneway;

/// <summary>The three best of the week as they look, and what they win.</summary>
public sealed class WinnersStand : Component
{
    /// <summary>The room above the feet ends at the header, that of the third at a clock.</summary>
    static readonly (string Tone, string Clip, Vector3 At, float Size, float Room)[] stands =
    [
        ("sun", "proud", new(0, 24, 0), 16.5f, 220),
        ("steel", "hello", new(-226, 0, 0), 14.5f, 244),
        ("orange", "cool", new(226, 0, 0), 14.5f, 208),
    ];

    /// <summary>
    /// In order of index, the best first; Show and RefreshNames pair places with runs by position.
    /// </summary>
    readonly List<Place> places = [];

    /// <summary>The player comes as he runs, others as their faces say.</summary>
    public static string OwnFigure
    {
        get
        {
            // Outfit 2 gives the character's name, a space and 2; outfit 0 gives the name alone.
            var who = (Characters.CharacterType)PlayerInfo.Instance.currentCharacter;
            var outfit = PlayerInfo.Instance.currentThemeIndex;
            return outfit > 0 ? $"{who} {outfit}" : $"{who}";
        }
    }

    /// <param name="rewards">None when there is nothing to win.</param>
    public void Show(List<TopRun> best, GlobalScrollView.RankReward[] rewards)
    {
        // Places count from 0 here, so i = 2 takes the first reward whose max is at least 3. Where
        // the list is too short the run is null, and the place hides.
        for (var i = 0; i < places.Count; i++)
            places[i].Show(best.ElementAtOrDefault(i), Array.Find(rewards, reward => reward.max > i));
    }

    public void RefreshNames(List<TopRun> best)
    {
        // Zip ends with the shorter list: runs from the fourth on are passed over, and so are
        // places without a run.
        foreach (var (place, run) in places.Zip(best))
            place.RefreshName(run);
    }

    public static Node Build(out WinnersStand winners)
    {
        winners = new();
        var stand = new Node("Best") { winners };
        // the best one stands in front
        foreach (var i in (int[])[1, 2, 0])
            stand.Add(Place.Build(out _, i));
        // The nodes were added in the order 1, 2, 0, so they are sorted back by index.
        winners.places.AddRange(stand.AllBelow<Place>(hidden: true).OrderBy(static place => place.index));
        return stand;
    }

    sealed class Place : Component
    {
        public int index;
        Node stage = null!;
        Label name = null!;
        Label score = null!;
        Sprite flag = null!;
        GainsRow prize = null!;
        TopRunTipCell cup = null!;
        /// <summary>
        /// Name of the figure that stands on the stage, empty before the first; Enter compares with
        /// it to spare dressing the same one again.
        /// </summary>
        string figure = "";

        public void Show(TopRun? run, GlobalScrollView.RankReward? reward)
        {
            Node.Active = run is not null;
            if (run is null)
                return;
            // Prize and cup stand at nearly the same spot, so the prize is emptied whenever the
            // cup shows.
            prize.Show(reward?.rewards ?? []);
            cup.Node.Active = reward is null;
            cup.RefreshUI(index);
            RefreshName(run);
            score.Text = run.highestScore.Grouped();
            flag.Name = Flags.Of(TopRunCell.InfoOf(run).countryCode);
            // An Enter still waiting from an earlier Show would otherwise put its older figure
            // over the new one.
            StopRoutines();
            StartRoutine(Enter(run.IsMe ? OwnFigure : TopRunCell.FaceOf(run)));
        }

        public void RefreshName(TopRun run) => name.Text = TopRunCell.InfoOf(run).playerName;

        /// <summary>One in a frame: to dress a runner takes some time.</summary>
        Steps Enter(string now)
        {
            // Place 0 waits one frame, place 1 two and place 2 three, so no two are dressed in the
            // same frame.
            for (var i = 0; i <= index; i++)
                yield return Wait.Frame;
            if (figure == now)
                yield break;
            stage.Put(Kit.Runner(now, default, stands[index].Size, stands[index].Clip, room: stands[index].Room));
            // Set only once the figure stands: a routine stopped while it waits leaves the name of
            // the one still there.
            figure = now;
        }

        public static Node Build(out Place place, int index)
        {
            place = new() { index = index, stage = new("Stage") };
            var node = new Node("Place " + (index + 1), stands[index].At)
            {
                Kit.Box("podium/" + stands[index].Tone, new(0, -8, 0), new(206, 84)),
                place.stage,
                Kit.Box(out place.flag, "", new(70, -30, 0), new(42, 28)),
                Kit.Text(out place.name, new(0, -62, 0), 27, room: 210),
                Kit.Text(out place.score, new(0, -93, 0), 27, TextStyle.Gold, 210),
                GainsRow.Build(out place.prize, new(0, -124, 0), 22, align: .5f),
                TopRunTipCell.Build(out place.cup, new(0, -126, 0)),
                place,
            };
            // Players' names are shown letter for letter, not read as markup.
            place.name.Markup = false;
            return node;
        }
    }
}
