using Engine;

namespace Kestrune.Ads;

/// <summary>The time for which ads cover the game without a break: one ad, or a pair of interstitials.</summary>
sealed class AdShow(AdFormat format, string placement)
{
    public AdFormat Format => format;

    public string Placement => placement;

    public List<AdInfo> Ads { get; } = [];

    /// <summary>The first ad of a back-to-back pair was displayed, so the show succeeds whatever becomes of the second.</summary>
    public bool Succeeded { get; set; }

    public Completion<bool> Completion { get; } = new();
}
