namespace KestRune.IAP;

/// <summary>For a game with nothing to sell.</summary>
public sealed class NoInApps : BaseInApps
{
    public override void Init()
    {
    }
}
