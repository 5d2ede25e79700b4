/*
 * Names the events that can be reported; no member sets its own number, so the order decides it,
 * from tutorial as 0 to letters_collect as 27, and an insertion shifts those behind it.
 */
using System.ComponentModel;

namespace Laneway;

/// <summary>Kinds of reported events.</summary>
[Description("{0}")]
public enum StatisticsEventOne
{
    tutorial,
    user_level,
    user_scoremultipliers,
    gems,
    coins,
    gems_get,
    gems_spend,
    coins_get,
    coins_spend,
    data_run_main,
    data_eventlevel,
    data_powerups,
    data_video,
    data_dailyscore,
    data_run_crazy,
    data_bp,
    eventcoins,
    helmets,
    data_dailycoins,
    data_crazy,
    role_get,
    board_use,
    eventcoins_get,
    eventcoins_spend,
    data_run_team,
    data_team,
    interface_click,
    letters_collect,
}
