namespace Kestrune.Ads;

/// <summary>Chooses the floor: the lowest price, per thousand, that a unit's next ad must earn. This base class sets none.</summary>
public class CpmFloorProvider(IAdUnit adUnit)
{
    /// <summary>What the ad of the parent slot earns; -1 without one.</summary>
    public float BaseCpmFloor { get; set; } = -1;

    /// <summary>Says how the last floor came about, in every event of the unit.</summary>
    public virtual Dictionary<string, object?> AnalyticsPayload { get; } = [];

    public IAdUnit AdUnit { get; set; } = adUnit;

    public virtual Task<float> GetCpmFloor() => Task.FromResult(-1f);

    public virtual void OnReset()
    {
    }

    public virtual void OnLoaded()
    {
    }

    public virtual void OnFailedToLoad()
    {
    }
}
