namespace Backend;

/// <summary>What can go wrong with one request, for those who want to see how the game takes it.</summary>
public sealed record Trouble
{
    /// <summary>The request never arrives, and the game notices.</summary>
    public static readonly Trouble NoConnection = new() { Instead = ServerAnswer.Empty(), BreaksLine = true };

    /// <summary>The server does what it was asked, but the line breaks before the game hears of it.</summary>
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
