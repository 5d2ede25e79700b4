namespace Laneway;

/// <summary>All that actors do on the menu's stage.</summary>
public static partial class Points
{
    // what is only seen must not change what the game draws by lot
    static readonly Random lot = Random.Shared;

    /// <summary>Some time later something appears.</summary>
    public sealed class Create(string model, float minInterval, float maxInterval) : Point
    {
        public override Steps Act(PointsManager actor)
        {
            actor.Place(this);
            for (var time = lot.Range(minInterval, maxInterval); time > 0; time -= World.Current.Clock.Delta)
                yield return Engine.Wait.Frame;
            OnImility(actor);
        }

        public override void OnImility(PointsManager actor) => actor.InitializedModel(model);
    }

    /// <summary>Somebody appears who is neither the player's runner nor there already.</summary>
    public sealed class CreateCharacter(params string[] characterName) : Point
    {
        public override Steps Act(PointsManager actor)
        {
            actor.Place(this);
            OnImility(actor);
            yield break;
        }

        public override void OnImility(PointsManager actor)
        {
            var player = ((Characters.CharacterType)PlayerInfo.Instance.currentCharacter).ToString();
            var free = characterName.Where(name => name != player && !PointsManager.Shown.Contains(name)).ToArray();
            if (free.Length == 0)
                World.Current.Log.Error("No one valid characterName");
            else
                actor.InitializeCharacterModel(free[lot.Next(free.Length)], 0);
        }
    }

    /// <summary>He plays one clip for some seconds.</summary>
    public sealed class Idel(string idelClip, float minInterval, float maxInterval) : Point
    {
        public override Steps Act(PointsManager actor)
        {
            actor.PlayClip(idelClip);
            for (var time = lot.Range(minInterval, maxInterval); time > 0; time -= World.Current.Clock.Delta)
                yield return Engine.Wait.Frame;
        }
    }

    /// <summary>One clip after another, never the same twice, until he is called away.</summary>
    public sealed class IdelLoopRandomAnimation(params string[] randomClip) : Point
    {
        public override Steps Act(PointsManager actor)
        {
            for (var clip = lot.Next(randomClip.Length); ; clip = (clip + lot.Next(1, randomClip.Length)) % randomClip.Length)
            {
                actor.PlayClip(randomClip[clip]);
                for (var time = actor.targetAnim?[randomClip[clip]].Length ?? 1; time > 0; time -= World.Current.Clock.Delta)
                    yield return Engine.Wait.Frame;
            }
        }
    }

    /// <summary>The runner himself waits for the player, in his own way.</summary>
    public sealed class PlayerAvatarAnimation : Point
    {
        public override Steps Act(PointsManager actor)
        {
            actor.Place(this);
            Character.Instance.characterModel.StartIdleAnimations();
            while (true)
                yield return Engine.Wait.Frame;
        }

        public override void OnEnd(PointsManager actor) => Character.Instance.characterModel.StopIdleAnimations();
    }

    /// <summary>Held until he is released.</summary>
    public sealed class Wait : Point
    {
        public override Steps Act(PointsManager actor)
        {
            actor.Wait = true;
            while (true)
                yield return Engine.Wait.Frame;
        }
    }

    /// <summary>Until the menu is open with nothing before it.</summary>
    public sealed class WaitUntil1 : Point
    {
        public override Steps Act(PointsManager actor)
        {
            while (UIScreenController.Found is { } screens && (screens.GetTopScreenName() != "FrontUI" || screens.isShowingPopup))
                yield return Engine.Wait.Frame;
        }
    }
}
