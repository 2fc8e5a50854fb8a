/*
 * Passes links on as an event; without a subscriber they are dropped.
 */
namespace KestRune.LiveOps;

/// <inheritdoc/>
public sealed class AppLinkInvoker : IAppLinkInvoker
{
    public event EventHandler<string>? AppLinkInvoked;

    public void Invoke(string appLink) => AppLinkInvoked?.Invoke(this, appLink);
}
