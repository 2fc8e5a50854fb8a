/*
 * Presents the core's session figures as ISessionInfo, reading them afresh on each access and
 * turning seconds into TimeSpan.
 */
using KestRune;
using KestRune.Analytics;

namespace Kestrune.Analytics;

/// <summary>The session as the core pipeline knows it.</summary>
public sealed class PlatformSessionInfo : ISessionInfo
{
    /// <summary>
    /// Comes from the stored settings through a static member, not from the helper instance that
    /// the others ask.
    /// </summary>
    public int SessionNumber => AnalyticsSessionHelper.SessionNumber;

    public DateTime SessionStartTime => SDKCore.SessionHelper.SessionStartTime;

    public TimeSpan SessionLength => TimeSpan.FromSeconds(SDKCore.SessionHelper.GetSessionLength(includeBackgroundTime: true));

    public TimeSpan SessionLastBreakLength => TimeSpan.FromSeconds(SDKCore.SessionHelper.SessionLastBreakLength);

    public TimeSpan SessionTotalBreakLength => TimeSpan.FromSeconds(SDKCore.SessionHelper.SessionTotalBreakLength);
}
