using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>
/// Something about the player that others see. It lies here and on the ranking server; a new value counts as soon as the server has taken
/// it.
/// </summary>
/// <param name="_key">Its name on the server.</param>
/// <param name="_preferenceKey">Where it lies here.</param>
/// <param name="first">What it is as long as nothing lies there.</param>
public abstract class StringKeyValue(string _key, string _preferenceKey, Func<string> first)
{
    const float Patience = 60;
    string _value = Prefs.Has(_preferenceKey) ? Prefs.Get(_preferenceKey, "") : first();

    public event Action? onValueChange;

    public SynchroniseRule rule { get; } = new(Patience);

    /// <summary>Setting it does not tell the server.</summary>
    public virtual string Value
    {
        get => _value;
        set
        {
            if (_value == value)
                return;
            Keep(value);
            OnValueChange();
        }
    }

    protected bool IsNew => !Prefs.Has(_preferenceKey);

    protected void Keep(string value) => Prefs.Set(_preferenceKey, _value = value);

    /// <summary>Asks the server.</summary>
    public void GetStringValue()
    {
        if (!SecondManager.Instance.hasInited || !ServeTimeUpdate.Instance.ServerTimeValid())
            return;
        StringKeyValueRequest.Instance.GetStringData(SecondManager.Instance.userId, _key, Take);
        rule.Request();
    }

    void Take(int code, JsonNode? data)
    {
        rule.Respond();
        if (code == -1)
            return;
        var own = data is JsonObject users ? users[SecondManager.Instance.userId] : data;
        if (code == 0 || own?.GetValueKind() == JsonValueKind.False)
            UploadWithLocalValue();
        else if (own?.GetValueKind() == JsonValueKind.String)
            Synchronise(Read((string)own!) ?? _value);
    }

    /// <summary>What the server's word is worth; none when it makes no sense.</summary>
    protected virtual string? Read(string told) => told;

    /// <param name="force">Also when nothing has changed.</param>
    public void UploadKeyValue(string value, bool force, Action? failed = null)
    {
        if (SecondManager.Instance.hasInited && value != "" && (force || value != _value))
            StringKeyValueRequest.Instance.UploadStringData(
                SecondManager.Instance.userId, _key, value, (code, _) => UploadCallback(code, value, failed)
            );
    }

    // The common record is made of the values: first the new one, or others would see the old.
    void UploadCallback(int code, string value, Action? failed)
    {
        if (code is -1 or 0)
        {
            failed?.Invoke();
            return;
        }
        Synchronise(value);
        ServerManager.Instance.UpdateMedals();
    }

    /// <summary>The player's account elsewhere knows better than anybody.</summary>
    public void Adopt(string given)
    {
        UploadKeyValue(given, force: false);
        Keep(given);
    }

    /// <summary>Takes what the server holds.</summary>
    public void Synchronise(string value)
    {
        if (!SecondManager.Instance.hasInited)
            return;
        rule.hasGotInitValue = true;
        Value = value;
    }

    /// <summary>The server has lost the value, or never had it.</summary>
    public virtual void UploadWithLocalValue() { }

    protected virtual void OnValueChange() => onValueChange.Raise();
}
