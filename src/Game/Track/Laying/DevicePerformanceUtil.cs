namespace Laneway;

/// <summary>How strong the machine is, by what can be known without a measurement.</summary>
public static class DevicePerformanceUtil
{
    const int FewCores = 4;

    /// <summary>0, 1 or 2.</summary>
    public static int GetDevicePerformanceLevel() =>
        GetDevicePerformanceLevel(Environment.ProcessorCount, GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    public static int GetDevicePerformanceLevel(int cores, long megabytes) =>
        cores <= FewCores ? 0
        : megabytes switch { > 7999 => 2, >= 4000 => 1, _ => 0 };
}
