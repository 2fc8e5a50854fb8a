/*
 * Taps the rows of the settings sheet in wide, tall and low windows and checks that each tap
 * reaches its own row.
 */
using Blackjack;
using Blackjack.Look;
using Xunit;

namespace Engine.Tests;

public sealed class SheetTests
{
    [Theory]
    [InlineData(1600, 1000)]
    [InlineData(900, 1600)]
    [InlineData(1000, 600)]
    public void Every_row_of_a_sheet_can_be_pressed_in_windows_of_every_shape(int width, int height)
    {
        using var game = HeadlessGame.Start(setup => setup with { WindowSize = new(width, height) });
        Theme.Fill(game.Game.Style);
        var sheet = SettingsScreenTemplate.Sheet(game.Game.Style);
        var pressed = new List<string>();
        var rows = sheet.GetBelow<Selectable>();
        // Buttons tell of clicks and toggles of changes, so each kind needs its own handler to
        // write its name down.
        foreach (var row in rows)
        {
            if (row is Button button) button.Clicked += () => pressed.Add(button.Name);
            else if (row is Toggle toggle) toggle.Changed += _ => pressed.Add(toggle.Name);
        }

        game.Game.Scenes.First.Add(Flat.New("Canvas", new CanvasScaler(), new TouchReceiver()).With(sheet));
        game.Play(string.Join('\n', rows.Select(row => $"tap {row.Name}")));
        // Equal lists mean that each row answered exactly once and in order; a covered row, or one
        // out of reach, would leave its name out.
        Assert.Equal(rows.Select(row => row.Name), pressed);
    }
}
