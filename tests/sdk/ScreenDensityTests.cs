/*
 * Checks that the screen density comes from the device model, with 96 for names that do not match
 * exactly, until remote values override it.
 */
using Engine;
using KestRune;
using Xunit;

namespace Tests.Sdk;

public sealed class ScreenDensityTests
{
    [Theory]
    [InlineData("iPhone14,2", 460)]
    [InlineData("iphone14,2", 96)]
    [InlineData("Desktop", 96)]
    public void The_remote_configuration_overrules_what_is_known_of_a_model(string model, float known)
    {
        using var game = HeadlessGame.Start();
        game.Game.Device.Model = model;
        Assert.Equal(known, KRNScreen.dpi);
        Assert.Equal(known / 160, KestRune.TechArt.DeviceDisplay.scaleFactor);

        SDKCore.RemoteConfig.NewValuesFetched(
            JSON.Deserialize<Dictionary<string, object?>>($$$"""{"ios_screen_dpi_overrides": {"{{{model}}}": 320}}"""));
        Assert.Equal(320, KRNScreen.dpi);
        // 320 / 160 gives the scale of 2, while width and height stay in plain pixels.
        Assert.Equal((2, 1280, 800), (DeviceDisplay.scaleFactor, DeviceDisplay.width, DeviceDisplay.height));

        // An empty set of values withdraws the override, so the density must not be cached.
        SDKCore.RemoteConfig.NewValuesFetched([]);
        Assert.Equal(known, KRNScreen.dpi);
    }
}
