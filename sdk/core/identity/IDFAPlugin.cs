using Engine;
using Platform;

namespace KestRune;

/// <summary>Asks the device for its advertising id. The answer is either there at once or comes as a message.</summary>
public static class IDFAPlugin
{
    public const string ZeroIDFA = "00000000-0000-0000-0000-000000000000";

    static readonly PerGame<IDFAPluginAndroidCallback?> androidCallback = new(() => null);
    static readonly PerGame<Action<string, bool>?> requestIDFACallback = new(() => null);

    public enum Status
    {
        NotDetermined,
        Restricted,
        Denied,
        Authorized,
    }

    /// <summary>Android has no permission to ask for: the player limits tracking in the system's settings.</summary>
    public static Status AuthorizationStatus => Status.Authorized;

    public static void RequestAuthorization(Action<Status> callback) => callback(AuthorizationStatus);

    /// <summary>Calls back with the id and whether tracking is allowed.</summary>
    public static bool RequestIDFA(Action<string, bool> callback)
    {
        requestIDFACallback.Value = callback;
        if (AdvertisingId.Cached() is { } known)
        {
            OnSuccess(known);
            return true;
        }

        if (!androidCallback.Value.Exists()) androidCallback.Value = CreateReceiver();
        AdvertisingId.Request();
        return true;
    }

    /// <summary>The answer is "id;limited". Whatever does not clearly allow tracking forbids it.</summary>
    public static void OnSuccess(string result)
    {
        var allowed = result.Split(';') is [_, var flag] && bool.TryParse(flag, out var limited) && !limited;
        requestIDFACallback.Value?.Invoke(allowed ? result.Split(';')[0] : ZeroIDFA, allowed);
    }

    public static void OnError() => requestIDFACallback.Value?.Invoke(ZeroIDFA, false);

    static IDFAPluginAndroidCallback CreateReceiver()
    {
        var receiver = new IDFAPluginAndroidCallback();
        receiver.Success += OnSuccess;
        receiver.Error += OnError;
        RunningGame.Current.Scenes.First.Add(new SceneObject("IDFAPluginAndroidCallback", receiver));
        return receiver;
    }
}
