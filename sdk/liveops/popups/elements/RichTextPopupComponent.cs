using Engine;

namespace KestRune.LiveOps;

/// <summary>Writes the server's words on a label or a button.</summary>
public sealed class RichTextPopupComponent : LiveOpsTextPopupComponent
{
    public required IShowsText Text { get; set; }

    protected override void PopulateInternal(TextLayoutValue value, ILiveOpsProcessDelegate processDelegate, ITime time) =>
        Text.Text = value.Text ?? "";
}
