using Engine;

namespace KestRune.LiveOps;

/// <summary>Closes its popup without a word to the server.</summary>
[Obsolete("Use Creative Close Component instead")]
public sealed class LiveOpsCloseCreativeButtonComponent : Component, ICreativeClose
{
    public event EventHandler? Closed;

    public void CloseCreativeUI() => Closed?.Invoke(this, EventArgs.Empty);
}
