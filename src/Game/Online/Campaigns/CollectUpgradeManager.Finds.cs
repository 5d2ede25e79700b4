using static Laneway.Characters;
using static Laneway.Helmets;

namespace Laneway;

/// <summary>What lies on the track for a collection, and how much of it the player has.</summary>
public sealed partial class CollectUpgradeManager
{
    /// <summary>There is one for each title of a collection.</summary>
    static readonly Collect[] campaignInfoList =
    [
        new(
            role1Title, LanguageKey.UI_POPUP_ACTIVITE_COLLECTION_BRACELET, CharacterType.bracelet, HelmType.magiccarpet, "bangle",
            static slot => slot.Bracelet),
        new(
            role2Title, LanguageKey.UI_POPUP_ACTIVITE_COLLECTION_HEADSET, CharacterType.headset, HelmType.guitar, "headphones",
            static slot => slot.Headset),
        new(
            role3Title, LanguageKey.UI_POPUP_ACTIVITE_COLLECTION_LOLLIPOP, CharacterType.lollipop, HelmType.biscuits, "lollipop",
            static slot => slot.Lollipop),
    ];

    /// <summary>The collection of this run.</summary>
    public Pack? rolePack { get; private set; }

    /// <summary>Where the last find was seen: from there it flies to its counter.</summary>
    public Vector3 flyStart { get; private set; }

    /// <summary>How many finds of a collection the player has; other campaigns have none.</summary>
    public int this[string title]
    {
        get => IsRole(title) ? Math.Max(0, Prefs.Get(title, 0) - Player.GetSpentFinds(title)) : 0;
        set
        {
            if (IsRole(title))
                Prefs.Set(title, value + Player.GetSpentFinds(title));
        }
    }

    /// <summary>What is left of a collection in its last week.</summary>
    public int LastFinds =>
        GetActiveRolePack() is { } pack && pack.endPackTime - World.Current.Clock.UtcNow <= TimeSpan.FromDays(7) ? this[pack.title] : 0;

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>What is found lies among the preferences, what is spent in the profile: older games save them apart.</summary>
    public static void Spend(string title, int price) => Player.SpendFinds(title, price);

    public static Collect? GetCollect(string title) => Array.Find(campaignInfoList, collect => collect.title == title);

    public static bool IsFind(string sprite)
    {
        foreach (var collect in campaignInfoList)
            if (collect.Sprite == sprite)
                return true;
        return false;
    }

    /// <summary>Where this runner can be had.</summary>
    public static Collect? GetRoleCollect(CharacterType who) => Array.Find(campaignInfoList, collect => collect.characterType == who);

    public static Collect? GetHelmCollect(HelmType board) => Array.Find(campaignInfoList, collect => collect.helmetType == board);

    /// <summary>Chooses what lies on the track in this run; a collection that was announced may have begun since the last one.</summary>
    public void Restart()
    {
        BeginCollection();
        rolePack = GetActiveRolePack();
    }

    public void FlyStart(Node find) => flyStart = MainScreen.WorldToUI(find.Position);

    /// <summary>Adds the find that may lie in a slot in this run, and hides the others.</summary>
    public void PerformSelection(CollectUpgrade slot, List<Node> toVisit)
    {
        var title = Player.tutorialStep >= TutorialStep.FirstTaskComplete ? rolePack?.title : null;
        foreach (var collect in campaignInfoList)
        {
            var find = collect.find(slot);
            if (collect.title == title)
                toVisit.Add(find);
            else
                find.Active = false;
        }
    }

    /// <summary>A collection: its finds, and whom and what they can be exchanged for.</summary>
    /// <param name="key">Names the finds.</param>
    /// <param name="find">Which of the things in a slot it is.</param>
    public sealed record Collect(
        string title, LanguageKey key, CharacterType characterType, HelmType helmetType, string icon, Func<CollectUpgrade, Node> find)
    {
        public string Sprite { get; } = "icon/" + icon;

        /// <summary>The campaign, while it is on.</summary>
        public Pack? Running => CollectUpgradeManager.Instance.GetActivePack(title);
    }
}
