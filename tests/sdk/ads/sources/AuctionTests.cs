/*
 * Checks the auction for bidding ad units against a server that the stage runs in place of the
 * real one. A test sets the server's price or disturbs its answer, starts a config with a bidding
 * unit, and then reads the recorded request, the loaded ad, the log or the analytics. The last
 * tests on the client call it directly, without a started config. Expected requests are put
 * together from constant fragments, written with single quotes for reading and compared after the
 * real quotes are replaced.
 */
using System.Text;
using Backend;
using Kestrune.Ads.Http;
using Newtonsoft.Json.Linq;
using Xunit;
using static Tests.Sdk.Ads.SourcesStage;

namespace Tests.Sdk.Ads;

public sealed class AuctionTests : IDisposable
{
    /// <summary>
    /// Leaves the object in 'imp' open, so that a case can add fields of its own bidder, such as
    /// 'ext', before closing it. The order of the fields matters, because the request is compared
    /// as text.
    /// </summary>
    const string Terms = "'regs':{'coppa':0},'test':0,'at':2,'tmax':2000,'cur':['USD'],"
        + "'imp':[{'id':'wont-affect-bidding-but-cant-be-null','instl':1,'tagid':'77_int','bidfloor':2.1,'banner':{'w':0,'h':0}";

    /// <summary>
    /// The system is set to "iOS 17" in the test, yet 'android' is expected: only the version, 17,
    /// is taken from that text.
    /// </summary>
    const string Device = "'device':{'ifa':'" + AdvertisingId + "','lmt':0,'dnt':0,'os':'android','osv':'17'}";
    const string App = "'ver':'VERSION','bundle':'com.kestrune.blackjack'";

    /// <summary>
    /// The path of this address is dropped: "/some/path/" does not appear in the request, which
    /// goes to "/qvm/auction" on the same host and port.
    /// </summary>
    readonly SourcesStage stage = new("--qvmurl", "http://localhost:5000/some/path/");

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData("meta", "{'facebook':{'id':'ID','user':{'buyeruid':'TOKEN'},'ext':{'platformid':'77'},"
        + Device + ",'app':{'publisher':{'id':'77'}," + App + "}," + Terms + "}]}}")]
    [InlineData("liftoff", "{'vungle':{'id':'ID'," + Device + ",'app':{'id':'app'," + App + "},"
        + Terms + ",'ext':{'vungle':{'bid_token':'TOKEN'}}}]}}")]
    public void A_bid_at_the_floor_wins_and_no_secret_is_logged(string source, string bidderData)
    {
        (stage.Server.Auction.Price, stage.Headless.Game.Device.OperatingSystem) = (2.1f, "iOS 17");
        // Price and floor are both 2.1, so the test fails if the floor is compared as a strict
        // lower bound.
        stage.Start(Interstitials(Unit(source, "77_int", floor: 2.1f)) + "mediation_settings: { liftoff: { android_app_id: 'app' } }");

        var (request, ad) = (stage.Requests.Single(), stage.Interstitial.AdInfo);
        // Splitting at the quotes makes each JSON string a piece of its own. Single also fails if
        // the token were sent twice.
        var token = request.Text.Split('"').Single(text => text.StartsWith("bidder-", StringComparison.Ordinal));
        Assert.Equal("http://localhost:5000/qvm/auction", request.Address.AbsoluteUri);
        // Auction id, token and app version differ from run to run or build to build, so they are
        // swapped for fixed words before the texts are compared.
        Assert.Equal($"{{'bidder_data':{bidderData}}}".Replace("VERSION", stage.Headless.Game.Device.AppVersion),
            request.Text.Replace(ad.AuctionId!, "ID").Replace(token, "TOKEN").Replace('"', '\''));
        // The price is for a thousand impressions, so a bid of 2.1 earns 0.0021 for one.
        Assert.Equal(2.1f * 0.001f, ad.Revenue);

        var log = string.Join('\n', stage.Headless.Lines);
        // Makes sure that the answer was logged at all; otherwise the search for secrets below
        // would pass on an empty log.
        Assert.Contains("sdk_rendering_data", log);
        Assert.All([token, AdvertisingId, "won-by"], secret => Assert.DoesNotContain(secret, log));
    }

    /// <summary>
    /// In the case with two bids, the first one, of 1, is judged and the 9 behind it is not used. A
    /// missing payload has two outcomes: an empty rendering object is a named failure, while a
    /// missing object ends in an exception, and the failure then carries no auction id.
    /// </summary>
    [Theory]
    [InlineData(200, "{ bids: [] }", "Bidder made no bids", true)]
    [InlineData(200, "{ bids: [{ price: 1 }, { price: 9 }] }", "Bidder made a bid for ad unit \"int\" of 1 which was below the floor of 2", true)]
    [InlineData(200, "{ bids: [{ price: 9, sdk_rendering_data: {} }] }", "The bid has no payload", true)]
    [InlineData(200, "{ bids: [{ price: 9 }] }", "Exception with message: ", false)]
    [InlineData(200, " ", "Exception with message: ", false)]
    [InlineData(200, "<html>", "Bid request failed", true)]
    [InlineData(204, "", "Bid request failed", true)]
    [InlineData(404, "{}", "Bid request failed", true)]
    [InlineData(500, "<html>", "Bid request failed", true)]
    [InlineData(0, "", "Bid request failed", true)]
    public void An_auction_without_a_usable_bid_is_a_failed_load(int status, string body, string error, bool namesAuction)
    {
        // Status 0 stands for a server that never answers. Each other status is answered with the
        // given body, so a 200 with a web page also counts as a failed request.
        stage.Server.Disturb("/qvm/auction", status == 0 ? Trouble.Silence : Trouble.Answer(new(status, Encoding.UTF8.GetBytes(body))));
        stage.Start(Interstitials(Unit("meta", "int", floor: 2)));
        // Silence ends only by a timeout, so the clock has to run 30 seconds before the failure is
        // reported.
        if (status == 0) stage.Run(30);
        var failure = stage.Sent("Ad_Request_FailedToLoad_Interstitial").Single();
        Assert.StartsWith(error, (string)failure["error"]!);
        Assert.Equal(namesAuction, failure.ContainsKey("auction_id"));
    }

    [Theory]
    [InlineData("{ bidder_data: {} }", 400)]
    [InlineData("{ bidder_data: { nobody: {} } }", 400)]
    [InlineData("{ bidder_data: { vungle: { id: 'a' } } }", 422)]
    public void The_server_refuses_a_request_without_a_known_bidder_and_its_token(string body, int status)
    {
        var client = new AdsHttpClient { BaseUri = new(Host) };
        var answer = stage.Headless.ResultOf(client.SendAsync<JObject, JObject>("/qvm/auction", HttpMethod.Post, body));
        // A refusal still counts as completed, since an answer arrived. Its body is put into
        // ErrorData and Data stays null, so callers have to look at the HTTP status as well.
        Assert.Equal((StatusCode.Completed, status, null), (answer.StatusCode, answer.HttpStatusCode, answer.Data));
        Assert.NotNull(answer.ErrorData!["message"]);
    }

    [Fact]
    public void An_auction_that_another_took_over_does_not_fail_the_ad_later()
    {
        // The same unit stands twice in the config, so two loads compete for it. Running for 31
        // seconds goes past the time at which the silent auction above is given up, and no late
        // failure may be reported for the ad that is loaded.
        var unit = Unit("meta", "int");
        stage.Start(Interstitials(unit, unit));
        stage.Run(31);
        Assert.True(stage.Interstitial.IsLoaded);
        Assert.Empty(stage.Sent("Ad_Request_FailedToLoad_Interstitial"));
    }

    [Fact]
    public void A_GET_carries_its_content_in_the_query()
    {
        var client = new AdsHttpClient { BaseUri = new(Host), BearerTokenAuthorization = "pass" };
        // The fields of the JSON become query parameters: "a&b" is escaped as a%26b, true is
        // written in lower case, and the body stays empty.
        stage.Headless.ResultOf(client.SendAsync<JObject, JObject>("/ask", HttpMethod.Get, "{ text: 'a&b', on: true }"));
        var request = stage.Requests.Single();
        Assert.Equal(
            ("/ask?text=a%26b&on=true", "", "Bearer pass"), (request.Address.PathAndQuery, request.Text, request.Header("Authorization")));
    }
}
