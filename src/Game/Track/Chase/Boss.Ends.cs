namespace Laneway;

public sealed partial class Boss
{
    const float FrameTime = 1 / 25f;

    /// <summary>He stands so far behind whom he holds.</summary>
    const float ArmLength = 3.5f;

    /// <summary>The run is over, and he is there: he catches the runner as that one went down.</summary>
    public void CatchPlayer(ClipPlayer runner)
    {
        if (game.IsInFlypackMode || game.IsInSpringJumpMode || game.IsInBoundJumpMode)
            return;
        MuteProximityLoop();
        StopRoutines();
        caught = true;
        var sets = caughtSets.Where(set => runner.Has(set.death) && runner[set.death].Enabled).ToArray();
        if (sets.Length == 0)
        {
            ShowEnemies(false);
            return;
        }
        var chosen = sets[World.Random.Next(sets.Length)];
        guardAnimation.Fade(chosen.guard, .2f);
        var catchUpTime = chosen.catchAvatarAnimationPlayOffset * FrameTime;
        OnCatchPlayer.Raise(
            (chosen.avatar, catchUpTime, chosen.waitTimeBeforeScreen),
            static (handler, caught) => handler(caught.avatar, caught.catchUpTime, caught.waitTimeBeforeScreen));
        StartRoutine(Seize(catchUpTime));
    }

    public void FallIntoWater()
    {
        MuteProximityLoop();
        StartRoutine(Sink());
    }

    public void HitByTrainSequence()
    {
        MuteProximityLoop();
        StartRoutine(RunIntoTrain());
    }

    Steps Sink()
    {
        GameStats.Instance.guardFallWater++;
        yield return Wait.For(Approach(.5f, 5));
        guardAnimation.Play("FallIntoWater");
    }

    Steps RunIntoTrain()
    {
        GameStats.Instance.guardHitScreen++;
        yield return Wait.For(Approach(.2f, 0));
        yield return Wait.Seconds(.4f);
        guardAnimation.Play("Guard_death_moving");
    }

    /// <summary>Up to behind the head of whom he catches, who has fallen back from what he hit; then on as he lifts him.</summary>
    Steps Seize(float duration)
    {
        const float Lift = .4f;
        return myTween.To(duration + Lift, 0, duration + Lift, time =>
        {
            var runner = character.Node.Position;
            var back = Math.Min(character.characterModel.headJoint.Position.Z - runner.Z, 0);
            back *= 1 - Ease.InOut(Math.Clamp((time - duration) / Lift, 0, 1));
            Draw(Math.Min(time / duration, 1), ArmLength - back);
        });
    }

    /// <summary>Ever faster, to a place so far behind the runner, who may still be on his way back from what he hit.</summary>
    Steps Approach(float duration, float behind) => myTween.To(duration, share => Draw(share, behind));

    void Draw(float share, float behind)
    {
        var place = character.Node.Position - new Vector3(0, 0, behind);
        foreach (var enemy in enemies)
            enemy.Position = Vector3.Lerp(enemy.Position, place, share * share * share);
    }
}
