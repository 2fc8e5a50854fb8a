/*
 * Plays an event service whose answers testers can change. The two asynchronous methods wait a
 * tenth of a second on the game's clock, then answer from Available, CheckFails and InstanceId or
 * throw. Logged events, the user id and the collection switch are merely stored, separately for
 * each running game.
 */
using Engine;

namespace Platform;

/// <summary>Stands in for the service that counts events. It only keeps the latest, for testers to see.</summary>
public static class FirebaseAnalytics
{
    public static readonly Answer<bool> Available = new("firebase_available", "the event service can be used; true", () => true);

    public static readonly Answer<bool> CheckFails =
        new("firebase_check_fails", "the event service cannot even say whether it can be used; false", () => false);

    public static readonly Answer<string> InstanceId = new(
        "firebase_instance_id",
        "the event service's id of this install, or nothing for an error; drawn once",
        () => RunningGame.Current.Device.KeptId("Platform.FirebaseInstanceId"));

    static readonly TimeSpan TimeToAnswer = TimeSpan.FromSeconds(0.1);
    /// <summary>
    /// RecentCalls holds the latest events, so Events is no full history of a long session.
    /// </summary>
    static readonly PerGame<RecentCalls<FirebaseEvent>> events = new(() => new());
    static readonly PerGame<bool> collectionEnabled = new(false);
    static readonly PerGame<string?> userId = new(() => null);

    public static IReadOnlyCollection<FirebaseEvent> Events => events.Value;

    public static bool CollectionEnabled
    {
        get => collectionEnabled.Value;
        set => collectionEnabled.Value = value;
    }

    public static string? UserId
    {
        get => userId.Value;
        set => userId.Value = value;
    }

    /// <summary>True when the service can be used.</summary>
    /// <exception cref="FirebaseException"/>
    public static async Task<bool> CheckAndFixDependencies()
    {
        await RunningGame.Current.Clock.Delay(TimeToAnswer);
        // CheckFails is looked at first: when it is set, the caller gets an exception even if
        // Available is true. An unavailable service alone gives false.
        return CheckFails.Value ? throw new FirebaseException(1, "The dependencies could not be checked.") : Available.Value;
    }

    /// <exception cref="FirebaseException"/>
    public static async Task<string> GetInstanceId()
    {
        await RunningGame.Current.Clock.Delay(TimeToAnswer);
        // The setting is read after the wait, so a change made meanwhile counts. An empty id
        // becomes error 2 and is never returned.
        return InstanceId.Value is { Length: > 0 } id ? id : throw new FirebaseException(2, "This install has no id.");
    }

    public static void LogEvent(string name, params FirebaseParameter[] parameters) => events.Value.Add(new(name, parameters));
}
