/*
 * Checks how launch arguments are read, as raw text by name and as typed settings that keep their
 * value when the text cannot be parsed.
 */
using Engine;
using Xunit;

namespace Platform.Tests;

public sealed class LaunchArgumentsTests
{
    /// <summary>
    /// A double dash marks a name, so -5 is a value. A switch without a value gives an empty
    /// string, and a name that was not passed gives null.
    /// </summary>
    [Theory]
    [InlineData("gsurl", "http://localhost:8080")]
    [InlineData("adoverlay", "")]        // a bare switch before another name
    [InlineData("offset", "-5")]
    [InlineData("adlogs", "")]           // a bare switch at the end
    [InlineData("url", null)]
    public void A_name_gives_what_follows_it(string name, string? value)
    {
        using var game = HeadlessGame.Start(setup => setup with
        {
            Arguments = ["--gsurl", "http://localhost:8080", "--adoverlay", "--offset", "-5", "--adlogs"],
        });
        Assert.Equal(value, LaunchArguments.Get(name));
    }

    [Fact]
    public void Launch_arguments_choose_answers_and_nonsense_changes_nothing()
    {
        using var game = HeadlessGame.Start(setup => setup with
        {
            Arguments = ["--advertising_id_limited", "--dialog_answer", "--push_token_delay", "Infinity", "--api_level", "new"],
        });

        Assert.True(AdvertisingId.Limited.Value);
        Assert.True(SystemDialogs.ChosenAnswer.Value);
        Assert.Equal(double.PositiveInfinity, PushToken.Delay.Value);
        // "new" is no number, so the level stays 34 and the refusal is logged.
        Assert.Equal(34, SystemVersion.ApiLevel.Value);
        Assert.Contains(game.Lines, line => line.Text == "--api_level cannot be \"new\".");
    }
}
