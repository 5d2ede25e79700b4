using System.Globalization;
using System.Text.Json.Nodes;

namespace Service;

public sealed partial class InGameService
{
    /// <param name="Number">The season or place that it speaks of.</param>
    readonly record struct Letter(string Id, string Name, Gift Gift, Span Span, int Number)
    {
        /// <summary>What it brings follows from the place.</summary>
        public Prize? Prize { get; init; }

        public Goods[] Goods => Prize?.goods ?? Gift.goods;
        public int[] Amounts => Prize?.amounts ?? Gift.amounts;
    }

    string Letters(Form form)
    {
        var player = Sender(form);
        var data = new JsonObject();
        foreach (var letter in Due(player).OrderByDescending(static letter => letter.Span.Start))
            data[letter.Id] = new JsonObject
            {
                ["emails"] = new JsonObject
                {
                    ["eTitle"] = terms.Text($"MAIL_{letter.Name}_TITLE", letter.Number),
                    ["eContent"] = terms.Text($"MAIL_{letter.Name}", letter.Number),
                },
                ["goods"] = GoodsOf(letter.Goods, letter.Amounts),
                ["start_time"] = Seconds(letter.Span.Start),
                ["end_time"] = Seconds(letter.Span.End),
                ["efrom"] = terms.Text(letter.Gift.from, 0),
            };
        return Done(data);
    }

    /// <summary>Prizes come at once, gifts one a day: who was away finds no pile.</summary>
    List<Letter> Due(Player player)
    {
        List<Letter> due = [];
        foreach (var letter in All(player).Where(letter => letter.Span.Has(Now) && !player.Done.Contains(letter.Id)))
        {
            if (letter.Gift.goods.Length > 0 && !player.Letters.ContainsKey(letter.Id))
            {
                if (player.Letters.ContainsValue(Now.Date))
                    continue;
                player.Letters[letter.Id] = Now.Date;
                store.Keep();
            }
            due.Add(letter);
        }
        return due;
    }

    /// <summary>Who comes back is greeted first.</summary>
    static IEnumerable<Letter> All(Player player) =>
        Calendar.Current.Letters.OrderByDescending(static letter => letter.Value.since)
            .SelectMany(letter => Dates(player, letter.Key, letter.Value));

    static IEnumerable<Letter> Dates(Player player, string name, Gift gift)
    {
        switch (gift.since)
        {
            case Since.comeback:
                var back = player.BackOn;
                if (gift == GreetingAfter(player.Away))
                    yield return new($"{name}-{SeasonDates.At(back)}", name, gift, new(back, back.AddDays(gift.days)), player.Away);
                break;
            case Since.board:
                var contest = Contests[Contest.Kind.board];
                foreach (var result in HistoryOf(player, Contest.Kind.board).Results.Where(result => result.Period < contest.At(Now)))
                {
                    var week = result.Period;
                    var place = Place(player, result.Period, result.Score);
                    if (Array.Find(Calendar.Current.Places, prize => place <= prize.last) is { } prize)
                        yield return new($"{name}-{week}", name, gift, gift.From(contest.End(week)), place) { Prize = prize };
                }
                break;
            default:
                var (span, season) = gift.Last(Now, player.Born.Date);
                // what began before him is no news to a newcomer
                if (season == 0 || span.Start > player.Born)
                    yield return new(season == 0 ? name : $"{name}-{season}", name, gift, span, season);
                break;
        }
    }

    /// <summary>None for who was away for a few days only.</summary>
    static Gift? GreetingAfter(int away) =>
        Calendar.Current.Letters.Values.Where(letter => letter.since == Since.comeback && letter.firstDay <= away)
            .MaxBy(static letter => letter.firstDay);

    /// <summary>What was deleted once stays so; who lost the reply may ask again.</summary>
    string Delete(Form form)
    {
        var done = Sender(form).Done;
        if (!done.Contains(form["id"]))
            done.Add(form["id"]);
        store.Keep();
        return Done();
    }

    /// <summary>Notes who was away for long.</summary>
    Player Greet(Player player)
    {
        var today = Now.Date;
        if (player.Seen == today)
            return player;
        var away = (today - player.Seen).Days;
        if (player.Seen != default && GreetingAfter(away) is not null && SeasonDates.At(player.BackOn) != SeasonDates.At(today))
        {
            player.BackOn = today;
            player.Away = away;
        }
        player.Seen = today;
        store.Keep();
        return player;
    }

    static JsonArray GoodsOf(Goods[] goods, int[] amounts) =>
        [.. goods.Zip(amounts, static (kind, amount) => new JsonObject
        {
            ["goods_type"] = "1",
            ["goods_id"] = ((int)kind).ToString(CultureInfo.InvariantCulture),
            ["goods_num"] = amount.ToString(CultureInfo.InvariantCulture),
        })];
}
