using System.Globalization;
using Engine;

namespace Kestrune.PushNotifications;

/// <summary>Makes up the ids of notifications.</summary>
public static class NotificationUtils
{
    public static int GetRandomNotificationId()
    {
        var game = RunningGame.Current;
        var now = game.Clock.LocalNow.ToString("yyMMddHHmmssffffff", CultureInfo.InvariantCulture);

        // The base library's hash differs from run to run.
        var hash = now.Aggregate(0, static (sum, digit) => unchecked((sum * 31) + digit));
        return unchecked((hash < 0 ? -hash : hash) + game.Chance.Int(10_000));
    }
}
