/*
 * Checks that each change in a player's chips has a known cause. Look runs after each frame: it
 * follows the current profile and table, whose events add to the booked sum, and notes videos and
 * purchases. Balance then compares the change in chips with that sum, and a remainder must be free
 * chips or match open claims, or a Fault is thrown. The last position outlives a restart of the
 * game, so chips lost or gained in between are noticed too. ExpectNothingOwed finally looks for
 * rewards, purchases and quests that were not paid.
 */
using Backend;
using Blackjack;
using Blackjack.DailyChallenges;
using Engine;
using KestRune;
using Platform;
using static Blackjack.BlackjackGame;

namespace Tests.Play;

/// <summary>Keeps its own account of a player's chips over all starts, and complains of any that come or go without cause.</summary>
sealed class ChipBook(Household house, ISet<string> seen)
{
    readonly HashSet<long> paidByServer = [];
    readonly HashSet<string> paidAtTheStore = [];
    readonly Dictionary<string, long> questsOwed = [];
    readonly List<Claim> claims = [];
    /// <summary>
    /// Rewards of levels reached since the claims were last forgotten; a video may pay one of them
    /// once more.
    /// </summary>
    readonly HashSet<long> levelRewards = [];
    PlayerProfile? profile;
    BlackjackGame? rules;
    /// <summary>
    /// The record as last read, so that it is parsed only when its text changes.
    /// </summary>
    string storeRecord = "";
    /// <summary>
    /// The button of the video counted last. It stays on screen for many frames, but the video may
    /// be claimed once.
    /// </summary>
    SceneObject? lastVideo;
    /// <summary>
    /// Starts at the earliest possible date, so the first free chips need no wait.
    /// </summary>
    DateTime lastFreeChips;
    Position? last;
    /// <summary>
    /// Chips explained since the last balance, negative when more were lost than won.
    /// </summary>
    long booked;
    /// <summary>
    /// The part of the booked chips that the table itself reported in the running round.
    /// </summary>
    long ofThisRound;

    static BlackjackApplication Root => BlackjackApplication.Instance;

    static DailyChallengeManager Challenges => Root.DailyChallengeManager;

    static LiveOpsInApps InApps => (LiveOpsInApps)SDK.InApps;

    static IEnumerable<long> ShopVideos =>
        from item in InApps.Shop?.ItemsOf(BlackjackIAPService.ShopSection) ?? []
        where InApps.IsAvailable
        let product = InApps.GetProduct(item.ProductId)
        where product is { IsAd: true }
        select product.Rewards!.Sum(static reward => reward.Quantity);

    IEnumerable<GrantedReward> Granted => house.Server.Players.All.SelectMany(static player => player.Rewards);

    IEnumerable<GrantedReward> UnpaidByServer => Granted.Where(reward => !paidByServer.Contains(reward.Id));

    /// <summary>It may be paid once, or never: not every message is opened.</summary>
    public void ExpectGift(long chips) => claims.Add(new("gift", [chips]));

    /// <summary>Messages and videos end with the game that showed them, except for gifts that were opened and not yet shown.</summary>
    public void ForgetClaims()
    {
        var giftsWait = house.Game.Settings.GetText("Blackjack_WaitingGifts") is not ("" or "[]");
        claims.RemoveAll(claim => !(giftsWait && claim.Cause == "gift"));
        levelRewards.Clear();
    }

    /// <summary>Call it after every frame.</summary>
    public void Look()
    {
        // When the clock is set back, the wait begins anew.
        if (lastFreeChips > house.Game.Clock.UtcNow) lastFreeChips = house.Game.Clock.UtcNow;
        if (GameHost.Current.PlayerProfile is not { } now) return;
        if (profile != now) Follow(now);
        if (RegularGameMode.Instance?.Game is { } table && rules != table) Follow(table);
        NoteVideo();
        NotePurchases();

        var before = last ??= Current();
        var moved = (before.Credit, before.Unclaimed, before.Resets) != (now.Credit, now.UnclaimedReward, now.NumberOfResets);
        // Booked chips also call for a balance when nothing moved, since a win that is announced
        // but not credited is a fault too.
        if (moved || booked != 0) Balance(before);
        foreach (var quest in Root.QuestManager.Quests)
        {
            if (quest.IsRewardDue) questsOwed[quest.SaveKey] = quest.Config.CoinsReward;
        }
    }

    /// <summary>For the time when the game has had every chance to pay.</summary>
    public void ExpectNothingOwed()
    {
        // Needs an earlier Look that found a profile, as there is no position to compare with
        // before that.
        Balance(last!.Value);
        if (UnpaidByServer.FirstOrDefault() is { } reward) throw new Fault($"{reward.Reward} from \"{reward.Source}\" never arrived");
        // A purchase in the store's record must have a server reward with the same transaction.
        if (paidAtTheStore.Except(Granted.Select(static granted => granted.TransactionId)).FirstOrDefault() is { } purchase)
        {
            throw new Fault($"the purchase {purchase} brought nothing");
        }

        if (questsOwed.Count > 0) throw new Fault($"{questsOwed.Keys.First()} was never paid");
    }

    Position Current() =>
        new(profile!.Credit, profile.UnclaimedReward, profile.NumberOfResets, Challenges.DailyChallengesProgress.GetPassedDaysCount());

    void Follow(PlayerProfile started)
    {
        profile = started;
        started.LevelUp += level =>
        {
            var reward = BlackjackConfig.GetPlayerLevelData(level)!.Reward;
            levelRewards.Add(reward);
            Book("level up", reward);
        };
    }

    void Follow(BlackjackGame table)
    {
        (rules, ofThisRound) = (table, 0);
        table.PlayerCreditUpdate += chips => (booked, ofThisRound) = (booked + chips, ofThisRound + chips);

        // During a round the table's own figures count. When it is over, they are checked against the cards.
        table.GameEnded += (results, _) =>
        {
            // Replaces the table's own sum by what the cards are worth. If the table reported 150
            // for a hand that wins 100, this books -50, and the 50 credited too much are left
            // without a cause.
            booked += WinningsOf(table, results) - ofThisRound;
            ofThisRound = 0;
        };
    }

    static long WinningsOf(BlackjackGame table, GameResult[] results)
    {
        // Insurance is settled apart from the hands: 50 insured and no dealer blackjack cost 50,
        // so a win of 100 brings 50 in total.
        var insurance = table.Dealer.HasNaturalBlackjack ? table.InsurancePayout.Of(table.Player.Insurance) : -table.Player.Insurance;
        // A busted hand loses its bet whatever the results say at its place.
        return insurance + table.Player.Hands.Select((hand, place) => (hand.IsBusted ? GameResult.LoseBust : results[place]) switch
        {
            GameResult.WinBlackjack => table.BlackjackPayout.Of(hand.Bet),
            GameResult.Win => hand.Bet,
            GameResult.Draw => 0,
            _ => -hand.Bet,
        }).Sum();
    }

    /// <summary>A video that was watched to its end pays once, whatever it was offered for.</summary>
    void NoteVideo()
    {
        if (!house.Game.Input.KeysAreHeld || house.Game.Scenes.Find("AdContinue") is not { Active: true } end || end == lastVideo) return;
        lastVideo = end;
        // It is not known here what the video was offered for, so any one of these amounts may
        // settle the claim.
        claims.Add(new("video", [BlackjackConfig.AmountOfCoinsPerVideo, Challenges.DcReward, .. ShopVideos, .. levelRewards]));
    }

    void NotePurchases()
    {
        if (house.Game.Settings.GetText("Store.OpenPurchases") is not { Length: > 0 } record || record == storeRecord) return;
        storeRecord = record;
        // Transactions are only added, so a purchase that leaves the record is still expected to
        // bring something.
        paidAtTheStore.UnionWith(JSON.Deserialize<OpenPurchase[]>(record)!.Select(static purchase => purchase.TransactionId));
    }

    void Balance(Position before)
    {
        var now = Current();
        last = now;
        BookServerRewards();
        BookQuests();
        // This comes after rewards and quests, because the new start books only what they leave
        // unexplained. From 40 chips to an initial 1000 with nothing booked, it books 960. With
        // any other credit nothing is booked here.
        if (now.Resets != before.Resets)
        {
            if (now.Credit == BlackjackConfig.PlayerInitialBalance) Book("new start", now.Credit - before.Credit - booked);
        }
        else if (now.DaysPassed != before.DaysPassed)
        {
            Book("challenge won", (now.DaysPassed - before.DaysPassed) * Challenges.DcReward);
        }

        // Credit and unclaimed chips count together, so claiming a reward leaves no remainder:
        // 1000 and 500 become 1500 and 0.
        var rest = now.Credit + now.Unclaimed - before.Credit - before.Unclaimed - booked;
        booked = 0;
        if (rest != 0 && !IsFreeChips(rest) && !IsClaimed(rest)) throw new Fault($"{rest} chips have no cause: {before} became {now}");
    }

    void BookServerRewards()
    {
        foreach (var granted in UnpaidByServer.Where(reward => profile!.HasReceived(reward.Id)).ToList())
        {
            // Rewards that are not coins are marked as well, or they would be reported as never
            // arrived.
            paidByServer.Add(granted.Id);
            if (granted.Reward.Type != "coins") continue;
            var percents = (int?)granted.Metadata?.GetValueOrDefault("percents") ?? 100;
            // The division drops fractions: 333 coins at 50 percent are 166.
            Book(granted.TransactionId == null ? "server's gift" : "purchase", granted.Reward.Quantity * percents / 100);
        }
    }

    void BookQuests()
    {
        foreach (var (key, chips) in questsOwed.ToList())
        {
            // A quest counts as paid once it is no longer due. If its chips did not come, the
            // booked sum exposes that in the same balance.
            if (Root.QuestManager.Quests.Any(quest => quest.SaveKey == key && quest.IsRewardDue)) continue;
            questsOwed.Remove(key);
            Book("quest paid", chips);
        }
    }

    bool IsFreeChips(long chips)
    {
        var waited = (house.Game.Clock.UtcNow - lastFreeChips).TotalSeconds >= BlackjackConfig.TimerForCoinsWithoutAds;
        var offered = house.Game.Scenes.FindFirst<AddCoinsScreen>().Exists();
        // The amount must be exact, the wait over and the offer on screen. Only then does the wait
        // begin anew.
        if (chips != BlackjackConfig.AmountOfCoinsWithoutAds || !waited || !offered) return false;
        lastFreeChips = house.Game.Clock.UtcNow;
        seen.Add("free chips");
        return true;
    }

    /// <summary>Messages that were opened while the game started are paid in one frame.</summary>
    bool IsClaimed(long chips)
    {
        // Tries one claim, then two, then three, and takes the first fit, so no more claims are
        // used up than needed.
        var fitting = Enumerable.Range(1, 3).Select(count => Fitting(chips, count, first: 0)).FirstOrDefault(static found => found != null);
        foreach (var claim in fitting ?? [])
        {
            claims.Remove(claim);
            seen.Add(claim.Cause);
        }

        return fitting != null;
    }

    /// <summary>Finds so many claims that add up to the chips. Those with the fewest possible amounts are tried first.</summary>
    Claim[]? Fitting(long chips, int count, int first)
    {
        if (count == 0) return chips == 0 ? [] : null;
        // The search goes on behind the chosen place, so no claim is used twice. For 750 chips, a
        // gift of 500 leaves 250, which a video with the amounts 100 and 250 can settle. Claims
        // with few amounts go first, which saves the flexible ones for later.
        var ways =
            from place in Enumerable.Range(first, claims.Count - first)
            orderby claims[place].Amounts.Length
            from amount in claims[place].Amounts
            let others = Fitting(chips - amount, count - 1, place + 1)
            where others != null
            select (Claim[])[claims[place], .. others];
        return ways.FirstOrDefault();
    }

    void Book(string cause, long chips)
    {
        booked += chips;
        seen.Add(cause);
    }

    readonly record struct Position(long Credit, long Unclaimed, int Resets, int DaysPassed);

    /// <summary>Allows one payment of one of these amounts.</summary>
    sealed record Claim(string Cause, long[] Amounts);
}
