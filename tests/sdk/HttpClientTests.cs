/*
 * Checks how EngineHttpClient builds requests, sorts the answers into outcomes, and keeps secrets
 * out of its log. Both tests send through a FakeServer inside a headless game and run the game for
 * a moment so that the answers arrive. They then look at the response, at the requests the server
 * recorded, or at the game's journal.
 */
using Engine;
using KestRune.Network;
using Kestrune.Logging;
using Newtonsoft.Json;
using Xunit;

namespace Tests.Sdk;

public sealed class HttpClientTests
{
    /// <summary>
    /// Success needs code 200 and a body that is not null. Other 2xx codes are Completed but not
    /// successful, and a blank 204 body gives a default object, hence Black. Code 422 carries
    /// readable error data, unlike 503. A body that cannot be parsed is Failed, though its code
    /// stays 200.
    /// </summary>
    [Theory]
    [InlineData(200, """{"colour":"Red"}""", true, StatusCode.Completed, "Red")]
    [InlineData(200, "null", false, StatusCode.Completed, null)]
    [InlineData(201, """{"colour":"Red"}""", false, StatusCode.Completed, "Red")]
    [InlineData(204, " ", false, StatusCode.Completed, "Black")]
    [InlineData(422, """{"colour":"Red"}""", false, StatusCode.ServerError, "refused Red")]
    [InlineData(503, """{"colour":"Red"}""", false, StatusCode.ServerError, null)]
    [InlineData(200, "<html>", false, StatusCode.Failed, null)]
    [InlineData(0, "", false, StatusCode.Failed, null)]
    public async Task Only_a_plain_200_with_something_in_it_is_a_success(int code, string body, bool successful, StatusCode status, string? read)
    {
        var server = new FakeServer(_ => (code, body));
        using var game = HeadlessGame.Start(setup => setup with { WebHandler = server });
        var sent = Client().SendAsync<Wish, Wish, Wish>("/wish", HttpMethod.Post, new Wish());
        game.Run(seconds: 0.2);

        var response = await sent;
        Assert.Equal((successful, status, code), (response.IsSuccessful, response.StatusCode, response.HttpStatusCode));
        // Folds both kinds of data into one text: the colour for ordinary data, "refused" and the
        // colour for error data, null for neither.
        Assert.Equal(read, response.Data?.Colour.ToString() ?? (response.ErrorData is { } error ? $"refused {error.Colour}" : null));
    }

    [Fact]
    public void The_body_travels_signed_and_the_secrets_stay_out_of_the_log()
    {
        const string Signature = "8633b040e0e12c95cadfd7dc21b865b28ea4068fa7b4eb3cebb717e2a52f42cb";
        const string Query = """{"a":"x y","none":null,"on":true,"push_token":"sesame"}""";
        // The escaped quotation mark inside intent_jwt tests the masking: if it ended there, c and
        // a closing quotation mark would be left in the log.
        const string Body = """{"a":"x y","none":null,"on":true,"token":"sesame","deep":{"intent_jwt":"ab\"c"}}""";
        // The answer is broken JSON that holds a token, so masking has to work on text that cannot
        // be parsed.
        var server = new FakeServer(_ => (200, """{"token":"sesame", broken"""));
        using var game = HeadlessGame.Start(setup => setup with { WebHandler = server });
        LoggerFactory.Default.Settings.LogLevel = LogLevel.Verbose;
        var client = Client();
        client.SignatureKey = "key";
        // An empty key is set after a real one, and the POST is still expected to carry a
        // signature.
        client.SignatureKey = "";
        client.BearerTokenAuthorization = "sesame";
        client.SendAsync<Wish, Wish>("/wish", HttpMethod.Post, Body, signed: true).Forget();
        client.SendAsync<Wish, Wish>("/wish", HttpMethod.Get, Query, signed: true).Forget();
        game.Run(seconds: 0.2);

        var (post, get) = (server.Asked[0], server.Asked[1]);
        Assert.Equal(("POST https://shop:81/wish", Body), (post.Line, post.Body));
        Assert.StartsWith($"Signature: {Signature} Authorization: Bearer sesame Content-Type: application/json", post.Headers);
        // For GET the JSON becomes the query: the space turns into a plus and null into an empty
        // value. Without a body there is no Signature header, although signing was asked for.
        Assert.Equal(("GET https://shop:81/wish?a=x+y&none=&on=true&push_token=sesame", "Authorization: Bearer sesame"), (get.Line, get.Headers));
        Assert.Equal(8, game.Lines.Count);
        Assert.DoesNotContain(game.Lines, line => line.Text.Contains("sesame") || line.Text.Contains("c\""));
    }

    /// <summary>
    /// The leading slash of "/wish" replaces the path and the query of this base address; only host
    /// and port remain.
    /// </summary>
    static EngineHttpClient Client() => new() { BaseUri = new Uri("https://shop:81/base/?old=1") };

    enum Colour
    {
        /// <summary>
        /// As the zero value, this is what a Wish holds when no colour was read.
        /// </summary>
        Black,
        Red,
    }

    sealed class Wish : RequestMessage
    {
        [JsonProperty("colour")]
        public Colour Colour { get; set; }
    }
}
