namespace Laneway;

partial class UISliderInController
{
    /// <summary>News for a banner.</summary>
    public sealed record SlideIn(SlideInType type, string payload = "", int payloadInt = 0);
}
