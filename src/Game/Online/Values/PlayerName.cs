namespace Laneway;

/// <summary>What the player is called: by lot, until he chooses a name.</summary>
public sealed class PlayerName : StringKeyValue
{
    /// <summary>What older games called everybody.</summary>
    const string Nobody = "player";
    const string Renamed = "OldNameEqualsPlayer";

    /// <param name="former">His name on another server, or before there was one; empty for a new player.</param>
    public PlayerName(string userId, string former)
        : base("playerName", "Network_PlayerName_" + userId, () => former is "" or Nobody ? NameTools.SetRandomName() : former)
    {
        if (IsNew)
        {
            Keep(Value);
            GetStringValue();
        }
        else if (NameTools.Fitting(Value) is var name && name != Value)
            Keep(name);
        if (!Prefs.Has(Renamed) && Value == Nobody)
            Keep(NameTools.SetRandomName());
        Prefs.Set(Renamed, 1);
    }

    protected override string? Read(string told) => NameTools.Fitting(told) is { Length: > 0 } name ? name : null;

    public override void UploadWithLocalValue()
    {
        if (Value != Nobody)
            UploadKeyValue(Value, force: true);
    }

    protected override void OnValueChange()
    {
        base.OnValueChange();
        ServerManager.Instance.OnPlayerNameChange();
    }
}
