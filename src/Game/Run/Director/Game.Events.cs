using static Laneway.Characters;

namespace Laneway;

public sealed partial class Game
{
    const string LastInEvent = "LastInCrazyRunner";

    /// <summary>The worlds of the endless run and of the event runs; one is shown.</summary>
    public required Node endless;
    public required Node crazy;
    public required Node teamwork;
    public required Node marathon;

    /// <summary>Whom the player has chosen, while an event or a trial puts another in his place.</summary>
    public int preCharacter;
    public int preCharacterSkin;

    Node EventWorld =>
        MarathonChallengeDatas.InMarathonGame ? marathon
        : TeamWorkData.InTeamWorkGame ? teamwork
        : crazy;

    /// <summary>Shows the endless world or that of the current event.</summary>
    public void StartIntro(bool endless)
    {
        var shown = endless ? this.endless : EventWorld;
        foreach (var world in (ReadOnlySpan<Node>)[this.endless, crazy, teamwork, marathon])
            world.Active = world == shown;
    }

    /// <summary>Enters an event run with the character that it is played with.</summary>
    public void dd()
    {
        CrazyRunner.Instance.InCrazyRunnerGame = true;
        Prefs.Set(LastInEvent, 1);
        StartIntro(false);
        Remember("PreCharacter", "PreCharacterSkin", player.currentCharacter, player.currentThemeIndex);
        if (TeamWorkData.InTeamWorkGame)
        {
            var character = TeamWorkData.Instance.LastSelectCharacter;
            Choose((int)character, player.GetIndexForLastSelectedTheme(character));
        }
        else if (!MarathonChallengeDatas.InMarathonGame)
            Choose((int)GlobalInit.Instance.SuperRunCharReward, 0);
        else
            Choose(preCharacter, preCharacterSkin);
    }

    /// <summary>Leaves an event run for good.</summary>
    public void cc()
    {
        LeaveEvent();
        Choose(preCharacter, preCharacterSkin);
    }

    /// <summary>Gives the player his own character back while the event goes on.</summary>
    public void cc2()
    {
        Prefs.Set(LastInEvent, 1);
        Choose(preCharacter, preCharacterSkin);
    }

    static void LeaveEvent()
    {
        CrazyRunner.Instance.InCrazyRunnerGame = false;
        Prefs.Set(LastInEvent, 0);
    }

    /// <summary>The game was closed in the middle of an event run: the player gets his own character back.</summary>
    void LeaveInterruptedEvent()
    {
        var guest = GlobalInit.Instance.SuperRunCharReward;
        var isGuest = player.currentCharacter == (int)guest && !player.IsCollectionComplete(guest);
        if (isGuest || Prefs.Get(LastInEvent, 0) == 1)
            Choose(Prefs.Get("PreCharacter", 0), Prefs.Get("PreCharacterSkin", 0));
        Prefs.Set(LastInEvent, 0);
        TeamWorkData.InTeamWorkGame = false;
        MarathonChallengeDatas.InMarathonGame = false;
    }

    /// <summary>Whom the player has chosen for the cities.</summary>
    public static CharacterType Own =>
        (CharacterType)(Game.Found is { } game && CrazyRunner.Instance.InCrazyRunnerGame
            ? game.preCharacter
            : PlayerInfo.Instance.currentCharacter);

    /// <summary>Remembers a choice that is made in the street of an event. True when another one goes on running there.</summary>
    public bool Keep(CharacterType character, int skin)
    {
        if (!CrazyRunner.Instance.InCrazyRunnerGame)
            return false;
        Remember("PreCharacter", "PreCharacterSkin", (int)character, skin);
        return !MarathonChallengeDatas.InMarathonGame;
    }

    void Remember(string characterKey, string skinKey, int character, int skin)
    {
        preCharacter = character;
        preCharacterSkin = skin;
        Prefs.Set(characterKey, preCharacter);
        Prefs.Set(skinKey, preCharacterSkin);
    }

    static void Choose(int character, int skin) =>
        UIModelController.Instance.Play((CharacterType)character, skin, false);

    /// <summary>
    /// Once, for players from before the race's targets grew with the level: what they had reached counts at the new measure.
    /// </summary>
    static void RaiseLadderScore()
    {
        if (Prefs.Has("CrazyRunnerNew"))
            return;
        CrazyRunner.Instance.RaiseScore();
        Prefs.Set("CrazyRunnerNew", 1);
    }
}
