namespace Laneway;

/// <summary>All that actors do on the menu's stage.</summary>
public static partial class Points
{
    // what is only seen must not change what the game draws by lot
    static readonly Random lot = Random.Shared;

    /// <summary>Some time later something appears.</summary>
    public sealed class Create(string model, float minInterval, float maxInterval) : Point
    {
        /// <summary>Where a little one keeps that does the same.</summary>
        public Vector3? follower;

        public override Steps Act(PointsManager actor)
        {
            actor.Place(this);
            // the first of its kind takes long to make: better now than while the player scrolls a list
            World.Current.Catalog.Load(model, static _ => { });
            for (var time = lot.Range(minInterval, maxInterval); time > 0; time -= World.Current.Clock.Delta)
                yield return Engine.Wait.Frame;
            OnImility(actor);
        }

        public override void OnImility(PointsManager actor)
        {
            actor.InitializedModel(model);
            if (follower is { } beside)
                actor.InitializeFollower(model, beside);
        }
    }

    /// <summary>Somebody appears who is neither the player's runner nor there already.</summary>
    /// <param name="characterName">With the number of an outfit.</param>
    public sealed class CreateCharacter(params (string Name, int characterThemeId)[] characterName) : Point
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
            if (Choose(player) is var (name, outfit))
                actor.InitializeCharacterModel(name, outfit);
            else
                World.Current.Log.Error("No one valid characterName");
        }

        (string, int)? Choose(string player)
        {
            var free = characterName.Where(one => one.Name != player && !PointsManager.Shown.Contains(one.Name)).ToArray();
            return free.Length == 0 ? null : free[lot.Next(free.Length)];
        }
    }

    /// <summary>From now on he stands still, as at a moment of a clip.</summary>
    /// <param name="moment">A share of it.</param>
    public sealed class Sample(string idelClip, float moment) : Point
    {
        public override Steps Act(PointsManager actor)
        {
            actor.targetAnim.Freeze(idelClip, World.Current.Catalog.Clip("Clips/" + idelClip)!, moment);
            yield break;
        }
    }

    /// <summary>He plays one clip for some seconds, or goes on with what he does.</summary>
    public sealed class Idel(string? idelClip, float minInterval, float maxInterval) : Point
    {
        public override Steps Act(PointsManager actor)
        {
            if (idelClip is not null)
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
                for (var time = Math.Max(actor.targetAnim.LengthOf(randomClip[clip]), .1f); time > 0; time -= World.Current.Clock.Delta)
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
            Character.Instance.Node.GetBelow<RightHandCollider>(hidden: true)?.Enable();
            while (true)
                yield return Engine.Wait.Frame;
        }

        public override void OnEnd(PointsManager actor)
        {
            Character.Instance.characterModel.StopIdleAnimations();
            Character.Instance.Node.GetBelow<RightHandCollider>(hidden: true)?.Disable();
        }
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
