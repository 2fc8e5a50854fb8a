using Engine;
using KestRune.UI;

namespace Kestrune.Ads;

/// <summary>Loads a fake ad, or lets the loaded one expire.</summary>
public sealed class DebugScreenLoadAdButton : KestruneButton
{
    public void SetInteractable(bool interactable) => Interactable = interactable;

    public void SetText(string text) => Get<IShowsText>()!.Text = text;
}
