using Engine;

namespace Kestrune.Privacy;

/// <summary>The consent platform's form. Where no law asks for consent, it is never shown.</summary>
public static class GoogleCMP
{
    static readonly PerGame<string> tcString = new("");

    public static bool ConsentRequired => false;

    /// <summary>What the player has agreed to, as advertisers write it.</summary>
    public static string TCString => tcString.Value;

    public static bool TCStringHasConsent => false;

    public static void ValidateIntegration()
    {
    }

    public static Task ShowPopup() => Task.CompletedTask;
}
