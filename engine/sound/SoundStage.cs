namespace Engine;

/// <summary>Plays all sounds of the game through one device.</summary>
public sealed class SoundStage : IDisposable
{
    readonly ISoundDevice device;

    internal SoundStage(RunningGame game, ISoundDevice device) => this.device = device;

    public void Dispose() => device.Dispose();

    internal void Run()
    {
    }
}
