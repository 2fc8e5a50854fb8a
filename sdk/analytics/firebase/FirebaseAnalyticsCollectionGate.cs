/*
 * Answers yes at once unless the config asks for a delay. Otherwise it takes the stored decision
 * or, without a usable one, asks the probe through FindSource and stores a definite answer. The
 * config then says whether installs from elsewhere may collect.
 */
using Engine;

namespace KestRune.Analytics;

/// <summary>Decides whether Firebase may collect, by where the game came from. That is found out only once.</summary>
public sealed class FirebaseAnalyticsCollectionGate(IInstallSourceProbe probe, FirebaseAnalyticsConfig? config)
{
    const string DecisionKey = "KRN_Firebase_InstallSourceDecision";
    const string PlayStorePackageName = "com.android.vending";

    public static InstallSourceDecision GetPersistedDecision() => (InstallSourceDecision)RunningGame.Current.Settings.GetInt(DecisionKey);

    public static void SetPersistedDecision(InstallSourceDecision decision) => RunningGame.Current.Settings.SetInt(DecisionKey, (int)decision);

    public async Task<bool> ShouldEnableCollectionAsync()
    {
        if (config is not { DelayFirebaseUntilInstallSourceConfirmed: true }) return true;
        var source = GetPersistedDecision();
        if (source is not (InstallSourceDecision.PlayStore or InstallSourceDecision.NotPlayStore))
        {
            source = await FindSource();
            // Not stored, so the next call asks the probe again.
            if (source == InstallSourceDecision.Unknown) return false;
            SetPersistedDecision(source);
        }

        // Only the source is stored, so a changed config also applies to installs already decided.
        return source == InstallSourceDecision.PlayStore || config.EnableFirebaseForNonPlayStoreUsers;
    }

    async Task<InstallSourceDecision> FindSource()
    {
        if (probe.TryGetInstallingPackageName(out var installer) && installer == PlayStorePackageName) return InstallSourceDecision.PlayStore;
        // The arms are tried in order: a referrer counts even if a transient failure is reported
        // with it.
        return await probe.RequestInstallReferrerAsync() switch
        {
            { HasReferrer: true } => InstallSourceDecision.PlayStore,
            { IsTransientFailure: true } => InstallSourceDecision.Unknown,
            _ => InstallSourceDecision.NotPlayStore,
        };
    }
}
