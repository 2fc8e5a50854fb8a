namespace Kestrune.Ads;

/// <summary>The network "google", which fills each request against its floor.</summary>
public sealed class GoogleAdProvider : NativeAdProvider
{
    public override string Name => "google";

    protected override string NameForLogs => "Google";

    protected override string CallbackHelperName => "KestruneGoogleAdProviderCallbacks";

    protected override string AndroidClassName => "com.kestrune.googleadprovider.GoogleAdProvider";
}
