/*
 * Opens over the game in debug mode and drives the ad manager from its controls. Show builds the
 * screen, gives it the manager and adds it to the scene; OnStart then waits until the manager is
 * initialized before it swaps the bodies, restores the switches and starts the refresh. From then
 * on KeepButtonsFresh polls the ad units, so the handlers just change state and leave the unit
 * buttons to the next round. DebugScreenTemplate binds the handlers.
 */
using System.Globalization;
using Engine;
using Kestrune.BuildNumber;
using Kestrune.Ads.Fake;
using Kestrune.Logging;

namespace Kestrune.Ads;

/// <summary>The testers' panel of the ads: what is loaded, ads on demand, and the switches for logs, rules, test mode and fake ads.</summary>
public sealed partial class DebugScreen : CoveringScreen
{
    const string ShowBannerAdButtonText = "Show Banner";
    const string HideBannerAdButtonText = "Hide Banner";
    const float RefreshSeconds = 0.8f;

    /// <summary>
    /// Set by Show between the build and the scene, so code that runs during the build must not
    /// read it.
    /// </summary>
    AdManager adManager = null!;
    float timeCounter;
    Routine? message;

    FakeAdProvider FakeAds => adManager.FakeAdProvider;

    /// <summary>
    /// One decimal and a point in every culture: 12.34 seconds read "12.3".
    /// </summary>
    string Counter => timeCounter.ToString("0.0", CultureInfo.InvariantCulture);

    public static void Show(AdManager adManager)
    {
        if (!adManager.Proxy.AppInfo.DebugMode)
        {
            Log.Error("[RORIDU][Ads] Failed to show debug screen. Not an internal test user.");
            return;
        }

        var screen = new DebugScreenTemplate(Game.Style).Build();
        screen.adManager = adManager;
        Game.Scenes.First.Add(screen.Object);
    }

    public void Close() => Object.Destroy();

    public void ShowMediationDebugger() => adManager.ShowMediationDebugger();

    public void ToggleBannerAd()
    {
        if (adManager.BannerShouldBeShown) adManager.HideBanner();
        else adManager.ShowBanner();
        // The text follows BannerShouldBeShown, so it is set after the switch.
        LabelBannerButton();
    }

    public void MediationLogs(bool on) => adManager.DebugLogsEnabled = on;

    public void EnableFakeAds(bool on) => FakeAds.IsEnabled = on;

    /// <summary>
    /// Switching on also loads the fake ads that are missing, through the setter of AutoLoad.
    /// </summary>
    public void EnableFakeAdsAutoLoad(bool on) => FakeAds.AutoLoad = on;

    /// <param name="bypassed">On means that the rules are off.</param>
    public void SetRules(bool bypassed) => Game.Settings.SetInt(AdsConfigManager.RulesBypassEnabledPrefsKey, bypassed ? 1 : 0);

    public void SetTestMode(bool on) => NativeAdProvider.TestMode = on;

    public void LoadOrExpireFakeAdInterstitial()
    {
        // Expiring just raises a flag: the unit stays loaded until CheckIfAdsExpired finds it.
        // Loading by hand works with auto-load off too.
        if (FakeAds.InterstitialAdUnit.IsLoaded) FakeAds.IsInterstitialExpired = true;
        else FakeAds.LoadInterstitial();
    }

    public void LoadOrExpireFakeAdRewardedVideo()
    {
        if (FakeAds.RewardedVideoAdUnit.IsLoaded) FakeAds.IsRewardedVideoExpired = true;
        else FakeAds.LoadRewardedVideo();
    }

    public async void InitButtonPressed() => await adManager.Init();

    public async void IdfaButtonPressed()
    {
        var id = await adManager.Proxy.IDFA.Get();
        // For an identifier equal to the empty Guid, authorization is requested and the texts are
        // read anew. Any other is copied, null as an empty text.
        if (id == Guid.Empty.ToString())
        {
            await adManager.Proxy.IDFA.RequestAuthorization();
            await UpdateIdfaTexts();
            Tell("IDFA status updated");
        }
        else
        {
            Game.Device.Clipboard.Text = id ?? "";
            Tell("Copied to clipboard");
        }
    }

    protected override void Back() => Close();

    protected override async void OnStart()
    {
        (BodyNotInitialized.Active, Body.Active) = (true, false);
        while (!adManager.Initialized && this.Exists()) await Game.Clock.Delay(500);
        // The loop also ends when the screen is closed, and then there is nothing left to fill.
        if (!this.Exists()) return;
        (BodyNotInitialized.Active, Body.Active) = (false, true);

        // The identifier may take its time; nothing else waits for it.
        UpdateIdfaTexts().Forget();
        PackageVersionText.Text = "Version: 5.8.1-rc.5 Mediation stack: 21.0.0-rc.7";
        CurrentBuildText.Text = $"Build: Android ({BuildNumberProvider.BuildNumber})";
        PrimaryMediationText.Text = $"Primary mediation: {adManager.AdProvider!.Name}";
        LabelBannerButton();
        RestoreControls();
        // Starts last, since its first round reads the fake ads' switch that RestoreControls has
        // just set.
        StartRoutine(KeepButtonsFresh());
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        timeCounter += Game.Clock.FrameSeconds;
        TimeCounterText.Text = Counter;
        TimeNowText.Text = Game.Clock.LocalNow.ToString("HH:mm:ss", CultureInfo.InvariantCulture);
    }

    async Task UpdateIdfaTexts()
    {
        Idfa.Text = $"IDFA: {await adManager.Proxy.IDFA.Get()}";
        IdfaStatus.Text = $"IDFA Status: {adManager.Proxy.IDFA.Status()}";
    }

    void LabelBannerButton() => ToggleBannerAdsText.Text = adManager.BannerShouldBeShown ? HideBannerAdButtonText : ShowBannerAdButtonText;

    void RestoreControls()
    {
        // The switches are set without notice, because their handlers would write the same values
        // back, and the one for auto-load would start loading.
        FreqRulesToggle.SetIsOnWithoutNotify(Game.Settings.GetInt(AdsConfigManager.RulesBypassEnabledPrefsKey) == 1);
        FakeAdsEnabledToggle.SetIsOnWithoutNotify(FakeAds.IsEnabled);
        FakeAdsAutoLoadToggle.SetIsOnWithoutNotify(FakeAds.AutoLoad);
        MediationLogsToggle.SetIsOnWithoutNotify(adManager.DebugLogsEnabled);
        MetaTestModeToggle.SetIsOnWithoutNotify(NativeAdProvider.TestMode);
        // The drop-downs are built without options, so no placement can be read before this has
        // run.
        InterstitialAdPlacements.Init(
            Placements.AllInterstitialPlacements.Select(placement => placement.Id), DebugScreenAdPlacementsDropdown.InterstitialPrefsKey);
        RewardedVideoAdPlacements.Init(
            Placements.AllRewardedVideoPlacements.Select(placement => placement.Id), DebugScreenAdPlacementsDropdown.RewardedVideoPrefsKey);
    }

    IEnumerator<Wait?> KeepButtonsFresh()
    {
        while (true)
        {
            // The manager is asked anew in each round, so an ad that loads or expires shows up
            // after 0.8 seconds at the latest, give or take a frame.
            ShowUnits(InterstitialAdButtons, adManager.SelectInterstitialAdUnit(), ShowInterstitial);
            ShowUnits(RewardedAdUnitButtons, adManager.SelectRewardedVideoAdUnit(), ShowRewardedVideo);
            ShowFakeUnit(LoadFakeAdInterstitialButton, "Interstitial", FakeAds.InterstitialAdUnit, FakeAds.IsInterstitialExpired);
            ShowFakeUnit(LoadFakeAdRewardedVideoButton, "Rewarded Video", FakeAds.RewardedVideoAdUnit, FakeAds.IsRewardedVideoExpired);
            yield return Wait.Seconds(RefreshSeconds);
        }
    }

    void ShowFakeUnit(DebugScreenLoadAdButton button, string format, IAdUnit unit, bool expires)
    {
        // Once an ad is marked for expiry, its button stays locked until the provider's check has
        // taken the ad and cleared the mark.
        button.SetInteractable(FakeAdsEnabledToggle.IsOn && !expires);
        button.SetText($"{(unit.IsLoaded ? "Expire" : "Load")} Fake Ad {format}");
    }

    void Tell(string text)
    {
        // Callers get here after an await, when the screen may be gone.
        if (!this.Exists()) return;
        // An older message would otherwise clear the new text when its own second is over.
        message?.Stop();
        message = StartRoutine(ShowForASecond());

        IEnumerator<Wait?> ShowForASecond()
        {
            InfoText.Text = text;
            yield return Wait.Seconds(1);
            InfoText.Text = "";
        }
    }
}
