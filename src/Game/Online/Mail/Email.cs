using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>A letter that the server keeps for the player.</summary>
/// <param name="multi">It is about a place on a board.</param>
/// <param name="letter">All that the server has told of it.</param>
public sealed class Email(string id, JsonObject letter, bool multi)
{
    public string id { get; } = id;
    public bool multi { get; } = multi;
    public JsonObject letter { get; } = letter;
    public string title { get; } = Text(letter["emails"], "eTitle");
    public string content { get; } =
        Fill(Text(letter["emails"], "eContent", most: 4000), Text(letter, "type"), Text(letter, "rank"));

    /// <summary>Who has signed it: the name of a runner.</summary>
    public string from { get; } = Text(letter, "efrom");

    /// <summary>Until then it is kept, in seconds since 1970.</summary>
    public long endTime { get; } = FromServer.Seconds(Text(letter, multi ? "etime" : "end_time"));

    /// <summary>How long it is still kept; none for one without an end.</summary>
    public TimeSpan? TimeLeft => endTime == 0 ? null : TimeSpan.FromSeconds(endTime - ServeTimeUpdate.Instance.Now);

    public bool IsOver => TimeLeft <= TimeSpan.Zero;

    /// <summary>What lies in it.</summary>
    public (RewardType type, int amount)[] goods { get; } =
        [
            .. Good.Read(letter["goods"]?.AsArray()).Select(static good => (TypeOf(good._id), good.Amount))
                .Where(static good => good is (not RewardType.notset, > 0)),
        ];

    /// <summary>What lay in it is the player's; one without a gift was read.</summary>
    public bool IsClaimed { get; set; }

    /// <summary>Under it stands what has become of the letter.</summary>
    public string Mark { get; } = "GottenReward" + id + Text(letter, "start_time");

    static string Text(JsonNode? letter, string field, int most = 80) => FromServer.Text(letter?[field], most);

    /// <param name="board">Its name, with year and week: "week_202602".</param>
    static string Fill(string text, string board, string rank) =>
        text.Replace("{year}", board.Length > 10 ? board[5..9] : "", StringComparison.Ordinal)
            .Replace("{week}", board.Length > 10 ? board[9..11] : "", StringComparison.Ordinal)
            .Replace("{rank}", rank, StringComparison.Ordinal);

    /// <summary>Other goods are left to newer games.</summary>
    static RewardType TypeOf(string good) =>
        good switch
        {
            "1" => RewardType.coins,
            "2" => RewardType.keys,
            "3" => RewardType.helmet,
            "4" => RewardType.scorebooster,
            "5" => RewardType.headstart2000,
            "6" => RewardType.daibi,
            "7" => RewardType.seb,
            "8" => RewardType.turtlefokSymbol,
            "9" => RewardType.leeSymbol,
            "10" => RewardType.workerSymbol,
            "11" => RewardType.vampireSymbol,
            _ => RewardType.notset,
        };
}
