using System.Buffers.Binary;
using Engine;

namespace KestRune.Analytics;

/// <summary>
/// When the game was last seen running, in UTC. It moves on every second, which is too often for the stored settings to be
/// written anew. Between two stores it is noted in a tiny file, beside the stored time that it follows on from.
/// </summary>
sealed class LastAliveTime
{
    const string Key = "KRN_SessionEndTime";
    const string FileName = "krn_session_last_alive";
    const int NoteSize = 2 * sizeof(long);

    OpenFile? file;
    bool opened;
    (long Stored, long Seen) note;

    public static bool Exists => RunningGame.Current.Settings.Has(Key);

    public DateTime Value
    {
        get
        {
            Open();
            var stored = StoredSettingsEx.GetDateTime(Key, DateTime.MinValue);
            var noteHolds = note.Stored == stored.Ticks && note.Seen >= 0 && note.Seen <= DateTime.MaxValue.Ticks;
            return noteHolds ? new DateTime(note.Seen, DateTimeKind.Utc) : stored;
        }

        set
        {
            Open();
            StoredSettingsEx.SetDateTime(Key, value);
            note.Stored = value.ToUniversalTime().Ticks;
            Note(value.ToUniversalTime());
        }
    }

    /// <summary>Brings the stored time up to what was noted since.</summary>
    public void Store() => Value = Value;

    /// <summary>Allocates nothing.</summary>
    public void Note(DateTime now)
    {
        note.Seen = now.Ticks;
        Span<byte> bytes = stackalloc byte[NoteSize];
        BinaryPrimitives.WriteInt64LittleEndian(bytes, note.Stored);
        BinaryPrimitives.WriteInt64LittleEndian(bytes[sizeof(long)..], note.Seen);
        try
        {
            file?.Write(0, bytes);
            file?.Flush();
        }
        catch (IOException)
        {
            // Only a kill would show it, by a session that ended at its last pause.
            file?.Dispose();
            file = null;
        }
    }

    void Open()
    {
        if (opened) return;
        opened = true;
        try
        {
            file = new OpenFile(Path.Combine(RunningGame.Current.Files.DataFolder, FileName));
            if (file.Length != NoteSize) return;
            Span<byte> bytes = stackalloc byte[NoteSize];
            file.Read(0, bytes);
            note = (BinaryPrimitives.ReadInt64LittleEndian(bytes), BinaryPrimitives.ReadInt64LittleEndian(bytes[sizeof(long)..]));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The stored time will do.
        }
    }
}
