namespace Laneway;

/// <summary>A field of the ring: it lights up as the light passes, and stays lit where the light has stopped.</summary>
public sealed partial class SlotCell : Component
{
    /// <summary>So much of the dark that lies over the ring is left under the light.</summary>
    static readonly float[] trail = [1, .8f, .5f];

    SlotItemData _slotItemData = SlotDataManager.SlotItemDatas[0];
    double litAt;
    float beat;
    bool isPassing;
    bool hasTrail;
    float light;

    /// <summary>So many times as much a prop has made of the prize.</summary>
    int _boost = 1;

    /// <summary>The bet with which the prize was won.</summary>
    int _bet = 1;

    /// <summary>The light has stopped here in this draw.</summary>
    bool _isReward;

    /// <summary>How dark it is without the light, from 0 to 1.</summary>
    public float Dark
    {
        get;
        set
        {
            field = value;
            SetHighlight(light);
        }
    }

    /// <summary>What the player gets here, with bet and boost.</summary>
    public int Amount => _slotItemData.rewardNum * _boost * _bet;

    public void InitUI(SlotItemData item)
    {
        _slotItemData = item;
        rewardIcon.Name = GetIconBySlotRewardType(item.rewardType);
        Reset();
        ResetBoost();
    }

    /// <summary>The light passes.</summary>
    /// <param name="seconds">Until it is on the next field.</param>
    /// <param name="hasTrail">It is so quick that it leaves a trail.</param>
    public void LightUp(float seconds, bool hasTrail)
    {
        litAt = Clock.RealNow;
        beat = seconds;
        isPassing = true;
        this.hasTrail = hasTrail;
        SetHighlight(1);
    }

    protected override void Step()
    {
        if (!isPassing || _isReward)
            return;
        var beats = (Clock.RealNow - litAt) / beat;
        isPassing = beats < (hasTrail ? 2.5 : 1);
        SetHighlight(isPassing ? trail[(int)beats] : 0);
    }

    void SetHighlight(float share)
    {
        light = share;
        lightBg.Alpha = share;
        blockBg.Alpha = Dark * (1 - share);
        face.LocalScale = new(1 + .05f * share);
    }

    /// <summary>The light stops here.</summary>
    public void PlayHitAni(bool isSpecial, int bet)
    {
        _isReward = true;
        SetHighlight(1);
        AudioPlayer.Found?.PlaySound(isSpecial ? "Sound_Slots_hitSpecial" : "Sound_Slots_hit", restart: true);
        clips.Play("Slots_cell_hit");
        sparks.Play();
        if (_slotItemData.IsProp || bet == 1)
            return;
        _bet = bet;
        ShowAmount();
        betText.Text = $"×{bet}";
        StartRoutine(rewardNumText.Node.Beat(.5f));
    }

    /// <summary>A prop has multiplied what may be won here.</summary>
    public void PlayBoostAni(int boost)
    {
        Reset();
        _boost = boost;
        ground.Name = "glow/sun";
        ShowAmount();
        clips.Play("Slots_cell_boost");
    }

    /// <summary>A new light may come.</summary>
    public void Reset()
    {
        _isReward = false;
        isPassing = false;
        SetHighlight(0);
    }

    public void ResetBoost()
    {
        _boost = 1;
        _bet = 1;
        betText.Text = "";
        ground.Name = "glow/" + ToneOf(_slotItemData.rewardType);
        ShowAmount();
    }

    void ShowAmount() =>
        rewardNumText.Text = _slotItemData.rewardType switch
        {
            SlotRewardType.prop_r1 => "",
            SlotRewardType.prop_r2 => "2",
            SlotRewardType.prop_x3 => "×3",
            SlotRewardType.prop_x7 => "×7",
            _ => Amount.Grouped(),
        };
}
