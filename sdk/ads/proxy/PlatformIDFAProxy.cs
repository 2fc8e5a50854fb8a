/*
 * Wraps the advertising id helper and the permission plugin, and turns the plugin's callback into
 * a task.
 */
using Engine;
using KestRune;

namespace Kestrune.Ads.Proxy;

/// <summary>The advertising id of this device.</summary>
sealed class PlatformIDFAProxy : IIDFAProxy
{
    public event Action? Updated
    {
        add => IDFAHelper.ForceRefreshed += value;
        remove => IDFAHelper.ForceRefreshed -= value;
    }

    public Task<string> Get() => IDFAHelper.GetAsync();

    public string Status() => IDFAPlugin.AuthorizationStatus.ToString();

    public async Task RequestAuthorization()
    {
        var answered = new Completion();
        IDFAPlugin.RequestAuthorization(_ => answered.Complete());
        await answered.Task;
        // Refreshed only after the player has answered, so that the id is not read under the old
        // permission.
        await IDFAHelper.ForceRefresh();
    }
}
