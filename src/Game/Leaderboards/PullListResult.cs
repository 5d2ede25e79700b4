namespace Laneway;

/// <summary>How the request for a list went.</summary>
public enum PullListResult
{
    NetError = 0,

    /// <summary>The answer holds nobody, or the server has refused.</summary>
    NoData = 1,
    DataError = 2,
    ServerError = 3,
    Success = 4,
    TimeOut = 5,

    /// <summary>Still on its way.</summary>
    None = 6,
}
