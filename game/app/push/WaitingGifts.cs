using Engine;
using KestRune;

namespace Blackjack.PushNotifications;

/// <summary>
/// A message cannot be opened twice, so its gift is noted in the settings until the disk has the chips. A ticket is the gift's name and
/// what tells it from others of that name.
/// </summary>
static class WaitingGifts
{
    const string Setting = "Blackjack_WaitingGifts";
    const string ReceiptPrefix = "gift_";
    const char AfterName = '#';

    public static string[] Tickets => StoredSettingsEx.GetObject<string[]?>(Setting, null) ?? [];

    static RunningGame Game => RunningGame.Current;

    static PlayerProfile Profile => BlackjackApplication.Instance.PlayerProfile;

    public static string GiftOf(string ticket) => ticket.LastIndexOf(AfterName) is >= 0 and var end ? ticket[..end] : ticket;

    /// <summary>Returns the gift's ticket.</summary>
    public static string Add(string gift)
    {
        var ticket = $"{gift}{AfterName}{Game.Chance.Guid():N}";
        Keep([.. Tickets, ticket]);
        return ticket;
    }

    /// <param name="grant">Gives the chips to the profile. It is not called when an earlier run has done that.</param>
    public static void Redeem(string ticket, Action grant)
    {
        if (Tickets.Contains(ticket) && !Profile.HasReceipt(ReceiptPrefix + ticket)) Profile.Pay(ReceiptPrefix + ticket, grant);
        if (!Game.Files.KeepsProgress || !GameHost.Current.Records.IsSaved(PlayerProfile.ProfileKey)) return;

        var paid = Profile.ReceiptsAfter(ReceiptPrefix);
        if (!Keep([.. Tickets.Where(waiting => !paid.Contains(waiting))])) return;
        foreach (var redeemed in paid) Profile.DropReceipt(ReceiptPrefix + redeemed);
    }

    static bool Keep(string[] tickets)
    {
        StoredSettingsEx.SetObject(Setting, tickets);
        return Game.Settings.Save();
    }
}
