/*
 * Asks the server for the player's country from the first step on, and again as the wait runs out.
 * A readable answer is kept in Code and offered to ServerManager; once that returns true the
 * component disables itself, which ends the asking.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Finds out where the player is, until others can see it.</summary>
public sealed class CountryCodeUpdate : Component
{
    GrowingWait wait = new(60);

    public static CountryCodeUpdate Instance => Lasting.Of<CountryCodeUpdate>();

    /// <summary>Two letters; empty until it is known.</summary>
    public string Code { get; private set; } = "";

    /// <summary>Nothing is under way.</summary>
    public bool IsActive { get; private set; }

    protected override void Wake() => World.Current.Scenes.Keep(Node);

    protected override void FirstStep() => RequestCountryCode();

    protected override void Step()
    {
        if (!wait.IsOver())
            return;
        // A request still unanswered when the wait is over is only marked as ended; the next goes
        // out in a later step that finds the wait over again.
        if (IsActive)
            RequestCountryCode();
        else
            IsActive = true;
    }

    public void RequestCountryCode()
    {
        IsActive = false;
        NetworkRequest.Instance.Request(NetworkConnect.RequestCommand.GetCountryCode, null, GetCountryCodeListener);
    }

    public void GetCountryCodeListener(string reply)
    {
        IsActive = true;
        // An unreadable reply leaves the last Code in place and the component enabled, so Step
        // asks again.
        if (Read(reply) is not { } code)
            return;
        Code = code;
        if (ServerManager.Instance.UploadCountryCodeWhenOutofExpire())
            Enabled = false;
    }

    static string? Read(string reply)
    {
        try
        {
            return reply == "" ? null : FromServer.Country((ForeignJson.Parse(reply) as JsonObject)?["countryCode"]?.ToString());
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
