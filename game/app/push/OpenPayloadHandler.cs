/*
 * Follows the Open_In value of an opened message. Handle starts GoTo without waiting for it, so it
 * returns before the move is over; a missing value, or one that is not a string, does nothing.
 */
using Engine;
using KestRune.UI;

namespace Blackjack.PushNotifications;

/// <summary>Goes to the place that a message names: the daily challenge, the lobby, or else a table.</summary>
sealed class OpenPayloadHandler(INavigation navigation, DailyChallengeManager dailyChallengeManager)
    : PushNotificationPayloadHandler(navigation)
{
    public const string OpenInKey = "Open_In";
    public const string OpenInDcValue = "Daily_Challenges";
    public const string OpenInLobbyValue = "Lobby";

    public override void Handle(IReadOnlyDictionary<string, object?> payload)
    {
        if (payload.GetValueOrDefault(OpenInKey) is string place) GoTo(place).Forget();
    }

    Task GoTo(string place)
    {
        var game = BlackjackApplication.Instance;
        if (Is(OpenInDcValue) && GameMode.Instance.Type == GameType.RegularGame && dailyChallengeManager.DcOn)
        {
            return game.HandleOpenInDC(openedFromPush: false);
        }

        // Whatever is not the lobby goes on as a table name, even Daily_Challenges when a
        // condition above fails. Case is ignored, so "lobby" opens the lobby.
        return Is(OpenInLobbyValue) ? game.OpenLobbyOnLastOpenedTable() : game.HandleOpenInTable(place, openedFromPush: false);

        bool Is(string known) => place.Equals(known, StringComparison.OrdinalIgnoreCase);
    }
}
