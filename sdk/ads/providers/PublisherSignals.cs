namespace Kestrune.Ads;

/// <summary>Tells the networks about the player before each request. None of them listens yet.</summary>
public sealed class PublisherSignals
{
    public PublisherSignals(AdManager adManager)
    {
    }

    public void SetSignals()
    {
    }

    public void ClearSignals()
    {
    }
}
