namespace Laneway;

/// <summary>The way to the slot machine, open from level 3.</summary>
public sealed class SlotBtnHelper : IFrontUiPosContoller
{
    const int Level = 3;

    public override bool check() => true;

    public override bool getActive() => PlayerInfo.Instance.amountOfLevel >= Level;
}
