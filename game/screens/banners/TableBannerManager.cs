using Blackjack.Lobby;
using Engine;
using KestRune.UI;
using Kestrune.Logging;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>
/// Decides when the two banners show, and for how long. They share one place: the one about the next table pushes the other
/// aside, which returns if its time has not run out meanwhile.
/// </summary>
public sealed class TableBannerManager : SceneSingleton<TableBannerManager>
{
    public required PlayTableBanner playTableBanner;
    public required NextTableBanner nextTableBanner;
    public float playTableBannerDuration = 5;
    public float nextTableBannerDuration = 5;
    public float nextTableBannerStartDelay = 1;

    INavigation navigation = null!;
    DailyChallengeManager dailyChallengeManager = null!;
    TableConfig? playTableConfig;
    TableConfig? nextTableConfig;
    double nextPlayBannerCloseTime;
    double nextTableBannerCloseTime;

    static PlayerProfile PlayerProfile => BlackjackApplication.Instance.PlayerProfile;

    static string? CurrentTableId => BlackjackApplication.Instance.TableConfig?.TableId;

    /// <summary>For the last few deals of each cycle.</summary>
    static bool PlayBannerIsDue
    {
        get
        {
            var (between, deals) = (BlackjackConfig.HandsBetweenTableSurfacing, GameStatistics.Instance.SessionGameCount);
            var cycle = between + BlackjackConfig.TableSurfacingForHands;
            return (cycle == 0 ? deals : deals % cycle) >= between && PlayerProfile.Level > 1;
        }
    }

    TableConfig? UntriedChallenge =>
        dailyChallengeManager is { DcOn: true, IsDailyChallengeUnlocked: true, DailyChallengesProgress.TodayAttemptsNumber: 0 }
            ? dailyChallengeManager.DailyChallengeTableConfig
            : null;

    /// <summary>Stands still while a round or another screen hides the banners, or their time would run out unseen.</summary>
    double Now { get; set; }

    /// <summary>False after rounds that were dealt automatically, as there was no moment between them.</summary>
    bool PlayBannerWasSeen => nextPlayBannerCloseTime < Now + playTableBannerDuration;

    public void Initialize(INavigation navigation, DailyChallengeManager dailyChallengeManager)
    {
        this.navigation = navigation;
        this.dailyChallengeManager = dailyChallengeManager;
    }

    public void HandlePlayBanner()
    {
        // Chosen anew, since the round has changed what the player can pay.
        var due = PlayBannerIsDue || (playTableConfig != null && !PlayBannerWasSeen);
        HidePlayTableBanner();
        if (due) ShowPlayTableBanner();
    }

    public void ShowPlayTableBanner()
    {
        playTableConfig = null;
        if (BlackjackConfig.TableConfigs is not { Length: > 0 } tables)
        {
            Log.Error("TableConfigs array is empty.");
            return;
        }

        var best = tables.OrderBy(static table => table.Position)
            .LastOrDefault(static table => table.MinDenomination <= PlayerProfile.Credit && table.UnlockLevel <= PlayerProfile.Level);
        if (best == null) return;
        playTableConfig = best.TableId == CurrentTableId ? UntriedChallenge : best;
        if (OpenPlayBanner()) nextPlayBannerCloseTime = Now + playTableBannerDuration;
    }

    public void HidePlayTableBanner()
    {
        playTableConfig = null;
        playTableBanner.Hide();
        nextPlayBannerCloseTime = Now;
    }

    public void ShowNextTableBanner()
    {
        // A level's chips can land while the next table is being set up. That table shows the banner by itself.
        if (navigation == null) return;
        List<TableConfig> tables = [.. BlackjackConfig.TableConfigs ?? []];
        if (dailyChallengeManager is { DcOn: true, DailyChallengeTableConfig: { } challenge }) tables.Add(challenge);
        nextTableConfig = tables.Where(static table => table.UnlockLevel > PlayerProfile.Level).MinBy(static table => table.UnlockLevel);
        if (OpenNextBanner()) nextTableBannerCloseTime = Now + nextTableBannerDuration;
    }

    public void HideNextTableBanner()
    {
        nextTableConfig = null;
        nextTableBanner.Hide();
    }

    protected override void OnStart() => StartRoutine(FirstBanners());

    protected override void OnUpdate()
    {
        if (playTableBanner.Object.ActiveInTree && BlackjackApplication.TableIsUncovered) Now += Game.Clock.FrameSeconds;
        if (Now > nextTableBannerCloseTime)
        {
            if (nextTableConfig != null || nextTableBanner.IsActivated) HideNextTableBanner();
            if (!playTableBanner.IsActivated) ResumePlayBanner();
        }

        if (Now > nextPlayBannerCloseTime && playTableConfig != null) HidePlayTableBanner();
    }

    /// <summary>The banners are destroyed with the same scene, so there is no need to unsubscribe.</summary>
    IEnumerator<Wait?> FirstBanners()
    {
        nextTableBanner.Clicked += HideNextTableBanner;
        nextTableBanner.Enabled += () => OpenNextBanner();
        playTableBanner.Clicked += OnPlayBannerClicked;
        playTableBanner.Enabled += () =>
        {
            if (nextTableConfig == null) ResumePlayBanner();
        };
        yield return Wait.Seconds(nextTableBannerStartDelay);
        if (navigation == null) yield break;
        if (PlayBannerIsDue) ShowPlayTableBanner();
        ShowNextTableBanner();
    }

    void ResumePlayBanner()
    {
        if (Now < nextPlayBannerCloseTime) OpenPlayBanner();
    }

    bool OpenPlayBanner()
    {
        if (playTableConfig == null || playTableConfig.TableId == CurrentTableId) return false;
        playTableBanner.Show(playTableConfig, dailyChallengeManager.DcReward);
        return true;
    }

    bool OpenNextBanner()
    {
        // The round that hid the banner may have opened the table.
        if (nextTableConfig == null || PlayerProfile.Level <= 1 || PlayerProfile.Level >= nextTableConfig.UnlockLevel) return false;
        playTableBanner.Hide();
        nextTableBanner.Show(nextTableConfig, dailyChallengeManager.DcReward);
        return true;
    }

    void OnPlayBannerClicked()
    {
        var offered = playTableConfig;
        HidePlayTableBanner();
        if (offered != null) navigation.Push<LobbyScreen, LobbyScreenIntent>(new((offered as RegularGameTableConfig)?.Position));
    }
}
