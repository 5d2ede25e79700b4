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
    const string SaveTrouble = "Error saving player info: ";

    /// <summary>
    /// Preferences that outlive a lost profile: the settings, who the player is for others, and what he is owed. All others tell of what he
    /// had.
    /// </summary>
    static readonly string[] ofPlayer =
    [
        "OPTION_SOUND", "MusicVolume", "EffectVolume", "InitLanguage", "DeviceUid", "localuserid", "UserID", "Network_PlayerName_",
        "HeadSpriteID", "Owed", "DailyWordChests",
    ];

    /// <summary>So many saves are on their way to disk.</summary>
    int _saving;

    /// <summary>Counts the saves, and tells which is the newest where files have lost their dates.</summary>
    int _numberOfSave;

    /// <summary>Why the last save has failed; null when it has not.</summary>
    public Exception? SaveFault { get; private set; }

    /// <summary>The name of the save file in the data folder, without the number of its slot.</summary>
    public static string GetSavePath() => "playerdata";

    /// <summary>
    /// Puts the profile together at once and leaves the disk to another thread. Preferences hold the marks and prices of what the profile
    /// holds: so they lie in it as well, and their own file waits until it is on disk. Whoever pulls the plug has both or neither.
    /// </summary>
    void Save()
    {
        _saving++;
        try
        {
            _numberOfSave++;
            Prefs.Owner = _numberOfSave;
            var payload = ToPayload(Encoding.UTF8.GetString(Prefs.Pack()));
            Files.Later(() => FileUtil.Save(GetSavePath(), payload, Salt, 0, payload.Length, Copies - 1, Slots), Saved);
            _dirty = false;
            _immediatelySave = false;
            stats.dirty = false;
        }
        catch (Exception fault)
        {
            Saved(fault);
        }
    }

    void Saved(Exception? fault)
    {
        _saving--;
        SaveFault = fault;
        if (fault is null)
        {
            World.Current.Log.Info("Save");
            World.Current.Log.Forget(SaveTrouble);
            Prefs.Save();
            return;
        }
        _dirty = true;
        LogError(SaveTrouble + fault.Message);
    }

    byte[] ToPayload(string preferences)
    {
        var texts = new Dictionary<Key, string> { [Key.Preferences] = preferences };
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
        var last = Prefs.Owner;
        // the order of their dates is left only between equal numbers
        if (!FileUtil.LoadAll(GetSavePath(), Salt).OrderByDescending(NumberOf).Any(TryRead))
        {
            var isDamaged = FileUtil.SetAside(GetSavePath());
            if (isDamaged || last > 0)
                Prefs.KeepOnly(ofPlayer);
            if (isDamaged)
                HasLostProfile = true;
            InitNew();
        }
        // preferences know by it what they belong to: no number comes twice, whatever was put back or lost
        _dirty = _numberOfSave < last;
        _numberOfSave = Math.Max(_numberOfSave, last);
        _immediatelySave = false;
    }

    /// <summary>None of the saved files could be read, and the player does not know yet why he begins anew.</summary>
    public bool HasLostProfile { get => Prefs.Get("HasLostProfile", 0) != 0; set => Prefs.Set("HasLostProfile", value ? 1 : 0); }

    /// <summary>0 for the saves of older games. What makes no sense comes first, so that <see cref="TryRead"/> names it.</summary>
    static int NumberOf(byte[] payload)
    {
        try
        {
            return LoadInt(TextsOf(Open(payload)), Key.NumberOfSave, 0);
        }
        catch (Exception fault) when (fault is IOException or FormatException or ArgumentException)
        {
            return int.MaxValue;
        }
    }

    static BinaryReader Open(byte[] payload) => new(new MemoryStream(payload), Encoding.UTF8);

    static Dictionary<Key, string> TextsOf(BinaryReader reader)
    {
        reader.ReadInt32();
        return FileUtil.ReadEnumStringDictionary<Key>(reader);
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
        using var reader = Open(payload);
        var texts = TextsOf(reader);
        var amounts = FileUtil.ReadEnumIntDictionary<PropType>(reader);
        var tiers = FileUtil.ReadEnumIntDictionary<PropType>(reader);
        Prefs.Unpack(Encoding.UTF8.GetBytes(LoadString(texts, Key.Preferences, "")), LoadInt(texts, Key.NumberOfSave, 0));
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
