/*
 * Builds the sheet around an empty list, and apart from it one field that LanguageScreen copies
 * for each language when it loads. The toggle group sits on the list object and is also given to
 * the screen, which passes it to each copy.
 */
using Engine;

namespace Blackjack;

/// <summary>Builds the sheet with a field for each language.</summary>
static class LanguageScreenTemplate
{
    const float FieldHeight = 96;
    const float TallFieldHeight = 86;

    public static SceneObject Build(Style style)
    {
        var group = new ToggleGroup();
        var list = Flat.New("Languages", new FoldedList { Spacing = 24, Padding = new(2, 2, 28, 14) }, group);
        var screen = new LanguageScreen
        {
            Transparent = true,
            languageButtonTemplate = LanguageField(style).WithSounds(),
            content = list.Transform,
            toggleGroup = group,
        };
        var page = style.Page(SettingsScreenTemplate.Width, "Text/Settings_Language", list);
        page.Find("Back")!.Get<Button>()!.Clicked += screen.Close;
        return Flat.New("Language", screen).Filling().With(page).MovingAsPopup(style);
    }

    static SceneObject LanguageField(Style style)
    {
        // The ring is painted with the field, which alone answers to the pointer.
        var ring = new Toggle();
        // These parts refer to each other and so are tied in steps: the button needs the ring, the
        // field needs the button, and only the finished field has the skin that serves both as the
        // button's label and as the ring's skin.
        var button = new LanguageButton { toggle = ring };
        var field = style.Pressable("Language", style.Looks.Choice, button: button);
        button.langLabel = ring.Skin = field.Get<ControlSkin>();
        return field.Sized(0, FieldHeight).TallHeight(TallFieldHeight).With(Flat.New("Ring", ring));
    }
}
