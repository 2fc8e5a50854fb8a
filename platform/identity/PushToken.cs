using Engine;

namespace Platform;

/// <summary>Gives the token by which a server could send this device a notification. Here it is made up: none would arrive.</summary>
public static class PushToken
{
    public static readonly Answer<string> Token = new("push_token", () => RunningGame.Current.Device.KeptId("Platform.PushToken"));

    /// <summary>Seconds until the token comes; with Infinity it never does.</summary>
    public static readonly Answer<double> Delay = new("push_token_delay", () => 0.5);

    public static void Request() => LateAnswer.Send(Delay.Value, "PushTokenCallback", "OnPushTokenReceived", Token.Value);
}
