namespace Tests;

/// <summary>A new player gets one thing in every way that there is, on the screens and with the taps that lead to it.</summary>
public sealed partial class BuyerTests : IDisposable
{
    const string Calendar = "DailyRewardsPopup";
    const string Short = "NotEnoughCurencyPopup";
    const string Party = "CelebrationPopup";
    const string Gift = "GetFreeRewardPopup";
    readonly MemoryFolder folder = new();
    Interface game;

    /// <summary>Gifts of the calendar that he has taken.</summary>
    int days;

    /// <summary>He has won it, and takes it on the page that the runner's button leads to.</summary>
    bool isWon;

    public BuyerTests() => game = Start();

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>What he gets, what he needs for it, and what opens when he has one too little and when he has enough.</summary>
    static readonly (string thing, string means, int price, string refusal, string praise)[] ways =
    [
        ("runner Paddy", "coins", 6000, Short, Party),
        ("runner swimsuitLucy", "keys", 40, Short, Party),
        ("runner leiDayBoy", "event coins", 8000, "NotEnoughEventCoinsPopup", Party),
        ("runner lee", "tokens", 15, "", Party),
        ("runner frank", "level", 2, "", Party),
        ("runner clown", "days", 7, Calendar, Party),
        ("runner bracelet", "finds", 800, "ActiviteCollectionPopup", Party),
        ("runner season", "tokens of the season", 306, BattlePassPopup.Name, Party),
        ("runner race", "points of the race", 1_410_000, "CrazyRunnerPopup", Party),
        ("runner marathon", "points of the marathon", 3_000_000, "MarethonPopup", Party),
        ("outfit slick", "coins", 500, Short, Party),
        ("board bouncer", "coins", 1000, Short, Party),
        ("board monster", "keys", 30, Short, Party),
        ("board jordan", "keys", 160, Short, Party),
        ("pack", "keys", 40, Short, Gift),
        ("coins", "keys", 60, Short, Gift),
        ("offer", "keys", 10, Short, ""),
    ];

    public static TheoryData<string, string, int, string, string, bool> Ways
    {
        get
        {
            var data = new TheoryData<string, string, int, string, string, bool>();
            foreach (var (thing, means, price, refusal, praise) in ways)
                foreach (var leaves in (bool[])[false, true])
                    data.Add(thing, means, price, refusal, praise, leaves);
            return data;
        }
    }

    public void Dispose() => game.Dispose();

    Interface Start()
    {
        var started = new Interface(folder: folder);
        Player.tutorialStep = TutorialStep.Taught;
        return started;
    }

    /// <param name="leaves">He closes the window before anything is celebrated.</param>
    [Theory]
    [MemberData(nameof(Ways))]
    public void OneTooLittleGetsNothingAndExactlyEnoughGetsItOnce(
        string thing, string means, int price, string refusal, string praise, bool leaves)
    {
        Bring(means, price - 1);
        Open(thing);
        var before = (Stock(thing), Left(means));
        Assert.True(game.World.Pointer.Tap(Button(thing)), game.Shown);
        game.Settle();
        Assert.Equal((before, refusal), ((Stock(thing), Left(means)), game.Screens.GetCurrentPopupName()));
        game.Screens.CloseAllPopups();
        game.Settle();

        if (means != "tokens")
            Bring(means, price);
        Open(thing);
        var button = Button(thing);
        if (means == "tokens")
            Bring(means, price);
        else
            Assert.True(game.World.Pointer.Tap(button), game.Shown);
        game.World.Pointer.Tap(button);
        var after = (Stock(thing), Left(means));
        var (goods, change) = Worth(thing);
        Assert.Equal((before.Item1 + goods, change), after);
        if (leaves)
        {
            game.Dispose();
            game = Start();
        }
        else
        {
            game.World.Run(2);
            Assert.Equal(praise, game.Screens.GetCurrentPopupName());
        }
        Assert.Equal(after, (Stock(thing), Left(means)));
    }
}
