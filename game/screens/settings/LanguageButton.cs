/*
 * Couples a button with a toggle: a click turns the toggle on and then raises Selected, with the
 * button itself as the argument.
 */
using Engine;
using KestRune.UI;

namespace Blackjack;

/// <summary>One language to choose, under the name that its speakers give it.</summary>
public sealed class LanguageButton : KestruneButton
{
    public required Toggle toggle;
    public IShowsText? langLabel;

    public event Action<LanguageButton>? Selected;

    public string Language { get; private set; } = "";

    /// <summary>
    /// Needs langLabel to be set already. Call it once for each button, since a second call would
    /// add a second click handler and raise Selected twice.
    /// </summary>
    public void Initialize(string language, ToggleGroup toggleGroup, bool selected)
    {
        Language = language;
        langLabel!.Text = NameOf(language);
        toggle.IsOn = selected;
        toggle.Group = toggleGroup;
        Clicked += OnClicked;
    }

    void OnClicked()
    {
        toggle.IsOn = true;
        Selected?.Invoke(this);
    }

    /// <summary>
    /// A language whose name equals that of the first supported one is taken to have none, and its
    /// code is shown in italics instead. Otherwise the name follows the font prefix of its own
    /// language.
    /// </summary>
    string NameOf(string language)
    {
        var texts = Game.Translations;
        var name = texts.Get(Localization.Text.LanguageKey, texts.ByName(language));
        var first = texts.ByName(Localization.SupportedLanguages[0]);
        var nameless = language != first!.Name && name == texts.Get(Localization.Text.LanguageKey, first);
        return nameless ? "<i>" + language : texts.Get(Localization.Text.FontPrefixKey, texts.ByName(language)) + name;
    }
}
