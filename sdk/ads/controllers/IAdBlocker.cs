namespace Kestrune.Ads;

/// <summary>Keeps taps from the game while an ad is up.</summary>
public interface IAdBlocker
{
    void Enable();

    void Disable();
}
