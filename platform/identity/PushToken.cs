using Engine;

namespace Platform;

/// <summary>Gives the token by which a server could send this device a notification. Here it is made up: none would arrive.</summary>
public static class PushToken
{
    public static readonly Answer<string> Token =
        new("push_token", "the address for push messages; one made for this machine", () => RunningGame.Current.Device.KeptId("Platform.PushToken"));

    public static readonly Answer<double> Delay = new("push_token_delay", "seconds until the token comes, or Infinity; 0.5", () => 0.5);

    public static void Request() => LateAnswer.Send(Delay.Value, "PushTokenCallback", "OnPushTokenReceived", Token.Value);
}
