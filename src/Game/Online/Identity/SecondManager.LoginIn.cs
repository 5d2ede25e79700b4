/*
 * Keeps the id that the server gives the player for one kind of account. SecondManager passes
 * GetUserIDListener along with its login request; once hasInited is true, its Step stops asking
 * and requests the player's information with userId.
 */
using System.Text.Json.Nodes;

namespace Laneway;

public sealed partial class SecondManager
{
    /// <summary>The way in with one kind of account.</summary>
    public sealed class LoginIn(PlatFormType platType)
    {
        const int LongestId = 100;

        public PlatFormType _platType { get; } = platType;

        /// <summary>The player's name there; none for a guest.</summary>
        public string platId { get; set; } = "";
        public string userId { get; private set; } = "";
        public bool hasInited { get; private set; }

        public void GetUserIDListener(string reply)
        {
            if (ServerReply.Read(reply) is not { } answer)
                return;
            // Status 0 or -1, an empty id or one of 101 characters changes neither userId nor
            // hasInited, so a first login stays open.
            if (answer is { Status: not (0 or -1), Data: JsonValue data } && data.ToString() is { Length: > 0 and <= LongestId } id)
            {
                userId = id;
                hasInited = true;
            }
            else if (answer.Message is not null)
                World.Current.Log.Info($"The login was refused with {answer.Status}.");
        }
    }
}
