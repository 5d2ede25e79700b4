namespace Tests;

/// <summary>The interface of the game with all its screens and popups, and nothing behind it.</summary>
sealed class Interface : IDisposable
{
    public World World { get; }
    public UIScreenController Screens => UIScreenController.Instance;

    /// <param name="platform">Who shows ads; the desktop when left out.</param>
    /// <param name="folder">What earlier games have left behind.</param>
    /// <param name="now">In UTC; some things come on certain days.</param>
    public Interface(IPlatform? platform = null, Folder? folder = null, DateTime? now = null)
    {
        World = new(Contents.Catalog, folder);
        KnownDevice.Settle();
        World.Clock.UtcNow = now ?? World.Clock.UtcNow;
        VantuSdk.Instance.Init(platform);
        World.Add(new Node("GlobalInit") { new GlobalInit() });
        // without a date the gift of the day does not open by itself
        ServerDate.Set(null);
        // nor what the weekday brings, unless days are what a test is about
        if (now is null)
        {
            PlayerInfo.Instance.gameOverFullAdDate = World.Clock.UtcNow.Date;
            Prefs.Set("ShowActivityDailyPopup", 2);
        }
        World.Add(UIScreenController.Build());
    }

    /// <summary>The season begins as it does when the game starts; its offers then greet whoever comes to the menu.</summary>
    public void BeginSeason()
    {
        BattlePassManager.Instance.RequestBattlePassInfo();
        Assert.True(World.RunUntil(static () => BattlePassManager.Instance.campaignInfoFromServer));
        GameStats.Instance.BattlePassNewSeaon = false;
    }

    public UIBaseScreen Of(string name) => Screens.GetScreenFromCache(name)!;

    /// <summary>Names of all that shows, those that hear the pointer with a star.</summary>
    public string Shown =>
        string.Join(
            ' ',
            Screens
                .Node.AllBelow<UIBaseScreen>()
                .Where(static screen => screen is { isActive: true, isLeaving: false } and not ShopBackgroundScreen)
                .OrderBy(static screen => screen.Node.Name)
                .Select(static screen => screen.Node.Name + (screen.Node.Get<Panel>()!.Deaf ? "" : "*"))
        );

    /// <summary>Long enough for every way in and out.</summary>
    public void Settle() => World.Run(.6f);

    /// <summary>The menu opens anew. Tells what comes by itself there.</summary>
    public string Greeting()
    {
        Screens.CloseAllPopups();
        Settle();
        Screens.SwitchScreen("CharacterScreen");
        Settle();
        Screens.SwitchScreen("FrontUI");
        Settle();
        return Screens.GetCurrentPopupName();
    }

    /// <summary>Closes all popups, and those that follow.</summary>
    public void CloseNews()
    {
        for (; Screens.isShowingPopup; Settle())
            Screens.CloseAllPopups();
    }

    /// <summary>False when the button could not be reached.</summary>
    public bool Tap(string screen, string button) => World.Pointer.Tap(Button(screen, button));

    /// <summary>
    /// Presses a button with a cheer, as soon as the last one lies long enough back, and waits until what it shows has been handed over.
    /// </summary>
    public void TapForCheer(string screen, string button)
    {
        if (Cheer.Remaining != "")
        {
            World.Clock.UtcNow += TimeSpan.FromSeconds(Cheer.Rest);
            Settle();
        }
        Assert.True(Tap(screen, button));
        Assert.True(World.RunUntil(static () => Cheer.Found is not null, 2));
        Assert.True(World.RunUntil(static () => Cheer.Found is null, 5));
        Settle();
    }

    /// <summary>Whether a screen has the button now.</summary>
    public bool Has(string screen, string button) => Of(screen).Node.AllBelow<HitBox>().Exists(box => box.Node.Name == button);

    /// <summary>The first one of that name.</summary>
    public static Node Button(string screen, string name, bool hidden = false)
    {
        var boxes = UIScreenController.Instance.GetScreenFromCache(screen)!.Node.AllBelow<HitBox>(hidden);
        var names = boxes.Select(static box => box.Node.Name).Distinct();
        Assert.True(names.Contains(name), $"{screen} has no {name}, but {string.Join(", ", names)}.");
        return boxes.Find(box => box.Node.Name == name)!.Node;
    }

    public void Dispose()
    {
        Assert.Empty(World.Log.Errors);
        World.Dispose();
    }
}
