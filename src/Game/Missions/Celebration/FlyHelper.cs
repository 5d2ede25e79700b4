namespace Laneway;

/// <summary>A reward with its amount in a halo. When it is taken, it flies in a bow to where it is counted, and bursts there.</summary>
public sealed partial class FlyHelper : Component
{
    // over the share of the way: first a little down and larger, as if it took a run
    static readonly KeyCurve curveY = new((0, 0), (.28f, -.12f), (.6f, .35f), (1, 1));
    static readonly KeyCurve curveScale = new((0, 1), (.25f, 1.3f), (1, .5f));

    Node item = null!;
    Sprite icon = null!;
    Label amount = null!;
    Label scoreLbl = null!;
    CelebrationBackground light = null!;
    Particles currentFlyPs = null!;
    Particles currentBoomPs = null!;

    /// <summary>Seconds of the flight.</summary>
    public float duration = 1;

    public void Show(RewardType type, int number, Vector2 place, bool isAlone)
    {
        StopRoutines();
        Node.Active = true;
        Node.LocalPosition = Canvas.At(place.X, place.Y);
        Node.LocalScale = new(isAlone ? 1.5f : 1);
        amount.Text = number.Grouped();
        amount.Enabled = true;
        amount.Color = Vector4.One;
        light.Node.Active = true;
        Selecte(type);
        StartRoutine(myTween.RealtimeTo(.3f, 0, 1, share =>
        {
            item.LocalScale = new(Ease.BackOut(share));
            light.Node.LocalScale = item.LocalScale;
        }));
    }

    /// <summary>Has the icon of a reward ready, with the trail that it leaves.</summary>
    public void Selecte(RewardType type)
    {
        icon.Name = RewardIcons.GetIconByRewardType(type);
        scoreLbl.Enabled = type == RewardType.scorebooster;
        scoreLbl.Text = $"+{(int)PlayerInfo.Instance.GetPowerupDuration(PropType.scorebooster)}";
        currentFlyPs = type switch { RewardType.keys => keyPs, RewardType.coins or RewardType.daibi => coinPs, _ => propPs };
        currentBoomPs = type switch { RewardType.keys => keyBoomPs, RewardType.coins or RewardType.daibi => coinBoomPs, _ => propBoomPs };
        item.LocalPosition = default;
        item.Active = true;
    }

    /// <summary>It is worth twice as much now.</summary>
    public void Double(int number)
    {
        amount.Text = number.Grouped();
        amount.Color = Tint.Of(0x9CFF8A);
        StartRoutine(amount.Node.Beat(.5f, .4f));
    }

    /// <summary>What it is made of leaves without it.</summary>
    public void Vanish()
    {
        amount.Enabled = false;
        item.Active = false;
        light.Node.Active = false;
    }

    public void Flying(float seconds, Vector3 end, Action? callback)
    {
        duration = seconds;
        StartRoutine(Flying_C(end, callback));
    }

    /// <summary>In real time: the game may stand still below.</summary>
    Steps Flying_C(Vector3 end, Action? callback)
    {
        amount.Enabled = false;
        light.Node.Active = false;
        currentFlyPs.Play();
        yield return Wait.Frame;
        var from = item.Position;
        for (var p = 0f; p < 1;)
        {
            p += Clock.RealDelta / duration;
            var share = Math.Min(p, 1);
            item.Position = new(float.Lerp(from.X, end.X, Ease.In(share)), float.Lerp(from.Y, end.Y, curveY.At(share)), from.Z);
            item.LocalScale = new(curveScale.At(share));
            currentFlyPs.Node.Position = item.Position;
            yield return Wait.Frame;
        }
        item.Active = false;
        currentFlyPs.Stop();
        currentBoomPs.Node.Position = end;
        currentBoomPs.Play();
        AudioPlayer.Found?.PlaySound("prop_boom", restart: true);
        callback?.Invoke();
    }
}
