namespace Kestrune.Notices;

/// <summary>Knows what the player has not been told yet.</summary>
public interface INotices
{
    bool Initialized { get; }

    /// <summary>Waits for the server when the configuration has no list of notices, not even an empty one.</summary>
    Task Init();

    bool HasPendingNotices(string? type = null);

    /// <summary>In the server's order; of any type unless one is named.</summary>
    IReadOnlyList<NoticeEntry> GetPendingNotices(string? type = null);

    void MarkNoticeHandled(int noticeId);
}
