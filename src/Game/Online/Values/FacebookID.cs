namespace Laneway;

/// <summary>The player's number on a social network.</summary>
public sealed class FacebookID(string userId) : StringKeyValue("facebookID", "Network_FacebookID_" + userId, static () => "");
