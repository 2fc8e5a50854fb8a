/*
 * Keeps scheduled notifications and channels in a JSON file and shows each notification when its
 * time comes. The first use of Current reads the file and adds the component to the first scene.
 * From then on OnUpdate looks for a due entry, and Fire removes or reschedules it, saves, and
 * passes it to NotificationBanner. Send turns fire times into local time, so that OnUpdate can
 * compare them with the local clock.
 */
using Engine;
using Newtonsoft.Json;

namespace Platform;

/// <summary>
/// Shows the game's local notifications when they are due. Nothing can show while the game is closed or minimised: what fell due then is
/// shown once when it is back.
/// </summary>
public sealed class NotificationCenter : Component
{
    const int MostScheduled = 500;

    static readonly PerGame<NotificationCenter> current = new(Start);

    readonly string file = Path.Combine(Game.Files.DataFolder, "notifications.json");
    readonly Kept kept;
    /// <summary>
    /// Fire raises Received only for what fell due from this moment on; anything earlier is shown
    /// without the event.
    /// </summary>
    DateTime awakeSince = Game.Clock.LocalNow;

    /// <summary>
    /// The check lets ReadText tell whether a text can be parsed; when nothing readable comes back,
    /// the center starts empty.
    /// </summary>
    NotificationCenter() => kept = Read(SafeFile.ReadText(file, static text => Read(text) != null)) ?? new();

    /// <summary>One fell due while the game was running.</summary>
    public event Action<LocalNotification>? Received;

    public static NotificationCenter Current => current.Value;

    /// <summary>The one that the player has tapped last.</summary>
    public LocalNotification? LastIntent { get; private set; }

    public IReadOnlyCollection<NotificationChannel> Channels => kept.Channels.Values;

    public IReadOnlyList<LocalNotification> Scheduled => kept.Scheduled;

    public void RegisterChannel(NotificationChannel channel)
    {
        kept.Channels[channel.Id] = channel;
        Save();
    }

    public void DeleteChannel(string id)
    {
        if (kept.Channels.Remove(id)) Save();
    }

    /// <summary>Takes the place of an earlier one with the same id.</summary>
    public void Send(LocalNotification notification)
    {
        // Removed before the count is checked, so a full list still takes a new version of an
        // entry that it holds.
        kept.Scheduled.RemoveAll(earlier => earlier.Id == notification.Id);
        if (kept.Scheduled.Count >= MostScheduled) throw new InvalidOperationException($"{MostScheduled} notifications wait already: cancel some.");
        // A UTC time is moved by the clock's present offset: 12:00 UTC at +02:00 is kept as 14:00.
        var time = notification.FireTime + (notification.FireTime.Kind == DateTimeKind.Utc ? Game.Clock.Now.Offset : TimeSpan.Zero);
        kept.Scheduled.Add(notification with { FireTime = DateTime.SpecifyKind(time, DateTimeKind.Unspecified) });
        Save();
    }

    public void Cancel(int id)
    {
        if (kept.Scheduled.RemoveAll(notification => notification.Id == id) > 0) Save();
        CancelDisplayed(id);
    }

    public void CancelDisplayed(int id) => NotificationBanner.Withdraw(shown => shown == id);

    public void CancelAll()
    {
        kept.Scheduled.Clear();
        Save();
        NotificationBanner.Withdraw(static _ => true);
    }

    /// <summary>
    /// Set on pausing and again on resuming, so whatever fell due in between lies before it.
    /// </summary>
    protected override void OnPaused(bool paused) => awakeSince = Game.Clock.LocalNow;

    protected override void OnUpdate()
    {
        foreach (var notification in kept.Scheduled)
        {
            if (notification.FireTime > Game.Clock.LocalNow) continue;

            // Only one in each frame, since a listener may change the list.
            Fire(notification);
            return;
        }
    }

    static NotificationCenter Start()
    {
        var center = new NotificationCenter();
        Game.Scenes.First.Add(new SceneObject(nameof(NotificationCenter), center));
        return center;
    }

    static Kept? Read(string? text)
    {
        try
        {
            var read = JsonConvert.DeserializeObject<Kept>(text ?? "");
            // A null entry in the file would otherwise break the loops that read Id and FireTime.
            read?.Scheduled.RemoveAll(static notification => notification is null);
            return read;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    void Fire(LocalNotification due)
    {
        kept.Scheduled.Remove(due);
        if (due.RepeatInterval is { Ticks: > 0 } interval)
        {
            // Whole intervals missed are skipped: due at 10:00, repeated hourly and fired at
            // 12:30, passed is 2 and the next time 13:00. The added one puts that time after now;
            // otherwise the entry would be due again at once.
            var passed = (Game.Clock.LocalNow - due.FireTime).Ticks / interval.Ticks;
            kept.Scheduled.Add(due with { FireTime = due.FireTime.AddTicks((passed + 1) * interval.Ticks) });
        }

        Save();
        // The schedule has already moved on here, so without a known channel this showing is
        // dropped, not put off.
        if (due.Channel == null || !kept.Channels.ContainsKey(due.Channel))
        {
            Game.Journal.Warning($"Notification {due.Id} is not shown: register its channel \"{due.Channel}\" first.");
            return;
        }

        NotificationBanner.Show(due.Id, due.Title, due.Text, tapped: () => LastIntent = due);
        if (due.FireTime >= awakeSince) Received?.Invoke(due);
    }

    void Save() => Game.Files.Unsaved.Save(file, () => SafeFile.WriteText(file, JsonConvert.SerializeObject(kept)), isProgress: false);

    /// <summary>
    /// What the file holds; Json.NET fills these collections in place, though they have no setters.
    /// </summary>
    sealed class Kept
    {
        public Dictionary<string, NotificationChannel> Channels { get; } = [];

        public List<LocalNotification> Scheduled { get; } = [];
    }
}
