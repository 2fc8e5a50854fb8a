using Blackjack;
using Engine;
using KestRune;
using Tests.Screens;
using Xunit;

namespace Tests.House;

/// <summary>Shortcuts for moving around a played game.</summary>
static class HouseGuest
{
    public static PlayerProfile Profile => BlackjackApplication.Instance.PlayerProfile;

    /// <summary>A game that a player of this level has come back to.</summary>
    public static PlayedGame AtLevel(int level, object? config = null, string[]? arguments = null, string? language = null) =>
        new(language, arguments, _ =>
        {
            if (config != null) SDKCore.RemoteConfig.SetLocalOverrides(JSON.Serialize(config));
            new SavedRecords().Save(PlayerProfile.ProfileKey, new PlayerData { Level = level });
        });

    /// <summary>The names of the open screens, the table's first.</summary>
    public static string Screens(this PlayedGame game) => string.Join(' ', game.Navigation.Stack.Select(static screen => screen.Name));

    public static bool CanTap(this PlayedGame game, string control) => game.Headless.Game.Canvases.FindControl(control).Exists();

    /// <summary>Presses a control without letting go.</summary>
    public static void Hold(this PlayedGame game, string control)
    {
        var (input, canvases) = (game.Headless.Game.Input, game.Headless.Game.Canvases);
        input.MovePointer(canvases.VisibleMiddle(canvases.FindControl(control)!)!.Value);
        input.PressPointer();
    }

    public static List<Uri> OpenedPages(this PlayedGame game)
    {
        var opened = new List<Uri>();
        game.Headless.Game.Device.OpenWith = opened.Add;
        return opened;
    }

    /// <summary>Nothing covers the table, nothing blocks it, and nothing has gone wrong.</summary>
    public static void ExpectBackAtTable(this PlayedGame game)
    {
        Assert.Equal("GameScreen", game.Screens());
        Assert.True(game.Navigation.InputEnabled);
        Assert.Empty(game.Headless.Errors());
    }
}
