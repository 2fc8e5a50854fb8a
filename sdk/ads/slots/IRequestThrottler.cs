namespace Kestrune.Ads;

/// <summary>Says when a slot had better not load.</summary>
public interface IRequestThrottler
{
    bool ShouldThrottle();
}
