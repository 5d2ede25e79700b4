using static Laneway.CharacterScaler.ScaleAnchorType;
using static Laneway.Characters;
using static Laneway.UIModelController.ModelScreen;

namespace Gallery;

/// <summary>The views of cards, with figures in their places, and who comes along to the menu.</summary>
static class FigurePlaceExhibits
{
    static readonly (string View, CharacterScaler.ScaleAnchorType Anchor)[] cards =
        [("day", CharInfoAnchor), ("dawn", TeamworkAnchor), ("dusk", TutorialPupupAnchor), ("candy", GameOverAnchor),
            ("night", CharacterAnchor)];

    static readonly Exhibit[] all =
    [
        Of("views", 1.2f, static models =>
        {
            models.ActivatePlayerInfoModel();
            models.ShowHelmetMenuModel(Helmets.HelmType.rainbow, updateAnimation: true);
            models._ActivateModel(CharacterType.yutani, 0, TeamWorkPos);
            models.ActivateCharacterSpecialsModel(CharacterType.superGirl, 0);
            models.ShowCharacterInCelebration(CharacterType.brazil, 0, GameOver);
            models._ActivateModel(CharacterType.witch, 0, UIModelController.ModelScreen.Character);
        }),
        Of("company", .95f, static models =>
        {
            models._ActivateModel(CharacterType.vikingWarrior, 0, CharInfoPopup);
            models._ActivateModel(CharacterType.tangYouth, 1, TeamWorkPos);
            models.ActivateCharacterSpecialsModel(CharacterType.clown, 0);
            models.ShowCharacterInCelebration(CharacterType.explorer, 0, GameOver);
            models._ActivateModel(CharacterType.irishGirl, 0, UIModelController.ModelScreen.Character);
        }),
        new("menu-friend", static world =>
        {
            Menu(world, TutorialStep.Taught);
            UIModelController.Instance.SelectCharacterForPlay(CharacterType.explorer, 0, isInRunning: false);
            UIScreenController.Instance.CloseAllPopups();
        }, Seconds: 3, Scale: 1),
        new("menu-lesson", static world => Menu(world, TutorialStep.EndTutorial), Seconds: 1.5f, Scale: 1),
    ];

    static void Menu(World world, int step)
    {
        Rehearsal.Open(world, "Paris");
        LoadScene.finished = true;
        PlayerInfo.Instance.tutorialStep = step;
        Game.Instance.StartTopMenu();
        UIScreenController.Instance.SwitchScreen("FrontUI");
        world.Run(4);
    }

    static Exhibit Of(string name, float seconds, Action<UIModelController> show) =>
        new(name, world =>
        {
            world.Add(new Node("GlobalInit") { new GlobalInit() });
            ScreenStates.Prepare("");
            world.Add(UIScreenController.Build());
            foreach (var (i, (view, anchor)) in cards.Index())
                UIScreenController.Instance.screenAnchor.Add(Card(view, anchor, new((i - 2) * 380, 0, 0)));
            show(UIModelController.Instance);
        }, Width: 1600, Height: 900, Seconds: seconds, Scale: 1);

    static Node Card(string view, CharacterScaler.ScaleAnchorType anchor, Vector3 at) =>
        new(view, at)
        {
            Kit.Box("view/" + view, default, new(360, 500)),
            Kit.Box("podium/sky", new(0, -180, 0), new(300, 90)),
            CharacterScaler.Build(anchor, new(0, -176, 0), anchor == CharacterAnchor ? .7f : 1),
        };
}
