using Engine;

namespace Kestrune.Ads;

/// <summary>Keeps a listener's exception from reaching the ad source that called it.</summary>
static class Guard
{
    public static void Run(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
        }
    }
}
