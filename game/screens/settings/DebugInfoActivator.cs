using Engine;
using KestRune;

namespace Blackjack;

/// <summary>The hidden way to the developers' screen. Once it has been found it stays open until the game ends.</summary>
public sealed class DebugInfoActivator : Component, IPointerClick
{
    const int ClicksToOpen = 8;

    static readonly PerGame<int> clicks = new(0);

    public required SettingsScreen settingsScreen;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (++clicks.Value >= ClicksToOpen) settingsScreen.ShowDebugInfo();
    }

    protected override void OnCreated()
    {
        if (SDK.GameServer.DebugMode) clicks.Value = ClicksToOpen;
    }
}
