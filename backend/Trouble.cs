namespace Backend;

/// <summary>A way in which one request can go wrong, for testing how the game copes.</summary>
public sealed record Trouble
{
    /// <summary>The request never arrives, and the game notices.</summary>
    public static readonly Trouble NoConnection = new() { Instead = ServerAnswer.Empty(), BreaksLine = true };

    /// <summary>The server handles the request, but the connection breaks before the game gets the answer.</summary>
    public static readonly Trouble LostAnswer = new() { BreaksLine = true };

    /// <summary>The request never arrives, and the game waits.</summary>
    public static readonly Trouble Silence = new() { Instead = ServerAnswer.Empty(), Wait = Timeout.InfiniteTimeSpan };

    internal ServerAnswer? Instead { get; private init; }

    internal TimeSpan Wait { get; private init; }

    internal bool BreaksLine { get; private init; }

    public static Trouble Refusal(long code) => Answer(ServerAnswer.Refusal(code, "Refused on request"));

    public static Trouble Status(int status) => Answer(ServerAnswer.Empty(status));

    public static Trouble Answer(ServerAnswer instead) => new() { Instead = instead };

    /// <summary>The right answer, but late.</summary>
    public static Trouble Delay(TimeSpan time) => new() { Wait = time };
}
