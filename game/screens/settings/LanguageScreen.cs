/*
 * Fills the list on loading with a copy of the template for each supported language, all in one
 * toggle group. A button's Selected event leads straight to Localization.SetLanguage, and the
 * screen stays open.
 */
using Engine;
using KestRune.UI;

namespace Blackjack;

/// <summary>Lets the player choose a language, which takes effect at once.</summary>
public sealed class LanguageScreen : UIScreen<EmptyIntent>
{
    public required SceneObject languageButtonTemplate;
    public required Transform content;
    public required ToggleGroup toggleGroup;

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        foreach (var language in Localization.SupportedLanguages)
        {
            var button = languageButtonTemplate.Copy(content).Get<LanguageButton>()!;
            button.Object.Name = language;
            // The current language is found by exact comparison, so a code spelled differently
            // would leave no button marked.
            button.Initialize(language, toggleGroup, selected: language == Localization.CurrentLanguage);
            button.Selected += LanguageSelected;
        }
    }

    void LanguageSelected(LanguageButton button) => Localization.SetLanguage(button.Language);
}
