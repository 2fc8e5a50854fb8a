namespace Kestrune.Telemetry;

/// <summary>Where a report stands that is not sent in the moment in which it is known.</summary>
enum ReportStatus
{
    Undefined,
    Pending,
    Sent,
}
