/*
 * Runs the screen around the list: opening and closing, the countdown, the tutorial page and the
 * layers. OnScreenLoading lifts the top bar, starts CountDown and subscribes to QuestsUpdated,
 * which builds the list anew through InitialiseQuests. UpdateTimer runs about once a second, and
 * when the time is over it clears the rows and asks for new quests. OnClose ends the countdown,
 * the payouts and the subscription, while the top bar is let down only when the screen is
 * destroyed.
 */
using System.Globalization;
using Engine;
using KestRune;
using KestRune.UI;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>
/// Lists the quests and the time that is left for them, and pays those that are complete. The list is in QuestsScreen.List.cs,
/// the paying in QuestsScreen.Payout.cs.
/// </summary>
public sealed partial class QuestsScreen : UIScreen<QuestsScreenIntent>
{
    public required SceneObject questTargetTemplate;
    public required SceneObject questViewTemplate;
    public required FlatTransform questsTargetsRoot;
    public required FlatTransform questsItemsRoot;
    public required CanvasGroup questsCanvasGroup;
    public required ScrollView scrollRect;
    public required Label endTimeLabel;
    public required SceneObject endTimeContainer;
    public required SceneObject loadingPrompt;
    public required SceneObject popupContent;
    public required CanvasGroup popupContentCanvasGroup;
    public required SceneObject questsTutorial;
    public required CanvasGroup questsTutorialCanvasGroup;
    public required SoundEffectPlayer sfxTick;
    public required QuestsAnimationConfig questsAnimationConfig;

    /// <summary>Blurs the table. The top bar stands between it and the rest of this screen, and so stays in sight.</summary>
    public required Canvas glassCanvas;

    /// <summary>The width of each digit of the countdown, as a part of its size.</summary>
    public float timerMonospaceValue = 0.6f;

    /// <summary>
    /// Completed by the last frame of the opening. Both StartOpenAnimation and InitialiseQuests
    /// wait for it, so without that call neither goes on.
    /// </summary>
    readonly Completion tcsOpenAnimation = new();
    /// <summary>
    /// The change between list and tutorial that was started last. It is finished before another
    /// begins, so that two never pull at the same page.
    /// </summary>
    Sequence? pageTurn;
    bool isClosed;

    QuestsAnimationConfig Config => questsAnimationConfig;

    public override Task StartOpenAnimation()
    {
        // The base animation is started but not awaited; the task that counts is the one that
        // MarkCompletedOpenAnimation completes.
        base.StartOpenAnimation().Forget();
        return tcsOpenAnimation.Task;
    }

    /// <summary>Called by the last frame of the opening.</summary>
    public void MarkCompletedOpenAnimation() => tcsOpenAnimation.Complete();

    public override UIScreenAnalyticsEvent ScreenShownEvent() =>
        new() { Name = "Screen_Shown", ScreenName = "quests", Payload = new() { ["source"] = SDK.Analytics.Subgame } };

    public override void OnClose()
    {
        base.OnClose();
        // CountDown checks this after its wait and then ends.
        isClosed = true;
        StopShowing();
        Intent.UITopBar.EnableShopButton();
        Intent.QuestManager.QuestsUpdated -= InitialiseQuests;
    }

    public void UpdateTimer()
    {
        var timeLeft = Intent.EndDateTime - Game.Clock.Now;
        var hours = timeLeft.Hours > 0 ? Digits(timeLeft.Hours, "h ") : "";
        // Minutes stay when there are hours, even at zero: 1 hour and 5 seconds gives 01h 00m 05s,
        // but 4 minutes and 5 seconds gives 04m 05s.
        var minutes = timeLeft.Hours > 0 || timeLeft.Minutes > 0 ? Digits(timeLeft.Minutes, "m ") : "";
        endTimeLabel.Text = hours + minutes + Digits(timeLeft.Seconds, "s");
        endTimeContainer.Active = timeLeft > TimeSpan.Zero;
        if (timeLeft <= TimeSpan.Zero) WaitForNewQuests();
    }

    public void BackgroundClicked()
    {
        // Settles which page is up before the next line asks for it.
        pageTurn?.Finish();
        if (questsTutorial.Active) HideQuestsTutorial();
        else Close();
    }

    public void ShowQuestsTutorial()
    {
        BlackjackAnalytics.Instance.LogScreenShown("quests_info");
        pageTurn?.Finish();
        PutAway(questsTutorialCanvasGroup);
        questsTutorial.Active = true;
        // The list must not scroll beneath the tutorial; HideQuestsTutorial turns it on again.
        scrollRect.Enabled = false;
        pageTurn = new Sequence(this).Append(Turn(popupContentCanvasGroup, to: 0)).Append(Turn(questsTutorialCanvasGroup, to: 1));
    }

    public void HideQuestsTutorial()
    {
        pageTurn?.Finish();
        PutAway(popupContentCanvasGroup);
        // The content gets its size back while its alpha is still 0, and only then fades in.
        pageTurn = new Sequence(this)
            .Append(Turn(questsTutorialCanvasGroup, to: 0))
            .Call(() => questsTutorial.Active = false)
            .Append(popupContent.ScaleTo(1, Config.TutorialFadeDuration))
            .Call(() => scrollRect.Enabled = true)
            .Append(popupContentCanvasGroup.Fade(1, Config.TutorialFadeDuration));
    }

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        // From back to front come the glass, the top bar and this screen: with an order of 50 they
        // are at 48, 49 and 50.
        var order = Get<Canvas>()!.Order;
        glassCanvas.Order = order - 2;
        Intent.UITopBar.LiftTo(order - 1);
        Intent.UITopBar.DisableShopButton();

        StartRoutine(CountDown());
        Intent.QuestManager.QuestsUpdated += InitialiseQuests;
        loadingPrompt.Active = Intent.Quests.Count == 0;
        // With no quests yet, the prompt stays until QuestsUpdated brings some.
        if (Intent.Quests.Count > 0) InitialiseQuests();
    }

    protected override void OnDestroyed()
    {
        // The screen can be destroyed without an intent, or after the top bar is gone.
        if (Intent != null! && Intent.UITopBar.Exists()) Intent.UITopBar.LiftTo(null);
    }

    IEnumerator<Wait?> CountDown()
    {
        var second = Wait.RealSeconds(1);
        while (!isClosed)
        {
            UpdateTimer();
            yield return second;
        }
    }

    void WaitForNewQuests()
    {
        // Also raises showing, which makes an InitialiseQuests that is under way give up.
        RemoveRows();
        loadingPrompt.Active = true;
        Intent.QuestManager.UpdateActiveAllocation();
        Intent.QuestManager.AskForQuests();
    }

    /// <summary>
    /// The fixed width of the digits keeps the text from shifting as they change.
    /// </summary>
    string Digits(int number, string unit) =>
        string.Create(CultureInfo.InvariantCulture, $"<mspace={timerMonospaceValue}em>{number:D2}</mspace>{unit}");

    /// <summary>
    /// Scale and alpha both start at zero, so that the page can grow and fade in from nothing.
    /// </summary>
    static void PutAway(CanvasGroup page) => (page.Transform.LocalScale, page.Alpha) = (default, 0);

    Sequence Turn(CanvasGroup page, float to) =>
        new Sequence(this).Append(page.ScaleTo(to, Config.TutorialFadeDuration)).Join(page.Fade(to, Config.TutorialFadeDuration));
}
