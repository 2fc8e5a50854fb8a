/*
 * Fetches the translation of TextKey from the process delegate during Populate, so a later
 * language change leaves the text as it is.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>Writes a text once, in the current language.</summary>
public sealed class RichTextLocalisedPopupComponent : TextLocalisedPopupComponent
{
    public required IShowsText Text { get; set; }

    protected override void PopulateInternal(TextLocalisedLayoutValue value, ILiveOpsProcessDelegate processDelegate, ITime time) =>
        Text.Text = processDelegate.GetTranslation(value.TextKey ?? "");
}
