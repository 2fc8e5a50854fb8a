namespace Kestrune.Notices;

/// <summary>Knows what the player has not been told yet.</summary>
public interface INotices
{
    Task Init();

    IReadOnlyList<NoticeEntry> GetPendingNotices();

    void MarkNoticeHandled(int noticeId);
}
