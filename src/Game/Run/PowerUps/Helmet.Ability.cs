/*
 * Turns the equipped board's data into effects on score, speed, magnet, shoes and sleep.
 * SetupAbility loads it once the board is mounted, and LoseAbility takes it back at the end or on
 * a hard reset. Both finish in Apply, which Pause, Resume and Reset call as well, because the Use
 * properties are false while Paused.
 */
namespace Laneway;

partial class Helmet
{
    /// <summary>What the board that is up can do.</summary>
    Helmets.Helm ability;

    public bool UseMagent => ability.useMagent && !Paused;
    public bool UseSuperShoes => ability.useSuperShoes && !Paused;

    /// <summary>The rider lies low.</summary>
    public bool UseSleep => ability.sleep && !Paused;
    public bool UseSpeed => ability.speed && !Paused;

    public void SetupAbility()
    {
        // A board without an entry yields the default, which has no ability.
        ability = Helmets.helmData.GetValueOrDefault(HelmetManager.Instance.CurrentlyEquippedHelmet);
        if (ability.useMutiplier > 0)
            GameStats.Instance.scoreBoosterActivated = ability.useMutiplier;
        if (ability.speed)
        {
            Game.currentHelmLevelSpeed = Game.currentLevelSpeed;
            BeginRamp(Game.currentLevelSpeed);
        }
        if (UseMagent && !CoinMagnet.Instance.IsActive)
            AudioPlayer.Instance.PlaySound("bmx_magnet_on");
        Apply();
    }

    void LoseAbility()
    {
        if (ability.useMutiplier > 0)
            GameStats.Instance.scoreBoosterActivated = 0;
        if (ability.speed)
            BeginRamp(Game.currentHelmLevelSpeed);
        // Cleared after the tests that need it and before Apply, where SuperShoes.Refresh reads
        // UseSuperShoes again.
        ability = default;
        Apply();
    }

    /// <summary>What power-ups give as well stays as long as either wants it.</summary>
    void Apply()
    {
        Runner.characterModel.helmetRoot.Active = !Paused;
        AudioPlayer.Instance.PlayLoop("board_loop", IsActive && !Paused);
        Runner.Sleep(UseSleep);
        CoinMagnet.Instance.Refresh();
        SuperShoes.Instance.Refresh();
    }

    static void BeginRamp(float speed)
    {
        Game.internalHelmStartTime = World.Current.Clock.Now;
        Game.initHelmLevelSpeed = speed;
    }
}
