/*
 * Returns the cached id at once, or asks the device and waits until the receiver's handler has
 * stored the answer and completed the wait. The receiver is kept per game and reused while it
 * exists.
 */
using Engine;
using Platform;

namespace KestRune;

/// <summary>Asks the device for the id that the maker's games share on it.</summary>
public static class SetAppIdPlugin
{
    static readonly PerGame<SetAppIdPluginCallback?> androidCallback = new(() => null);
    static readonly PerGame<Completion> tcs = new(() => new Completion());
    static readonly PerGame<string?> appId = new(() => null);

    /// <summary>Null when the device has not answered within ten seconds.</summary>
    public static async Task<string?> RequestSetAppId()
    {
        if (AppSetId.Cached() is { Length: > 0 } known) return known;

        // Both are renewed before the request, so that an earlier answer cannot end this wait or
        // be returned.
        var answered = tcs.Value = new Completion();
        appId.Value = null;
        if (!androidCallback.Value.Exists()) androidCallback.Value = CreateReceiver();
        AppSetId.Request();
        await Waits.FirstOf(answered.Task, RunningGame.Current.Clock.Delay(10_000));
        return string.IsNullOrEmpty(appId.Value) ? null : appId.Value;
    }

    static SetAppIdPluginCallback CreateReceiver()
    {
        var receiver = new SetAppIdPluginCallback();
        receiver.Completed += received =>
        {
            // Stored before completing, because the waiting caller reads it once it wakes.
            appId.Value = received;
            tcs.Value.Complete();
        };
        RunningGame.Current.Scenes.First.Add(new SceneObject("SetAppIdPluginAndroidCallback", receiver));
        return receiver;
    }
}
