using Engine;
using KestRune.UI;

namespace Blackjack;

/// <summary>Is shown while the game gets ready. The launch closes it.</summary>
public sealed class SplashScreen : UIScreen<EmptyIntent>
{
    /// <summary>Seconds after which the game goes on without an answer of its server.</summary>
    public float duration = 4.5f;

    readonly Completion<bool> closing = new();
    readonly Completion<bool> closed = new();

    /// <summary>Ends when it was shown long enough.</summary>
    public Task<bool> GetClosingTask() => closing.Task;

    /// <summary>Ends when it is out of sight.</summary>
    public Task<bool> GetClosedTask() => closed.Task;

    public override void CloseAnimationComplete()
    {
        base.CloseAnimationComplete();
        closed.Complete(true);
    }

    protected override void OnScreenLoaded() => WaitAndClose().Forget();

    async Task WaitAndClose()
    {
        await Game.Clock.Delay(TimeSpan.FromSeconds(duration));
        closing.Complete(true);
    }
}
