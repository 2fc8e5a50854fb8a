namespace Kestrune.AgeVerification;

/// <summary>Chooses the provider that suits the device.</summary>
public static class NativeGateResultProvider
{
    public static INativeGateResultProvider Create() => new AndroidNativeGateResultProvider();
}
