namespace Kestrune.Telemetry;

/// <summary>Something that wants to look at its figure now and then, as long as it is active.</summary>
public interface IRefreshable
{
    event Action? ActiveStateChanged;

    bool IsActive { get; }

    void Refresh();
}
