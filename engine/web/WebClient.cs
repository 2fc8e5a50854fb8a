namespace Engine;

/// <summary>Asks servers, and brings their answers to the main thread.</summary>
public sealed class WebClient
{
    internal WebClient(RunningGame game, HttpMessageHandler? handler)
    {
    }
}
