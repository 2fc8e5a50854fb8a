using Engine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Platform;

/// <summary>
/// Where push messages arrive. No server can reach a desktop, so a tester passes them in, such as {"notification_id":7,"title":"A
/// gift","body":"Come and get it.","data":{"a":{"Free_Chips":"small"}}}.
/// </summary>
public sealed class NotificationManager
{
    public static readonly Answer<string?> OpenedBy =
        new("opened_by_push", "the push message that started the game, as JSON; each counts once; none", () => null);

    public static readonly Answer<string?> Coming = new("push", "a push message that arrives, as JSON; none", () => null);

    public static readonly Answer<double> ComesAfter = new("push_delay", "seconds until it arrives; 5", () => 5);

    public static readonly Answer<int> TokenFailures = new("push_token_failures", "how often the token fails to come; 0", () => 0);

    const string Receiver = "NotificationManagerCallbacksBehaviour";
    const string OpenedSetting = "Platform.OpenedByPush";

    static readonly PerGame<NotificationManager> instance = new(() => new());

    bool hasFocus;
    int tokenRequests;

    NotificationManager()
    {
        // A tapped notification is gone: it cannot start the game a second time.
        if (OpenedBy.Value is { } message && Game.Settings.GetText(OpenedSetting) != message)
        {
            Game.Settings.SetText(OpenedSetting, message);
            LastNotificationIntent = message;
        }

        if (Coming.Value is { } coming) LateAnswer.Call(ComesAfter.Value, () => Arrive(coming));
    }

    public static NotificationManager Instance => instance.Value;

    /// <summary>The message that the player has tapped last.</summary>
    public string? LastNotificationIntent { get; private set; }

    static RunningGame Game => RunningGame.Current;

    public void OnApplicationFocus(bool focused) => hasFocus = focused;

    public void RequestToken()
    {
        if (tokenRequests++ < TokenFailures.Value) LateAnswer.Send(PushToken.Delay.Value, Receiver, "OnTokenFailedToReceive");
        else LateAnswer.Send(PushToken.Delay.Value, Receiver, "OnTokenReceived", PushToken.Token.Value);
    }

    /// <summary>Shows a message to the player. The game hears of it only while it has the focus.</summary>
    public void Arrive(string message)
    {
        if (hasFocus) Game.Messages.Send(Receiver, "OnMessageReceived", message);
        if (Read(message) is { } shown) NotificationBanner.Show(shown.Id, shown.Title, shown.Body, tapped: () => LastNotificationIntent = message);
    }

    static Message? Read(string message)
    {
        try
        {
            return JObject.Parse(message).ToObject<Message>();
        }
        catch (JsonException)
        {
            // There is nothing to show; the game reports what it cannot read.
            return null;
        }
    }

    sealed record Message([JsonProperty("notification_id", Required = Required.Always)] int Id, string? Title, string? Body);
}
