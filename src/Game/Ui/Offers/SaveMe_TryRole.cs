/*
 * Offers another character, for a video, as a way to go on after a crash. show chooses him, puts
 * up his model and name and holds the buttons back for a moment. SaveMePopup then calls OnTry
 * after the video or OnClose at a refusal, and settles itself what becomes of the run.
 * characterType carries the choice from show to OnTry, so show must come first.
 */
namespace Laneway;

/// <summary>Offers to go on as somebody whom the player does not have yet.</summary>
public sealed class SaveMe_TryRole : Component
{
    /// <summary>Seconds until he has landed; before that there is nothing to tap by mistake.</summary>
    const float Arrival = .6f;

    public required Label nameLabel;

    /// <summary>For a video.</summary>
    public required Node saveBtu;
    public required Node closeBtu;
    Characters.CharacterType characterType;

    static TryCharacterSystem Trial => TryCharacterSystem.Instance;

    /// <summary>
    /// The model is put up through UIModelController, so it is taken down there too when this node
    /// turns off.
    /// </summary>
    protected override void TurnedOff() => UIModelController.Found?.DeactivateCelebrationPopupModels();

    public void show()
    {
        Node.Active = true;
        // The usual offer may have shown first and drawn a power-up for its video; it does not
        // come with the trial.
        SaveMeManager.propType = PropType._notset;
        characterType = Trial.Choose();
        UIModelController.Instance.ShowCharacterInCelebration(characterType, 0, UIModelController.ModelScreen.CelebrationCharacterUnlock);
        nameLabel.Text = Strings.Get(Characters.characterData[characterType].name);
        StartRoutine(ShowDown());
        Report("show");
    }

    public static void Report(string what) => PelkoSdk.Instance.TrackEventToFirebase("Video_trialrevival_" + what, "");

    Steps ShowDown()
    {
        saveBtu.Active = false;
        closeBtu.Active = false;
        // Counted in real seconds, so the buttons also come when the game's time stands still.
        yield return Wait.RealSeconds(Arrival);
        closeBtu.Active = true;
        saveBtu.Active = true;
    }

    /// <summary>The video was seen: from now on he runs.</summary>
    public void OnTry()
    {
        if (!Trial.InLoopMode)
            Trial.LastTryCharacter = characterType;
        Trial.Tried = characterType;
        Game.Instance.TestCharacter((int)characterType, 0);
        // Going on by a trial raises the price in keys as well: from 2 to 4 for the next crash.
        SaveMeManager.IncrementNumberOfUsedKeys();
        Report("success");
    }

    public void OnClose()
    {
        // A refusal is counted only outside loop mode and when there is a current proposal.
        if (Trial is { InLoopMode: false, currentTryCharacters: { } proposed })
            proposed.NotUseCount--;
        Node.Active = false;
    }

    public static Node Build(out SaveMe_TryRole trial)
    {
        var rays = CelebrationBackground.Build(out _, Canvas.At(360, 560), 1000);
        var figure = CharacterScaler.Build(CharacterScaler.ScaleAnchorType.CelebrationPopupAnchor, Canvas.At(360, 780), room: 560);
        var name = Kit.Text(out var nameLabel, Canvas.At(360, 850), 60, TextStyle.Gold, 660);
        var watch = LanguageKey.UI_POPUP_TRY_ROLE_BUTTON_TRY;
        var no = LanguageKey.UI_POPUP_TRY_ROLE_BUTTON_NO_THANKS;
        var go = Kit.Button(out _, watch, "Try", "sun", Canvas.At(360, 1042), new(400, 120), 54, "cheer", 80);
        var leave = Kit.Button(out _, no, "Refuse", "sky", Canvas.At(360, 1162), new(230, 80), 28);
        trial = new() { nameLabel = nameLabel, saveBtu = go, closeBtu = leave };
        // Built switched off: show turns it on, while NormalShow and OnClose turn it off.
        return new("TryRolePop", active: false)
        {
            trial,
            rays,
            Kit.Box("halo", Canvas.At(360, 580), new(760, 760)),
            Kit.Ribbon(LanguageKey.UI_POPUP_TRY_ROLE_TRY_TITLE, Canvas.At(360, 140), new(560, 92)),
            figure,
            name,
            Kit.Text(LanguageKey.SAVE_ME_TRY_DES, Canvas.At(360, 910), 32, room: 640),
            go,
            leave,
        };
    }
}
