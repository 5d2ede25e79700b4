namespace Laneway;

/// <summary>
/// What seasons of rankings have brought. It is saved together with what they pay, so that nothing is paid twice or not at all.
/// </summary>
public sealed partial class PlayerInfo
{
    int _paidHonourSeason;
    int _paidScoringSeason;

    /// <summary>The season of honours in which the reward of the one before was taken.</summary>
    public int PaidHonourSeason { get => _paidHonourSeason; set => Change(ref _paidHonourSeason, value); }

    /// <summary>The scoring challenge whose reward was taken last.</summary>
    public int PaidScoringSeason { get => _paidScoringSeason; set => Change(ref _paidScoringSeason, value); }

    /// <param name="level">Of honour: whoever did better than gold has a medal of gold, too.</param>
    public void AddMedal(int level)
    {
        var run = _topRunData;
        switch (level)
        {
            case 1 or 2 or 3:
                run.hasGoldMedal++;
                break;
            case 4:
                run.hasSliverMedal++;
                break;
            case 5:
                run.hasBronzeMedal++;
                break;
        }
        _dirty = true;
    }
}
