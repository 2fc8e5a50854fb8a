/*
 * Tests how a WebRequest ends, with an HTTP handler in place of the network. Shop picks its
 * behaviour by the path of the address: it answers with a status, fails, stays silent or sends a
 * body that cannot be used. The tests send a request inside a headless game, let game time run and
 * then read the state of the request and of the task that Send returned. A failure shows in the
 * request's Result while the task still completes; calling a request off cancels the task.
 */
using System.Net.Sockets;
using Engine;
using Xunit;
using HttpStatusCode = System.Net.HttpStatusCode;

namespace Tests.Files;

public sealed class WebRequestTests
{
    /// <summary>
    /// The code tells how far a request got. A body that breaks off or grows too long still leaves
    /// 200, since the status had come before it, while a request without any answer leaves 0. The
    /// text stays empty in both cases.
    /// </summary>
    [Theory]
    [InlineData("https://shop/200", WebResult.Success, 200, "hello")]
    [InlineData("https://shop/404", WebResult.ProtocolError, 404, "hello")]
    [InlineData("https://shop/503", WebResult.ProtocolError, 503, "hello")]
    [InlineData("https://shop/unreachable", WebResult.ConnectionError, 0, "")]
    [InlineData("https://shop/hangs-up", WebResult.ConnectionError, 0, "")]
    [InlineData("https://shop/breaks-off", WebResult.ConnectionError, 200, "")]
    [InlineData("https://shop/silent", WebResult.ConnectionError, 0, "")]
    [InlineData("https://shop/marked", WebResult.Success, 200, "hello")]
    [InlineData("https://shop/too-long", WebResult.ConnectionError, 200, "")]
    [InlineData("file:///etc/hostname", WebResult.ConnectionError, 0, "")]
    [InlineData("no address", WebResult.ConnectionError, 0, "")]
    public void Every_way_a_request_can_end(string address, WebResult result, int code, string text)
    {
        using var game = HeadlessGame.Start(setup => setup with { WebHandler = new Shop() });
        // Both limits are within reach of the cases: "/silent" runs into the ten seconds, and
        // "/too-long" sends 101 bytes where 100 are allowed.
        var request = new WebRequest(address) { TimeLimit = TimeSpan.FromSeconds(10), LongestAnswer = 100 };
        var sent = request.Send();
        // Even an address that can lead nowhere is still in progress here; its failure shows after
        // frames have run.
        Assert.Equal(WebResult.InProgress, request.Result);

        // One second more than the time limit, so that the silent case has ended too.
        game.Run(seconds: 11);
        Assert.True(sent.IsCompletedSuccessfully);
        Assert.Equal((result, code, text), (request.Result, request.ResponseCode, request.ResponseText));
        Assert.Empty(game.Lines);
    }

    [Fact]
    public void Body_and_headers_travel_as_they_are_set_and_the_answer_comes_in_the_next_frame()
    {
        var shop = new Shop();
        using var game = HeadlessGame.Start(setup => setup with { WebHandler = shop });
        var request = new WebRequest("http://shop/200", "POST")
        {
            Body = [1, 2, 3],
            Headers = { ["Content-Type"] = "application/json", ["Signature"] = "ab" },
        };
        request.Send().Forget();
        // Shop answers this path without waiting, so one frame is all the delay the request may
        // add.
        game.Frame();

        Assert.True(request.IsDone);
        Assert.Equal("POST application/json ab 010203", shop.LastQuestion);
    }

    [Fact]
    public void A_request_that_is_called_off_ends_at_once()
    {
        using var game = HeadlessGame.Start(setup => setup with { WebHandler = new Shop() });
        using var stop = new CancellationTokenSource();
        var sent = new WebRequest("https://shop/silent").Send(stop.Token);
        // No time limit is set on this request, and five minutes of silence do not end it.
        game.Run(seconds: 300);
        Assert.False(sent.IsCompleted);

        stop.Cancel();
        game.Run(seconds: 0.1);
        // Calling off differs from running out of time, which completes the task and reports a
        // ConnectionError.
        Assert.True(sent.IsCanceled);
    }

    sealed class Shop : HttpMessageHandler
    {
        public string LastQuestion { get; private set; } = "";

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            var body = request.Content == null ? [] : await request.Content.ReadAsByteArrayAsync(cancellationToken);
            var signature = request.Headers.TryGetValues("Signature", out var values) ? values.Single() : "";
            // Method, content type, signature and body in hex, with a blank for what is missing.
            // Content-Type is read from the content because .NET keeps it apart from the request's
            // own headers; a request with a body but no such header would throw here.
            LastQuestion = $"{request.Method} {request.Content?.Headers.GetValues("Content-Type").Single()} {signature} {Convert.ToHexString(body)}";
            switch (request.RequestUri!.AbsolutePath)
            {
                case "/unreachable":
                    throw new HttpRequestException("No such server");
                case "/hangs-up":
                    throw new SocketException((int)SocketError.NotConnected);
                case "/silent":
                    // Nobody completes this, and the wait does not listen to the token, so the
                    // sender has to give up by itself.
                    await new Completion().Task;
                    break;
                case "/marked":
                    // The text starts with a byte order mark, which the expected "hello" no longer
                    // has.
                    return new HttpResponseMessage { Content = new StringContent("\uFEFFhello") };
                case "/too-long":
                    return new HttpResponseMessage { Content = new ByteArrayContent(new byte[101]) };
                case "/breaks-off":
                    return new HttpResponseMessage { Content = new StreamContent(new BrokenStream()) };
            }

            // The rest of the paths are numbers: "/404" becomes status 404. A new word in a path
            // needs a case above, or the parsing throws.
            return new HttpResponseMessage((HttpStatusCode)int.Parse(request.RequestUri.AbsolutePath[1..]))
            {
                Content = new StringContent("hello"),
            };
        }
    }

    /// <summary>
    /// Fails at the first asynchronous read, when the response with its status has already been
    /// handed over.
    /// </summary>
    sealed class BrokenStream : MemoryStream
    {
        public override ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken cancellationToken = default) =>
            throw new IOException("The line broke");
    }
}
