using Engine;

namespace KestRune.LiveOps;

/// <summary>Writes a text, and again whenever the language changes.</summary>
public sealed class LocalisedTextPopupComponent : TextLocalisedPopupComponent
{
    public required Translated Localize { get; set; }

    protected override void PopulateInternal(TextLocalisedLayoutValue value, ILiveOpsProcessDelegate processDelegate, ITime time) =>
        Localize.Term = value.TextKey ?? "";
}
