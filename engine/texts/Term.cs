using System.Globalization;

namespace Engine;

/// <summary>The key of a translated text. It is looked up in the player's language each time that it is needed.</summary>
/// <param name="Name">Its name in the files of texts.</param>
public readonly record struct Term(string Name)
{
    public static implicit operator string(Term term) => term.ToString();

    /// <summary>The text with its placeholders filled.</summary>
    public string With(params object[] values) => string.Format(CultureInfo.InvariantCulture, ToString(), values);

    public override string ToString() => RunningGame.Current.Translations.Get(Name);
}
