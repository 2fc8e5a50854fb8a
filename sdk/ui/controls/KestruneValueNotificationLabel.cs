/*
 * Shows a signed, coloured difference and moves it in and out with clips. KestruneValueLabel calls
 * ShowValue when a count starts or is retargeted, and HideValue when it ends. Both go through
 * PlayAnimation, which needs the player that OnCreated sets up.
 */
using System.Globalization;
using Engine;

namespace KestRune.UI;

/// <summary>Says for a moment by how much a number has changed.</summary>
public sealed class KestruneValueNotificationLabel : Component
{
    public required Label label;
    public required Clip offAnimation;
    public required Clip openAnimation;
    public Clip? closeAnimation;
    public Color positiveColour = Color.White;
    public Color negativeColour = Color.White;

    ClipPlayer animationComponent = null!;

    public void ShowValue(long value)
    {
        // Zero leaves the text and the clip as they were.
        if (value == 0) return;
        label.Tint = value > 0 ? positiveColour : negativeColour;
        // The sign is always written: 5 gives "+5" and -5 gives "-5".
        label.Text = value.ToString("+0;-0", CultureInfo.InvariantCulture);
        PlayAnimation(openAnimation);
    }

    public void HideValue()
    {
        if (closeAnimation != null) PlayAnimation(closeAnimation);
    }

    public void PlayAnimation(Clip clip)
    {
        animationComponent.Stop();
        // Clips are added on use, since Play finds them by name.
        animationComponent.Add(clip);
        animationComponent.Play(clip.Name);
    }

    protected override void OnCreated()
    {
        animationComponent = Get<ClipPlayer>() ?? Object.Add(new ClipPlayer());
        animationComponent.PlayAutomatically = false;
        PlayAnimation(offAnimation);
    }
}
