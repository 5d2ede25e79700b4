using Anchor = Laneway.CharacterScaler.ScaleAnchorType;

namespace Laneway;

public sealed partial class UIModelController
{
    /// <summary>The one that came last stands last.</summary>
    readonly List<CharacterScaler> places = [];

    /// <summary>Where figures stand in what shows now; none before such a screen was seen.</summary>
    public Node? CharacterAnchor => AnchorOf(Anchor.CharacterAnchor);
    public Node? GameOverAnchor => AnchorOf(Anchor.GameOverAnchor);
    public Node? CelebrationPopupAnchor => AnchorOf(Anchor.CelebrationPopupAnchor);
    public Node? TutorialPopupAnchor => AnchorOf(Anchor.TutorialPupupAnchor);
    public Node? LevelUpAnchor => AnchorOf(Anchor.LevelupAnchor);
    public Node? TeamWorkAnchor => AnchorOf(Anchor.TeamworkAnchor);
    public Node? CharInfoAnchor => AnchorOf(Anchor.CharInfoAnchor);

    internal void Use(CharacterScaler place)
    {
        places.Remove(place);
        places.Add(place);
    }

    internal void Forget(CharacterScaler place) => places.Remove(place);

    public void ClearModels()
    {
        _cachedActiveModel = null;
        Clear(Anchor.CharacterAnchor);
        ClearGameOverPopup();
        Clear(Anchor.TeamworkAnchor);
        Clear(Anchor.CelebrationPopupAnchor);
    }

    /// <summary>Clears the place that lessons, offers, gifts and seasons share.</summary>
    public void ClearTutorialPopup() => Clear(Anchor.TutorialPupupAnchor);

    public void ClearModelsTeamWork()
    {
        _cachedActiveModel = null;
        Clear(Anchor.TeamworkAnchor);
    }

    public void ClearLevelUpPopup() => Clear(Anchor.LevelupAnchor);

    public void ClearGameOverPopup() => Clear(Anchor.GameOverAnchor);

    public void ClearPlayerInfoPopup() => Clear(Anchor.CharInfoAnchor);

    /// <summary>A figure that is covered steps aside and stands still, and goes on when it is back.</summary>
    public void ActivateTutorialPopup(bool active) => TutorialPopupAnchor?.Active = active;

    public void ActivateGameOverPopup(bool active) => GameOverAnchor?.Active = active;

    public void ActivateTeamWorkPopup(bool active) => TeamWorkAnchor?.Active = active;

    public void ActivateLevelupPopup(bool active) => LevelUpAnchor?.Active = active;

    Node? AnchorOf(Anchor type) =>
        (places.FindLast(place => place._anchorType == type && place.isShowing)
            ?? places.FindLast(place => place._anchorType == type))?.Node;

    /// <summary>Clears the popup that has just closed or still shows, not the one of its kind that waits beneath it.</summary>
    void Clear(Anchor type)
    {
        var last = places.FindLast(place => place._anchorType == type && (place.isShowing || place.Node.Children.Count > 0));
        last?.Node.Put();
    }
}
