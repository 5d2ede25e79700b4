namespace Laneway;

/// <summary>Shows news one after another on banners from the top, and short words in the middle of the run.</summary>
public sealed partial class UISliderInController : Component
{
    public required UIMessageHelper messageHelper;

    /// <summary>Tells how to get on the board.</summary>
    public required Node teachingHoverboard;

    /// <summary>Shows all news but those that have a banner of their own.</summary>
    public required NewsBanner banner;
    public UISlideIn? GoToHighHelper;
    public UISlideIn? LetterTaskHelper;

    readonly List<SlideIn> queueSliderIn = [];
    readonly Queue<string> queueMessage = [];
    bool slideInActive;
    bool messageIsShowing;

    /// <summary>Holds the news back; they come when it is released.</summary>
    public bool Stop
    {
        get;
        set
        {
            field = value;
            if (!value && !slideInActive)
                ShowSlideIn();
        }
    }

    /// <summary>What repeats the last of those that wait is dropped.</summary>
    public void QueueSlideIn(SlideIn news)
    {
        if (queueSliderIn is [.., var last] && last == news)
            return;
        queueSliderIn.Add(news);
        if (!Stop && !slideInActive)
            ShowSlideIn();
    }

    /// <summary>To be called when a banner has gone.</summary>
    public void ReadyForNextSlide()
    {
        slideInActive = false;
        if (!Stop)
            ShowSlideIn();
    }

    public int NumberOfTaskSetSlideIns() => queueSliderIn.Count(static news => news.type == SlideInType.TaskSet);

    public void QueueMessage(string message)
    {
        queueMessage.Enqueue(message);
        if (!messageIsShowing)
            ShowNextMessage();
        if (!slideInActive)
            ShowSlideIn();
    }

    /// <summary>To be called when a word has gone.</summary>
    public void ReadyForNextMessage()
    {
        messageIsShowing = false;
        ShowNextMessage();
    }

    public void ShowTeachingHoverboard()
    {
        StopRoutines();
        StartRoutine(Teach());
    }

    public void HideTeachingHoverboard() => teachingHoverboard.Active = false;

    Steps Teach()
    {
        teachingHoverboard.Active = true;
        yield return Wait.Seconds(3);
        HideTeachingHoverboard();
    }

    void ShowSlideIn()
    {
        if (queueSliderIn is not [var news, ..])
            return;
        queueSliderIn.RemoveAt(0);
        slideInActive = true;
        Show(news);
    }

    void ShowNextMessage()
    {
        if (!queueMessage.TryDequeue(out var message))
            return;
        messageIsShowing = true;
        messageHelper.ShowMessage(message, false);
    }

    /// <summary>Fills the layer of the banners.</summary>
    public static Node Build(Node layer)
    {
        var message = Kit.Text(out _, new(0, 200, 0), 40, room: 640, lines: 2);
        var helper = new UIMessageHelper();
        message.Add(helper);
        var board = new Node("TeachingHoverboard", Canvas.At(560, 760, Side.Right), active: false)
        {
            Kit.Box("bubble", default, new(260, 92)),
            Kit.Box("bubble/tip", new(60, -54, 0), new(36, 26)),
            Kit.Text(LanguageKey.HOVERBOARD_POPUP_DESCRIPTION_2, new(0, 2, 0), 22, TextStyle.Dark, room: 224, lines: 2),
        };
        var news = NewsBanner.Build(out var banner);
        return layer.With(
        [
            message,
            Kit.Edge(Side.Right, board),
            Kit.Edge(Side.Top, news),
            new Node("News")
            {
                new UISliderInController { messageHelper = helper, teachingHoverboard = board, banner = banner },
            },
        ]);
    }
}
