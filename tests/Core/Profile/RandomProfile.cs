/*
 * Fills a PlayerInfo with random values by reflection and prints the same fields as text, so that
 * a profile can be compared before and after it is saved. Fill and Values share one list of
 * fields, so a field added to PlayerInfo joins both without a change here. Make picks a value by
 * the field's type, and Map calls it again for keys and values.
 */
using System.Collections;
using System.Reflection;
using System.Text.Json;

namespace Tests;

/// <summary>Sets every value that a profile keeps, known or not yet known to these tests.</summary>
sealed class RandomProfile(Random random)
{
    /// <summary>
    /// Matched by name alone: after a rename in PlayerInfo the field would be filled and compared.
    /// </summary>
    static readonly string[] unsaved =
    [
        "_dirty", "_immediatelySave", "_lastImmediatelySaveTime", "_saving", "_numberOfSave", "_startGameNumber", "_doubleScore",
    ];

    /// <summary>
    /// Must stay below unsaved: static fields are set in the order they are written, and this list
    /// is built at once. Auto-property backing fields, whose names begin with '&lt;', and delegates
    /// are left out.
    /// </summary>
    static readonly FieldInfo[] fields =
    [
        .. typeof(PlayerInfo)
            .GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(static field => !field.Name.StartsWith('<') && !field.FieldType.IsSubclassOf(typeof(Delegate)))
            .Where(static field => !unsaved.Contains(field.Name)),
    ];

    public void Fill(PlayerInfo player)
    {
        // Read-only fields keep their object here, but Values still prints them.
        foreach (var field in fields.Where(field => !field.IsInitOnly))
            field.SetValue(player, Make(field.FieldType, field.GetValue(player)));
        // After the loop, which may have put any int from -5 up into a field: these values have
        // narrower ranges, or lie inside an object that Make leaves alone.
        player.currentCharacter = random.Next(100);
        player.currentHelmet = (Helmets.HelmType)random.Range(1, 70);
        player.amountOfLevel = random.Range(1, 30);
        player.stats[Stat.Diamond] = random.Next();
        player.TopRunData.playerName = Text();
        foreach (var type in (PropType[])[PropType.helmet, PropType.scorebooster])
            player.IncreaseUpgradeAmount(type, random.Next(1000));
        player.IncreasePowerupTier(PropType.flypack);
    }

    /// <summary>All that must outlive a restart.</summary>
    public static List<string> Values(PlayerInfo player) =>
        [.. fields.Select(field => $"{field.Name}: {JsonSerializer.Serialize(Shape(field.GetValue(player)))}")];

    /// <summary>
    /// Gives the game's own types a form that shows their content; the rest goes to the serializer
    /// as it is.
    /// </summary>
    static object? Shape(object? value) =>
        value switch
        {
            Statistics stats => stats.ToString(),
            TopRunData run => run.ToJson(),
            List<CelebrationReward> rewards => PlayerInfo.GetStringFromRewards(rewards),
            IntMask mask => (int)mask,
            _ => value,
        };

    object? Make(Type type, object? old)
    {
        if (type == typeof(int))
            return random.Next(-5, 1 << 20);
        if (type == typeof(bool))
            return random.Next(2) == 0;
        if (type == typeof(string))
            return Text();
        if (type == typeof(DateTime))
            return new DateTime(2020, 1, 1).AddSeconds(random.Next());
        if (type == typeof(IntMask))
            return (IntMask)random.Next();
        if (type.IsEnum)
            return Pick(Enum.GetValues(type));
        // At least one longer than the old array, so a save must cope with a changed length; a
        // null counts as empty. The bool[] below keeps its length and must not be null.
        if (type == typeof(int[]))
            return Enumerable.Range(0, (old as int[] ?? []).Length + random.Range(1, 3)).Select(_ => random.Next(1000)).ToArray();
        if (type == typeof(bool[]))
            return ((bool[])old!).Select(_ => random.Next(2) == 0).ToArray();
        if (type == typeof(List<float>))
            return Enumerable.Range(0, random.Next(4)).Select(_ => (float)random.Next(-100, 100000)).ToList();
        if (type == typeof(List<CelebrationReward>))
            return Enumerable.Range(0, random.Next(4)).Select(Reward).ToList();
        // A type without a branch keeps its old value, and a dictionary field that is null stays
        // null.
        return old is IDictionary ? Map(type) : old;
    }

    IDictionary Map(Type type)
    {
        var map = (IDictionary)Activator.CreateInstance(type)!;
        // Draws 0 to 4 entries. A key drawn twice overwrites the first, so the map may end up
        // smaller.
        for (var left = random.Next(5); left > 0; left--)
            map[Make(type.GenericTypeArguments[0], null)!] = Make(type.GenericTypeArguments[1], null);
        return map;
    }

    CelebrationReward Reward(int number) =>
        new()
        {
            CelebrationRewardOrigin = CelebrationRewardOrigin.CharacterUnlock,
            rewardType = CelebrationRewardType.character,
            amount = random.Next(),
            characterType = (Characters.CharacterType)random.Next((int)Characters.CharacterType.none),
            Uid = random.NextInt64(),
        };

    object Pick(Array choices) => choices.GetValue(random.Next(choices.Length))!;

    /// <summary>
    /// 0 to 299 characters from '0' to 'y', as the upper bounds are exclusive; brackets, colons and
    /// backslashes are among them.
    /// </summary>
    string Text() => new([.. Enumerable.Range(0, random.Next(300)).Select(_ => (char)random.Next('0', 'z'))]);
}
