using System.Globalization;
using Engine;
using KestRune;

namespace Blackjack;

/// <summary>Gives the chips that cost only a wait, and remembers when it last did.</summary>
sealed class FreeChips
{
    const string LastTimeKey = "LastFreeChipsGotTime";
    const string ReceiptPrefix = "free_chips_";

    // Read only once: while the disk is full, the file would allow one gift after the other.
    static readonly PerGame<FreeChips> instance = new(() => new FreeChips());

    FreeChips()
    {
        LastTime = SimpleStorage.Instance.Load(LastTimeKey, DateTime.MinValue);
        foreach (var receipt in Profile.ReceiptsAfter(ReceiptPrefix))
        {
            var isTime = DateTime.TryParse(receipt, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var paid);
            if (isTime && paid > LastTime) LastTime = paid;
        }
    }

    public static FreeChips Instance => instance.Value;

    public DateTime LastTime { get; private set; }

    static DateTime Now => RunningGame.Current.Clock.UtcNow;

    static PlayerProfile Profile => BlackjackApplication.Instance.PlayerProfile;

    public void Give(long chips)
    {
        LastTime = Now;
        Profile.Pay($"{ReceiptPrefix}{LastTime:O}", () => BlackjackApplication.Instance.AddChips(chips, RewardOption.None, visualize: true));
        Save();
    }

    /// <inheritdoc cref="PlayerProfile.FollowClockBack"/>
    public void FollowClockBack()
    {
        if (LastTime <= Now) return;
        LastTime = Now;
        Save();
    }

    void Save() => SavedRecords.Write(LastTimeKey, SaveTime, isProgress: false);

    void SaveTime()
    {
        SimpleStorage.Instance.Save(LastTimeKey, LastTime);
        foreach (var time in Profile.ReceiptsAfter(ReceiptPrefix)) Profile.DropReceipt(ReceiptPrefix + time);
    }
}
