namespace Backend;

/// <summary>Stands in for the network of a game in the same process: every address leads to the server.</summary>
public sealed class ServerInProcess(LocalServer server) : HttpMessageHandler
{
    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        var body = request.Content == null ? [] : await request.Content.ReadAsByteArrayAsync(cancellationToken);
        var headers = request.Headers.ToDictionary(static header => header.Key, static header => string.Join(", ", header.Value));
        var received = new ServerRequest(request.Method.Method, request.RequestUri!, body) { Headers = headers };
        var answer = await server.Answer(received, cancellationToken) ?? throw new HttpRequestException("The line broke");
        return new HttpResponseMessage((System.Net.HttpStatusCode)answer.Status) { Content = new ByteArrayContent(answer.Body) };
    }
}
