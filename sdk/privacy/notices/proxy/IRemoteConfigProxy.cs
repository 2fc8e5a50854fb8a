/*
 * Supplies the notice list, where null makes Init await FetchingTask.
 */
namespace Kestrune.Notices;

/// <summary>Where notices come from.</summary>
public interface IRemoteConfigProxy
{
    event Action? Updated;

    Task FetchingTask { get; }

    IReadOnlyList<NoticeEntry?>? Notices { get; }
}
