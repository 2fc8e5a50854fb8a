/*
 * Stands in for the network beneath an HTTP client in tests: it records each request, waits for
 * the gate, and then turns the test's answer into a response. Code 0 plays an unreachable server
 * by throwing.
 */
using System.Net;

namespace Tests.Sdk;

/// <summary>Answers each address as the test says, and keeps what it was asked.</summary>
sealed class FakeServer(Func<string, (int Code, byte[] Body)> answer) : HttpMessageHandler
{
    /// <summary>
    /// Calls the given function twice for each request, once for the code and once for the body, so
    /// it should answer alike both times.
    /// </summary>
    public FakeServer(Func<string, (int Code, string Body)> answer)
        : this(address => (answer(address).Code, System.Text.Encoding.UTF8.GetBytes(answer(address).Body)))
    {
    }

    /// <summary>Nobody gets an answer before this has ended.</summary>
    public Task Gate { get; init; } = Task.CompletedTask;

    public List<(string Line, string Headers, string Body)> Asked { get; } = [];

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        var address = request.RequestUri!.AbsoluteUri;
        var body = request.Content == null ? "" : await request.Content.ReadAsStringAsync(cancellationToken);
        // Recorded before the gate, so a test can count requests that are still waiting for their
        // answer.
        Asked.Add(($"{request.Method} {address}", $"{request.Headers}{request.Content?.Headers}".ReplaceLineEndings(" ").Trim(), body));
        await Gate;
        var (code, content) = answer(address);
        if (code == 0) throw new HttpRequestException("No such server");
        return new HttpResponseMessage((HttpStatusCode)code) { Content = new ByteArrayContent(content) };
    }
}
