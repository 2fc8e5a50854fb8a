/*
 * Offers a fixed amount of chips, then makes the player wait before the next gift. Loading reads
 * the time of the last gift from storage and fills in the texts, and updating swaps the button for
 * a countdown while TimeLeft is above zero. A press pays and stores the new time, which the next
 * loading reads.
 */
using System.Globalization;
using Engine;
using KestRune;
using KestRune.UI;
using Kestrune.Platform.Extra;
using Kestrune.Logging;

namespace Blackjack;

/// <summary>Gives chips for free, again and again, with a wait between.</summary>
public sealed class AddCoinsScreen : UIScreen<EmptyIntent>
{
    const string LastTimeKey = "LastFreeChipsGotTime";

    DateTime lastTime;

    static long Amount => BlackjackConfig.AmountOfCoinsWithoutAds;

    static TimeSpan Wait => TimeSpan.FromSeconds(BlackjackConfig.TimerForCoinsWithoutAds);

    /// <summary>
    /// Zero or less means the chips are ready. With a wait of 300 seconds, 240 seconds after the
    /// last gift leave 60.
    /// </summary>
    TimeSpan TimeLeft => lastTime + Wait - Game.Clock.UtcNow;

    public void OnClickFreeChips()
    {
        if (TimeLeft <= TimeSpan.Zero)
        {
            SimpleStorage.Instance.Save(LastTimeKey, Game.Clock.UtcNow);
            BlackjackApplication.Instance.AddChips(Amount, RewardOption.None, visualize: true);
            Log.Info("[Blackjack][Ads] Add free coins without an Ad.");
        }

        Close();
    }

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        // With nothing stored, the earliest date puts the end of the wait far in the past, so the
        // first gift is ready at once.
        lastTime = SimpleStorage.Instance.Load(LastTimeKey, DateTime.MinValue);
        var chips = TextExtensions.GetDelimiterFormattedNumber(Amount);
        Write("Text", Localization.Mask.AddCoinsScreenFreeBody.With(chips, Minutes(Wait)));
        Write("FreeChips", Localization.Mask.AddCoinsScreenButtonGetChips.With(chips));
        Object.Find("FreeChips")!.Get<Button>()!.Clicked += OnClickFreeChips;
        Object.Find("Close")!.Get<Button>()!.Clicked += Close;
        // Sets the button and the countdown right before the first regular update.
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        var left = TimeLeft;
        Object.Find("FreeChips")!.Active = left <= TimeSpan.Zero;
        Object.Find("TimeLeft")!.Active = left > TimeSpan.Zero;
        if (left > TimeSpan.Zero) Write("TimeLeft", Minutes(left));
    }

    static string Minutes(TimeSpan time) => time.ToString(@"mm\:ss", CultureInfo.InvariantCulture);

    void Write(string name, string text) => Object.Find(name)!.Get<IShowsText>()!.Text = text;
}
