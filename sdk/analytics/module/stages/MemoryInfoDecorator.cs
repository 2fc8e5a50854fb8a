/*
 * Takes one memory reading from the proxy per event and writes it into the payload, with sizes in
 * whole megabytes.
 */
namespace Kestrune.Analytics;

/// <summary>Adds how much memory the device has, and has left.</summary>
public sealed class MemoryInfoDecorator(IAnalyticsProxy proxy) : IAnalyticsDecorator
{
    public const string TotalMemoryAnalyticsKey = "memory_total";
    public const string AvailableMemoryAnalyticsKey = "memory_available";
    public const string IsLowMemoryAnalyticsKey = "memory_is_low";

    public void DecorateEvent(AnalyticsEvent analyticsEvent)
    {
        var memory = proxy.GetMemoryInfo();
        // A missing payload is created and assigned to the event, so the figures are not lost.
        var payload = analyticsEvent.Payload ??= [];
        payload[TotalMemoryAnalyticsKey] = ConvertToMb(memory.TotalMemory);
        payload[AvailableMemoryAnalyticsKey] = ConvertToMb(memory.AvailableMemory);
        payload[IsLowMemoryAnalyticsKey] = memory.IsLowMemory;
    }

    /// <summary>
    /// Integer division drops the remainder: 1,572,864 bytes give 1.
    /// </summary>
    static long ConvertToMb(long memory) => memory / (1024 * 1024);
}
