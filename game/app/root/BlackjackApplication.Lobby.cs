using Blackjack.Lobby;

namespace Blackjack;

/// <content>The ways into the lobby.</content>
public sealed partial class BlackjackApplication
{
    /// <summary>There is never more than one.</summary>
    public static void OpenLobby(LobbyScreenIntent intent)
    {
        if (!Navigation.Stack.Any(static screen => screen is LobbyScreen)) Navigation.Push<LobbyScreen, LobbyScreenIntent>(intent);
    }

    /// <summary>At the table that the player's level opened last.</summary>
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
