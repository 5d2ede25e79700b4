/*
 * Picks what he plays when he bumps into something, is hit by a train or falls into water.
 * OnStumble tries its cases from top to bottom and the first that fits wins. Light hits go through
 * BumpSide or Stagger, which lead back to the run, while crashes go to a hit clip with no run
 * queued behind it. Acts are looked up in the clip sets in use, so the same hit can look different
 * in a cart.
 */
using static Laneway.Character;

namespace Laneway;

public sealed partial class CharacterRendering
{
    /// <summary>So far it is from the middle of a lane to the edge of the street.</summary>
    const float Kerb = 4.5f;

    void OnStumble(StumbleType type, StumbleHorizontalHit across, StumbleVerticalHit height, string colliderName)
    {
        // Tested first, so a second hit while he still stumbles on foot brings him down, even if
        // it is only a bush.
        if (character.IsStumbling && game.IsInRunningMode && !helmet.IsActive)
            Play(Act.HitLower);
        else if (type == StumbleType.Bush || colliderName is "lightSignal" or "powerbox")
            Stagger(Act.StumbleMix, .05f, .5f);
        else if (type == StumbleType.Side)
            BumpSide(across);
        else if (across == StumbleHorizontalHit.Center)
            HitCenter(height);
        else
            HitSide(across);
    }

    void BumpSide(StumbleHorizontalHit across)
    {
        if (!IsBoarding && !game.IsInFlypackMode && !game.IsInSpringJumpMode && !game.IsInBoundJumpMode)
        {
            characterModel.SetStumbleActive(true);
            if (across != StumbleHorizontalHit.Center)
            {
                Fade(IsRight(across) ? Act.StumbleRightSide : Act.StumbleLeftSide, .2f);
                // on the model, where nothing else stops it half-way
                characterModel.StartRoutine(Lurch(IsRight(across) ? Kerb : -Kerb));
            }
        }
        // In mid-air no run is queued, as it would follow the jump's clip too early; OnLanding
        // brings it back.
        if (character.IsJumping)
            return;
        characterModel.SetStumbleActive(true);
        Queue(Act.Run, IsBoarding ? .4f : .02f);
    }

    /// <summary>Up to the edge of the street and back.</summary>
    Steps Lurch(float way) => myTween.To(.3f, share => characterModel.Node.LocalPosition = new(way * pMath.Bell(share), 0, 0));

    void HitCenter(StumbleVerticalHit height)
    {
        // A low hit only trips him. Higher ones play nothing here when he has a board.
        if (height == StumbleVerticalHit.Lower)
            Stagger(IsBoarding ? Act.StumbleMix : Act.Stumble, .05f, .5f);
        else if (!helmet.IsActive)
        {
            characterModel.SetStumbleActive(true);
            Fade(height == StumbleVerticalHit.Upper ? Act.HitUpper : Act.HitMid, .07f);
        }
    }

    void HitSide(StumbleHorizontalHit across)
    {
        // On a board a side hit counts as a corner: Right gives StumbleRightCorner there, but
        // StumbleRightSide on foot.
        var isCorner = IsBoarding || across is StumbleHorizontalHit.LeftCorner or StumbleHorizontalHit.RightCorner;
        var act =
            IsRight(across) ? isCorner ? Act.StumbleRightCorner : Act.StumbleRightSide
            : isCorner ? Act.StumbleLeftCorner
            : Act.StumbleLeftSide;
        Stagger(act, 0, 0);
    }

    /// <summary>Stars before his eyes, and on he runs.</summary>
    void Stagger(Act act, float fade, float recovery)
    {
        characterModel.SetStumbleActive(true);
        Fade(act, fade);
        Queue(Act.Run, recovery);
    }

    static bool IsRight(StumbleHorizontalHit across) => across is StumbleHorizontalHit.Right or StumbleHorizontalHit.RightCorner;

    /// <summary>The train throws him at the picture.</summary>
    void OnHitByTrain()
    {
        Play(Act.HitMoving);
        // Start and camera are read once, so the path stays straight while share grows. His z is
        // kept; only x and y move, to 33 below the camera.
        var from = character.Node.Position;
        var camera = character.characterCamera.Node.Position;
        StartRoutine(myTween.To(.5f, share => character.Node.Position = Vector3.Lerp(from, new(camera.X, camera.Y - 33, from.Z), share)));
    }

    void OnFallIntoWater()
    {
        characterModel.HideBlobShadow();
        if (game.MineCar.isActive)
        {
            Play(Act.MineFalling);
            return;
        }
        Play(Act.FallWater);
        effects.PlayFallIntoWaterFX();
    }
}
