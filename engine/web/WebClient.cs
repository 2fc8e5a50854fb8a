/*
 * Carries a WebRequest to a server and puts the WebAnswer into it. Send starts Ask, which writes
 * the message and reads the body piece by piece, while StopAfter can cut the wait short by the
 * game's clock. Ask turns failures into answers with an error, so Send can finish the request and
 * throws only when the caller cancels.
 */
using System.Net.Sockets;

namespace Engine;

/// <summary>Sends web requests, and brings their answers to the main thread.</summary>
public sealed class WebClient : IDisposable
{
    readonly RunningGame game;
    readonly HttpMessageInvoker? server;

    internal WebClient(RunningGame game)
    {
        this.game = game;
        // A handler from the set-up is not disposed here. A stepped game without one leaves this
        // null, and Ask then answers with an error.
        if (game.Setup.WebHandler is { } handler) server = new HttpMessageInvoker(handler, disposeHandler: false);
        else if (!game.Stepped) server = new HttpMessageInvoker(Network(), disposeHandler: true);
    }

    public void Dispose() => server?.Dispose();

    internal async Task Send(WebRequest request, CancellationToken cancel)
    {
        using var stop = CancellationTokenSource.CreateLinkedTokenSource(cancel);
        if (request.TimeLimit is { } limit) StopAfter(limit, stop, request);

        // On a stepped clock the server in this process answers on this thread, so that two runs are the same.
        var stopped = stop.Token;
        var exchange = game.Stepped ? Ask(request, stopped) : Task.Run(() => Ask(request, stopped), CancellationToken.None);

        // No answer comes within the call that asks for it, however quick the server is.
        await Task.Yield();
        try
        {
            request.Finish(await exchange.WaitAsync(stopped));
        }
        catch (OperationCanceledException)
        {
            request.Finish(WebAnswer.Failed(cancel.IsCancellationRequested ? "Called off" : $"No answer within {request.TimeLimit}"));
        }

        // The request is already finished here, so IsDone is true even when this throws. Running
        // out of time does not throw; only the answer's error tells of it.
        cancel.ThrowIfCancellationRequested();
    }

    static SocketsHttpHandler Network() => new()
    {
        UseCookies = false,
        Proxy = new OutsideProxy(HttpClient.DefaultProxy),

        // Renewing connections lets the game follow a server that moves to another address.
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
    };

    async void StopAfter(TimeSpan limit, CancellationTokenSource stop, WebRequest request)
    {
        await game.Clock.Delay(limit);
        // Once the request is done, Send may have disposed the source. Cancel would then throw
        // inside an async void method, where no caller can catch it.
        if (!request.IsDone) stop.Cancel();
    }

    async Task<WebAnswer> Ask(WebRequest request, CancellationToken stop)
    {
        if (server == null) return WebAnswer.Failed("A game on a stepped clock has no network: give its set-up a WebHandler.");
        if (WebAddress.Parse(request.Address) is not { } address)
        {
            return WebAnswer.Failed($"\"{request.Address}\" is no http or https address.");
        }

        // Declared outside the try so that a body that breaks off after status 200 is reported as
        // code 200 with an error; 0 means that no status came.
        var code = 0;
        try
        {
            using var message = Write(request, address);
            using var response = await server.SendAsync(message, stop);
            code = (int)response.StatusCode;
            return new WebAnswer(code, await Receive(request, response.Content, stop));
        }
        catch (Exception error)
        {
            if (error is not (HttpRequestException or SocketException or IOException or OperationCanceledException)) game.Journal.Exception(error);
            return WebAnswer.Failed(error.Message, code);
        }
    }

    static HttpRequestMessage Write(WebRequest request, Uri address)
    {
        var message = new HttpRequestMessage(new HttpMethod(request.Verb), address);
        if (request.Body != null) message.Content = new ByteArrayContent(request.Body);
        foreach (var (name, value) in request.Headers)
        {
            // The message's own headers refuse those that describe content, such as Content-Type.
            // These go on the body, and a request without one gets an empty body to hold them.
            if (message.Headers.TryAddWithoutValidation(name, value)) continue;
            message.Content ??= new ByteArrayContent([]);
            message.Content.Headers.TryAddWithoutValidation(name, value);
        }

        return message;
    }

    static async Task<byte[]> Receive(WebRequest request, HttpContent content, CancellationToken stop)
    {
        request.Expect(content.Headers.ContentLength ?? 0);
        using var source = await content.ReadAsStreamAsync(stop);
        using var body = new MemoryStream();
        var piece = new byte[16 * 1024];
        while (await source.ReadAsync(piece, stop) is > 0 and var length)
        {
            // Checked before the write: an answer of exactly LongestAnswer bytes passes, and one
            // byte more ends the request as a failed answer through the catch in Ask.
            if (body.Length + length > request.LongestAnswer) throw new IOException($"The answer is longer than {request.LongestAnswer} bytes.");
            body.Write(piece, 0, length);
            request.Receive(length);
        }

        return body.ToArray();
    }
}
