using Engine;

namespace Platform;

/// <summary>Delivers a stand-in's answer later, as a message to the object that the caller has made for it.</summary>
static class LateAnswer
{
    /// <summary>Sends the message after a delay. An infinite delay sends nothing.</summary>
    public static async void Send(double afterSeconds, string objectName, string method, string? text = null)
    {
        if (double.IsPositiveInfinity(afterSeconds)) return;
        var game = RunningGame.Current;
        if (afterSeconds > 0) await game.Clock.Delay(TimeSpan.FromSeconds(afterSeconds));
        game.Messages.Send(objectName, method, text);
    }

    /// <summary>The same for an asker who has left a callback. It is called in a later frame.</summary>
    public static async void Call(double afterSeconds, Action answer)
    {
        if (double.IsPositiveInfinity(afterSeconds)) return;
        await RunningGame.Current.Clock.Delay(TimeSpan.FromSeconds(afterSeconds));
        answer();
    }
}
