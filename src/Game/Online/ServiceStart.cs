using Service;

namespace Laneway;

/// <summary>Lets the game be its own server, as long as no other one is set.</summary>
public static class ServiceStart
{
    /// <summary>
    /// Remote values with the addresses of servers, and the links to other games; an empty one stands for the game itself.
    /// </summary>
    static readonly string[] servers = ["ranking_server", "time_server", "country_server", "api_server", "run_promotion"];

    /// <summary>A test that answers by itself goes on doing so.</summary>
    public static void Begin()
    {
        if (Web.HasHandler)
            return;
        var sdk = VantuSdk.Instance;
        Web.Use(new InGameService(new(
            sdk.GetConfig(VantuSdk.ConfigKeys.CONFIG_KEY_APP_ID),
            sdk.GetRemoteConfigString("token_word"),
            servers.Any(server => sdk.GetRemoteConfigString(server) != ""))
        {
            DataKey = sdk.GetRemoteConfigString(DesktopPlatform.DataKey),
            Device = sdk.GetRemoteConfigString("ranking_server") == "" ? null : NetworkConnect.Instance.Uid,
            Born = static () => PlayerInfo.Instance.firstInstallDate,
            Text = Text,
        }));
    }

    /// <summary>The letter about a new season names its prizes, and what will soon be worth nothing.</summary>
    internal static string Text(string key, int number)
    {
        if (key != nameof(LanguageKey.MAIL_SEASON))
            return Strings.Fill(Enum.Parse<LanguageKey>(key), number);
        var prizes = Season.At(SeasonDates.Start(number)).Prizes;
        var runner = Strings.Get(Characters.characterData[prizes.passRunner].name);
        var board = Strings.Get(Helmets.helmData[prizes.passBoard].name);
        return CollectUpgradeManager.Instance.LastFinds is > 0 and var finds
            ? Strings.Fill(LanguageKey.MAIL_SEASON_FINDS, runner, board, finds.Grouped())
            : Strings.Fill(LanguageKey.MAIL_SEASON, runner, board);
    }
}
