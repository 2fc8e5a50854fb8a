/*
 * Fetches the country through a callback of the platform bridge and gives null when there is none
 * or the call fails, so callers see one kind of "not known". Errors are logged here and not passed
 * on.
 */
using Platform;

namespace Kestrune.AgeVerification;

/// <summary>The country in which the store bills the player.</summary>
public sealed class AndroidBillingCountryProvider : ICountryCodeProvider
{
    public Task<string?> FetchAlpha2Async(CancellationToken ct = default) => PluginRequest.Ask<string?>(
        static answer => AgeVerificationBridge.GetBillingCountry((country, responseCode) => answer(OnResult(country, responseCode))),
        static error =>
        {
            AgeLog.Logger.Error?.Log($"Android BillingCountry JNI call threw: {error}");
            return null;
        },
        ct);

    /// <summary>
    /// A failure here is only logged, since the country can still be asked for later.
    /// </summary>
    public void Prewarm()
    {
        try
        {
            AgeVerificationBridge.Prewarm();
        }
        catch (Exception error)
        {
            AgeLog.Logger.Error?.Log($"Android BillingCountry prewarm JNI call threw: {error}");
        }
    }

    static string? OnResult(string? countryCode, int responseCode)
    {
        AgeLog.Logger.Info?.Log($"AndroidBillingCountryProvider: JNI callback country={countryCode ?? "<null>"} responseCode={responseCode}");
        // The response code goes to the log only; the country alone decides the result, in
        // capitals.
        return string.IsNullOrEmpty(countryCode) ? null : countryCode.ToUpperInvariant();
    }
}
