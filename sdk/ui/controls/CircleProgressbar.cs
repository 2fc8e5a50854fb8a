using Engine;

namespace KestRune.UI;

/// <summary>Shows progress by how far a picture is filled.</summary>
public sealed class CircleProgressbar : Component
{
    public Picture? progressBarImage;

    /// <summary>0 to 1.</summary>
    public float Progress
    {
        get => progressBarImage!.FillAmount;
        set => progressBarImage!.FillAmount = value;
    }

    protected override void OnCreated() => progressBarImage ??= Get<Picture>();
}
