using Engine;
using Platform;

namespace KestRune;

/// <summary>Asks the device for the token by which servers can send it notifications.</summary>
public static class PushTokenUtils
{
    static readonly PerGame<PushTokenCallbackBehaviour?> pushTokenCallbackBehaviour = new(() => null);

    /// <summary>Checks once a second whether the token has come; null after that many attempts.</summary>
    public static async Task<string?> GetAndroidPushToken(int attemptsCount)
    {
        var receiver = pushTokenCallbackBehaviour.Value;
        if (!receiver.Exists())
        {
            receiver = pushTokenCallbackBehaviour.Value = new PushTokenCallbackBehaviour();
            SceneObject.Create("PushTokenCallback", receiver);
        }

        PushToken.Request();
        for (var attempt = 0; attempt < attemptsCount; attempt++)
        {
            if (!string.IsNullOrEmpty(receiver.PushToken)) return receiver.PushToken;
            await RunningGame.Current.Clock.Delay(1000);
        }

        return null;
    }
}
