namespace Engine;

/// <summary>What came back for a request; an <see cref="Error"/> means that it did not come back whole.</summary>
sealed record WebAnswer(int Code, byte[] Body, string? Error = null)
{
    public static WebAnswer Failed(string error, int code = 0) => new(code, [], Error: error);
}
