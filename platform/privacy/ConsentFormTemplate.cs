using Engine;

namespace Platform;

/// <summary>A switch for each use, and below them the answers. None is gold: accepting looks exactly like refusing.</summary>
static class ConsentFormTemplate
{
    const float Width = 820;

    public static SceneObject Build(Style style, IEnumerable<(string Name, string Icon)> uses)
    {
        var all = Flat.Row(style.Gap, Half("AcceptAll"), Half("RefuseAll"));
        all.Get<HorizontalLayout>()!.ExpandsWidth = true;
        return style.Sheet(
            Width,
            "Text/Consent_Title",
            style.Quiet.Label("Text/Consent_Text", TextAlign.Middle),
            style.Rows([.. uses.Select(use => style.SwitchRow($"Allow{use.Name}", use.Icon, $"Text/Consent_{use.Name}"))]),
            Flat.Column(style.Gap, all, style.QuietButton("SaveChoice", "Text/Consent_SaveChoice"), Flat.New("Foot").Sized(0, 1)));

        SceneObject Half(string name) => style.QuietButton(name, $"Text/Consent_{name}").Sized(1, style.ButtonHeight);
    }
}
