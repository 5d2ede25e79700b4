namespace Laneway;

/// <summary>Opens a chest. All that is in it is the player's before the lid moves; then he lifts out one prize after another.</summary>
public sealed class OpenBoxPopup : UIBaseScreen
{
    const string Name = "Box_Open";

    public required Node boxParent;
    public required Node light;
    public required Node counter;
    public required Label numberLbl;
    public required Label tapToCollectLabel;
    public required Node skipButton;
    public required UIChestReward uiChestReward;
    public required UIFinishPanel finishPanel;
    public required Particles openPs;
    public required LevelBar levels;
    public required Purse purse;

    PrizeEntry[] prizes = [];
    ChestType chestType;
    bool isPressed;

    public override void Show()
    {
        base.Show();
        chestType = ShopManager.Instance.chestType;
        prizes = Draw(chestType);
        foreach (var prize in prizes)
            prize.PayoutReward();
        if (chestType is not (ChestType.Gold or ChestType.Game))
            TasksManager.Instance.PlayerDidThis(TaskTarget.OpenAnyChestCount, 1);
        Tell(0, isAtOnce: true);
        finishPanel.Node.Active = uiChestReward.Node.Active = tapToCollectLabel.Enabled = skipButton.Active = counter.Active = false;
        boxParent.Active = light.Active = true;
        World.Catalog.Make($"Prefabs/chests/{chestType}", boxParent);
        StartRoutine(Open());
    }

    /// <summary>A run's chests are bits, one for each place; those of a word are a number.</summary>
    static PrizeEntry[] Draw(ChestType type)
    {
        var (shop, run, all) = (ShopManager.Instance, GameStats.Instance, ChestsData.GetChest(type)?.Roll() ?? []);
        var (found, isForWord) = (run.chestPickups, shop.LetterGoldChest);
        (run.chestPickups, shop.LetterGoldChest) = (0, false);
        return type switch
        {
            ChestType.Gold when isForWord => [.. all.Take(found)],
            ChestType.Gold or ChestType.Game when !isForWord => [.. all.Where((_, i) => (found >> i & 1) != 0)],
            _ => all,
        };
    }

    public override void Hide()
    {
        base.Hide();
        foreach (var chest in boxParent.Children)
            chest.Destroy();
    }

    Steps Open()
    {
        var chest = boxParent.Children[^1].Get<ClipPlayer>()!;
        chest.Play("Appear");
        AudioPlayer.Found?.PlaySound("pavno_Hr_ChestOpen", .5f, .5f, 1);
        yield return Wait.RealSeconds(.55f);
        skipButton.Active = counter.Active = true;
        for (var i = 0; i < prizes.Length; i++)
        {
            numberLbl.Text = $"{prizes.Length - i}";
            tapToCollectLabel.Enabled = true;
            isPressed = false;
            yield return Wait.Until(() => isPressed);
            tapToCollectLabel.Enabled = false;
            counter.Active = i < prizes.Length - 1;
            numberLbl.Text = $"{prizes.Length - i - 1}";
            uiChestReward.Node.Active = false;
            chest["Open"]!.Time = 0;
            chest.Play("Open");
            yield return Wait.RealSeconds(.2f);
            openPs.Play();
            AudioPlayer.Found?.PlaySound("kapai_open", restart: true);
            uiChestReward.Show(prizes[i].itemType, prizes[i].min);
            Tell(i + 1);
            yield return Wait.For(Rise(uiChestReward.Node));
        }
        yield return Wait.RealSeconds(.9f);
        Finish();
    }

    Steps Rise(Node card)
    {
        for (var t = 0f; t < 1; t += Clock.RealDelta / .4f)
        {
            card.LocalPosition = Vector3.Lerp(Canvas.At(360, 800), Canvas.At(360, 410), Ease.Out(t));
            card.LocalScale = new(1.25f * Ease.BackOut(t));
            yield return Wait.Frame;
        }
        card.LocalScale = new(1.25f);
    }

    /// <summary>The counters know of the first prizes; the others are still in the chest.</summary>
    void Tell(int seen, bool isAtOnce = false)
    {
        var (coins, keys, points) = (0, 0, 0);
        foreach (var prize in prizes.AsSpan(seen))
            if (prize.itemType == PrizeEntryType.Coin)
                coins += prize.min;
            else if (prize.itemType == PrizeEntryType.Key)
                keys += prize.min;
            else
                points += prize.min * ChestsData.GetPrizeEntryTemplate(prize.itemType)!.ExpPoint;
        if (isAtOnce)
        {
            purse.Show(coins, keys);
            levels.Show(points);
            return;
        }
        purse.CountTo(coins, keys);
        levels.CountTo(points, 1);
    }

    public void OnPressed() => isPressed = true;

    /// <summary>Straight to the end; nothing is lost.</summary>
    public void Skip()
    {
        StopRoutines();
        Tell(prizes.Length);
        Finish();
    }

    void Finish()
    {
        boxParent.Active = light.Active = uiChestReward.Node.Active = skipButton.Active = counter.Active = tapToCollectLabel.Enabled = false;
        finishPanel.Show(chestType, prizes);
        openPs.Play();
    }

    /// <summary>The template "Prefabs/popups/Box_Open".</summary>
    public static Node Build()
    {
        var rays = Kit.Box(out var beams, "rays", Canvas.At(360, 760), new(900, 900));
        beams.Color = Tint.Of(0xFFE98A, .7f);
        var stage = new Node("Stage", Canvas.At(360, 910)) { LocalRotation = Angles.ToQuaternion(new(-14, 22, 0)), LocalScale = new(28) };
        var count = Kit.Badge(out var number, Canvas.At(548, 690), 64);
        var hint = Kit.Text(out var tap, Canvas.At(360, 1030), 40, room: 600).With(new LocalisedText { lanKey = nameof(LanguageKey.CELEBRATION_POPUP_OPEN) });
        var touch = new HitBox { Size = 2 * new Vector2(Canvas.Width, Canvas.Height) };
        var skip = Kit.Button(out var leave, LanguageKey.BOX_OPEN_SKIP, "Skip", "sky", Canvas.At(360, 1160), new(200, 84), 32);
        var card = UIChestReward.Build(out var reward);
        var finish = UIFinishPanel.Build(out var panel, static () => UIScreenController.Instance.ClosePopup());
        var bar = LevelBar.Build(out var levels, Canvas.At(150, 52, Side.TopLeft), 256);
        var corner = Purse.Build(out var purse);
        var confetti = Confetti.Build(out var paper, Canvas.At(360, 800));
        var popup = new OpenBoxPopup
        {
            boxParent = stage,
            light = rays,
            counter = count,
            numberLbl = number,
            tapToCollectLabel = tap,
            skipButton = skip,
            uiChestReward = reward,
            finishPanel = panel,
            openPs = paper,
            levels = levels,
            purse = purse,
        };
        touch.Click = _ => popup.OnPressed();
        leave.Click = _ => popup.Skip();
        panel.Doubled = popup.CountDouble;
        return Kit.Popup(Name, popup, rays, stage, count, card, hint, new("Touch") { touch }, skip, finish, confetti).With(corner).With(Kit.Edge(Side.TopLeft, bar));
    }

    void CountDouble(PrizeEntry[] paid)
    {
        Tell(0, isAtOnce: true);
        Tell(paid.Length);
        openPs.Play();
    }
}
