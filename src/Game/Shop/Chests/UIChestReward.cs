namespace Laneway;

/// <summary>A card that shows what came out of a chest.</summary>
public sealed partial class UIChestReward : Component
{
    /// <summary>Between one token and the next.</summary>
    const int FramesAToken = 5;
    const float AppearSeconds = .42f;
    const float Large = 1.25f;
    public static readonly Vector2 Size = new(212, 286);
    static readonly Vector4 targetColor = Tint.Of(0x9CFF8A);

    PrizeEntryTemplate? template;

    /// <summary>Tokens that the player had before this prize.</summary>
    int have;

    /// <summary>Tokens for the next wish; -1 when there is none.</summary>
    float total;

    /// <summary>What flies off from here leaves the amount in sight.</summary>
    public Vector3 IconPlace => iconSpr.Node.Position;

    /// <summary>Turns a prize into a card; it is paid already.</summary>
    public void Show(PrizeEntryType type, int amount)
    {
        StopRoutines();
        sliderGo.Active = false;
        template = ChestsData.GetPrizeEntryTemplate(type);
        if (template is null)
        {
            World.Log.Warn($"There is not a PrizeEntryTemplate with the type of {type}");
            return;
        }
        fillSpr.Name = template.bg_large!;
        disc.Name = template.bg_small!;
        iconSpr.Name = template.icon!;
        numberLbl.Text = "×" + amount.Grouped();
        numberLbl.Color = Vector4.One;
        var bonus = (int)PlayerInfo.Instance.GetPowerupDuration(type);
        descripeLbl.Text = Strings.Fill(template.description, bonus);
        // their text is the amount again
        descripeLbl.Enabled = type != PrizeEntryType.Coin;
        scoreLbl.Text = type == PrizeEntryType.Scorebooster ? $"+{bonus}" : "";
        // those that have just brought a runner or an outfit are spent
        have = Math.Max(0, template.Have - amount);
        total = template.Total;
        Arrange();
    }

    /// <summary>Rises out of the chest, turning once.</summary>
    public Steps Appear(Vector3 from, Vector3 to) =>
        myTween.RealtimeTo(AppearSeconds, 0, 1, share =>
        {
            Node.LocalPosition = Vector3.Lerp(from, to, Ease.Out(share));
            var size = Large * Ease.BackOut(share);
            Node.LocalScale = new(size * MathF.Abs(MathF.Cos(MathF.PI * (1 - Ease.Out(share)))), size, 1);
        });

    /// <summary>Makes room for the next one.</summary>
    public Steps Leave()
    {
        var place = Node.LocalPosition;
        var size = Node.LocalScale.Y;
        return myTween.RealtimeTo(.12f, 0, 1, share =>
        {
            Node.LocalPosition = place + new Vector3(0, 60 * share, 0);
            Node.LocalScale = new(size * (1 - share));
        });
    }

    /// <summary>Shows how many tokens there are; false when the prize has none.</summary>
    /// <param name="counting">The new ones come one after another.</param>
    public bool InitProgress(bool counting)
    {
        if (template is not { isSymbol: true })
            return false;
        if (!counting)
        {
            have = template.Have;
            total = template.Total;
        }
        RefreshProgress(0);
        if (counting)
            StartRoutine(CountingUP(template.Have - have));
        return true;
    }

    public void RefreshProgress(int amount)
    {
        sliderGo.Active = total > 0;
        slider.Value = (have + amount) / total;
        progressLbl.Text = $"{have + amount} / {total}";
        Arrange();
    }

    public Steps CountingUP(int amount)
    {
        AudioPlayer.Found?.PlaySound("token", restart: true);
        for (var i = 1; i <= amount; i++)
        {
            RefreshProgress(i);
            for (var frame = 0; frame < FramesAToken; frame++)
            {
                sliderGo.LocalScale = new(1 + .12f * MathF.Sin(MathF.PI * frame / FramesAToken));
                yield return Wait.Frame;
            }
        }
        sliderGo.LocalScale = Vector3.One;
    }

    /// <summary>The amount has grown, and the card is glad of it.</summary>
    public void Double(int amount)
    {
        numberLbl.Text = "×" + amount.Grouped();
        numberLbl.Color = targetColor;
        particle.Play();
        StartRoutine(numberLbl.Node.Beat(.5f, .4f));
    }

    void Arrange() => descripeLbl.Node.LocalPosition = new(0, sliderGo.Active ? -70 : -84, 0);
}
