using System.Net;

namespace Backend;

/// <summary>Serves the server on a port that only programs on this machine can reach.</summary>
public sealed class ServerPort : IDisposable
{
    // The same port at each start, where possible: games keep what they loaded by its address.
    const int FirstPort = 47_800;
    const int PortsToTry = 20;
    const int LongestBody = 4 << 20;
    const int MostAtOnce = 32;

    readonly Task<LocalServer> starting;
    readonly HttpListener listener;
    int atOnce;

    ServerPort(Task<LocalServer> starting, HttpListener listener, string address)
    {
        this.starting = starting;
        this.listener = listener;
        Address = address;
        Listen();
    }

    /// <summary>Without a slash at its end.</summary>
    public string Address { get; }

    public static ServerPort Open(LocalServer server) => Open(Task.FromResult(server));

    /// <summary>Requests that arrive before the server has started wait for it.</summary>
    public static ServerPort Open(Task<LocalServer> starting)
    {
        for (var port = FirstPort; ; port++)
        {
            var address = $"http://localhost:{port}";
            var listener = new HttpListener { Prefixes = { address + "/" } };
            try
            {
                listener.Start();
                return new ServerPort(starting, listener, address);
            }
            catch (HttpListenerException) when (port < FirstPort + PortsToTry)
            {
                listener.Close();
            }
        }
    }

    public void Dispose() => listener.Close();

    async void Listen()
    {
        try
        {
            while (true) Answer(await listener.GetContextAsync().ConfigureAwait(false));
        }
        catch (Exception error) when (error is HttpListenerException or ObjectDisposedException)
        {
            // The port was closed, because the program is ending.
        }
    }

    async void Answer(HttpListenerContext context)
    {
        try
        {
            if (Refusal(context.Request, Interlocked.Increment(ref atOnce)) is { } status)
            {
                context.Response.StatusCode = (int)status;
                context.Response.KeepAlive = false;
                context.Response.Close();
                return;
            }

            var body = new byte[Math.Max(0, context.Request.ContentLength64)];
            await context.Request.InputStream.ReadExactlyAsync(body).ConfigureAwait(false);
            var headers = context.Request.Headers.AllKeys.ToDictionary(static name => name!, name => context.Request.Headers[name]!);
            var request = new ServerRequest(context.Request.HttpMethod, context.Request.Url!, body) { Headers = headers };
            var server = await starting.ConfigureAwait(false);
            if (await server.Answer(request).ConfigureAwait(false) is { } answer)
            {
                context.Response.StatusCode = answer.Status;
                context.Response.ContentType = answer.ContentType;
                context.Response.Close(answer.Body, willBlock: false);
            }
            else
            {
                // Promise a byte that never comes. Otherwise some systems end the connection with what looks like a good, empty answer.
                context.Response.ContentLength64 = 1;
                context.Response.Abort();
            }
        }
        catch (Exception)
        {
            // The caller hung up or sent garbage. That must not stop the game in this process.
            context.Response.Abort();
        }
        finally
        {
            Interlocked.Decrement(ref atOnce);
        }
    }

    static HttpStatusCode? Refusal(HttpListenerRequest request, int atOnce)
    {
        // Browsers add this when a web page asks. The game never does.
        if (request.Headers["Origin"] != null) return HttpStatusCode.Forbidden;
        if (request.HasEntityBody && request.ContentLength64 < 0) return HttpStatusCode.LengthRequired;
        if (request.ContentLength64 > LongestBody) return HttpStatusCode.RequestEntityTooLarge;
        return atOnce > MostAtOnce ? HttpStatusCode.ServiceUnavailable : null;
    }
}
