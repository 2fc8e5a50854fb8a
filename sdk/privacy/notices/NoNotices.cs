namespace Kestrune.Notices;

/// <summary>For a game that has nothing to tell.</summary>
public sealed class NoNotices : INotices
{
    public Task Init() => Task.CompletedTask;

    public IReadOnlyList<NoticeEntry> GetPendingNotices() => [];

    public void MarkNoticeHandled(int noticeId)
    {
    }
}
