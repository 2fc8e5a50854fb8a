using Engine;

namespace KestRune.LiveOps;

/// <summary>Closes its popup without telling the server.</summary>
[Obsolete("Use Creative Close Component instead")]
public sealed class LiveOpsCloseCreativeButtonComponent : Component, ICreativeClose
{
    public event EventHandler? Closed;

    public void CloseCreativeUI() => Closed?.Invoke(this, EventArgs.Empty);
}
