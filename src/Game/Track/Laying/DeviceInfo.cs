using System.Runtime.InteropServices;

namespace Laneway;

/// <summary>What the machine can do, so that weak ones get fewer effects.</summary>
public sealed class DeviceInfo : IService
{
    const int FewCores = 3;
    const float UnknownDensity = 300;

    public enum PerformanceLevel
    {
        Low = 0,
        Medium = 1,
        High = 2,
    }

    public readonly string deviceModel = $"{RuntimeInformation.OSDescription} {RuntimeInformation.ProcessArchitecture}";

    public float dpi => Device.DotsPerInch > 0 ? Device.DotsPerInch : UnknownDensity;

    public PerformanceLevel performanceLevel = Environment.ProcessorCount > FewCores ? PerformanceLevel.High : PerformanceLevel.Low;
}
