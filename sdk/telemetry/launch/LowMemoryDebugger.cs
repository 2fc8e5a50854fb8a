using Engine;
using Kestrune.Telemetry.Helpers;

namespace Kestrune.Telemetry;

/// <summary>Fills the memory until the system ends the game, so that a tester can watch what is reported on the way.</summary>
public static class LowMemoryDebugger
{
    /// <param name="chunkSize">The side of each texture, in pixels.</param>
    public static void Start(int chunkSize, int cadenceInSeconds)
    {
        var runner = new LowMemoryDebuggerRunner();
        RunningGame.Current.Scenes.First.Add(new SceneObject(nameof(LowMemoryDebugger), runner));
        runner.StartRoutine(runner.AllocateUntilCrash(chunkSize, cadenceInSeconds));
    }

    sealed class LowMemoryDebuggerRunner : Component
    {
        readonly List<TexturePixels> allocatedTextures = [];

        public IEnumerator<Wait?> AllocateUntilCrash(int side, int cadenceInSeconds)
        {
            var cadence = Wait.RealSeconds(cadenceInSeconds);
            while (true)
            {
                // Painted, since the system gives no real memory for pages that were never written.
                allocatedTextures.Add(Texture.Plain(Name, side, side, Color.White).TakePixels());
                LoggerHelper.LogVerbose(
                    $"LowMemoryDebugger: Allocated texture of size {side}x{side}. Total allocated textures: {allocatedTextures.Count}");
                yield return cadence;
            }
        }

        protected override void OnDestroyed() => allocatedTextures.ForEach(static pixels => pixels.Dispose());
    }
}
