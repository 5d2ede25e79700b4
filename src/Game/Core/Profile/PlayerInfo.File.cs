using System.Text;

namespace Laneway;

/// <summary>The profile as a file: a version, the values by key, the stock of power-ups, their tiers.</summary>
public sealed partial class PlayerInfo
{
    const int FormatVersion = 1;
    const int Copies = 2;
    const int Slots = 5;

    // Tells damaged files from sound ones. It cannot change without losing every profile.
    internal const string Salt = "QEHV7dtrfU6TTkE2VjKlt1KJxZcRrcgO2GMMdAAzoEfGcnxslGM";
    bool _saving;

    /// <summary>The name of the save file in the data folder, without the number of its slot.</summary>
    public static string GetSavePath() => "playerdata";

    /// <summary>Puts the profile together at once and leaves the disk to another thread.</summary>
    void Save()
    {
        try
        {
            var payload = ToPayload();
            Files.Later(() => FileUtil.Save(GetSavePath(), payload, Salt, 0, payload.Length, Copies - 1, Slots), Saved);
            (_dirty, _immediatelySave, stats.dirty, _saving) = (false, false, false, true);
        }
        catch (Exception fault)
        {
            Saved(fault);
        }
    }

    void Saved(Exception? fault)
    {
        _saving = false;
        if (fault is null)
        {
            World.Current.Log.Info("Save");
            return;
        }
        _dirty = true;
        LogError("Error saving player info: " + fault.Message);
    }

    byte[] ToPayload()
    {
        var texts = new Dictionary<Key, string>();
        Exchange(new(texts, writing: true));
        using var stream = new MemoryStream(8192);
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        writer.Write(FormatVersion);
        FileUtil.WriteEnumStringDictionary(writer, texts);
        FileUtil.WriteEnumIntDictionary(writer, upgradeAmounts);
        FileUtil.WriteEnumIntDictionary(writer, upgradeTiers);
        return stream.ToArray();
    }

    void Load()
    {
        World.Current.Log.Info("Load:" + Clock.Frame);
        if (!FileUtil.LoadAll(GetSavePath(), Salt).Any(TryRead))
        {
            FileUtil.SetAside(GetSavePath());
            InitNew();
        }
        (_dirty, _immediatelySave) = (false, false);
    }

    // Whatever is wrong with this file, the one before it may be sound.
    bool TryRead(byte[] payload)
    {
        try
        {
            Read(payload);
            return true;
        }
        catch (Exception fault)
        {
            LogError("A saved profile cannot be read: " + fault.Message);
            return false;
        }
    }

    void Read(byte[] payload)
    {
        using var reader = new BinaryReader(new MemoryStream(payload), Encoding.UTF8);
        reader.ReadInt32();
        var texts = FileUtil.ReadEnumStringDictionary<Key>(reader);
        var amounts = FileUtil.ReadEnumIntDictionary<PropType>(reader);
        var tiers = FileUtil.ReadEnumIntDictionary<PropType>(reader);
        Take(texts);
        InitPowerups(helmets: 0);
        foreach (var (type, amount) in amounts)
            upgradeAmounts[type] = amount;
        foreach (var (type, tier) in tiers)
            if (upgradeTiers.ContainsKey(type))
                upgradeTiers[type] = tier;
    }

    /// <summary>A player who has never played.</summary>
    void InitNew()
    {
        Take([]);
        InitPowerups(helmets: 3);
        _ignoreSubscriptionNextTime = Clock.LocalNow.Date;
        _onTryingHelmet = true;
    }

    void Take(Dictionary<Key, string> texts)
    {
        Exchange(new(texts, writing: false));
        _startGameNumber++;
        TutorialCompleted = tutorialCompleted;
        if (currentCharacter is < 0 or >= (int)Characters.CharacterType.none)
            _currentCharacter = 0;
        if (currentHelmet is Helmets.HelmType.notset or Helmets.HelmType.none)
            _currentHelmet = Helmets.HelmType.normal;
    }
}
