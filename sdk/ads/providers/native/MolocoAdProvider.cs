namespace Kestrune.Ads;

/// <summary>The network "moloco", which fills each request against its floor.</summary>
public sealed class MolocoAdProvider : NativeAdProvider
{
    public override string Name => "moloco";

    protected override string NameForLogs => "Moloco";

    protected override string CallbackHelperName => "KestruneMolocoAdProviderCallbacks";

    protected override string AndroidClassName => "com.kestrune.molocoadprovider.MolocoAdProvider";

    protected override object? Settings => AdsConfig.MediationSettings?.Moloco;
}
