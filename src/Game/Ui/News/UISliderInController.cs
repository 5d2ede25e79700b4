namespace Laneway;

/// <summary>Shows news one after another on banners from the top, and short words in the middle of the run.</summary>
public sealed partial class UISliderInController : Component
{
    const float WordHeight = 368;

    public required UIMessageHelper messageHelper;

    /// <summary>Points at the button of the board.</summary>
    public required Node teachingHoverboard;

    public required NewsBanner banner;
    public required LetterTaskHelper letterTaskHelper;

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

    /// <summary>How many finished sets of missions are still to be told of.</summary>
    public int NumberOfTaskSetSlideIns() => queueSliderIn.Count(static news => news.type == SlideInType.TaskSet);

    /// <summary>To be called when a banner has gone.</summary>
    public void ReadyForNextSlide()
    {
        slideInActive = false;
        if (!Stop)
            ShowSlideIn();
    }

    /// <summary>A word stands below a banner that comes down as far.</summary>
    protected override void Step()
    {
        var word = messageHelper.Node;
        var goal = new Vector3(0, slideInActive && NewsBanner.Place.Y < -200 ? 240 : WordHeight, 0);
        if (word.LocalPosition != goal)
            word.LocalPosition = Spring.Nearer(word.LocalPosition, goal, 12, Clock.RealDelta);
    }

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

    public bool IsTeachingHoverboard => teachingHoverboard.Active;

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
        var message = Kit.Text(out var words, new(0, WordHeight, 0), 40, room: 640, lines: 2);
        // a second line stands below the first, for above it the next rival is named
        words.Pivot = new(.5f, 1);
        var helper = new UIMessageHelper();
        message.Add(helper);
        var board = Kit.Finger(Canvas.At(645, 806, Side.Right), turn: 148);
        board.Active = false;
        var news = NewsBanner.Build(out var banner);
        var word = LetterTaskHelper.Build(out var letters);
        return layer.With(
        [
            message,
            Kit.Edge(Side.Right, board),
            Kit.Edge(Side.Top, news, word),
            new Node("News")
            {
                new UISliderInController
                {
                    messageHelper = helper, teachingHoverboard = board, banner = banner, letterTaskHelper = letters,
                },
            },
        ]);
    }
}
