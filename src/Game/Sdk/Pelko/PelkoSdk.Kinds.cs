namespace Laneway;

public sealed partial class PelkoSdk
{
    /// <summary>What can happen to an ad.</summary>
    public enum AdEventType
    {
        FullAdLoadCompleted = 1,
        FullAdLoadFailed,
        RewardAdLoadFailed,
        RewardAdLoadCompleted,
        RewardAdShown,
        RewardAdShowFinished,
        RewardAdShowFailed,
        RewardAdClosed,
        RewardAdClicked,
        FullAdClosed,
        FullAdShown,
        FullAdClicked,
        BannerAdClicked,
        CrossAdClicked,
        AdLoadCompleted,
        AdLoadFailed,
        AdShown,
        AdClosed,
        AdClicked,
        IconAdClicked,
        NativeAdClicked,
    }

    /// <summary>How something with friends ended; each failure follows its success.</summary>
    public enum SnsEventType
    {
        LoginSuccess = 1,
        LoginFailure,
        InviteSuccess,
        InviteFailure,
        ChallengeSuccess,
        ChallengeFailure,
        LikeSuccess,
        LikeFailure,
        ShareSuccess,
        ShareFailure,
    }

    /// <summary>How something with an account ended; each failure follows its success.</summary>
    public enum GoogleEventType
    {
        SilentLoginSuccess = 1,
        SilentLoginFailure,
        LoginSuccess,
        LoginFailure,
        LogoutSuccess,
        LogoutFailure,
        LeaderBoardSuccess,
        LeaderBoardFailure,
        AchievementSuccess,
        AchievementFailure,
    }
}
