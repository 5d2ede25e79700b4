namespace Laneway;

/// <summary>Leads to the letters. It is in the menu while there are any, and asks for them now and then.</summary>
public sealed class EmailButton : IFrontUiPosContoller
{
    /// <summary>Seconds from one request to the next.</summary>
    const float Pause = 100;
    const float PauseWithoutLetters = 20;

    /// <summary>A letter waits to be opened.</summary>
    public required Node tip;
    float mTime = Pause;

    static EmailManager Mail => EmailManager.Instance;

    protected override void TurnedOn()
    {
        Mail.Changed += Refresh;
        Refresh();
    }

    protected override void TurnedOff() => Mail.Changed -= Refresh;

    void Refresh() => tip.Active = Mail.Check();

    public override bool check()
    {
        mTime += Clock.Delta;
        if (mTime >= (Mail.Count == 0 ? PauseWithoutLetters : Pause) && SecondManager.Instance.hasInited)
        {
            mTime = 0;
            Mail.Request();
        }
        return InShow != getActive();
    }

    public override bool getActive() => Mail.Count > 0;
}
