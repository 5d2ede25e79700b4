using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>
/// Claiming takes a letter from the server, and only then pays. A claim is written down before, and repeated until the server has agreed:
/// the letter may be gone although no answer has come.
/// </summary>
public sealed partial class EmailManager
{
    const string Multi = "multi";

    /// <summary>So many letters are remembered after they were claimed.</summary>
    const int Most = 100;

    /// <summary>Marks of letters: with the letter while it is being claimed, with nothing when that is done.</summary>
    readonly JsonObject claims = ReadClaims();

    /// <summary>Marks of those whose answer is awaited.</summary>
    readonly HashSet<string> asked = [];

    /// <summary>A letter is the player's, with all that lay in it.</summary>
    public event Action<Email>? hasGottenReward;

    public bool IsClaiming(Email email) => asked.Contains(email.Mark);

    public void Claim(Email email)
    {
        if (email.IsClaimed || !asked.Add(email.Mark))
            return;
        var isRepeated = claims.ContainsKey(email.Mark);
        if (!isRepeated)
        {
            var letter = email.letter.DeepClone().AsObject();
            letter.Remove("emails");
            letter["id"] = email.id;
            letter[Multi] = email.multi;
            claims[email.Mark] = letter;
            Keep();
        }
        Delete(email, reply => OnDeleteEmail(email, isRepeated, reply));
    }

    void OnDeleteEmail(Email email, bool isRepeated, string reply)
    {
        asked.Remove(email.Mark);
        switch (ServerReply.Read(reply))
        {
            case { Status: 1 }:
                GetRewards(email);
                break;
            case not null when isRepeated:
                LookFor(email);
                break;
            case not null:
                Drop(email);
                break;
        }
        Changed.Raise();
    }

    /// <summary>The server may have agreed the first time, and only its answer was lost: then the letter is gone before its time.</summary>
    void LookFor(Email email)
    {
        asked.Add(email.Mark);
        Ask(email.multi, reply =>
        {
            asked.Remove(email.Mark);
            if (ServerReply.Read(reply) is { Status: 1 } fresh)
            {
                if (email.IsOver || fresh.Data is JsonObject letters && letters.ContainsKey(email.id))
                    Drop(email);
                else
                    GetRewards(email);
            }
            Changed.Raise();
        });
    }

    /// <summary>Nothing was taken: whoever still sees the letter can claim it anew.</summary>
    void Drop(Email email)
    {
        if (!IsDone(email) && claims.Remove(email.Mark))
            Keep();
    }

    bool IsDone(Email email) => claims.TryGetPropertyValue(email.Mark, out var letter) && letter is null;

    void GetRewards(Email email)
    {
        if (IsDone(email))
            return;
        claims.Remove(email.Mark);
        claims[email.Mark] = null;
        while (claims.Count > Most && claims.GetAt(0).Value is null)
            claims.RemoveAt(0);
        foreach (var (type, amount) in email.goods)
            if (type == RewardType.seb)
                PlayerInfo.Instance.amountOfExp += amount;
            else
                FreeRewardManager.PayReward(type, amount, "email");
        Keep();
        foreach (var known in emails.Concat(multiEmails))
            known.IsClaimed = IsDone(known);
        // the answer to an earlier claim comes when its letter is no longer open
        if (email.goods.Length > 0 && UIScreenController.Found?.GetCurrentPopupName() != EmailLine.Name)
            UISliderInController.Found?.OnRecodeStatusPickedUp(true);
        hasGottenReward.Raise(email);
    }

    void RepeatClaims()
    {
        foreach (var letter in claims.Select(static claim => claim.Value).OfType<JsonObject>().ToArray())
            Claim(new((string)letter["id"]!, letter, (bool)letter[Multi]!));
    }

    static void Delete(Email email, Action<string> done)
    {
        if (email.multi)
            VantuApp.Instance.DeleteMultiEmail(email.id, done);
        else
            VantuApp.Instance.DeleteEmail(email.id, done);
    }

    void Keep()
    {
        PlayerInfo.Instance.emails = claims.ToJsonString();
        PlayerInfo.Instance.SaveIfDirty();
    }

    static JsonObject ReadClaims() =>
        PlayerInfo.Instance.emails is { Length: > 0 } text ? (JsonObject)JsonNode.Parse(text)! : [];
}
