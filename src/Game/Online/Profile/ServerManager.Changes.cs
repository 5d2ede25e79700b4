/*
 * Keeps one delegate for each kind of change: name, score, place, country and picture link.
 * Screens register a handler, and the On methods raise the delegate as it stands at that moment.
 * No value is passed, so a handler has to fetch the new one itself.
 */
namespace Laneway;

/// <summary>Tells screens what has changed. Whoever registers twice hears it once.</summary>
public sealed partial class ServerManager
{
    Action? onPlayerNameChange;
    Action? onScoreChange;
    Action? onRankIDChange;
    Action? onCountryCodeChange;
    Action? onPictureURLChange;

    public void OnPlayerNameChange() => onPlayerNameChange.Raise();

    public void OnScoreChange() => onScoreChange.Raise();

    public void OnRankIDChange() => onRankIDChange.Raise();

    public void OnCountryCodeChange() => onCountryCodeChange.Raise();

    public void OnPictureURLChange() => onPictureURLChange.Raise();

    /// <summary>
    /// Taking the handler off before adding it leaves one entry; taking off one that is not there
    /// changes nothing.
    /// </summary>
    public void RegisterOnPlayerNameChange(Action handler) => onPlayerNameChange = onPlayerNameChange - handler + handler;

    public void RegisterOnScoreChange(Action handler) => onScoreChange = onScoreChange - handler + handler;

    public void RegisterOnRankIDChange(Action handler) => onRankIDChange = onRankIDChange - handler + handler;

    public void RegisterOnCountryCodeChange(Action handler) => onCountryCodeChange = onCountryCodeChange - handler + handler;

    public void RegisterOnPictrueUrlChange(Action handler) => onPictureURLChange = onPictureURLChange - handler + handler;

    /// <summary>
    /// Needs the same method on the same object as was registered; a lambda written anew may not
    /// match.
    /// </summary>
    public void UnregisterOnPlayerNameChange(Action handler) => onPlayerNameChange -= handler;

    public void UnregisterOnScoreChange(Action handler) => onScoreChange -= handler;

    public void UnregisterOnRankIDChange(Action handler) => onRankIDChange -= handler;

    public void UnregisterOnCountryCodeChange(Action handler) => onCountryCodeChange -= handler;

    public void UnregisterOnPictrueUrlChange(Action handler) => onPictureURLChange -= handler;
}
