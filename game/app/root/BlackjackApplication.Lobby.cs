using Blackjack.Lobby;

namespace Blackjack;

/// <content>Opening the lobby.</content>
public sealed partial class BlackjackApplication
{
    /// <summary>Opens the lobby as soon as no move is under way, unless it is open already.</summary>
    public static async void OpenLobby(LobbyScreenIntent intent)
    {
        await Instance.WaitForEndOfMove();
        if (!Navigation.Stack.Any(static screen => screen is LobbyScreen)) Navigation.Push<LobbyScreen, LobbyScreenIntent>(intent);
    }

    /// <summary>Opens the lobby at the table that the player's level unlocked last.</summary>
    public Task OpenLobbyOnLastOpenedTable()
    {
        OpenLobby(new(PlayerProfile.LastUnlockedTable?.Position ?? 0));
        return Task.CompletedTask;
    }

    public Task OpenLobbyOnSpecificTable(string tableId)
    {
        if (BlackjackConfig.GetRegularTableConfig(tableId) is not { } table) return OpenLobbyOnLastOpenedTable();
        OpenLobby(new(table.Position));
        return Task.CompletedTask;
    }
}
