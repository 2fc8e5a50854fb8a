namespace Engine;

/// <summary>Paints pictures on other threads before they are shown. Nobody waits for it: one that is needed sooner is painted then.</summary>
static class EarlyPainting
{
    public static void Start(IEnumerable<Texture> pictures)
    {
        var game = RunningGame.Current;
        foreach (var picture in pictures)
        {
            Task.Run(() =>
            {
                using var _ = game.EnterFromAnotherThread();
                picture.Prepare();
            });
        }
    }
}
