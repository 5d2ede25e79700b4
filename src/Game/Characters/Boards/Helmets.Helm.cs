using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

partial class Helmets
{
    /// <summary>What the catalogue knows of a board.</summary>
    public readonly record struct Helm
    {
        readonly int _useMutiplier;

        public LanguageKey name { get; init; }
        public string? helmModelName { get; init; }

        /// <summary>In what <see cref="unlockType"/> asks for.</summary>
        public int price { get; init; }
        public UnlockType unlockType { get; init; }

        /// <summary>What the player must have reached to buy.</summary>
        public int level { get; init; }
        public LanguageKey description { get; init; }

        /// <summary>Pulls in coins.</summary>
        public bool useMagent { get; init; }

        /// <summary>Leaves a trail that shines.</summary>
        public bool effect { get; init; }

        /// <summary>Jumps as high as in super shoes.</summary>
        public bool useSuperShoes { get; init; }

        /// <summary>Added to the score multiplier; a season's board adds nothing in other seasons.</summary>
        public int useMutiplier
        {
            get => BattlePassSeason is null || BattlePassSeason == BattlePassManager.CurSeasonName ? _useMutiplier : 0;
            init => _useMutiplier = value;
        }

        /// <summary>The rider stays low.</summary>
        public bool sleep { get; init; }

        public bool speed { get; init; }

        /// <summary>What it can do besides: an icon and its text; an empty name when it is only a board.</summary>
        public (string Icon, LanguageKey Text) Skill =>
            useSuperShoes ? ("jump", LanguageKey.UI_SCREEN_HELM_BOARD_SKILL_SUPER_JUMP)
            : speed ? ("head-start", LanguageKey.UI_SCREEN_HELM_BOARD_SKILL_SUPER_SPEED)
            : sleep ? ("roll", LanguageKey.UI_SCREEN_HELM_BOARD_SKILL_STAY_LOW)
            : effect ? ("star", LanguageKey.UI_SCREEN_HELM_BOARD_SKILL_EFFECT_TRAIL)
            : ("", LanguageKey.NULL);

        /// <summary>On offer only while its season runs.</summary>
        public bool hasOnlineSettings { get; init; }
        public DateTime defaultExpirationDate { get; init; }
        public DateTime defaultStartDate { get; init; }
        public string? BattlePassSeason { get; init; }
        public Quality qualityType { get; init; }

        public static Helm Parse(string text)
        {
            using var document = JsonDocument.Parse(text);
            var record = document.RootElement;
            return new()
            {
                name = Member<LanguageKey>(nameof(name), "StringID"),
                helmModelName = record.Text(nameof(helmModelName)),
                price = record.Number(nameof(price)),
                unlockType = Member<UnlockType>(nameof(unlockType), "UnlockType"),
                level = record.Number(nameof(level)),
                description = Member<LanguageKey>(nameof(description), "StringID"),
                useMagent = record.Flag(nameof(useMagent)),
                effect = record.Flag(nameof(effect)),
                useSuperShoes = record.Flag(nameof(useSuperShoes)),
                useMutiplier = record.Number(nameof(useMutiplier)),
                sleep = record.Flag(nameof(sleep)),
                speed = record.Flag(nameof(speed)),
                hasOnlineSettings = record.Flag(nameof(hasOnlineSettings)),
                defaultExpirationDate = record.Date(nameof(defaultExpirationDate)),
                defaultStartDate = record.Date(nameof(defaultStartDate)),
                BattlePassSeason = record.Text(nameof(BattlePassSeason)),
                qualityType = Member<Quality>(nameof(qualityType), "qualityType"),
            };

            T Member<T>(string field, string kind)
                where T : struct, Enum
            {
                T member = default;
                if (record.Text(field) is { } name && !TableFields.TryMember(name, out member))
                    World.Current.Log.Error($"{name} is not one of {kind}!");
                return member;
            }
        }

        public string ToJson() =>
            new JsonObject
            {
                [nameof(name)] = name.ToString(),
                [nameof(helmModelName)] = helmModelName,
                [nameof(price)] = price,
                [nameof(unlockType)] = unlockType.ToString(),
                [nameof(level)] = level,
                [nameof(description)] = description.ToString(),
                [nameof(useMagent)] = useMagent,
                [nameof(effect)] = effect,
                [nameof(useSuperShoes)] = useSuperShoes,
                [nameof(useMutiplier)] = useMutiplier,
                [nameof(sleep)] = sleep,
                [nameof(speed)] = speed,
                [nameof(hasOnlineSettings)] = hasOnlineSettings,
                [nameof(defaultExpirationDate)] = defaultExpirationDate.ToText(),
                [nameof(defaultStartDate)] = defaultStartDate.ToText(),
                [nameof(BattlePassSeason)] = BattlePassSeason,
                [nameof(qualityType)] = qualityType.ToString(),
            }.ToText();
    }
}
