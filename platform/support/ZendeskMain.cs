using Engine;

namespace Platform;

/// <summary>The main object of the support desk: whether it is ready, the language that it speaks, and its window.</summary>
public sealed class ZendeskMain : Component
{
    public static readonly Answer<Status> Outcome = new("support_status", "how the support desk's start ends; Initialised", () => Status.Initialised);

    HelpWindow? window;

    internal ZendeskMain(ZendeskTemplate template)
    {
        Template = template;
        Support = new ZendeskSupport(template);
    }

    public enum Status
    {
        NotInitialised,
        InProgress,
        Initialised,
        Failed,
    }

    public event Action<Status>? Initialized;

    /// <summary>Raised first, while the desk's look can still be changed.</summary>
    public event Action? CanvasInitialized;

    public event Action? HelpCenterOpened;

    /// <summary>The player has left the desk.</summary>
    public event Action? Closed;

    public Status InitialisationStatus { get; private set; }

    public ZendeskSupport Support { get; }

    /// <summary>The English name of a language.</summary>
    public string Locale { get; set; } = "English";

    public string CurrentLocaleCode => Locale switch
    {
        "Japanese" => "ja",
        "French" => "fr",
        "Spanish" => "es",
        "German" => "de",
        "Portuguese" => "pt-BR",
        _ => "en-US",
    };

    /// <summary>The code of the language in which the help center is to be read, in place of the one above.</summary>
    public string? HelpCenterLocaleOverride { get; set; }

    internal ZendeskTemplate Template { get; }

    internal bool KeepsToSafeArea { get; private set; }

    /// <summary>The desk knows no regions, so among the kinds of a language it takes the player's own.</summary>
    internal Language Language
    {
        get
        {
            var (texts, wanted) = (Game.Translations, WithoutRegion(HelpCenterLocaleOverride ?? CurrentLocaleCode));
            return WithoutRegion(texts.Current.Code) == wanted ? texts.Current : texts.ByCode(wanted) ?? texts.Languages[0];

            static string WithoutRegion(string code) => code.Split('-')[0];
        }
    }

    HelpWindow Window => window.Exists() ? window : window = HelpWindow.Open(this, () => Closed?.Invoke());

    public void ApplySafeArea() => KeepsToSafeArea = true;

    public void OpenHelpCenter()
    {
        Window.ShowArticles();
        HelpCenterOpened?.Invoke();
    }

    public void OpenNewRequest(string initialText) => Window.ShowForm(initialText);

    protected override void OnCreated()
    {
        InitialisationStatus = Status.InProgress;
        LateAnswer.Call(afterSeconds: 0, () =>
        {
            if (!this.Exists()) return;
            CanvasInitialized?.Invoke();
            InitialisationStatus = Outcome.Value;
            Initialized?.Invoke(InitialisationStatus);
        });
    }

    protected override void OnDestroyed()
    {
        if (window.Exists()) window.Object.Destroy();
    }
}
