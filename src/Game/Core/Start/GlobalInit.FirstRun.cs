namespace Laneway;

partial class GlobalInit
{
    /// <summary>
    /// Sets a new profile up, and puts an old one right once. Preferences remember what is done; when they are lost, the
    /// profile's version tells that nothing is left to do.
    /// </summary>
    void Migrate()
    {
        if (!Player.isNewPlayer)
        {
            Mark("PlayerHasLevel", "InitAchivementProgress", "CheckCollectedCharacterTokens", "First7DaysQuest", "NewPlayer");
            Player.firstInstallDate = Clock.UtcNow;
            Player.isNewPlayer = true;
            TasksManager.Instance.PlayerDidThis(TaskTarget.HaveCharacters, 1);
            TasksManager.Instance.PlayerDidThis(TaskTarget.GetHelmetAmount, 1);
            Player.Version = 1;
            return;
        }
        var old = Player.Version < 1;
        Once("PlayerHasLevel", 2, old, static () => Player.amountOfLevel = Player.currentTaskSet + 1);
        Once("LastPayedoutRewardLevel", Player.amountOfLevel, old, static () => { });
        TutorialController.GoToTutorialStep(TutorialStep.Begin, TutorialStep.AfterShopClick, ElseCondiction: Player.tutorialCompleted);
        Once("InitAchivementProgress", 1, old, static () =>
        {
            Player.ResetCharacter();
            Player.GetOldAchivementProgress();
        });
        Once("CheckCollectedCharacterTokens", 1, old, Player.ResetCollectedCharacterTokens);
        Once("First7DaysQuest", 1, old, Player.ResetDailyLanding);
    }

    static void Once(string key, int done, bool old, Action repair)
    {
        if (Prefs.Has(key))
            return;
        if (old)
            repair();
        Prefs.Set(key, done);
    }

    static void Mark(params ReadOnlySpan<string> keys)
    {
        foreach (var key in keys)
            Prefs.Set(key, 1);
    }
}
