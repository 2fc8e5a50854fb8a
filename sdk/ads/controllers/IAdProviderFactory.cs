namespace Kestrune.Ads;

/// <summary>Makes the primary provider: the one that also serves banners.</summary>
public interface IAdProviderFactory
{
    AdProvider Create();
}
