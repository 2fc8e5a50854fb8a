namespace Kestrune.Ads;

/// <summary>The network "inmobi", which fills each request against its floor.</summary>
public sealed class InMobiAdProvider : NativeAdProvider
{
    public override string Name => "inmobi";

    protected override string NameForLogs => "InMobi";

    protected override string CallbackHelperName => "KestruneInMobiAdProviderCallbacks";

    protected override string AndroidClassName => "com.kestrune.inmobiadprovider.InMobiAdProvider";

    protected override object? Settings => AdsConfig.MediationSettings?.InMobi;
}
