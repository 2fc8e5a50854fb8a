/*
 * Sends measurements of load times, frame rate, memory, battery and downloads, each as its own
 * record. They share one shape, a text and a float, so the method name alone says what was
 * measured. Neither value is derived from the other or checked for range, and the caller has to
 * supply both.
 */
using Kestrune.Telemetry;

namespace Kestrune.Analytics;

/// <content>The events of how well the game runs.</content>
public partial interface IAnalytics
{
    void SendBatteryConsumptionEvent(string? valueString, float valueFloat) =>
        Send(new BatteryConsumptionEvent(valueString, valueFloat));

    void SendDataDownloadFrequencyEvent(string? valueString, float valueFloat) =>
        Send(new DataDownloadFrequencyEvent(valueString, valueFloat));

    void SendDataDownloadVolumeEvent(string? valueString, float valueFloat) =>
        Send(new DataDownloadVolumeEvent(valueString, valueFloat));

    /// <summary>
    /// Whether a load is the first or a later one is not worked out here; the caller picks between
    /// this and SendSubsequentLoadTimeEvent.
    /// </summary>
    void SendFirstLoadTimeEvent(string? valueString, float valueFloat) => Send(new FirstLoadTimeEvent(valueString, valueFloat));

    void SendFPSAverageEvent(string? valueString, float valueFloat) => Send(new FPSAverageEvent(valueString, valueFloat));

    void SendFPSStabilityEvent(string? valueString, float valueFloat) => Send(new FPSStabilityEvent(valueString, valueFloat));

    void SendGameResumeTimeEvent(string? valueString, float valueFloat) => Send(new GameResumeTimeEvent(valueString, valueFloat));

    void SendInstallDownloadSizeEvent(string? valueString, float valueFloat) =>
        Send(new InstallDownloadSizeEvent(valueString, valueFloat));

    void SendInstallStorageSizeEvent(string? valueString, float valueFloat) =>
        Send(new InstallStorageSizeEvent(valueString, valueFloat));

    void SendLMKsConfidenceEvent(string? valueString, float valueFloat) => Send(new LMKsConfidenceEvent(valueString, valueFloat));

    void SendLowMemoryStateEvent(string? valueString, float valueFloat) => Send(new LowMemoryStateEvent(valueString, valueFloat));

    /// <summary>
    /// Takes a placement besides the two values, as the memory snapshot does, to tell apart
    /// readings from different places in the game.
    /// </summary>
    void SendMemoryHighWatermarkEvent(string? valueString, float valueFloat, string? placement) =>
        Send(new MemoryHighWatermarkEvent(valueString, valueFloat, placement));

    void SendRuntimeMemoryUseSnapshotEvent(string? valueString, float valueFloat, string? placement) =>
        Send(new RuntimeMemoryUseSnapshotEvent(valueString, valueFloat, placement));

    /// <summary>
    /// Has no placement, unlike the snapshot above, so a reading tied to a place belongs there.
    /// </summary>
    void SendRuntimeMemoryUseEvent(string? valueString, float valueFloat) => Send(new RuntimeMemoryUseEvent(valueString, valueFloat));

    void SendSubsequentLoadTimeEvent(string? valueString, float valueFloat) =>
        Send(new SubsequentLoadTimeEvent(valueString, valueFloat));

    void SendThermalStateEvent(string? valueString, float valueFloat) => Send(new ThermalStateEvent(valueString, valueFloat));
}
