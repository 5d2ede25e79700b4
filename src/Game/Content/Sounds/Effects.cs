/*
 * Lists the sound effects, each with a key, a target loudness, the recipe that yields its voices,
 * and optional Loop and Room settings. The recipes are static methods of the imported classes and
 * are handed over uncalled, so filling the table renders no sound. Loudness is held apart from
 * character: Level inside a recipe balances its voices against each other, while the constants
 * here rank whole effects by how often and how weightily they occur. The six steps lie 3 dB apart,
 * and 3 dB is about twice the power.
 */
using Art.Sounds;
using static Laneway.MenuSounds;
using static Laneway.RewardSounds;
using static Laneway.RunSounds;
using static Laneway.WorldSounds;

namespace Laneway;

/// <summary>Every effect of the game with its loudness. The recipe gives the character, this table the level.</summary>
public static class Effects
{
    // dB of the loudest 0.2 s. Music stands at -23.
    const double Far = -31;      // what a city sounds like behind all that
    /// <summary>
    /// 5 dB below the music, about 0.56 of its amplitude, so a loop can run on without covering it.
    /// </summary>
    const double Bed = -28;      // loops under the music
    /// <summary>
    /// These come in quick rows, so each one stays 2 dB under the music.
    /// </summary>
    const double Small = -25;    // several times a second
    /// <summary>
    /// 1 dB above the music, just enough to answer a move or a tap.
    /// </summary>
    const double Step = -22;     // every move of the runner, every button
    /// <summary>
    /// 4 dB above the music, so that it stands out from the steps around it.
    /// </summary>
    const double News = -19;     // something began, ended or was won
    /// <summary>
    /// 7 dB above the music, about 2.2 times its amplitude; it keeps its weight only while few
    /// effects use it.
    /// </summary>
    const double Big = -16;      // a crash, a chest, a new level: rare

    /// <summary>
    /// Loop is the length of the repeated piece in seconds, and the recipe has to fit it:
    /// Sound_Slots_go spreads its ticks over exactly 1 s and has Loop = 1. A level may allow for a
    /// player that turns the sound down: score_tick stands at -16, and a factor of 0.3 takes off
    /// about 10.5 dB, which leaves about -26.5, close to Small. A recipe name found in two imported
    /// classes is ambiguous and needs its class in front, as in RunSounds.Coin. Keys are plain
    /// strings, so keep their spelling, spaces included.
    /// </summary>
    public static readonly Effect[] All =
    [
        // Running
        new("pavno_Hr_coin", Small, RunSounds.Coin),
        new("pavno_Hr_run_dodge", Small, LaneWhoosh),
        new("pavno_Hr_run_jump", Step, Jump),
        new("pavno_Hr_superSneakers_jump", Step, SuperJump),
        new("pavno_Hr_run_roll", Step, Roll),
        new("pavno_Hr_landing", Small, Landing),
        new("pavno_Hr_H_land", Step, RoofLanding),
        new("pavno_Hr_stumble", News, Stumble),
        new("pavno_Hr_stumble_bush", News, StumbleBush),
        new("pavno_Hr_stumble_side", News, StumbleSide),
        new("pavno_Hr_death", Big, Crash) { Room = .3 },
        new("pavno_Hr_H_crash", Big, BoardCrash) { Room = .3 },
        new("fall_into_water", Big, Splash) { Room = .25 },
        new("pavno_Hr_powerUp", News, PowerUp) { Room = .3 },
        new("pavno_Hr_powerDown", News, PowerDown) { Room = .3 },
        new("bmx_magnet_on", News, MagnetOn),
        new("bmx_magnet_off", News, MagnetOff),
        new("magnet_loop", Bed, RunSounds.MagnetLoop) { Loop = 1 },
        new("board_start", Small, BoardStart) { Room = .25 },   // colours pavno_Hr_powerUp
        new("board_loop", Bed, BoardLoop) { Loop = 2 },
        new("pavno_Hr_turboheadstart", Big, HeadStart) { Room = .3 },
        new("pavno_Hr_flyPack_mainLOOP", Small, FlypackLoop) { Loop = 2 },
        new("ChristmasGameStart", Big, RunStart) { Room = .35 },
        new("pavno_deat combo", News, Revival) { Room = .45 },

        // Street, water, mine
        new("train_pass", Big, TrainPass),   // the train turns it down to between 0.1 and 0.6
        new("train_horn", News, TrainHorn) { Room = .45 },
        new("train_bell", Step, TrainBell) { Room = .35 },
        new("car_pass", Big, CarPass),
        new("car_horn", News, CarHorn) { Room = .3 },
        new("guard_near", Small, GuardNear) { Loop = 2 },
        new("guard_whistle", Step, GuardWhistle) { Room = .3 },
        new("kick_can", Step, KickCan),
        new("kick_cone", Step, KickCone),
        new("kick_ball", Step, KickBall),
        new("crocodile_snap", News, Snap),
        new("stage_steps", Far, StageSteps) { Loop = 1 },
        new("high_five", Step, HighFive) { Room = .2 },
        new("dog_paws", Far, DogPaws) { Loop = 1 },
        new("dog_bark", Small, DogBark) { Room = .25 },
        new("portal", Big, Portal) { Room = .45 },
        new("water_loop", Bed, WaterLoop) { Loop = 4 },
        new("wind_loop", Bed, WindLoop) { Loop = 4 },
        new("Paris_air", Far - 5, ParisAir) { Loop = 24, Room = .2 },   // the menu has it, too, for minutes
        new("Bangkok_air", Far, BangkokAir) { Loop = 8, Room = .2 },
        new("NewYork_air", Far, NewYorkAir) { Loop = 8, Room = .2 },
        new("Candy_air", Far, CandyAir) { Loop = 8, Room = .3 },
        new("mine_loop", Bed, MineLoop) { Loop = 2, Room = .5 },
        new("mine_landing", News, MineLanding) { Room = .5 },
        new("mine_side", Step, MineSide) { Room = .5 },
        new("mine_boss", Big, MineBlast) { Room = .5 },

        // Buttons and popups
        new("ui_button", Step, Button),
        new("ui_back", Step, Back),
        new("ui_tab", Step, Tab),
        new("ui_on", Step, SwitchOn),
        new("ui_off", Step, SwitchOff),
        new("ui_error", Step, Error),
        new("ui_popup_open", Step, PopupOpen),
        new("ui_popup_close", Step, PopupClose),
        new("ui_buy", News, Buy),
        new("countdown_tick", Step, CountdownTick),
        new("countdown_go", News, CountdownGo) { Room = .3 },
        new("low_time", Step, LowTime),
        new("chilun", Step, Gears),
        new("kapai_open", News, CardFlip) { Room = .2 },

        // Counting, unlocking, levels
        new("score_tick", -16, CountTick),   // its player turns it down to 0.3
        new("UI_upgrades_props_line", Step, BarFills),
        new("UI_exp_fly", Step, Experience) { Room = .3 },
        new("UI_MultipilierNumberChange", News, Multiplier),
        new("UI_misson_top_complete", News, MissionDone) { Room = .3 },
        new("UI_LevelUp", Big, LevelUp) { Room = .35 },
        new("pavno_Hr_unlock", Big, Unlock) { Room = .35 },
        new("ADPack_lock", News, Padlock),
        new("pack_unlock", News, PackOpens) { Room = .25 },
        new("pack_get", News, PackTaken) { Room = .25 },

        // Prizes
        new("pavno_Hr_ChestOpen", Big, ChestOpens) { Room = .45 },
        new("Get_reward_sfx", News, ClaimReward) { Room = .3 },
        new("show_reward", News, ShowReward) { Room = .35 },
        new("prop_fly", Step, PropFlies) { Room = .3 },
        new("reward_fly", Step, RewardFlies) { Room = .25 },
        new("coins_fly", Step, CoinsFly) { Room = .25 },
        new("coin_bag", News, RewardSounds.CoinBag),
        new("token", News, Token) { Room = .25 },
        new("letter", News, Letter) { Room = .25 },
        new("key", News, Key) { Room = .25 },
        new("cheer", News, RewardSounds.Cheer) { Room = .3 },
        new("prop_boom", News, Pop) { Room = .3 },
        new("prop_box_fall_sfx", News, BoxFalls),

        // Slot machine and wheel
        new("lottery_sprit", Small, WheelPeg),
        new("Sound_Slots_go", Small, SlotLoop) { Loop = 1 },
        new("Sound_Slots_goSpecial", Small, SlotLoopSpecial) { Loop = 1 },
        new("Sound_Slots_go_Short", Step, SlotTick),
        new("Sound_Slots_goSingle", Step, SlotTickSpecial),
        new("Sound_Slots_hit", News, SlotHit) { Room = .25 },
        new("Sound_Slots_hitSpecial", Big, SlotHitSpecial) { Room = .3 },
        new("Sound_Slots_helm", Big, SlotBoard) { Room = .35 },
        new("Sound_Slots_gem_Drop", News, GemDrops) { Room = .35 },
        new("Sound_Slots_gemExplode", Big, GemsBurst) { Room = .45 },
        new("Slots_Boost_tip", Step, SlotBet),
    ];
}
