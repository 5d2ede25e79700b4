using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

partial class Characters
{
    /// <summary>What the catalogue knows of somebody.</summary>
    public sealed record Model
    {
        public const int BonusOfTheDay = 5;

        public LanguageKey name { get; init; }
        public string? modelName { get; init; }

        /// <summary>In what <see cref="unlockType"/> asks for.</summary>
        public int Price { get; init; }
        public UnlockType unlockType { get; init; }

        /// <summary>What the player must have reached to buy.</summary>
        public int Level { get; init; }
        public LanguageKey symbolName { get; init; }
        public string? symbolSprite2dName { get; init; }

        /// <summary>Counts one when the character, or an outfit of it, is bought with coins.</summary>
        public TaskTarget taskTargetKey { get; init; }
        public string? buttonBgSpriteName { get; init; }
        public string? buttonIconSpriteName { get; init; }
        public int freeReviveCount { get; init; }
        public int scoreMultiple { get; init; }

        /// <summary>On offer only while its season runs.</summary>
        public bool hasOnlineSettings { get; init; }
        public DateTime defaultExpirationDate { get; init; }
        public DateTime defaultStartDate { get; init; }

        /// <summary>The place in <see cref="characterOrder"/>.</summary>
        public int order { get; init; }

        /// <summary>Null outside of seasons; an empty name is a season too.</summary>
        public string? BattlePassSeason { get; init; }
        public Quality qualityType { get; init; }

        /// <summary>What the character adds to the score multiplier now: nothing outside of its season, more on its days.</summary>
        public int ScoreMultiple(CharacterType character) =>
            (IsInSeason ? scoreMultiple : 0) + (IsOfTheDay(character) ? BonusOfTheDay : 0);

        bool IsInSeason =>
            BattlePassSeason is null || BattlePassSeason == BattlePassManager.CurSeasonName && !BattlePassBtn.IsBattlePassOver();

        static bool IsOfTheDay(CharacterType character) =>
            Game.Found?.dayOfWeek is DayOfWeek.Monday or DayOfWeek.Thursday
            && Game.characterTypes[PlayerInfo.Instance.characterOrHelmetIndex % Game.characterTypes.Length] == character;

        /// <summary>Null for an empty record.</summary>
        public static Model? Parse(string? text)
        {
            if (string.IsNullOrEmpty(text))
                return null;
            using var document = JsonDocument.Parse(text);
            var record = document.RootElement;
            if (record.ValueKind != JsonValueKind.Object || record.GetPropertyCount() == 0)
                return null;
            return new()
            {
                name = record.Member<LanguageKey>(nameof(name)),
                modelName = record.Text(nameof(modelName)),
                Price = record.Number(nameof(Price)),
                unlockType = record.Member<UnlockType>(nameof(unlockType)),
                Level = record.Number(nameof(Level)),
                symbolName = record.Member<LanguageKey>(nameof(symbolName)),
                symbolSprite2dName = record.Text(nameof(symbolSprite2dName)),
                taskTargetKey = record.Member<TaskTarget>(nameof(taskTargetKey)),
                buttonBgSpriteName = record.Text(nameof(buttonBgSpriteName)),
                buttonIconSpriteName = record.Text(nameof(buttonIconSpriteName)),
                freeReviveCount = record.Number(nameof(freeReviveCount)),
                scoreMultiple = record.Number(nameof(scoreMultiple)),
                hasOnlineSettings = record.Flag(nameof(hasOnlineSettings)),
                defaultExpirationDate = record.Date(nameof(defaultExpirationDate)),
                defaultStartDate = record.Date(nameof(defaultStartDate)),
                order = record.Number(nameof(order)),
                BattlePassSeason = record.Text(nameof(BattlePassSeason)),
                qualityType = record.Member<Quality>(nameof(qualityType)),
            };
        }

        public string ToJson() =>
            new JsonObject
            {
                [nameof(name)] = name.ToString(),
                [nameof(modelName)] = modelName,
                [nameof(Price)] = Price,
                [nameof(unlockType)] = unlockType.ToString(),
                [nameof(Level)] = Level,
                [nameof(symbolName)] = symbolName.ToString(),
                [nameof(symbolSprite2dName)] = symbolSprite2dName,
                [nameof(taskTargetKey)] = taskTargetKey.ToString(),
                [nameof(buttonBgSpriteName)] = buttonBgSpriteName,
                [nameof(buttonIconSpriteName)] = buttonIconSpriteName,
                [nameof(freeReviveCount)] = freeReviveCount,
                [nameof(scoreMultiple)] = scoreMultiple,
                [nameof(hasOnlineSettings)] = hasOnlineSettings,
                [nameof(defaultExpirationDate)] = defaultExpirationDate.ToText(),
                [nameof(defaultStartDate)] = defaultStartDate.ToText(),
                [nameof(order)] = order,
                [nameof(BattlePassSeason)] = BattlePassSeason,
                [nameof(qualityType)] = qualityType.ToString(),
            }.ToText();
    }
}
