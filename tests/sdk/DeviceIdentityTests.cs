/*
 * Checks the identifiers that the platform hands over late, or not at all: advertising id, shared
 * app set id and push token. The tests set a delay or a refusal, wait through ResultOf, which
 * moves the game clock, and then compare both the answer and the time that passed. An id that has
 * not come within its time gives way to a zero id or null, so that callers do not wait forever.
 */
using Engine;
using KestRune;
using Platform;
using Xunit;

namespace Tests.Sdk;

public sealed class DeviceIdentityTests
{
    const string Id = "6f1c3f0e-7d9b-4c55-9a53-0c6a7e0a1b2c";

    /// <summary>
    /// A limited id is answered at once and a missing one after about a second. An id delayed by
    /// 2.5 seconds is noticed at about 3, and an endless delay is given up at 10. An id given by
    /// --idfa skips the waiting.
    /// </summary>
    [Theory]
    [InlineData("", 0, Id)]
    [InlineData("--advertising_id_limited", 0, IDFAHelper.ZeroIDFA)]
    [InlineData("--advertising_id_missing", 1, IDFAHelper.ZeroIDFA)]
    [InlineData("--advertising_id_delay 2.5", 3, Id)]
    [InlineData("--advertising_id_delay Infinity", 10, IDFAHelper.ZeroIDFA)]
    [InlineData("--advertising_id_delay Infinity --idfa given", 0, "given")]
    public void The_advertising_id_is_known_after_a_while_or_is_none(string arguments, double seconds, string expected)
    {
        using var game = HeadlessGame.Start(setup => setup with { Arguments = [.. arguments.Split(' '), "--advertising_id", Id] });
        Assert.Equal(expected, game.ResultOf(IDFAHelper.GetAsync()));
        Assert.Equal(expected, IDFAHelper.Get());
        Assert.Equal(seconds, game.Game.Clock.SinceStart.TotalSeconds, tolerance: 0.3);
    }

    [Fact]
    public void A_changed_permission_counts_after_a_refresh()
    {
        using var game = HeadlessGame.Start();
        var allowed = game.ResultOf(IDFAHelper.GetAsync());
        var heard = "";
        IDFAHelper.ForceRefreshed += () => heard = IDFAHelper.Get();

        AdvertisingId.Limited.Value = true;
        // The first answer is kept, so a change of permission goes unnoticed until ForceRefresh.
        Assert.Equal(allowed, game.ResultOf(IDFAHelper.GetAsync()));
        Assert.Equal(IDFAHelper.ZeroIDFA, game.ResultOf(IDFAHelper.ForceRefresh()));
        // The listener reads Get while it is being called, so the new id has to be in place before
        // ForceRefreshed is raised.
        Assert.Equal(IDFAHelper.ZeroIDFA, heard);
    }

    [Theory]
    [InlineData(0, 0, "shared")]
    [InlineData(4, 4, "shared")]
    [InlineData(double.PositiveInfinity, 10, null)]
    public void The_shared_id_is_waited_for_no_longer_than_ten_seconds(double delay, double seconds, string? expected)
    {
        using var game = HeadlessGame.Start();
        AppSetId.Id.Value = "shared";
        AppSetId.Delay.Value = delay;
        Assert.Equal(expected, game.ResultOf(SetAppIdPlugin.RequestSetAppId()));
        Assert.Equal(seconds, game.Game.Clock.SinceStart.TotalSeconds, tolerance: 0.3);
    }

    [Fact]
    public void A_push_token_that_came_too_late_is_there_the_next_time()
    {
        using var game = HeadlessGame.Start();
        PushToken.Delay.Value = 5;
        // Three attempts end before the token arrives at 5 seconds. The request itself lives on,
        // and the next 3 seconds carry the clock past its arrival.
        Assert.Null(game.ResultOf(PushTokenUtils.GetAndroidPushToken(attemptsCount: 3)));
        game.Run(seconds: 3);

        var later = PushTokenUtils.GetAndroidPushToken(attemptsCount: 3);
        // No frame has run since the call, so the token must have been kept from the earlier
        // request.
        Assert.True(later.IsCompleted);
        Assert.Equal(PushToken.Token.Value, game.ResultOf(later));
    }
}
