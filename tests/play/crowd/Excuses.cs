using Engine;

namespace Tests.Play;

/// <summary>The only errors that a game may log: those that truthfully report a problem outside it.</summary>
static class Excuses
{
    /// <summary>The random player also opens messages that name a place which the level does not allow, or where the player is.</summary>
    static readonly string[] OfMessages =
    [
        "Open push notification destination is not unlocked",
        "Open push notification for Daily Challenge is not unlocked",
        "Unknown open push notification destination: Daily_Challenges",
    ];

    static readonly string[] OfTheServer =
    [
        "[Gate] Transport error",
        "Failed to download video",
        "LiveOps Shop is not loaded",
        "ProductsConfig is not loaded",
    ];

    /// <summary>A call that failed to reach the server is retried within this time.</summary>
    static readonly TimeSpan Recovery = TimeSpan.FromMinutes(2);

    public static bool Cover(JournalLine line, Household house) =>
        line.Kind == JournalKind.Error && (Says(line, OfMessages) || (house.HadTroubleWithin(Recovery) && Says(line, OfTheServer)));

    static bool Says(JournalLine line, string[] texts) => Array.Exists(texts, text => line.Text.Contains(text, StringComparison.Ordinal));
}
