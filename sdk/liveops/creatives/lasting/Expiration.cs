using Engine;

namespace KestRune.LiveOps;

/// <summary>Checks the clock in every frame until an item's time is up or it is closed. The first check is in the constructor.</summary>
public sealed class Expiration
{
    readonly ITime time;
    bool closed;

    public Expiration(IExpirable expirable, ITime time)
    {
        Expirable = expirable;
        this.time = time;
        expirable.Closed += OnClosed;
        Watch().Forget();
    }

    /// <summary>The watch has ended, for whatever reason.</summary>
    public event EventHandler? Released;

    public IExpirable Expirable { get; }

    public bool IsReleased { get; private set; }

    public void Stop() => closed = true;

    async Task Watch()
    {
        try
        {
            while (!closed && Expirable.ValidTo >= time.GetNowDataTime()) await RunningGame.Current.Clock.NextFrame();
            if (closed) return;
            Expirable.SetExpired();
            RunningGame.Current.Journal.Info($"[KRNLiveOps][LastingCreative] Expirable item expired. {Expirable}.");
        }
        finally
        {
            Expirable.Closed -= OnClosed;
            IsReleased = true;
            Released?.Invoke(this, EventArgs.Empty);
        }
    }

    void OnClosed(object? sender, EventArgs args) => Stop();
}
