/*
 * Checks how consent is read from a TC string, asked for in a popup and passed on to the SDK. One
 * test writes strings into GoogleCMP and counts the purposes it reads; the others go through
 * Answer, which plays a script of taps against the popup, and then compare stored string, GDPR
 * status and events. xUnit builds a new instance for each case, so each starts its own game.
 */
using Engine;
using KestRune;
using KestRune.GoogleCMP;
using Kestrune.Popups;
using Platform;
using Tests.App;
using Xunit;

namespace Tests.Sdk.Privacy;

public sealed class ConsentTests : IDisposable
{
    // Written by the advertisers' own encoder.
    const string Accepted = "CQNlwwAQNlwwAACABAENBkFgAP_gAAAAAAYgAAAAAAAA.IAAA.YAAAAAAAAAAA";
    const string Refused = "CQNlwwAQNlwwAACABAENBkFgAAAAAAAAAAYgAAAAAAAA.IAAA.YAAAAAAAAAAA";

    /// <summary>
    /// A TC string carries the time of its creation, so the clock starts at a fixed moment;
    /// otherwise the strings made in the game could not equal the constants above.
    /// </summary>
    readonly HeadlessGame game = HeadlessGame.Start(setup => setup with
    {
        Arguments = ["--consent_required"],
        StartTime = new DateTimeOffset(2025, 3, 1, 17, 30, 0, TimeSpan.Zero),
    });

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The last three strings are the accepted one with damage: one character short before the dot,
    /// a first letter B instead of C, and the slash of plain Base64 where the URL-safe alphabet has
    /// an underscore.
    /// </summary>
    [Theory]
    [InlineData(Accepted, 11)]
    [InlineData(Refused, 0)]
    [InlineData(null, 0)]
    [InlineData("CQNlwwAQNlwwAACABAENBkFgAP_gAAAAAAYgAAAAAAA.AAAAA", 0)]
    [InlineData("BQNlwwAQNlwwAACABAENBkFgAP_gAAAAAAYgAAAAAAAA", 0)]
    [InlineData("CQNlwwAQNlwwAACABAENBkFgAP/gAAAAAAYgAAAAAAAA", 0)]
    public void A_broken_string_consents_to_nothing(string? text, int purposes)
    {
        GoogleCMP.TCString = text;
        Assert.Equal(purposes, GoogleCMP.TCStringPurposesConsentsCount);
    }

    /// <summary>
    /// Closing the popup with Escape counts as an answer too: the switch that was tapped before is
    /// dropped, and the question is not put again.
    /// </summary>
    [Theory]
    [InlineData("tap AcceptAll", 11)]
    [InlineData("tap AllowAds\ntap SaveChoice", 3)]
    [InlineData("tap SaveChoice", 0)]
    [InlineData("tap AllowAds\ntap RefuseAll", 0)]
    [InlineData("tap AllowAds\nkey Escape", 0)]
    public void Only_what_the_player_has_given_is_recorded_and_reported_and_nobody_is_asked_twice(string steps, int purposes)
    {
        var events = new EventLog();
        Assert.True(GoogleCMP.ConsentRequired());
        Answer(steps);
        Assert.Equal((purposes, purposes > 0), (GoogleCMP.TCStringPurposesConsentsCount, SDK.DataRegulations.GDPRConsentStatus));
        // The event must carry the very string that was stored, and without a single purpose there
        // must be no event.
        Assert.Equal(purposes > 0 ? [GoogleCMP.TCString] : [], events.Of("GDPR_Consent").Select(payload => (string?)payload["tcstring"]));
        Assert.False(GoogleCMP.ConsentRequired());
    }

    [Fact]
    public void Consent_can_be_withdrawn_in_the_same_run()
    {
        GoogleCMPPlugin.UpdateDelay.Value = 2;
        GoogleCMP.ConsentRequired();
        Answer("tap AcceptAll");
        Assert.Equal(Accepted, GoogleCMP.TCString);
        // Answer shows the popup without asking ConsentRequired, which is how a player who has
        // already answered can answer again.
        Answer("tap RefuseAll");
        Assert.Equal((Refused, false), (GoogleCMP.TCString, SDK.DataRegulations.GDPRConsentStatus));
    }

    /// <summary>
    /// The task of Show must have completed half a second after the last step, so a script that
    /// leaves the popup open fails here.
    /// </summary>
    void Answer(string steps)
    {
        var shown = new GoogleCMPPopup().Show("App_Start");
        game.Play($"wait 1\n{steps}\nwait 0.5");
        Assert.True(shown.IsCompletedSuccessfully);
    }
}
