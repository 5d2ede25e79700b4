using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>The player's letters. They are asked for until they have come; what lies in them he gets exactly once.</summary>
public sealed partial class EmailManager : IService
{
    readonly List<Email> emails = [];

    /// <summary>Letters about places on the boards.</summary>
    readonly List<Email> multiEmails = [];

    /// <summary>When the letters were asked for: a game may stay open over night.</summary>
    DateTime? day;

    /// <summary>In which language the letters were asked for.</summary>
    string? language;

    /// <summary>Letters have come, or one was claimed.</summary>
    public event Action? Changed;

    public EmailState emailResult { get; private set; } = EmailState.None;
    public EmailState multiEmailResult { get; private set; } = EmailState.None;

    /// <summary>Whom the popup of a letter shows.</summary>
    public Email? currentEmail { get; set; }

    /// <summary>Gifts first, last what was read. A letter stays for this game after it was claimed.</summary>
    public Email[] All => [.. emails.Concat(multiEmails).OrderBy(static email => email.IsClaimed ? 2 : email.goods.Length == 0 ? 1 : 0)];

    public int Count => emails.Count + multiEmails.Count;

    /// <summary>A letter waits to be opened.</summary>
    public bool Check() => emails.Exists(IsNew) || multiEmails.Exists(IsNew);

    static readonly Predicate<Email> IsNew = static email => !email.IsClaimed;

    /// <summary>Asks for what has not come yet, and claims again what was not answered.</summary>
    public void Request()
    {
        if (!SecondManager.Instance.hasInited)
            return;
        RepeatClaims();
        var today = ServeTimeUpdate.Instance.Today?.Date;
        if (today > day || Strings.Language != language)
        {
            emailResult = EmailState.None;
            multiEmailResult = EmailState.None;
        }
        day = today;
        language = Strings.Language;
        if (emailResult is not (EmailState.Success or EmailState.Ing))
        {
            emailResult = EmailState.Ing;
            Ask(multi: false, EmailListener);
        }
        if (multiEmailResult is not (EmailState.Success or EmailState.Ing))
        {
            multiEmailResult = EmailState.Ing;
            Ask(multi: true, MultiEmailListener);
        }
    }

    static void Ask(bool multi, Action<string> listener)
    {
        if (multi)
            VantuApp.Instance.MultiEmail(Language, listener);
        else
            VantuApp.Instance.Email(Language, listener);
    }

    /// <summary>The server writes in four of them.</summary>
    static string Language =>
        Strings.Language switch
        {
            "Chinese" => "1",
            "chinese_traditional" => "2",
            "Japanese" => "3",
            _ => "4",
        };

    /// <summary>Takes {"status": 1, "data": {"id": letter}}.</summary>
    public void EmailListener(string reply)
    {
        emailResult = Take(reply, emails, multi: false);
        Changed.Raise();
    }

    public void MultiEmailListener(string reply)
    {
        multiEmailResult = Take(reply, multiEmails, multi: true);
        Changed.Raise();
    }

    EmailState Take(string reply, List<Email> list, bool multi)
    {
        if (ServerReply.Read(reply) is not { Status: 1 } answer)
            return EmailState.Invalid;
        list.Clear();
        // who has none gets an empty list in place of an object
        foreach (var (id, letter) in answer.Data as JsonObject ?? [])
            try
            {
                var email = new Email(id, letter!.AsObject(), multi);
                email.IsClaimed = IsDone(email);
                if (email.IsClaimed)
                    Delete(email, static _ => { });
                else
                    list.Add(email);
            }
            catch (Exception e) when (e is InvalidOperationException or NullReferenceException)
            {
                World.Current.Log.Warn($"A letter cannot be read: {e.Message}");
            }
        return EmailState.Success;
    }

    /// <summary>How far a list has come.</summary>
    public enum EmailState
    {
        Success = 0,

        /// <summary>The last request has failed.</summary>
        Invalid = 2,

        /// <summary>It is on its way.</summary>
        Ing = 3,
        None = 5,
    }
}
