using System.Globalization;

namespace Laneway;

/// <summary>Marks of a run, and older remote values about ads: each a switch and a number.</summary>
public sealed class AdStrategy : IService
{
    /// <summary>All in game time.</summary>
    public double BeginNewGameTime;
    public double startTimeWhenRevive;

    /// <summary>The runner owes his second life to a video.</summary>
    public bool reviveByView;

    public AdStrategy()
    {
        (useInterAdCd, allInterAdCd) = Pair("Show_inter_New_between_3_position_config", 20);
        (useIntershowAdGameOver, showAdGameOver) = Pair("Show_inter_New_endless_config", 0);
        (useIntershowAdGameOverInTeaching, showAdGameOverInTeaching) = Pair("Show_inter_New_endlessteach_config", 0);
    }

    public int useInterAdCd { get; }
    public int allInterAdCd { get; }
    public int useIntershowAdGameOver { get; }
    public int showAdGameOver { get; }
    public int useIntershowAdGameOverInTeaching { get; }
    public int showAdGameOverInTeaching { get; }

    /// <summary>Picture and shop page of the other game that is presented.</summary>
    public string FilePath { get; set; } = "";
    public string StoreUrl { get; set; } = "";

    public void Revive() => (reviveByView, startTimeWhenRevive) = (true, World.Current.Clock.Now);

    static (int Switch, int Value) Pair(string key, int value)
    {
        var text = VantuSdk.Instance.GetVantuRemoteConfigString(key);
        return text.IndexOf(',') is > 0 and var comma ? (Read(text[..comma], 1), Read(text[(comma + 1)..], value)) : (1, value);
    }

    static int Read(string text, int otherwise) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : otherwise;
}
