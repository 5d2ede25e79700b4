/*
 * Tells how each listed character behaves in menus and in which pose he stands still. The table is
 * built once: Collect gives everybody in a trade a copy of its manner, with a pose picked by his
 * number. Of then looks him up and adapts the manner to his outfit. AvatarAnimations plays these
 * clips, while CharacterModelSampleFactory freezes a figure in the pose.
 */
using static Laneway.Characters.CharacterType;

namespace Laneway;

/// <summary>Everybody's ways: friends of one trade share what they like, and no two of them stand alike.</summary>
public static class Manners
{
    /// <summary>
    /// Manner.In takes the stance at outfit % 3, so outfit 1 stands proud, 2 cool and 3 idle;
    /// outfit 0 keeps the trade's own Breath.
    /// </summary>
    internal static readonly string[] Stances = ["idle", "proud", "cool"];

    /// <summary>Moments of clips that look well for long.</summary>
    static readonly (string Clip, float Moment)[] poses =
    [
        ("proud", 0), ("hello", .24f), ("cool", 0), ("dance", .32f), ("look", .33f), ("triumph", .5f), ("idle", 0), ("shrug", .5f),
        ("stretch", .38f), ("applaud", .15f), ("spin", .64f), ("juggle", .2f), ("dance", .43f), ("wave", .5f), ("proud", .45f),
        ("warmUp", .24f), ("applaud", .24f),
    ];

    /// <summary>
    /// Collect reads poses while this field is being set, and static fields are set in the order
    /// they are written, so this must stay below poses.
    /// </summary>
    static readonly Dictionary<Characters.CharacterType, Manner> all = Collect(
        (new("idle", "hello", "look", "juggle", "tieShoe", "dance", "stretch"),
            [
                slick, spike, yutani, RunnerBerlin, RunnerChicago, RunnerNewYork,
                crazyRunner01, crazyRunner02, crazyRunnerKelvin, crazyRunner05,
            ]),
        (new("cool", "dance", "spin", "dance", "applaud", "stretch"),
            [headset, bracelet, blackfive, danceKing, brazil, darcy, rainbowSulbi, crazyRunner03, irishGirl, leiDayGirl, lionDance]),
        (new("proud", "hello", "dance", "applaud", "look", "spin"),
            [violinist, mexico, americanSinger, leiDayBoy, irishBoy, Paddy, ganesha, pekingOpera]),
        (new("idle", "juggle", "juggle", "spin", "shrug", "applaud"),
            [clown, halloweenClown, circusClown, circusLions, CrazyRunnerMagician, lollipop]),
        (new("proud", "warmUp", "warmUp", "juggle", "stretch", "tieShoe"),
            [jordan, cricket, rugby, sophia, ryan, swimmer, swimsuitLucy, RunnerSydney, yoga, america, chinaLee, CrazyRunnerRasis]),
        (new("proud", "hello", "spin", "look", "applaud", "shrug"),
            [princess, arabianPrince, eqyptianPrincess, japanGirl, CrazyRunnerKoreanGirl, CrazyRunnerOceangirl, bride, bridegroom,
                flowerGirls, CrazyRunnerLunaf, FlowerFairy, chinaDoll, RunnerIndia]),
        (new("cool", "proud", "warmUp", "look", "triumph", "stretch"),
            [superGirl, vikingWarrior, nijia, pumpkinKnight, agentKaka, strong, CrazyRunnerGaruda, CrazyRunnerAnubis,
                CrazyRunnerRoosterBrute, CrazyRunnerElf]),
        (new("idle", "hello", "stretch", "look", "tieShoe", "shrug"),
            [frank, lee, constructionWorker, fireman, barber, captain, sailor, venice, airlineIndia, explorer, astra]),
        (new("cool", "look", "shrug", "look", "stretch", "hello"),
            [scientist, programmer, indiaStudent, SchoolBelle, ScholarAiden, priest, tangYouth, godOfWealth, CrazyRunnerMahapurohita,
                indiaGlobe, Swaraj, americanIndian]),
        (new("idle", "look", "dance", "shrug", "spin", "warmUp"),
            [turtlefok, dinosaur, elkGirl, snowMan, robot, mechanicalDinosaur, CrazyRunnerShark, Werewolf, CornMan, vampire, witch,
                OceanBoy, primitiveBoy, primitiveGirl])
    );

    /// <summary>
    /// Throws for a character in no trade. The one numbered 0 must be listed, as AvatarAnimations
    /// asks for default before anybody is set. For slick in outfit 1 it gives Breath "proud" and
    /// startClip "juggle", which is Idles[1 % 5].
    /// </summary>
    public static Manner Of(Characters.CharacterType who, int outfit = 0) => all[who].In(outfit);

    /// <summary>
    /// With 17 poses, number 20 gets poses[3], the dance at .32, and numbers 17 apart share one. A
    /// longer or shorter poses therefore moves many characters to another pose. Add throws on a
    /// character listed twice, and the class then fails to initialize.
    /// </summary>
    static Dictionary<Characters.CharacterType, Manner> Collect(params (Manner Manner, Characters.CharacterType[] Who)[] trades)
    {
        Dictionary<Characters.CharacterType, Manner> manners = [];
        foreach (var (manner, people) in trades)
            foreach (var who in people)
                // neighbours in a list are of different numbers
                manners.Add(who, manner with { Pose = poses[(int)who % poses.Length] });
        return manners;
    }
}
