namespace Laneway;

/// <summary>Somebody's best run in a list or on the ladder of a run.</summary>
public sealed class TopRun
{
    /// <summary>Empty for players whom a server knows: what they show is in their <see cref="TopRunInfo"/>.</summary>
    public string playerName = "";
    public int highestScore;

    /// <summary>From 1 for the best; -1 outside the list.</summary>
    public int rank = -1;

    /// <summary>One of the faces from 1 to 24, or the name of a picture.</summary>
    public string headId = "1";

    /// <summary>Whether he is a subscriber: yes or no.</summary>
    public string sub = "";
    public string userId = "";
    public string facebookName = "";
    public string pictureUrl = "";

    public string country = "";

    /// <summary>The player's, or the step of a ladder that he stands for.</summary>
    public int level;

    /// <summary>The player himself.</summary>
    public bool IsMe => userId == SecondManager.Instance.userId;
}
