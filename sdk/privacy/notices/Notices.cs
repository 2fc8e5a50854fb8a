/*
 * Keeps the configured notices in memory and filters them by the handled ids, which the
 * persistence proxy holds. The constructor subscribes Read to configuration updates, so the list
 * can be filled before Init and replaced after it.
 */
namespace Kestrune.Notices;

/// <summary>The server's notices, without those that this install has handled. Only the id tells them apart.</summary>
public sealed class Notices : INotices
{
    readonly IProxy proxy;
    IReadOnlyList<NoticeEntry>? notices;

    public Notices(IProxy proxy)
    {
        this.proxy = proxy;
        proxy.RemoteConfig.Updated += Read;
    }

    public bool Initialized { get; private set; }

    public async Task Init()
    {
        if (Initialized) return;
        Read();
        // Null means no list at all; an empty list is an answer and needs no waiting.
        if (notices == null)
        {
            await proxy.RemoteConfig.FetchingTask;
            Read();
        }

        Initialized = true;
    }

    public bool HasPendingNotices(string? type = null) => GetPendingNotices(type).Count > 0;

    public IReadOnlyList<NoticeEntry> GetPendingNotices(string? type = null)
    {
        if (notices == null) return [];
        var handled = proxy.Persistence.Load();
        return [.. notices.Where(notice => !handled.Contains(notice.Id) && (type == null || notice.Type == type))];
    }

    public void MarkNoticeHandled(int noticeId)
    {
        var handled = proxy.Persistence.Load();
        // Marking an id a second time neither saves nor sends another event.
        if (!handled.Add(noticeId)) return;
        proxy.Persistence.Save(handled);
        // An id missing from the current list is still stored, and is reported with the unknown
        // type.
        var type = notices?.FirstOrDefault(notice => notice.Id == noticeId)?.Type;
        proxy.Analytics?.SendNoticeHandledEvent(noticeId, type ?? NoticesConstants.UnknownType);
    }

    // The server's list may contain nulls.
    void Read() => notices = proxy.RemoteConfig.Notices?.OfType<NoticeEntry>().ToList();
}
