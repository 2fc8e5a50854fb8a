using System.Diagnostics.CodeAnalysis;
using Engine;

namespace KestRune.TechArt;

/// <summary>Looks up texts whose term may be missing.</summary>
public static class LocalizationUtils
{
    /// <summary>The translation of a term, or the fallback where no term is given.</summary>
    [return: NotNullIfNotNull(nameof(fallback))]
    public static string? GetLocalizedText(string? key, string? fallback) =>
        string.IsNullOrEmpty(key) ? fallback : RunningGame.Current.Translations.Get(key);
}
