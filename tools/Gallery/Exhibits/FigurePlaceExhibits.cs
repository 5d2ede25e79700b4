using static Laneway.CharacterScaler.ScaleAnchorType;
using static Laneway.Characters;

namespace Gallery;

/// <summary>The views of cards, with figures in their places.</summary>
static class FigurePlaceExhibits
{
    static readonly Exhibit[] all =
    [
        new("views", static world =>
        {
            world.Add(new Node("GlobalInit") { new GlobalInit() });
            ScreenStates.Prepare("");
            world.Add(UIScreenController.Build());
            var screens = UIScreenController.Instance.screenAnchor;
            (string View, CharacterScaler.ScaleAnchorType Anchor)[] cards =
                [("day", CharInfoAnchor), ("dawn", TeamworkAnchor), ("dusk", TutorialPupupAnchor), ("candy", GameOverAnchor), ("night", CharacterAnchor)];
            foreach (var (i, (view, anchor)) in cards.Index())
                screens.Add(Card(view, anchor, new((i - 2) * 380, 0, 0)));
            var models = UIModelController.Instance;
            models.ActivatePlayerInfoModel();
            models.ShowHelmetMenuModel(Helmets.HelmType.rainbow, updateAnimation: true);
            models._ActivateModel(CharacterType.yutani, 0, UIModelController.ModelScreen.TeamWorkPos);
            models.ActivateCharacterSpecialsModel(CharacterType.superGirl, 0);
            models.ShowCharacterInCelebration(CharacterType.brazil, 0, UIModelController.ModelScreen.GameOver);
            models._ActivateModel(CharacterType.witch, 0, UIModelController.ModelScreen.Character);
        }, Width: 1600, Height: 900, Seconds: 1.2f, Scale: 1),
    ];

    static Node Card(string view, CharacterScaler.ScaleAnchorType anchor, Vector3 at) =>
        new(view, at)
        {
            Kit.Box("view/" + view, default, new(360, 500)),
            Kit.Box("podium/sky", new(0, -180, 0), new(300, 90)),
            CharacterScaler.Build(anchor, new(0, -176, 0), anchor == CharacterAnchor ? .7f : 1),
        };
}
