using Engine;
using KestRune.Analytics;
using Kestrune.AgeVerification;
using Kestrune.NativePopup;
using Xunit;

namespace Tests.Sdk;

/// <summary>What another game can put in the place of a service that it does not want.</summary>
public sealed class SwitchedOffServicesTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so each has its own game, which
    /// Dispose ends.
    /// </summary>
    readonly HeadlessGame game = HeadlessGame.Start();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Nobody_is_left_waiting_for_a_service_that_is_switched_off()
    {
        var adjust = new DummyAdjustManager();
        Task[] calls = [adjust.Init(), adjust.GetId(), new DummyNativePopup().ShowPopup("Title", "Question", "Yes", "No")];
        // The game is not run in between, so the tasks must be complete on return.
        Assert.All(calls, static call => Assert.True(call.IsCompletedSuccessfully));
    }

    [Fact]
    public void With_a_gate_that_never_cares_the_age_is_not_asked_for()
    {
        var service = AgeVerificationService.Create(new NullGateClient());
        // The disabled outcome comes with no age signal, which shows that the platform's age check
        // was left out.
        var data = game.ResultOf(service.InitializeAsync(TestContext.Current.CancellationToken)).Value!.Value.Data!;
        Assert.Equal((GateOutcome.Disabled, null), (data.GateResponse!.Outcome, data.AgeSignal));
    }
}
