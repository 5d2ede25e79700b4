namespace Laneway;

/// <summary>What the machine can do, so that weak ones get fewer effects.</summary>
public sealed class DeviceInfo : IService
{
    const int FewCores = 3;

    public enum PerformanceLevel
    {
        Low = 0,
        Medium = 1,
        High = 2,
    }

    public PerformanceLevel performanceLevel = Environment.ProcessorCount > FewCores ? PerformanceLevel.High : PerformanceLevel.Low;
}
