using System.Globalization;

namespace Engine;

/// <summary>
/// The texts of the game, each by its term, in every language that has a file under "texts", and the language that the player
/// chose. Whoever adds a term adds it to all files.
/// </summary>
public sealed class Translations
{
    const string ChosenLanguageSetting = "Engine.Language";

    readonly RunningGame game;
    readonly HashSet<string> reported = [];
    IReadOnlyList<Language>? languages;
    Language? current;

    public Translations(RunningGame game) => this.game = game;

    /// <summary>Raised after the language was set, even to the same one.</summary>
    public event Action? Changed;

    /// <summary>In the order in which players see them.</summary>
    public IReadOnlyList<Language> Languages => languages ??= game.Resources.Asset<List<Language>>("texts/languages") ?? [Nameless];

    public Language Current => current ??= ByName(game.Settings.GetText(ChosenLanguageSetting)) ?? OfTheSystem;

    static Language Nameless => new() { Name = "English", Code = "en" };

    Language OfTheSystem
    {
        get
        {
            var system = game.Stepped ? CultureInfo.InvariantCulture : CultureInfo.CurrentUICulture;
            return Usable(ByCode(system.Name)) ?? Usable(ByCode(game.Device.Language)) ?? Languages[0];

            static Language? Usable(Language? found) => found is { Enabled: true } ? found : null;
        }
    }

    public Language? ByName(string name) => Languages.FirstOrDefault(language => language.Name == name);

    public Language? ByCode(string code) => Languages.FirstOrDefault(language => language.Code == code);

    /// <summary>Changes the language and keeps the choice.</summary>
    public void Choose(string name)
    {
        current = ByName(name) ?? throw new ArgumentException($"There is no language \"{name}\": add it to texts/languages.json.", nameof(name));
        game.Settings.SetText(ChosenLanguageSetting, name);
        Changed?.Invoke();
    }

    /// <summary>The text of a term in this language, or else in the first one. A term without any text is returned as it is.</summary>
    public string Get(string term, Language? language = null) =>
        Find(term, language) ?? Find(term, Languages[0]) ?? Missing(term);

    /// <summary>Null when that language lacks the text.</summary>
    public string? Find(string term, Language? language = null) =>
        game.Resources.Asset<Dictionary<string, string>>("texts/" + (language ?? Current).Code)?.GetValueOrDefault(term);

    string Missing(string term)
    {
        if (reported.Add(term)) game.Journal.Error($"No text for \"{term}\": add it to the files in texts.");
        return term;
    }
}
