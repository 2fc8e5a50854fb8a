using System.Text;
using Engine;

namespace KestRune.LiveOps;

/// <summary>Counts down to a moment, in the two largest units that are left: "2d 3h", "5h 0m", "7s".</summary>
public sealed class TimerPopupElementComponent : BaseLiveOpsPopupElementComponent<TimerManifest, TimerLayoutValue>
{
    public const int TimeDisplayLimit = 2;

    ITimerModificator actualTimerModificator = null!;
    StringBuilder stringBuilder = null!;
    ITime time = null!;
    DateTime targetTime;
    TimeSpan actualTimeSpan;
    bool isExpired;

    public required IShowsText Text { get; set; }

    public Action? OnTimerEnd { get; set; }

    public BaseTimerModificator? TimerModificator { get; set; }

    public override ElementTypeManifest ElementTypeManifest => ElementTypeManifest.Timer;

    public void Expire()
    {
        isExpired = true;
        OnTimerEnd?.Invoke();
    }

    protected override void PopulateInternal(TimerLayoutValue value, ILiveOpsProcessDelegate processDelegate, ITime time)
    {
        actualTimerModificator = TimerModificator.Exists() ? TimerModificator : new DefaultTimerModificator();
        this.time = time;
        targetTime = value.TimeStamp;
        stringBuilder = new StringBuilder();
        UpdateTimerVisualisation(force: true);
    }

    // A popup that came too late closes before it is first drawn.
    protected override void OnStart() => UpdateTimerVisualisation(force: false);

    protected override void OnUpdate() => UpdateTimerVisualisation(force: false);

    static void AppendTimespanPart(StringBuilder builder, int value, string suffix, ref int counter, bool force = false)
    {
        if (counter == TimeDisplayLimit || (value == 0 && counter == 0 && !force)) return;
        if (counter++ > 0) builder.Append(' ');
        builder.Append(value).Append(suffix);
    }

    void UpdateTimerVisualisation(bool force)
    {
        if (targetTime == DateTime.MinValue || isExpired) return;
        var remaining = targetTime - time.GetNowDataTime();

        // The text is forced while the popup is being filled, when nobody listens for its closing yet.
        if (remaining < TimeSpan.Zero && !force) Expire();

        // Whole seconds, so that no text is made in the frames between them.
        remaining = TimeSpan.FromSeconds(Math.Max(0, remaining.Ticks / TimeSpan.TicksPerSecond));
        if (remaining == actualTimeSpan && !force) return;
        actualTimeSpan = remaining;

        var counter = 0;
        stringBuilder.Clear();
        AppendTimespanPart(stringBuilder, remaining.Days, actualTimerModificator.GetDaysSuffix(), ref counter);
        AppendTimespanPart(stringBuilder, remaining.Hours, actualTimerModificator.GetHoursSuffix(), ref counter);
        AppendTimespanPart(stringBuilder, remaining.Minutes, actualTimerModificator.GetMinutesSuffix(), ref counter);
        AppendTimespanPart(stringBuilder, remaining.Seconds, actualTimerModificator.GetSecondsSuffix(), ref counter, force: true);
        Text.Text = stringBuilder.ToString();
    }
}
