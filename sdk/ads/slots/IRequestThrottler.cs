namespace Kestrune.Ads;

/// <summary>Says when a slot should hold back its requests.</summary>
public interface IRequestThrottler
{
    bool ShouldThrottle();
}
