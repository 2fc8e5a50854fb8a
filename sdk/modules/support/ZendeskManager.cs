/*
 * Opens the support desk from a template and holds it, with its settings, in state kept per game.
 * Open closes an earlier desk, instantiates the template and waits for its Initialized event; only
 * then does it attach the closing and analytics handlers and show the requested page. When the
 * support form opens, OnSupportOpened hands it the player's credentials and the custom fields. The
 * desk's Closed event leads back to Close, which destroys the object and clears the state.
 */
using Engine;
using Kestrune.Logging;
using Platform;

namespace KestRune.Zendesk;

/// <summary>Opens the support desk, and adds to each request what support needs to know of player and device.</summary>
public static class ZendeskManager
{
    const string TemplateName = "Zendesk";

    static readonly PerGame<State> state = new(() => new());

    /// <summary>The desk's own fields, which the game never fills.</summary>
    public static ISet<string> IgnoredFields => state.Value.IgnoredFields;

    public static IZendeskDataProvider ZendeskDataProvider
    {
        get => state.Value.DataProvider;
        set => state.Value.DataProvider = value;
    }

    public static IZendeskAnalyticsDelegate ZendeskAnalyticsDelegate
    {
        get => state.Value.AnalyticsDelegate;
        set => state.Value.AnalyticsDelegate = value;
    }

    public static bool ForcePortraitOrientation
    {
        get => state.Value.ForcePortrait;
        set => state.Value.ForcePortrait = value;
    }

    /// <summary>From the moment that the desk begins to load until it is gone.</summary>
    public static bool IsZendeskOpen => state.Value.Instance.Exists();

    /// <summary>The desk's main object is there when the call returns.</summary>
    public static void OpenHelpCenter() => Open(static desk => desk.OpenHelpCenter()).Forget();

    /// <summary>Goes straight to the form for a new request.</summary>
    public static void OpenSupport() => Open(static desk => desk.OpenNewRequest("")).Forget();

    /// <summary>
    /// Does nothing without an open desk, because the deletion goes through that desk's own Support
    /// object.
    /// </summary>
    public static void DeleteUserInfo()
    {
        if (state.Value.Instance is { } desk && desk.Exists()) desk.Support.DeleteUserInfo();
    }

    static async Task Open(Action<ZendeskMain> show)
    {
        // Looked up before Close, so that a missing template throws while an earlier desk is still
        // left open.
        var template = RunningGame.Current.Resources.Asset<ZendeskTemplate>(TemplateName)
            ?? throw new InvalidOperationException($"The support template \"{TemplateName}\" is missing from the packaged resources.");
        Close();
        var desk = state.Value.Instance = template.Instantiate();
        if (ForcePortraitOrientation) TurnUpright(desk);

        var initialized = new Completion<ZendeskMain.Status>();
        desk.Initialized += status => initialized.Complete(status);
        var status = await initialized.Task;
        // During the wait the desk may be gone, for instance because a second Open closed it; no
        // page may then be shown on it.
        if (!desk.Exists()) return;
        if (status != ZendeskMain.Status.Initialised) Log.Error($"[KRN][Zendesk] Failed to initialize zendesk. Current status is {status}");

        desk.Closed += Close;
        desk.HelpCenterOpened += static () => ZendeskAnalyticsDelegate.LogOpenHelpCenter();
        desk.Support.SupportOpened += () => OnSupportOpened(desk.Support);
        desk.Support.RequestSent += static () => ZendeskAnalyticsDelegate.LogSendMessageToSupport();
        show(desk);
    }

    static void TurnUpright(ZendeskMain desk)
    {
        // Taken before the canvas handler turns the screen. A non-null value also tells Close that
        // there is a rotation to give back.
        state.Value.OrientationBefore = new ScreenOrientation();
        desk.CanvasInitialized += () =>
        {
            desk.ApplySafeArea();
            ScreenRotation.Current.Orientation = ScreenRotation.Turn.Portrait;
        };
    }

    static void Close()
    {
        var open = state.Value;
        if (!open.Instance.Exists()) return;
        // A desk opened without forced portrait has no value here, so its closing leaves the
        // rotation alone.
        if (open.OrientationBefore is { } before)
        {
            if (before.IsLandscape) ScreenRotation.Current.Orientation = ScreenRotation.Turn.LandscapeLeft;
            ScreenRotation.Current.Orientation = ScreenRotation.Turn.AutoRotation;
        }

        // Detached before Destroy, so that a Closed event raised during the teardown could not
        // enter this method again.
        open.Instance.Closed -= Close;
        open.Instance.Object.Destroy();
        (open.Instance, open.OrientationBefore) = (null, null);
    }

    static void OnSupportOpened(ZendeskSupport support)
    {
        ZendeskAnalyticsDelegate.LogOpenSupport();
        // The patterns also reject null, so a player with only a name or only an e-mail stays
        // unset, as does one whom the desk has already authenticated.
        if (ZendeskDataProvider.GetUserCredentials() is { UserEmail: { Length: > 0 } email, UserName: { Length: > 0 } name }
            && !support.WasUserAuthenticated)
        {
            support.SetUser(email, name);
        }

        support.SetInvisibleCustomFields(CustomFields.Build(support.CustomFieldsFile, ZendeskDataProvider.GetFields(), IgnoredFields));
    }

    sealed class State
    {
        /// <summary>
        /// CustomFields.Build skips these names without a warning. IgnoredFields hands out this
        /// very set, so a game can add to it.
        /// </summary>
        public readonly HashSet<string> IgnoredFields =
            ["Subject", "Description", "Status", "Type", "Priority", "Group", "Assignee", "Title", "Category"];

        public IZendeskDataProvider DataProvider = new BaseZendeskDataProvider();
        public IZendeskAnalyticsDelegate AnalyticsDelegate = new ZendeskDefaultAnalyticsDelegate();
        public bool ForcePortrait;
        public ScreenOrientation? OrientationBefore;
        public ZendeskMain? Instance;
    }
}
