using Art;
using static Laneway.VantuSdk;

namespace Laneway;

/// <summary>One of the runners comes, dances to the player's luck and hands over what he has asked for.</summary>
public sealed partial class Cheer : Component
{
    const string Name = "Cheer";

    /// <summary>Seconds until the next one comes: to run must pay better than to be cheered.</summary>
    public const int Rest = 180;

    /// <summary>Seconds in which the runner comes.</summary>
    const float Coming = .35f;

    /// <summary>Seconds for which he dances.</summary>
    const float Dancing = 2.1f;

    /// <summary>Seconds in which he hands the reward over.</summary>
    const float Giving = .65f;

    // what is only seen must not change what the game draws by lot
    static readonly Random lot = new();

    /// <summary>Who came last, to which dance, with which words.</summary>
    static readonly PerWorld<int[]> last = new(static () => [lot.Next(99), lot.Next(99), lot.Next(99)]);

    public required Node stage;
    public required Node gift;
    public required Label nameLabel;
    public required Label wordsLabel;
    public required Node words;
    public required Particles paper;
    ClipPlayer dancer = null!;
    string placement = "";

    /// <summary>Who taps gets his reward at once.</summary>
    bool isHurried;

    public static bool IsReady => IsFree && Pauses.IsCoolingDownOver(Name);

    static bool IsFree => Cheer.Found is null && Canvas.Found is not null;

    /// <summary>How long everybody still catches his breath; empty when somebody could come.</summary>
    public static string Remaining => Pauses.IsCoolingDownOver(Name) ? "" : Pauses.GetCoolingDownTime(Name);

    /// <summary>Somebody dances or catches his breath: the next one will come.</summary>
    public static bool IsExpected => Cheer.Found is not null || Remaining != "";

    static WatchFreeViewSystem Pauses
    {
        get
        {
            WatchFreeViewSystem.Instance.AddNewTime(Name, Rest);
            return WatchFreeViewSystem.Instance;
        }
    }

    /// <summary>What happens is told as for a video.</summary>
    public static void Begin(string placement)
    {
        if (!IsFree)
        {
            Tell("onAdShowFailed", placement);
            return;
        }
        var node = Build();
        node.Get<Cheer>()!.placement = placement;
        Canvas.Instance.Node.Add(node);
    }

    static void Tell(string message, string placement, int first = (int)ADTypes.AD_TYPE_REWARDED) =>
        VantuSdkListener.Instance.Hear(message, $"{first}|default|{placement}");

    protected override void Wake()
    {
        var player = (Characters.CharacterType)PlayerInfo.Instance.currentCharacter;
        Characters.Model[] friends = [.. Characters.characterData.Where(one => one.Key != player).Select(static one => one.Value)];
        string[] dances = [.. Catalog.Labelled("clips").Where(static clip => clip.StartsWith("Clips/dance", StringComparison.Ordinal))];
        var friend = friends[Another(0, friends.Length)];
        nameLabel.Text = Strings.Get(friend.name);
        wordsLabel.Text = Strings.Get(LanguageKey.CHEER_01 + Another(2, LanguageKey.CHEER_12 - LanguageKey.CHEER_01 + 1));
        var figure = Skeleton.Build(Catalog.Model("Models/Figures/" + friend.modelName)!);
        figure.Add(new AvatarEyeAnimation());
        stage.Add(figure);
        dancer = figure.Get<ClipPlayer>()!;
        dancer.RealTime = true;
        dancer.Add("dance", Catalog.Clip(dances[Another(1, dances.Length)])!);
        dancer.Add("give", Catalog.Clip("Clips/give")!);
        dancer.Play("dance");
    }

    /// <summary>Never the same twice in a row.</summary>
    static int Another(int what, int count) => last.Value[what] = (last.Value[what] + lot.Next(1, count)) % count;

    protected override void TurnedOn()
    {
        Clock.Claim(this, 0);
        StartRoutine(Play());
    }

    protected override void TurnedOff() => Clock.Release(this);

    Steps Play()
    {
        Tell("onAdShowSuccess", placement);
        AudioPlayer.Found?.PlaySound("cheer", restart: true);
        paper.Play();
        for (var t = 0f; t < 1; t += Clock.RealDelta / Coming)
        {
            stage.LocalScale = new(Size * Ease.BackOut(t));
            words.LocalScale = new(Ease.BackOut(Math.Clamp(2 * t - 1, 0, 1)));
            yield return Wait.Frame;
        }
        stage.LocalScale = new(Size);
        words.LocalScale = Vector3.One;
        // the second tap of a double one was not meant for her
        isHurried = false;
        for (var past = 0f; past < Dancing && !isHurried; past += Clock.RealDelta)
            yield return Wait.Frame;
        dancer.Fade("give", .12f);
        AudioPlayer.Found?.PlaySound("reward_fly", restart: true);
        paper.Play();
        gift.Active = true;
        for (var t = 0f; t < 1; t += Clock.RealDelta / Giving)
        {
            // out of the hands, a moment for the eyes, then towards the player
            gift.LocalScale = new(.5f * Ease.BackOut(Math.Min(t * 2.5f, 1)) + 1.1f * Ease.In(t));
            gift.LocalPosition = new(0, 6.5f + 1.5f * t, 4 + 5 * t);
            gift.LocalRotation = Angles.ToQuaternion(new(0, 160 * t, 0));
            yield return Wait.Frame;
        }
        AudioPlayer.Found?.PlaySound("prop_boom", restart: true);
        HandOver();
    }

    void HandOver()
    {
        Pauses.SetFreeTime(Name);
        Node.Active = false;
        Node.Destroy();
        Tell("onAdRewardUser", placement, 1);
        Tell("onAdClosed", placement);
    }
}
