using Engine;

namespace KestRune.Analytics;

/// <summary>
/// When the game was last seen running, in UTC. It changes every second, which is too often to rewrite the stored settings. So it is noted
/// in a tiny file in between, together with the stored time that it follows.
/// </summary>
sealed class LastAliveTime
{
    const string Key = "KRN_SessionEndTime";
    const int Stored = 0;
    const int Seen = 1;

    NoteFile? ticks;

    public static bool Exists => RunningGame.Current.Settings.Has(Key);

    public DateTime Value
    {
        get
        {
            var stored = StoredSettingsEx.GetDateTime(Key, DateTime.MinValue);
            var noteHolds = Ticks[Stored] == stored.Ticks && Ticks[Seen] >= 0 && Ticks[Seen] <= DateTime.MaxValue.Ticks;
            return noteHolds ? new DateTime(Ticks[Seen], DateTimeKind.Utc) : stored;
        }

        set
        {
            StoredSettingsEx.SetDateTime(Key, value);
            Ticks[Stored] = Ticks[Seen] = value.ToUniversalTime().Ticks;
        }
    }

    NoteFile Ticks => ticks ??= new NoteFile("krn_session_last_alive", count: 2);

    public void Note(DateTime now) => Ticks[Seen] = now.Ticks;

    /// <summary>Brings the stored time up to what was noted since.</summary>
    public void Store() => Value = Value;
}
