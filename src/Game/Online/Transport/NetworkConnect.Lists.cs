/*
 * Builds the forms that upload scores to a list or ask for scores and places. Most methods go
 * through the Make for lists, which names the list and its period before the fields of the
 * request; the general Make then adds who asks and seals the form if the list wants it. A field
 * whose value is null is dropped there, which is how the helpers leave out usual values.
 */
using Form = System.Collections.Generic.OrderedDictionary<string, string>;

namespace Laneway;

/// <summary>The forms for lists of scores.</summary>
public sealed partial class NetworkConnect
{
    /// <summary>
    /// Asking for exactly this many sends no max_len, just as 0 or less does.
    /// </summary>
    const int UsualLength = 1000;
    /// <summary>
    /// A longer wish is cut: 8000 is sent as 5000.
    /// </summary>
    const int MostPlaces = 5000;

    /// <param name="max_len">So many places the list has; 0 for the usual number.</param>
    public Form GetSubmitScoreFixedLengthDict(string userId, RankList list, double score, int max_len = 0) =>
        Make(
            list, userId, ("score", Text(score)), ("max_len", max_len is <= 0 or UsualLength ? null : Text(Math.Min(max_len, MostPlaces))));

    public Form GetSubmitScoreExpireDict(string userId, RankList list, double score) => Make(list, userId, ("score", Text(score)));

    public Form GetRequestUserScoreDict(string userId, RankList list) => Make(list, userId);

    /// <summary>
    /// Holds the same fields as the form for the score; only the command's address tells the two
    /// apart.
    /// </summary>
    public Form GetRequestUserRankIdxDict(string userId, RankList list) => Make(list, userId);

    /// <summary>
    /// Count keeps the number within 1 to 1000: 0 is sent as 1, 5000 as 1000, and 100 is left out.
    /// </summary>
    public Form GetRequestRankListDict(string userId, RankList list, RankOrder order, int count) =>
        Make(list, userId, Order(order), Count(count));

    /// <param name="up">So many places above the player's own.</param>
    public Form GetRequestRankListAroundUserDict(string userId, RankList list, int up, int down, RankOrder order) =>
        Make(list, userId, ("start", Text(up)), ("end", Text(down)), Order(order));

    /// <param name="platIds">With commas between.</param>
    public Form GetRequestFriendRankListDict(string userId, RankList list, RankOrder order, string platIds, PlatFormType platType) =>
        Make(list, userId, Order(order), ("fb_id", platIds), ("plat", platType.ToString()));

    /// <summary>
    /// Names the list by its number even when it has no period. The upper bound is sent only when
    /// it lies above the start: 500 to 500 leaves end_score out.
    /// </summary>
    public Form GetRequestRankListBetweenScoresDict(
        string userId, RankList list, RankOrder order, int startScore, int endScore, int count) =>
        Make(
            list.IsSealed,
            userId,
            [
                ("rank_tag", GetRankTag(list.Key)),
                .. Period(list),
                Count(count),
                ("start_score", Text(startScore)),
                ("end_score", startScore < endScore ? Text(endScore) : null),
                Order(order),
            ]
        );

    /// <summary>A list without a period goes by its key, the others by a number.</summary>
    Form Make(RankList list, string userId, params IEnumerable<(string, string?)> fields) =>
        Make(
            list.IsSealed,
            userId,
            [list.Period is null ? ("rank_key", list.Key) : ("rank_tag", GetRankTag(list.Key)), .. Period(list), .. fields]
        );

    /// <summary>
    /// Adds nothing for a list without a period, so no date is sent either.
    /// </summary>
    static IEnumerable<(string, string?)> Period(RankList list) =>
        list.Period is { } period ? [("rank_type", period.ToString()), ("date", list.Date)] : [];

    static (string, string?) Order(RankOrder order) => ("order", Text((int)order));

    /// <summary>A hundred need not be said.</summary>
    static (string, string?) Count(int count) => ("num", count == 100 ? null : Text(Math.Clamp(count, 1, 1000)));
}
