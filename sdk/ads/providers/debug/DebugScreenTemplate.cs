/*
 * Builds the object tree of the debug screen and connects it to a DebugScreen. Build lays out the
 * parts under fixed names, finds most of them again by name to fill the screen's properties,
 * covers the game with the sheet and the blocker, and lets Bind attach the handlers. A part that
 * is renamed in the layout must therefore be renamed in the lookups of Build and Bind too. Texts
 * left empty here are filled by the running screen.
 */
using Engine;

namespace Kestrune.Ads;

/// <summary>One sheet with three columns: interstitials, rewarded videos, and the switches. Facts and clocks stand above them.</summary>
sealed class DebugScreenTemplate(Style style)
{
    /// <summary>Above the game's screens, below what blocks them during an ad.</summary>
    public const int Order = 25_500;

    const float Width = 1300;
    const float Low = 60;
    /// <summary>
    /// Taller than the other buttons because a status can have three lines: mediation, ad unit and
    /// network.
    /// </summary>
    const float UnitHeight = 88;
    /// <summary>
    /// Also the limit for the screen: a sixth unit of the manager gets no button.
    /// </summary>
    const int UnitsShown = 5;

    public DebugScreen Build()
    {
        var body = Flat.Column(style.Gap,
            Flat.Columns(style.Gap * 2,
                Flat.Column(0, Line("Version"), Line("Build"), Line("PrimaryMediation"), Line("Idfa"), Line("IdfaStatus")),
                Flat.Column(0, Clock("Now", "Time"), Clock("Counter", "Seconds open"), Clock("BeforeShow", "Ad began at"),
                    Clock("AfterShow", "Ad ended at"), Line("Info"))),
            Flat.Columns(style.Gap, Format("Interstitial", "Interstitial"), Format("Rewarded", "Rewarded Video"), Tools()));
        // Takes the place of the body until the manager is initialized; OnStart shows one of the
        // two at a time.
        var notInitialized = Flat.Column(
            style.Gap, style.Body.Label("The ads are not initialized.", TextAlign.Middle), Button("InitAds", "Initialize"));
        // Kept out of the sheet and handed to Cover beside it; ShowAd turns it on for the length
        // of the delay.
        var blocker = Flat.New("DelayBlocker", new Picture(style.Backdrop)).Filling().With(style.WaitingRing());
        blocker.Active = false;
        var sheet = style.Sheet(Width, "Ads", notInitialized, body);

        // The "!" checks nothing: a name that is not found fails right here, but a part that lacks
        // the component yields null and fails when it is used.
        T Part<T>(string name) where T : class => sheet.Find(name)!.Get<T>()!;
        // The order within the button arrays matters, as ShowUnits gives the unit at index 0 to
        // the first button.
        var screen = new DebugScreen
        {
            Body = body,
            BodyNotInitialized = notInitialized,
            Blocker = blocker,
            Idfa = Part<Label>("Idfa"),
            IdfaStatus = Part<Label>("IdfaStatus"),
            InfoText = Part<Label>("Info"),
            ToggleBannerAdsText = Part<IShowsText>("Banner"),
            PackageVersionText = Part<Label>("Version"),
            CurrentBuildText = Part<Label>("Build"),
            PrimaryMediationText = Part<Label>("PrimaryMediation"),
            TimeCounterText = Part<Label>("Counter"),
            TimeCounterBeforeShowText = Part<Label>("BeforeShow"),
            TimeCounterAfterShowText = Part<Label>("AfterShow"),
            TimeNowText = Part<Label>("Now"),
            MediationLogsToggle = Part<Toggle>("MediationLogs"),
            FakeAdsEnabledToggle = Part<Toggle>("FakeAds"),
            FakeAdsAutoLoadToggle = Part<Toggle>("FakeAdsAutoLoad"),
            FreqRulesToggle = Part<Toggle>("BypassRules"),
            MetaTestModeToggle = Part<Toggle>("TestMode"),
            ShowAdsWithDelayedWrapperToggle = Part<Toggle>("DelayedShow"),
            InterstitialAdPlacements = Part<DebugScreenAdPlacementsDropdown>("InterstitialPlacement"),
            RewardedVideoAdPlacements = Part<DebugScreenAdPlacementsDropdown>("RewardedPlacement"),
            InterstitialAdButtons = [.. sheet.Find("InterstitialColumn")!.GetBelow<DebugScreenAdUnitButton>()],
            RewardedAdUnitButtons = [.. sheet.Find("RewardedColumn")!.GetBelow<DebugScreenAdUnitButton>()],
            LoadFakeAdInterstitialButton = Part<DebugScreenLoadAdButton>("FakeInterstitial"),
            LoadFakeAdRewardedVideoButton = Part<DebugScreenLoadAdButton>("FakeRewarded"),
        };
        // Comes before Bind, which looks for the buttons under the screen's object.
        screen.Cover("KestruneAdsDebugScreen", Order, sheet, blocker);
        Bind(screen);
        return screen;
    }

    /// <summary>
    /// Toggles hand their new state to the handler. "DelayedShow" has no handler, because ShowAd
    /// reads that switch itself at each show.
    /// </summary>
    static void Bind(DebugScreen screen)
    {
        OnClick("Close", screen.Close);
        OnClick("InitAds", screen.InitButtonPressed);
        OnClick("Banner", screen.ToggleBannerAd);
        OnClick("MediationDebugger", screen.ShowMediationDebugger);
        OnClick("CopyIdfa", screen.IdfaButtonPressed);
        // Null leaves the choice of the unit to the manager.
        OnClick("ShowInterstitial", () => screen.ShowInterstitial(null));
        OnClick("ShowRewarded", () => screen.ShowRewardedVideo(null));
        OnClick("FakeInterstitial", screen.LoadOrExpireFakeAdInterstitial);
        OnClick("FakeRewarded", screen.LoadOrExpireFakeAdRewardedVideo);
        screen.MediationLogsToggle.Changed += screen.MediationLogs;
        screen.FakeAdsEnabledToggle.Changed += screen.EnableFakeAds;
        screen.FakeAdsAutoLoadToggle.Changed += screen.EnableFakeAdsAutoLoad;
        screen.FreqRulesToggle.Changed += screen.SetRules;
        screen.MetaTestModeToggle.Changed += screen.SetTestMode;

        void OnClick(string name, Action handler) => screen.Object.Find(name)!.OnClick(handler);
    }

    /// <summary>
    /// Derives the names of a whole column from one: "Rewarded" gives "RewardedPlacement",
    /// "ShowRewarded", "FakeRewarded", "RewardedUnit1" to "RewardedUnit5" and "RewardedColumn". The
    /// words appear just on the show button.
    /// </summary>
    SceneObject Format(string name, string words)
    {
        var placements = style.DropDown($"{name}Placement", []).Sized(0, Low);
        // Sits on the drop-down's own object, since that is where it looks for the DropDown.
        placements.Add(new DebugScreenAdPlacementsDropdown());
        var column = Flat.Column(style.Gap / 2,
            [
                placements,
                Button($"Show{name}", $"Show {words}"),
                Button($"Fake{name}", "", new DebugScreenLoadAdButton()),
                .. Enumerable.Range(1, UnitsShown).Select(place => Unit($"{name}Unit{place}")),
            ]);
        column.Name = $"{name}Column";
        return column;
    }

    /// <summary>
    /// The banner button gets its words from LabelBannerButton, once the manager can tell whether
    /// the banner should be shown.
    /// </summary>
    SceneObject Tools() => Flat.Column(style.Gap / 2,
        Switches(), Button("Banner", ""), Button("MediationDebugger", "Mediation Debugger"), Button("CopyIdfa", "Copy IDFA"));

    SceneObject Switches() => style.Rows(
        Switch("MediationLogs", "page", "Mediation logs"),
        Switch("BypassRules", "shield", "Bypass rules"),
        Switch("TestMode", "search", "Test mode"),
        Switch("DelayedShow", "clock", "Delayed show"),
        Switch("FakeAds", "video", "Fake ads"),
        Switch("FakeAdsAutoLoad", "auto", "Auto-load fakes"));

    SceneObject Switch(string name, string icon, string text) => style.SwitchRow(name, icon, text).Sized(0, style.TallRowHeight);

    SceneObject Button(string name, string text, Button? button = null) => style.QuietButton(name, text, button: button).Sized(0, Low);

    /// <summary>
    /// InitAsEnabled writes to the first Label below the button, so another label placed ahead of
    /// "Status" would take its text.
    /// </summary>
    SceneObject Unit(string name) =>
        style.QuietButton(name, "", button: new DebugScreenAdUnitButton())
            .Sized(0, UnitHeight).With(Words("Status").Filling(left: style.Gap * 1.5f));

    /// <summary>
    /// The name goes to the label of the value and not to the row, so that Build finds the text
    /// that has to change.
    /// </summary>
    SceneObject Clock(string name, string meaning) =>
        Flat.Row(style.Gap, style.Small.Label(meaning, flow: TextFlow.Label).Sized(170, 0), Line(name).Sized(140, 27));

    SceneObject Line(string name) => Words(name).Sized(0, 27);

    SceneObject Words(string name) =>
        Flat.New(name, new Label(new TextFormat(style.Level) { Verbatim = true, Place = TextPlace.Middle, Leading = 1.25f }));
}
