/*
 * Puts the results of Head and List and then the score in one sequence, and has Seal make the
 * upload's dictionary.
 */
namespace Laneway;

public sealed partial class NetworkConnect
{
    public OrderedDictionary<string, string> GetSubmitScoreExpireDict_Server_AES(
        string userId, string rankKey, RankType rankType, string date, int score, int api = 0
    ) => Seal(userId, [.. Head(userId), .. List(rankKey, rankType, date), ("score", Text(score))], api);
}
