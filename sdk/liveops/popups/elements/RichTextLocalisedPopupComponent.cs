using Engine;

namespace KestRune.LiveOps;

/// <summary>Writes a text in the language of the moment, once.</summary>
public sealed class RichTextLocalisedPopupComponent : TextLocalisedPopupComponent
{
    public required IShowsText Text { get; set; }

    protected override void PopulateInternal(TextLocalisedLayoutValue value, ILiveOpsProcessDelegate processDelegate, ITime time) =>
        Text.Text = processDelegate.GetTranslation(value.TextKey ?? "");
}
