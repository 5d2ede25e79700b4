/*
 * Counts finished runs and hangs three things on them: a gift after the first run, a check on
 * every fifth whether to present the characters, and a limited number of wall hints for each city.
 * RunCompleted is to be called once per run, as each call counts.
 */
namespace Laneway;

/// <summary>Runs played, and the help that comes with them.</summary>
public sealed partial class PlayerInfo
{
    const int RunsBetweenGuidelines = 5;
    const int WallHints = 10;
    int _numberOfRuns;
    int _numberOfRunsSinceLastGuideline;
    bool _shouldShowPlayerMenuPopup;
    bool _hasShownPlayerMenuPopup;
    Dictionary<string, int> _wallWalkTutorialCount = [];

    public int numberOfRuns { get => _numberOfRuns; set => Change(ref _numberOfRuns, value); }

    /// <summary>The characters shall be shown once by themselves.</summary>
    public bool shouldShowPlayerMenuPopup
    {
        get => _shouldShowPlayerMenuPopup;
        set => Change(ref _shouldShowPlayerMenuPopup, value);
    }

    public bool hasShownPlayerMenuPopup { get => _hasShownPlayerMenuPopup; set => Change(ref _hasShownPlayerMenuPopup, value); }

    public void RunCompleted()
    {
        // Compared before it is raised, so the gift comes with the first run only.
        if (numberOfRuns++ == 0)
        {
            IncreaseUpgradeAmount(PropType.scorebooster, 1);
            IncreaseUpgradeAmount(PropType.headstart2000, 1);
        }
        if (++_numberOfRunsSinceLastGuideline < RunsBetweenGuidelines)
            return;
        _numberOfRunsSinceLastGuideline = 0;
        if (hasShownPlayerMenuPopup)
            return;
        // With fewer than 3 outfits and full collections the popup is due; otherwise it counts as
        // shown, and later rounds stop above.
        shouldShowPlayerMenuPopup = HasThemeUnlockedForCharactersNum() < 3;
        hasShownPlayerMenuPopup = !shouldShowPlayerMenuPopup;
    }

    /// <summary>Whether the hint to run along walls is still shown in the city.</summary>
    public bool CheckWallWalkingTutorial(string cityName) => _wallWalkTutorialCount.GetValueOrDefault(cityName) < WallHints;

    public void AddWallWalkingTutorial(string cityName)
    {
        // After the tenth call the count is 10, and CheckWallWalkingTutorial says no.
        _wallWalkTutorialCount[cityName] = _wallWalkTutorialCount.GetValueOrDefault(cityName) + 1;
        _dirty = true;
    }
}
