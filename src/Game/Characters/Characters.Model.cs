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
        public static Model? Parse(string? text) => text is null or "" or "{}" ? null : RecordText.Read<Model>(text);

        public string ToJson() => RecordText.Write(this);
    }
}
