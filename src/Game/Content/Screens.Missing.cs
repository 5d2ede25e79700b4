namespace Laneway;

/// <summary>What is still to be built; a line goes when its screen comes.</summary>
static partial class Screens
{
    static readonly (string Name, string Promise)[] missingScreens =
    [
        ("EventScreen", "All events that are on now."),
        ("FrontUI_CrazyRunner", "The menu of an event."),
    ];

    static readonly (string Name, string Promise)[] missingPopups =
    [
        ("ActivityDailyPopup", "What the event offers today."),
        ("CrazyRunnerEndPopup", "How the event went."),
        ("CrazyRunnerLoading", "The event is getting ready."),
        ("CrazyRunnerPopup", "Climb from stage to stage."),
        ("CrazyRunnerPreparePopup", "Get ready for the next stage."),
        ("CrazyRunnerStartPopup", "A new event begins."),
        ("DailyTaskPopup", "The challenges of the day."),
        ("HowToPlaypopup", "How to play."),
        ("LettersCollectionPopup", "The letters of the day."),
        ("MarethonPopup", "Run the marathon."),
        ("MarethonStartPopup", "The marathon begins."),
        ("TeamWorkEndPopup", "How your team did."),
        ("TeamWorkPopup", "Run as a team."),
        ("TeamWorkPreparePopup", "Choose who runs for the team."),
        ("TeamWorkStartPopup", "The team run begins."),
    ];
}
