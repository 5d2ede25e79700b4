/*
 * Sends reports of play to _class, each under a fixed method name and with its arguments
 * unchanged. Nothing is checked, stored or returned here, so a caller learns nothing of the
 * outcome. The quoted names and the order of the arguments are what the receiving side sees, and
 * they must stay when a method here is renamed.
 */
namespace Laneway;

/// <summary>Reports of what players do.</summary>
public sealed partial class PelkoSdk
{
    public void TrackEvent(string name, string data) => _class.Do("trackEvent", name, data);

    public void TrackEventToFirebase(string name, string data) => _class.Do("trackEventToFirebase", name, data);

    /// <param name="data">One JSON object.</param>
    public void trackEventToVantu(string name, string data) => _class.Do("trackEventToVantu", name, data);

    /// <summary>
    /// The name sent differs from the method's own: the three finish reports begin with
    /// "logFinish".
    /// </summary>
    public void TrackFinishLevel(string level) => _class.Do("logFinishLevel", level);

    public void TrackFinishAchievement(string achievement) => _class.Do("logFinishAchievement", achievement);

    public void TrackFinishTutorial(string tutorial) => _class.Do("logFinishTutorial", tutorial);

    public void TrackOppoLevelSettlement(string data) => _class.Do("trackOppoLevelSettlement", data);

    public void SetUserTag(string key, string value) => _class.Do("setUserTag", key, value);

    public void SetUserProperty(string key, string value) => _class.Do("setUserProperty", key, value);

    public void UM_setPlayerLevel(int level) => _class.Do("UM_setPlayerLevel", level);

    /// <summary>
    /// Both overloads send the same name, so only the number of arguments tells them apart.
    /// </summary>
    public void UM_onEvent(string id) => _class.Do("UM_onEvent", id);

    public void UM_onEvent(string id, string label) => _class.Do("UM_onEvent", id, label);

    public void UM_onEventValue(string id, string data, int value) => _class.Do("UM_onEventValue", id, data, value);

    /// <summary>
    /// The open page is not remembered, so the caller names it again in UM_onPageEnd.
    /// </summary>
    public void UM_onPageStart(string page) => _class.Do("UM_onPageStart", page);

    public void UM_onPageEnd(string page) => _class.Do("UM_onPageEnd", page);

    /// <summary>
    /// Start, failure and finish are independent calls; each has to name the level.
    /// </summary>
    public void UM_startLevel(string level) => _class.Do("UM_startLevel", level);

    public void UM_failLevel(string level) => _class.Do("UM_failLevel", level);

    public void UM_finishLevel(string level) => _class.Do("UM_finishLevel", level);

    /// <summary>
    /// Amount and price go out separately, and no total is formed.
    /// </summary>
    public void UM_buy(string item, int amount, double price) => _class.Do("UM_buy", item, amount, price);

    public void UM_use(string item, int amount, double price) => _class.Do("UM_use", item, amount, price);

    public void UM_bonus(string item, int amount, double price, int source) => _class.Do("UM_bonus", item, amount, price, source);
}
