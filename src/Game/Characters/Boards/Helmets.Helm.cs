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

        public static Helm Parse(string text) =>
            RecordText.Read<Helm>(
                text,
                static (field, name) =>
                {
                    var kind = field switch { nameof(unlockType) => "UnlockType", nameof(qualityType) => "qualityType", _ => "StringID" };
                    World.Current.Log.Error($"{name} is not one of {kind}!");
                    return null;
                });

        public string ToJson() => RecordText.Write(this);
    }
}
