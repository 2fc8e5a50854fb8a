using Engine;

namespace Platform;

/// <summary>The main object of the support desk: the language that it speaks, and whether it is ready.</summary>
public sealed class ZendeskMain : Component
{
    public enum Status
    {
        NotInitialised,
        InProgress,
        Initialised,
        Failed,
    }

    public Status InitialisationStatus { get; set; }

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
}
