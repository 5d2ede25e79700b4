namespace Laneway;

/// <summary>The player's account on a social network, and the game's own page there.</summary>
public sealed class FacebookManger : IService
{
    /// <summary>None on a computer, which has no such accounts.</summary>
    public FaceBookPerson? me { get; set; }

    /// <summary>The makers' settings name the page.</summary>
    public void URL() => Device.OpenLink(VantuSdk.Instance.GetRemoteConfigString("page_url"));
}
